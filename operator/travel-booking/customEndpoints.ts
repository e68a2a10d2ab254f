/*
 * Serves journeys made to order, from the examples that anyone may browse to the member's own
 * plans. The example routes read customTours and rename its fields for the client. A posted wish
 * becomes an order for the plan fee, or finds the open one again, and answers with what the
 * payment app needs. The order routes go through customOrdersOf, so a wish shows up there only
 * once its fee is paid.
 */
import {
  CustomerLineUrl,
  CustomizedDetailUrl,
  CustomizedListUrl,
  CustomizedOrderDetailUrl,
  CustomizedOrderListUrl,
} from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { picture } from '../travel/records';
import { customDetail, customOrder, customOrdersOf, customRow, planFee, type CustomWish } from './customOrder';
import { customTours, type CustomTour } from './customTours';
import { tourPayBody } from './tourOrder';

/**
 * The list and the detail share these fields. The longer line, about, goes out as main_title, and
 * the title as slave_title.
 */
const common = (tour: CustomTour) => ({
  type: tour.type,
  start_place: tour.from,
  join_number: tour.people,
  satisfaction: tour.satisfaction,
  slave_title: tour.title,
  main_title: tour.about,
  price: tour.price,
});

export function customEndpoints(op: Operator): void {
  op.on('GET', at.main + CustomizedListUrl, (call) => {
    // The address carries the page before the size, while call.page takes the size first.
    const [page, size] = call.segments.map(Number);
    const rows = call.page(customTours, size, page).map((tour) => ({
      ...common(tour),
      customized_id: tour.id,
      first_banner: picture(tour.scene, `custom${tour.id}`, '702x360'),
      economize_price: tour.saved,
    }));
    // Rows sit two data levels deep here, the detail only one.
    return ok({ data: { data: rows } });
  });

  op.on('GET', at.main + CustomizedDetailUrl, (call) => {
    const tour = customTours.find(({ id }) => String(id) === call.segments[0]);
    if (!tour) throw new Refusal('该案例已下架');
    // The length is read from the words of about: "三亚 4 日" gives 4 days and 3 nights. Without such
    // a number it is 1 day and 0 nights.
    const length = parseInt(tour.about.match(/\d+ 日/)?.[0] ?? '1', 10);
    return ok({
      data: {
        ...common(tour),
        banner: [1, 2, 3].map((seed) => picture(tour.scene, `custom${tour.id * seed}`, '750x330')),
        tags: tour.tags,
        end_place: tour.to,
        traffic_style: tour.traffic,
        travel_days: length,
        travel_nights: length - 1,
        travel_cities: tour.cities.join('、'),
        stay_standard: tour.stay,
        classic_view: tour.sights,
        has_guide: '有',
        product_desc: tour.days.map(([title, text]) => ({ title, content: `<p>${text}</p>` })),
        expenses_tips:
          '<p><b>费用包含：</b>全程交通、住宿、行程所列餐食与门票、管家服务。</p><p><b>费用不含：</b>个人消费与未列明的项目。</p>',
      },
    });
  });

  op.onMember('POST', at.main + CustomerLineUrl, (call, state) => {
    const texts = ['leavecity', 'aimcity', 'starttime', 'endtime', 'budget', 'contacts', 'mobile', 'email'] as const;
    // The cast hides missing keys from the type checker, so a new text field of CustomWish must
    // also be added to texts by hand.
    const wish = {
      ...Object.fromEntries(texts.map((field) => [field, call.text(field)])),
      adultnum: call.number('adultnum'),
      childnum: call.number('childnum'),
      type: call.number('type', 1),
      enterprise_name: call.text('enterprise_name'),
      remarks: call.text('remarks'),
    } as CustomWish;
    // Dates are compared as text, so both must be written year first with padded zeros. Leaving
    // today is allowed, an empty date is refused.
    if (wish.starttime < state.clock.day()) throw new Refusal('出发日期已过，请重新选择');
    // Wishes are matched by their JSON text, so the fields must keep one order and a single
    // changed remark makes a new order. Paid orders do not match, so the same wish can be bought
    // again.
    const memberId = call.member.id;
    // The same wish, sent again, is still one.
    const open = state.orders
      .of(customOrder, memberId)
      .find(({ paid, detail }) => !paid && JSON.stringify(detail) === JSON.stringify(wish));
    const order = open ?? state.orders.create(customOrder, { title: '定制游方案费', amount: planFee, memberId, detail: wish });
    return ok({ data: { getwayBody: tourPayBody(order.number, call.text('payType')) } });
  });

  op.onMember('GET', at.main + CustomizedOrderListUrl, (call, state) => {
    const [page, size] = call.segments.map(Number);
    return ok({
      data: call.page(customOrdersOf(state, call.member.id), size, page).map((order) => customRow(order, state)),
    });
  });

  op.onMember('GET', at.main + CustomizedOrderDetailUrl, (call, state) => {
    // An unpaid number is refused just like an unknown one, as customOrdersOf leaves it out.
    const order = customOrdersOf(state, call.member.id).find(({ number }) => number === call.segments[0]);
    if (!order) throw new Refusal('订单不存在');
    return ok({ data: customDetail(order, state) });
  });
}
