import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { room } from '../../../components/kit/theme';

/** A search that found nothing, and a way to search wider. */
export function NoHotels({ onClear }: { onClear?: () => void }) {
  return (
    <View style={styles.area}>
      <Picture source={require('../../../resource/imgs/hotelEmpty.png') as number} style={styles.picture} />
      <AppText size="body" bold>
        非常抱歉，无符合要求的酒店。
      </AppText>
      <AppText size="note" tone="hint">
        建议您扩大筛选范围
      </AppText>
      {onClear ? <PrimaryButton kind="second" title="清除筛选" style={styles.clear} onPress={onClear} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: room.s },
  picture: { width: 120, height: 120 },
  clear: { marginTop: room.l },
});
