import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { pictures } from '../../components/kit/pictures';

/** In place of an amount that stamps have paid. */
export const Stamps = ({ count }: { count: number }) => (
  <View style={styles.row}>
    <Picture source={pictures.memberLineIcon} style={styles.icon} />
    <AppText size="body">{` X ${count} 可抵`}</AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center' },
  icon: { width: 18, height: 18 },
});
