import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { color, corner, room } from '../../components/kit/theme';
import { CopyButton } from '../../components/orders/CopyButton';
import { LoadFrame } from '../../components/states/LoadFrame';
import { ShopBaseUrl } from '../../core/api/hosts';
import { CouponDetailUrl } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asId, asRecord, asText, asTexts, type Json } from '../../core/util/read';

function readCode({ data }: Json) {
  const { code, msg, remind } = asRecord(data);
  return { code: asText(code), steps: asTexts(msg), remind: asText(remind) };
}

/** The code of a coupon, and what to do with it. */
export const CouponCodeScreen = defineScreen({
  params: { id: asId },
  model: (context, { id }) =>
    new Loader(context, {
      ask: (api) => api.post(ShopBaseUrl + CouponDetailUrl, { uid: context.appStore.id, typeId: id }, { as: 'system' }),
      read: readCode,
      member: true,
    }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="生活优惠券">
      {({ code, steps, remind }) => (
        <Scroll>
          <Card style={styles.ticket}>
            <AppText size="note" tone="soft">
              激活码
            </AppText>
            <AppText size="large" selectable adjustsFontSizeToFit numberOfLines={1} style={styles.code}>
              {code}
            </AppText>
            <CopyButton text={code} />
            <View style={styles.tear}>
              <View style={[styles.notch, styles.left]} />
              <View style={styles.dashes} />
              <View style={[styles.notch, styles.right]} />
            </View>
            <View style={styles.steps}>
              <AppText size="title">使用流程</AppText>
              {steps.map((step, index) => (
                <AppText key={index} size="body" tone="soft">
                  {step}
                </AppText>
              ))}
              <AppText size="note" tone="hint" style={styles.remind}>
                {remind}
              </AppText>
            </View>
          </Card>
        </Scroll>
      )}
    </LoadFrame>
  ),
});

const styles = StyleSheet.create({
  ticket: { alignItems: 'center', paddingTop: room.xl },
  code: { marginVertical: room.s, letterSpacing: 2 },
  tear: { alignSelf: 'stretch', height: 20, marginVertical: room.l, justifyContent: 'center' },
  // Without a height iPhones draw the lower side into the gaps of the upper one.
  dashes: { height: 2, borderTopWidth: 1, borderStyle: 'dashed', borderColor: color.mark },
  notch: { position: 'absolute', width: 20, height: 20, borderRadius: corner.round, backgroundColor: color.page },
  left: { left: -26 },
  right: { right: -26 },
  steps: { alignSelf: 'stretch', gap: room.s },
  remind: { marginTop: room.s },
});
