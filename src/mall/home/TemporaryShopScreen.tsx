/*
 * Draws a fixed page of texts and a picture, with one button that opens the mobile shop outside
 * the app. The model is a plain object with a single function, so the view has no states to choose
 * between. A tap goes through model.buy to openMobileShop, which tells nobody but the log when the
 * opening fails.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import { __IOS__ } from '../../core/env/device';
import { VQLog } from '../../core/env/debugLog';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { openExternal } from '../../platform/openUrl/openUrl';

async function openMobileShop(): Promise<void> {
  // The path is joined on without a slash before it, so webRoot has to end with one.
  const opened = await openExternal(`${settings.webRoot}phone/`);
  if (!opened) VQLog('the mobile shop did not open');
}

/** Stands in for a shop that is not open yet. */
export const TemporaryShopScreen = defineScreen({
  model: () => ({ buy: () => void openMobileShop() }),
  // The texts with a line break are strings in braces, since JSX would show a bare \n as it is
  // written.
  view: ({ model }) => (
    <Scroll flush style={styles.page}>
      <View style={styles.band}>
        <AppText style={styles.title}>Vesk商城</AppText>
      </View>
      <AppText style={styles.text}>{'亲，您的商城还在路上飞一会\n耐心等待哦！'}</AppText>
      <Picture source={require('../../resource/imgs/mall/onTheWay.png') as number} style={styles.picture} />
      <AppText style={styles.text}>{'您可以选择:\n关注『Quilo』公众号选购您的商品'}</AppText>
      <AppText style={styles.text}>或者</AppText>
      <PrimaryButton title="M站购买" style={styles.button} onPress={model.buy} />
      <View style={styles.end} />
    </Scroll>
  ),
});

/**
 * The top margin is settled once, when the styles are made: 20 on iOS and none elsewhere.
 */
const styles = StyleSheet.create({
  page: { flex: 1, marginTop: __IOS__ ? 20 : 0, backgroundColor: color.page },
  band: {
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.card,
    boxShadow: '0 1px 6px rgba(0,0,0,0.06)',
  },
  title: { fontSize: 30, fontWeight: '600', color: color.accentText },
  text: { marginVertical: 24, marginHorizontal: 15, fontSize: 15, lineHeight: 25, textAlign: 'center', color: color.soft },
  picture: { width: 141, height: 142, alignSelf: 'center' },
  button: { marginHorizontal: 15 },
  end: { height: 20 },
});
