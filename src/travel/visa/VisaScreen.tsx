/*
 * Shows the picture named by the `icon` parameter under a titled bar; the model only passes the
 * parameter on, and the picture is stretched over the whole space below the bar, whatever its
 * proportions.
 */
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { Picture } from '../../components/base/Picture';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';

/** One picture, whatever a link names. */
export const VisaScreen = defineScreen({
  params: { icon: param.text() },
  model: (_context, { icon }) => ({ icon }),
  view: ({ model }) => (
    <Page title="签证">
      <Picture source={model.icon} placeholder={null} contentFit="fill" style={styles.picture} />
    </Page>
  ),
});

const styles = StyleSheet.create({ picture: { flex: 1 } });
