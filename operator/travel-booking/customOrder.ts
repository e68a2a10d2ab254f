/*
 * Defines the plan fee as a kind of order and shapes such orders for the client. Payment calls
 * paid, which credits the coins. Reading starts at customOrdersOf, which first makes the sample
 * orders and then drops the unpaid ones; customRow and customDetail turn what is left into
 * answers.
 */
import { slice, type State } from '../kernel/state';
import type { Order, OrderKind } from '../pay/orders';
import { moveCoins } from '../wallet/coins';

/** What a member wants of a journey made to order. */
export interface CustomWish {
  leavecity: string;
  aimcity: string;
  starttime: string;
  endtime: string;
  adultnum: number;
  childnum: number;
  budget: string;
  /**
   * 1 for a private journey, 2 for a company's, as in typeNames.
   */
  type: number;
  contacts: string;
  mobile: string;
  email: string;
  enterprise_name: string;
  remarks: string;
}

export const planFee = 9.9;
const coinsForPlan = 20;

/** The fee for a plan; the coins that it brings come at once. */
export const customOrder: OrderKind<CustomWish> = {
  name: 'customTour',
  // A member who cannot be found gets no coins, and the payment still goes through.
  paid({ memberId }, state) {
    const member = state.members.byId(memberId);
    if (member) moveCoins(state, member, coinsForPlan, '定制方案赠送');
  },
};

const nameOf = ({ aimcity, leavecity }: CustomWish) => `${leavecity}到${aimcity}定制之旅`;

const typeNames: Record<number, string> = { 1: '私人定制', 2: '企业定制' };

/**
 * The status is not stored but follows from the order's age: the plan is in the making until the
 * clock counts a day since createdAt, then it is finished.
 */
export const customRow = ({ number, createdAt, detail }: Order<CustomWish>, state: State) => ({
  ordersn: number,
  productName: nameOf(detail),
  typeName: typeNames[detail.type] ?? '',
  statusName: state.clock.daysSince(createdAt) > 0 ? '方案已完成' : '方案制作中',
  starttime: detail.starttime,
  adultnum: detail.adultnum,
  childnum: detail.childnum,
});

export const customDetail = ({ number, createdAt, detail }: Order<CustomWish>, state: State) => ({
  ...detail,
  ordersn: number,
  created_at: state.clock.format(createdAt),
  productName: nameOf(detail),
  customer_number: 1,
});

const places = ['大理', '三亚', '敦煌', '桂林', '厦门', '西宁', '成都', '哈尔滨', '青岛', '西安', '黄山', '喀纳斯'];

const seeded = slice((state) => {
  places.forEach((aimcity, index) => {
    // Each order is 25 days older than the one before. Index 0 was made 3 days ago and leaves in
    // 20 days; index 3 was made 78 days ago, left 55 days ago and is the first for a company.
    const createdAt = state.clock.moment(-3 - index * 25, 10, 20).getTime();
    const isCompany = index % 4 === 3;
    state.orders.create(customOrder, {
      title: '定制游方案费',
      amount: planFee,
      memberId: 10_001,
      createdAt,
      paidAt: createdAt,
      detail: {
        leavecity: '北京',
        aimcity,
        starttime: state.clock.day(20 - index * 25),
        endtime: state.clock.day(26 - index * 25),
        adultnum: 2 + (index % 3),
        childnum: index % 2,
        budget: '5000',
        type: isCompany ? 2 : 1,
        contacts: '林小满',
        mobile: '13800000001',
        email: index % 2 ? '' : 'xiaoman@example.com',
        enterprise_name: isCompany ? '云舍科技有限公司' : '',
        remarks: '希望行程宽松一些，酒店安静。',
      },
    });
  });
  // The value only marks the work as done; the result is the orders themselves.
  return true;
});

/** A wish without a paid plan is no order yet. */
export function customOrdersOf(state: State, memberId: number): Order<CustomWish>[] {
  // This must come before the orders are read, or the samples would be missing from the answer.
  state.get(seeded);
  return state.orders.of(customOrder, memberId).filter(({ paid }) => paid);
}
