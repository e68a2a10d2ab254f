import { StyleSheet, View } from 'react-native';

import { gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { PrimaryButton } from '../base/PrimaryButton';
import { fixPx } from '../kit/sizes';
import { color, type } from '../kit/theme';

/** The plain empty view of messages and ledgers. */
export function EmptyView({ imageIcon, descTitle }: { imageIcon?: number; descTitle?: string }) {
  return (
    <View style={styles.area}>
      <Picture source={imageIcon} placeholder={null} contentFit="fill" style={styles.picture} />
      <AppText style={styles.text}>{descTitle}</AppText>
    </View>
  );
}

/** A hotel search that found nothing, and a way to search wider. */
export function HotelListEmpty({ onClear }: { onClear?: () => void }) {
  return (
    <View style={styles.area}>
      <Picture source={require('../../resource/imgs/hotelEmpty.png') as number} style={styles.hotel} />
      <AppText size="body" bold style={styles.line}>
        非常抱歉，无符合要求的酒店。
      </AppText>
      <AppText size="note" tone="hint" style={styles.line}>
        建议您扩大筛选范围
      </AppText>
      {onClear ? <PrimaryButton kind="second" title="清除筛选" style={styles.clear} onPress={onClear} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 0.432 * gScreen.width, height: 0.336 * gScreen.width },
  text: { marginTop: 10, ...type.note, color: color.hint },
  hotel: { width: fixPx(240), height: fixPx(240) },
  clear: { marginTop: 24 },
  line: { marginTop: fixPx(16) },
});
