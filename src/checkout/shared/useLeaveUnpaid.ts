import { useNavigator, useServices } from '../../core/screen/contexts';

/** For the arrow of the bar; the back key leaves at once. */
export function useLeaveUnpaid(): () => void {
  const { alerts } = useServices();
  const navigator = useNavigator();
  return () => {
    const buttons = [
      { text: '确认', style: 'destructive' as const },
      { text: '取消', style: 'cancel' as const },
    ];
    void alerts.ask({ message: '您的支付尚未完成, 是否取消?', buttons }).then((answer) => answer === 0 && navigator.pop());
  };
}
