import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Picture } from '../../components/base/Picture';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';

/** One picture, whatever a link names. */
export const VisaScreen = defineScreen({
  params: { icon: param.text() },
  model: (_context, { icon }) => ({ icon }),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="签证" />
      <Picture source={model.icon} placeholder={null} contentFit="fill" style={styles.picture} />
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card }, picture: { flex: 1 } });
