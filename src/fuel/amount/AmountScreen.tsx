/*
 * Shows the field for the amount, the discount and the sum to pay, and hands every action to
 * AmountModel. Route parameters are read into a selection for the model. The view takes the typed
 * text and the matching quote from it, so litres, discount and sum disappear together as soon as
 * the text no longer fits the quote. Confirming leads to the selector for the way of payment,
 * which works on the model's payment object.
 */
import { StyleSheet, View } from 'react-native';

import { PayWaySelector } from '../../checkout/shared/PayWaySelector';
import { CloseHeader } from '../../components/bars/CloseHeader';
import { Page } from '../../components/bars/Page';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { SumLine } from '../../components/cards/Sums';
import { fittedSize } from '../../components/kit/fittedSize';
import { width } from '../../components/kit/sizes';
import { room, type } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import { PayFoot } from '../../components/pay/PayFoot';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId, asList, type Json } from '../../core/util/read';
import { AmountModel } from './AmountModel';

/**
 * Each route parameter passes through its reader before the model sees it, so a missing or odd id
 * arrives as an empty text and a price that is no list as an empty list.
 */
export const AmountScreen = defineScreen({
  params: {
    id: asId,
    itemId: asId,
    oilId: asId,
    oilNumberId: asId,
    oilGunID: asId,
    price: asList,
    info: param.record<Json>(),
    itemInfo: param.record<Json>(),
  },
  // If info or itemInfo is missing the selection is not built, and the model's start then shows a
  // message and goes back. The ids alone do not suffice, since the order takes its names from
  // these two records.
  model: (context, { info, itemInfo, ...ids }) => new AmountModel(context, info && itemInfo && { ...ids, info, itemInfo }),
  view: ({ model }) => {
    // `current` is undefined until a quote for exactly this text has arrived, so everything below
    // must cope without it.
    const { money, current, payment } = model;
    // False for an empty field and also for a lone ".", which is NaN as a number. The foot then
    // shows 0; with a positive amount but no quote yet it gets no amount at all, so an unknown
    // price does not look like a price of nothing.
    const isOpen = Number(money) > 0;
    // Its name and the litres stand beside it.
    const sumSize = fittedSize(money, width - 220, type.hero.fontSize);
    // The button is disabled just for an empty field. An amount such as 5 can be pressed, and
    // confirm answers with the least amount. The button is busy while confirm runs, the loading
    // view while the payment itself does.
    return (
      <Page title="输入金额">
        <KeyboardScroll>
          <Card flush>
            <Rows>
              <View style={styles.amount}>
                <AppText size="body">加油金额</AppText>
                <AppInput
                  autoFocus
                  accessibilityLabel="加油金额"
                  keyboardType="decimal-pad"
                  returnKeyType="done"
                  maxLength={8}
                  placeholder="请输入消费金额"
                  value={money}
                  onChangeText={model.type}
                  style={[styles.input, money ? type.hero : type.body, money ? { fontSize: sumSize } : null]}
                />
                {current ? (
                  <AppText size="note" tone="soft">
                    {`(约${current.litre}L)`}
                  </AppText>
                ) : null}
              </View>
              <Row title="直降" value={<Price size="s" tone="accentText" amount={current?.plummets} />} />
            </Rows>
          </Card>
        </KeyboardScroll>
        <PayFoot
          label="合计待支付:"
          amount={isOpen ? current?.payAmount : '0'}
          detail={(sheet) => (
            <BottomSheet {...sheet}>
              <CloseHeader title="明细" onClose={sheet.onClose} />
              <View style={styles.sums}>
                <SumLine label="总金额" value={<Price size="s" amount={money || 0} />} />
                <SumLine label="直降" value={<Price size="s" tone="accentText" amount={current?.plummets} />} />
              </View>
            </BottomSheet>
          )}
        >
          <PrimaryButton title="确认支付" busy={model.confirming.busy} disabled={!money} onPress={() => void model.confirm()} />
        </PayFoot>
        <LoadingView isShow={payment.paying.busy} />
        <PayWaySelector payment={payment} hasBank={false} />
      </Page>
    );
  },
});

/**
 * The row and the input have fixed heights, so nothing jumps when the text changes between
 * placeholder and large figures. The input takes the width that the label and the litres leave.
 */
const styles = StyleSheet.create({
  amount: { height: 88, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.s },
  input: { flex: 1, height: 56, textAlign: 'right' },
  sums: { paddingHorizontal: room.l, paddingBottom: room.xl },
});
