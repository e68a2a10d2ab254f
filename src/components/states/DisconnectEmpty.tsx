import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { NoDataView } from './NoDataView';

export function DisconnectEmpty({ onPress }: { onPress: () => void }) {
  return (
    <>
      <NoDataView text="网络出现问题啦, 请检查网络" />
      <Touch onPress={onPress}>
        <AppText>点击刷新</AppText>
      </Touch>
    </>
  );
}
