import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { color, room } from '../kit/theme';

/** Not known is not unpaid: only an order that is surely unpaid may be paid again. */
export type PayResult = 'paid' | 'unpaid' | 'unknown';

const views = {
  /** Nobody has tried yet. */
  due: { title: '订单待支付', picture: () => require('../../resource/imgs/pay_unknown.png') as number },
  paid: { title: '支付成功', picture: () => require('../../resource/imgs/pay_succesed.png') as number },
  unpaid: { title: '支付失败', picture: () => require('../../resource/imgs/pay_failed.png') as number },
  unknown: { title: '支付结果待确认', picture: () => require('../../resource/imgs/pay_unknown.png') as number },
};

export const payResultTitle = (result: PayResult) => views[result].title;

type Props = { result: PayResult | 'due'; note?: string; /** Small buttons, side by side. */ children: ReactNode };

/** How a payment went, and where to go from here. */
export function PayResultView({ result, note, children }: Props) {
  const { title, picture } = views[result];
  return (
    <View style={styles.result}>
      <Picture source={picture()} style={styles.picture} />
      <AppText size="figure" style={styles.title}>
        {title}
      </AppText>
      {note ? (
        <AppText size="note" tone="soft" style={styles.note}>
          {note}
        </AppText>
      ) : null}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  result: { alignItems: 'center', paddingVertical: room.xxl, backgroundColor: color.card },
  picture: { width: 60, height: 60 },
  title: { marginTop: room.l },
  note: { marginTop: room.s },
  buttons: { flexDirection: 'row', gap: room.l, marginTop: room.xl },
});
