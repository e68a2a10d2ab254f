import { StyleSheet, View } from 'react-native';

import { gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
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

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 0.432 * gScreen.width, height: 0.336 * gScreen.width },
  text: { marginTop: 10, ...type.note, color: color.hint },
});
