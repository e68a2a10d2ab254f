import { NavBar } from '../../components/bars/NavBar';
import { NoDataView } from '../../components/states/NoDataView';

/** As a tab it has nowhere to go back to. */
export function FailedScreen({ inTab = false, onRetry }: { inTab?: boolean; onRetry: () => void }) {
  return (
    <>
      <NavBar leftElment={inTab ? null : undefined} />
      <NoDataView text="页面出了点问题" buttonStyle={{ title: '点击刷新', onPress: onRetry }} />
    </>
  );
}
