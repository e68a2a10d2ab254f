import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';

type Props = { visible: boolean; onClose: () => void; onConfirm: () => void };

/** A receipt cannot be taken back, so it is asked for once more. */
export function ReceiptDialog({ visible, onClose, onConfirm }: Props) {
  return (
    <Dialog visible={visible} onClose={onClose}>
      <Question
        title="提示"
        text="请确认是否收到商品"
        answers={[
          { title: '取消', quiet: true, onPress: onClose },
          { title: '确定', onPress: onConfirm },
        ]}
      />
    </Dialog>
  );
}
