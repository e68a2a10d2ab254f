import { observer } from 'mobx-react-lite';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { loginFirst } from '../../core/screen/Source';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { room } from '../kit/theme';

type Props = {
  part: { state: string; refusal: string; load: () => unknown };
  /** What is missing, where nothing beside it tells. */
  name?: string;
  onPicture?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** In place of one part of a page, if it did not come: why, and a tap that asks again. Visitors are left in peace. */
export const FailedPart = observer(function FailedPart({ part, name = '', onPicture, style }: Props) {
  const { state, refusal, load } = part;
  if (state !== 'failed' || refusal === loginFirst) return null;
  return (
    <Touch style={[styles.part, style]} onPress={() => void load()}>
      <AppText size="note" tone={onPicture ? 'white' : 'soft'} style={styles.words}>
        {`${refusal || `${name}加载失败`}，`}
        <AppText tone={onPicture ? 'white' : 'accentText'} bold>
          点击刷新
        </AppText>
      </AppText>
    </Touch>
  );
});

const styles = StyleSheet.create({
  part: { minHeight: 44, paddingHorizontal: room.l, justifyContent: 'center' },
  words: { textAlign: 'center' },
});
