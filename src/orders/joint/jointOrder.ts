import type { TeamMember } from '../../components/goods/TeamAvatars';
import type { Step } from '../../components/orders/Steps';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { ChannelId } from '../../mall/shared/channelId';
import { ActivityOrderState } from '../shared/activityOrderState';

type JointOrder = {
  state: number;
  steps: Step[];
  /** The newest word on a parcel that is followed by messages. */
  news: { content: string; time: string } | undefined;
  /** Of any other parcel that has left; empty when it has none. */
  waybill: string | undefined;
  receiverName: string;
  mobile: string;
  place: string;
  /** Of a group that is complete. */
  team: TeamMember[] | undefined;
  isGroupBuy: boolean;
  goods: { picture: string; name: string; price: string; number: string }[];
  facts: [label: string, value: string][];
};

/** The last step that is reached is where the order stands. */
function readSteps(value: unknown): Step[] {
  const steps = asRecords(value);
  const progress = steps.reduce((sum, { showType }) => sum + asNumber(showType), 0) - 1;
  return steps.map(({ stateName }, index) => ({
    name: asText(stateName),
    state: index < progress ? 'done' : index === progress ? 'now' : 'next',
  }));
}

export function readJointOrder(reply: Json): JointOrder {
  const order = asRecord(reply.data);
  const hasLeft = asNumber(order.shippingStatus) === 1;
  // Only JD sends messages about its parcels.
  const isFollowed = asNumber(order.orderThreePartner) === ChannelId.jd;
  const [news] = asRecords(order.logisticeInfo);
  const groupShown = asNumber(order.isShow);
  const state = asNumber(order.orderStatus, -1);
  const payWay: JointOrder['facts'] =
    state === ActivityOrderState.unpaid ? [] : [['支付方式:', asNumber(order.payType) === 2 ? '支付宝' : '微信']];
  return {
    state,
    steps: readSteps(order.assembleState),
    news: hasLeft && isFollowed && news ? { content: asText(news.content), time: asText(news.msgTime) } : undefined,
    waybill: hasLeft && !isFollowed ? asText(order.logisticeNumber) : undefined,
    receiverName: asText(order.linkName),
    mobile: asText(order.linkTel),
    place: asText(order.address),
    team: groupShown
      ? asRecords(order.memberInfo).map(({ head_pic, isTeam }) => ({
          avatar: asText(head_pic),
          isLeader: asNumber(isTeam) === 1,
        }))
      : undefined,
    isGroupBuy: groupShown === 1,
    goods: asRecords(order.goodsInfo).map((line) => ({
      picture: asText(line.goodsImg),
      name: asText(line.goodsName),
      price: asText(line.goodsPrice),
      number: `x${asText(line.goodsNum)}`,
    })),
    facts: [
      ['订单编号:', asText(order.orderNo)],
      ['下单时间:', asText(order.createTime)],
      ...payWay,
      ['商品总额:', `¥${asText(order.totalMoney)}`],
      ['运费:', `¥${asText(order.totalFeight)}`],
      ['应付金额:', `¥${asText(order.actualPrice)}`],
    ],
  };
}
