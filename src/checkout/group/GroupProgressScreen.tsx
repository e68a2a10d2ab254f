/*
 * Shows how a group buy stands after the member's order. `LoadFrame` waits for the group; then the
 * group's status picks the goods card, the stamp and the middle part, which `GroupState` draws. An
 * unpaid order overrides that status in `GroupState`. Taps go to the model, which navigates,
 * shares or loads again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { TeamAvatars } from '../../components/goods/TeamAvatars';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { GroupGoodsCard } from '../../goods/shared/GroupGoodsCard';
import { MoreOffers } from '../sale/MoreOffers';
import { GroupBuyStatus, type GroupProgress } from './groupProgress';
import { GroupProgressModel } from './GroupProgressModel';

/**
 * Taken out once for the screen and `GroupState`, so both compare against the same values.
 */
const { running, succeeded, failed } = GroupBuyStatus;

export const GroupProgressScreen = defineScreen({
  params: { ordersn: param.text(), type: param.number(1) },
  model: (context, params) => new GroupProgressModel(context, params),
  // The bar's back button calls `goBack`, which aims for the goods page and not simply the
  // previous one. The goods card shows while the group is running, the stamp once it has
  // succeeded. The rules row has no `onPress`, so it just informs. `ShareSheets` stands outside
  // `LoadFrame` and so does not depend on the group being loaded.
  view: ({ model }) => (
    <>
      <LoadFrame loader={model.group} bar={<NavBar title="拼购详情" onBackPress={model.goBack} />}>
        {(group) => (
          <Scroll>
            {group.status === running ? <GroupGoodsCard goods={group.goods} /> : null}
            <Card flush>
              <View style={styles.state}>
                <GroupState model={model} group={group} />
              </View>
              <Rows>
                <Row title="订单详情" value={<GoodsName name={group.goods.name} />} onPress={model.openOrder} />
                <Row title="订单规则" value="好友拼单·人满发货·人不满退款" />
              </Rows>
              {group.status === succeeded ? <Picture source={pictures.GroupSuccess} style={styles.stamp} /> : null}
            </Card>
            <MoreOffers title="一起拼团优惠购" offers={model.offers} onMore={model.openGroupBuys} onPress={model.openOffer} />
          </Scroll>
        )}
      </LoadFrame>
      <ShareSheets share={model.share} />
    </>
  ),
});

/**
 * Cut to one line, so a long name cannot stretch the row.
 */
const GoodsName = ({ name }: { name: string }) => (
  <AppText size="body" tone="hint" numberOfLines={1}>
    {name}
  </AppText>
);

/**
 * The group comes as a prop, but `isUnpaid` is read from the model, so `GroupState` must be an
 * observer to follow its changes.
 */
type Props = { model: GroupProgressModel; group: GroupProgress };

/** What has become of the group, and what its member can do now. */
const GroupState = observer(function GroupState({ model, group: { status, goods, team, ending } }: Props) {
  // Comes before any look at `status`: while payment is missing there is no countdown, team or
  // invitation, just the way to pay. Since `isUnpaid` starts as false, an order whose payment is
  // unknown falls through to the group's own status.
  if (model.isUnpaid) {
    return (
      <>
        <Title>等待付款</Title>
        <PrimaryButton title="去支付" onPress={model.pay} />
      </>
    );
  }
  // The missing number is the group's size less those who joined: with `people` 3 and `joined` 1
  // the title says 2. When the countdown ends, `model.load` asks again, and the answer can move
  // the page on to succeeded or failed. The invite button needs sharing to be installed. A status
  // other than these three leaves the avatars alone, with no title or button.
  return (
    <>
      {status === running ? (
        <Title>
          还差<AppText tone="accentText">{`${goods.people - goods.joined}人`}</AppText>赶快邀请好友来拼单吧
        </Title>
      ) : null}
      {status === succeeded ? <Title>恭喜您拼单成功</Title> : null}
      {status === failed ? <Title>该团未能按时凑齐人数,拼单失败</Title> : null}
      <TeamAvatars team={team} />
      {status === running ? (
        <>
          <View style={styles.clock}>
            <CountdownTimer deadline={ending} onEnd={model.load} />
            <AppText size="note" tone="soft">
              后拼单过期
            </AppText>
          </View>
          {model.share.isInstalled ? <PrimaryButton title="邀请好友拼单" onPress={() => void model.share.open()} /> : null}
        </>
      ) : null}
      {status === succeeded ? (
        <View style={styles.buttons}>
          <PrimaryButton title="查看订单" kind="second" style={styles.half} onPress={model.openOrder} />
          <PrimaryButton title="领取更多福利" style={styles.half} onPress={model.openGroupBuys} />
        </View>
      ) : null}
    </>
  );
});

/**
 * Takes children and not a string, since the running title nests an accented number in its text.
 */
const Title = ({ children }: { children: React.ReactNode }) => (
  <AppText size="title" style={styles.title}>
    {children}
  </AppText>
);

/**
 * `stamp` is laid over the card's top right corner and takes no room in the layout. `half` makes
 * the two buttons share the row equally whatever the length of their titles.
 */
const styles = StyleSheet.create({
  state: { padding: room.l, paddingTop: room.xl, gap: room.xl },
  title: { textAlign: 'center' },
  clock: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: room.s },
  buttons: { flexDirection: 'row', gap: room.m },
  half: { flex: 1, minWidth: 0, paddingHorizontal: 0 },
  stamp: { position: 'absolute', top: 0, right: 0, width: 72, height: 72 },
});
