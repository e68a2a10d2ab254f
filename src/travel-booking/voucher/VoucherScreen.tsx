/*
 * Lays out the purchase of a voucher: the offer, its rules and the ways to pay scroll, while the
 * total and the pay button stay in the foot. LoadFrame hands the loaded offer to its child
 * function, so the parts inside need no check for a missing one. The request indicator and the
 * result notices stand beside the frame, not in it, and follow the payment and the model instead
 * of the load.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { NativePayWays } from '../../components/pay/NativePayWays';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { asId } from '../../core/util/read';
import { ResultNotice } from './ResultNotice';
import { VoucherModel, type VoucherOffer } from './VoucherModel';

export const VoucherScreen = defineScreen({
  params: { lineId: asId },
  model: (context, { lineId }) => new VoucherModel(context, lineId),
  // The button drops the promise of pay, as the result comes back through the model's fields.
  // Rules are plain texts without an id, so their position serves as the key.
  view: ({ model }) => (
    <>
      <LoadFrame loader={model.offer} title="兑换旅游券">
        {(offer) => (
          <>
            <Scroll>
              <Voucher offer={offer} />
              <Card title="兑换规则:">
                {offer.rules.map((rule, index) => (
                  <AppText key={index} size="note" tone="soft" style={styles.rule}>
                    {rule}
                  </AppText>
                ))}
              </Card>
              <NativePayWays payment={model.payment} />
            </Scroll>
            <PageFoot label="总计：" amount={offer.price}>
              <PrimaryButton title="去支付" busy={model.payment.busy} onPress={() => void model.pay()} />
            </PageFoot>
          </>
        )}
      </LoadFrame>
      <LoadingView isShow={model.payment.isRequesting} />
      <Notices model={model} />
    </>
  ),
});

/**
 * Draws money twice: on the ticket, over a picture that fills the box behind it, and as the former
 * amount beside price. With money 100 and price 80, the ticket reads 100 and the line below the
 * title reads 80, with 100 as what it was.
 */
const Voucher = ({ offer: { money, price, title, coinNote } }: { offer: VoucherOffer }) => (
  <Card style={styles.voucher}>
    <View style={styles.ticket}>
      <Picture source={pictures.couponIcon} style={StyleSheet.absoluteFill} />
      <Price amount={money} style={styles.money} />
    </View>
    <View style={styles.words}>
      <AppText size="body" bold numberOfLines={2}>
        {title}
      </AppText>
      <Price amount={price} was={money} wasName="原价:" />
      <AppText size="note" tone="warning">
        {coinNote}
      </AppText>
    </View>
  </Card>
);

/**
 * Reads the model inside an observer of its own, so a tick of secondsLeft redraws the notices
 * without the view above having to read it.
 */
const Notices = observer(function Notices({ model }: { model: VoucherModel }) {
  // An empty failure means there is no refusal to show, so the text doubles as the flag. The
  // refusal has no onPress and can just be closed. The success notice has two exits: its picture
  // leads to the tour, and closing it leads to the vouchers.
  const { failure, secondsLeft, isShowSuccess } = model;
  return (
    <>
      <ResultNotice visible={failure !== ''} name="支付未完成" picture={pictures.orderFailure} onClose={model.closeFailure}>
        <AppText size="note" tone="danger" numberOfLines={2} style={styles.centred}>
          {failure}
        </AppText>
        <AppText size="mini" tone="hint" style={styles.seconds}>{`${secondsLeft}秒后关闭`}</AppText>
      </ResultNotice>
      <ResultNotice
        visible={isShowSuccess}
        name="支付成功"
        picture={pictures.linePaySuccsessIcon}
        onPress={model.toTour}
        onClose={model.toVouchers}
      />
    </>
  );
});

/**
 * The amount is 76 wide and pushed to the end of a ticket 112 wide, which leaves 36 of the picture
 * free at its start.
 */
const styles = StyleSheet.create({
  voucher: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  ticket: { width: 112, height: 72, alignItems: 'flex-end', justifyContent: 'center' },
  money: { width: 76, justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  rule: { marginBottom: room.xs },
  centred: { textAlign: 'center' },
  seconds: { marginTop: room.s, textAlign: 'right' },
});
