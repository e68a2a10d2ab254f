import { Dialog } from '../overlay/Sheet';
import { Question } from '../overlay/Question';

type Props = { visible: boolean; confirmPass: () => void; cancelPass: () => void };

/** Asks for the identity check before money moves. Only its two buttons answer it. */
export const IdentifyPromptModal = ({ visible, confirmPass, cancelPass }: Props) => (
  <Dialog visible={visible}>
    <Question
      title="温馨提示"
      text="根据国家《移动互联网应用程序信息服务管理规定》规定，及您的资金安全需进行实名认证。"
      answers={[
        { title: '跳过', quiet: true, onPress: cancelPass },
        { title: '确认', onPress: confirmPass },
      ]}
    />
  </Dialog>
);
