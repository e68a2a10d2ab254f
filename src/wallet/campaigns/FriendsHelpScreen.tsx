/*
 * Draws the friends-for-cash campaign from a single loaded reply: the day's count, the ladder of
 * rewards with its clock, the cash under two tabs and a button for the poster. The frame hands the
 * reply to the view, while the chosen tab and the share state are read from the model itself. When
 * the clock runs out, the same loader is asked again, and the new reply decides whether a clock
 * stays.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { color, room } from '../../components/kit/theme';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { CardTabs } from '../../components/tabs/CardTabs';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import { defineScreen } from '../../core/screen/defineScreen';
import { amountOf } from '../../core/util/money';
import { FriendsHelpModel } from './FriendsHelpModel';
import { Ladder } from './Ladder';

/**
 * The bar depends on no state, so one element is built when the module loads. Its line has the
 * colour of its ground, as does the header below, so no seam shows between them.
 */
const bar = <NavBar title="好友助力得现金" titleColor={color.onCart} backgroundColor={color.cart} lineColor={color.cart} />;

export const FriendsHelpScreen = defineScreen({
  model: (context) => new FriendsHelpModel(context),
  // The tabs' order must match the cash pair: 0 is today's amount, 1 is the total, and an index
  // outside the pair gives an empty text. The model's choose is handed over without its object, so
  // it has to stay bound to the model.
  view: ({ model }) => (
    <LoadFrame loader={model.help} bar={bar} backgroundColor={color.page}>
      {({ invited, cash, deadline }) => (
        <>
          <Scroll flush>
            <View style={styles.header}>
              <AppText size="title" tone="onCart">
                {'今天已邀请会员 '}
                <AppText size="hero" tone="onCart">
                  {invited}
                </AppText>
                {' 人'}
              </AppText>
              <AppText size="note" tone="onCart">
                (邀请好友线上付款399可得奖金)
              </AppText>
            </View>
            <Card style={styles.ladder}>
              <Ladder invited={invited} />
              {deadline ? (
                <View style={styles.clock}>
                  <AppText size="note" tone="soft">
                    剩余邀请时间
                  </AppText>
                  <CountdownTimer deadline={deadline} onEnd={() => void model.help.load()} />
                </View>
              ) : null}
            </Card>
            <Card flush>
              <CardTabs labels={['今日邀请现金', '累计已得现金']} active={model.tab} onPress={model.choose} />
              <Cash amount={cash[model.tab] ?? ''} />
            </Card>
          </Scroll>
          <PageFoot>
            <PrimaryButton
              title="生成海报（发朋友圈可提高邀请效率）"
              style={styles.button}
              onPress={() => void model.invite.share.showPoster()}
            />
          </PageFoot>
          <ShareSheets share={model.invite.share} />
        </>
      )}
    </LoadFrame>
  ),
});

function Cash({ amount }: { amount: string }) {
  // The text is turned into a number only for this test, and is shown as the server wrote it. An
  // amount of zero fails the test and leads to the empty purse.
  if (amountOf(amount) > 0) {
    return (
      <AppText size="hero" tone="accent" style={styles.cash}>
        {`+${amount}`}
        <AppText size="body">元</AppText>
      </AppText>
    );
  }
  return (
    <View style={styles.empty}>
      <Picture source={require('../../resource/imgs/wallet/purseEmpty.png') as number} style={styles.purse} />
      <AppText size="body" tone="soft">
        今天还没有收入哦，老铁加油哦
      </AppText>
    </View>
  );
}

/**
 * The ladder's margin of -40 pulls its card up over the header. The header's bottom padding of 64
 * makes room for that, so change the two together or the card may cover the text.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: room.l, paddingBottom: 64, backgroundColor: color.cart },
  ladder: { marginTop: -40 },
  clock: { marginTop: room.l, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: room.m },
  cash: { marginVertical: 40, textAlign: 'center' },
  empty: { alignItems: 'center', gap: room.s, paddingVertical: room.xl },
  purse: { width: 180, height: 120 },
  button: { paddingHorizontal: room.s },
});
