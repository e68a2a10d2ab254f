import { NavBar } from '../components/bars/NavBar';
import { DisconnectEmpty, NoDataView } from '../components/states/NoDataView';

type Props = { /** It did not come at all. */ isLost?: boolean; inTab?: boolean; onRetry: () => void };

/** As a tab it has nowhere to go back to. */
export function FailedScreen({ isLost = false, inTab = false, onRetry }: Props) {
  return (
    <>
      <NavBar leftElment={inTab ? null : undefined} />
      {isLost ? (
        <DisconnectEmpty onPress={onRetry} />
      ) : (
        <NoDataView text="页面出了点问题" buttonStyle={{ title: '点击刷新', onPress: onRetry }} />
      )}
    </>
  );
}
