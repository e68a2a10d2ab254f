/*
 * Shows each redeem code on a card with a copy button, then one picture that explains how the
 * codes are used. Both come from the opener through the params, where `asTexts` and
 * `readRedeemPicture` bring them into shape before the view sees them. Nothing is loaded here.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { fill } from '../../components/kit/fill';
import { color, type } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { asTexts } from '../../core/util/read';
import { CopyButton } from '../../components/orders/CopyButton';
import { readRedeemPicture, type RedeemPicture } from './redeemCodes';

/** The codes of goods that are used without a delivery. */
export const RedeemCodeScreen = defineScreen({
  params: {
    codeDatas: asTexts,
    images: readRedeemPicture,
  },
  model: (_, { codeDatas, images }) => ({ codeDatas, images }),
  view: ({ model: { codeDatas, images } }) => (
    <Page title="商品详情">
      <Scroll flush>
        <View style={styles.codes}>
          {codeDatas.map((code, index) => (
            <CodeCard key={index} code={code} />
          ))}
        </View>
        <Explanation picture={images} />
      </Scroll>
    </Page>
  ),
});

/**
 * The picture is the card's background: it comes first, so the label and the code are painted over
 * it. `CopyButton` gets white ink for the same ground.
 */
function CodeCard({ code }: { code: string }) {
  return (
    <View style={styles.card}>
      <Picture source={require('../../resource/imgs/orders/redeemCode.png') as number} style={fill} />
      <AppText style={styles.label}>您的兑换码</AppText>
      <View style={styles.row}>
        <AppText selectable style={styles.code}>
          {code}
        </AppText>
        <CopyButton text={code} ink={color.white} />
      </View>
    </View>
  );
}

/**
 * The picture's size must be known beforehand, as a remote picture has no height of its own until
 * one is set. A size of 750 by 1500 gives a ratio of 0.5, so at a width of 360 it stands 720 high.
 */
function Explanation({ picture: { url, width, height } }: { picture: RedeemPicture }) {
  // Without an address or a positive size no ratio can be formed, so the explanation is left out
  // and the codes stand alone.
  if (!url || width <= 0 || height <= 0) return null;
  return <Picture source={url} style={{ width: '100%', aspectRatio: width / height }} />;
}

/**
 * `card` has no fixed height: the ratio 345 / 98 makes it 98 high at a width of 345, and it grows
 * in step on wider screens.
 */
const styles = StyleSheet.create({
  codes: { padding: 15, gap: 12 },
  card: { aspectRatio: 345 / 98, paddingLeft: 20, justifyContent: 'center' },
  label: { ...type.note, color: color.white },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  code: { marginRight: 12, ...type.figure, letterSpacing: 1, color: color.white },
});
