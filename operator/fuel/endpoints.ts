/*
 * Answers the app's fuel pages: finding a station, pricing a fill, ordering it, and following or
 * refunding the order. Pricing and ordering look up station and grade anew and take their sums
 * from quote; the figures the app sends back with an order are compared with those sums. Orders
 * live in the shared state under the fuelOrder kind, and statusOf works out their status on
 * reading. A refund changes that status, and with it the number of paid fills that unitPrice
 * counts for members without a card.
 */
import { OilRefund } from '../../src/core/api/mainRootPaths';
import { OilCreateOrder, OilDetail, OilList, OilOrderList, OilPayResult, OilPrice } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { fuelOrder, fuelOrdersOf, statusOf } from './fuelOrders';
import { grades, kinds, type Grade } from './fuels';
import { quote, unitPrice } from './prices';
import { findStation, stationsNear, type Station } from './stations';

const pageSize = 10;
const sorts = ['距离最近', '价格最低', '优惠最多'];

/**
 * The caller brings the test because the app names a grade in two ways: OilPrice sends its id,
 * OilCreateOrder its name. A grade that this station does not sell is refused, even if other
 * stations have it.
 */
function gradeOf(station: Station, isWanted: (grade: Grade) => boolean): Grade {
  const grade = station.grades.find(isWanted);
  if (!grade) throw new Refusal('该油站暂无此油号，请重新选择');
  return grade;
}

export function fuelEndpoints(op: Operator): void {
  op.onMember('POST', at.shop + OilList, (call, state) => {
    const wanted = call.text('gasName') || grades[0]!.name;
    // A station without the wanted grade drops out here, so the page count below covers only
    // stations that sell it.
    const rows = stationsNear(call.number('lat'), call.number('lng')).flatMap(({ station, away }) => {
      const grade = station.grades.find(({ name }) => name === wanted);
      return grade ? [{ station, away, ...unitPrice(station, grade, call.member, state) }] : [];
    });
    // Sort ids start at 1, hence the minus one: 1 is nearest, 2 cheapest, 3 the largest reduction,
    // negated so that it comes first. Another id finds no function and leaves the rows as they
    // are. Without a position each row counts as 0 away, so sorting by distance keeps their order
    // too.
    const order = [
      (row: (typeof rows)[number]) => row.away ?? 0,
      (row: (typeof rows)[number]) => row.price,
      (row: (typeof rows)[number]) => -row.saving,
    ][call.number('sort', 1) - 1];
    if (order) rows.sort((a, b) => order(a) - order(b));
    return ok({
      data: {
        list: call.page(rows, pageSize).map(({ station, away, price, listPrice, saving }) => ({
          id: station.id,
          gasId: station.gasId,
          logoSmall: station.logo,
          title: station.name,
          address: station.address,
          price: price.toFixed(2),
          intPrice: listPrice.toFixed(2),
          discount: saving.toFixed(2),
          distance: away === undefined ? '' : `${away.toFixed(1)}km`,
          lat: station.at[0],
          lng: station.at[1],
        })),
        total: Math.ceil(rows.length / pageSize),
        fuelNumber: kinds.map((kind) => ({
          name: kind.name,
          list: grades
            .filter((grade) => grade.kind === kind.id)
            .map(({ id, name }) => ({ id, name, type: kind.id, flag: id === grades[0]!.id ? 1 : 0 })),
        })),
        sort: sorts.map((name, index) => ({ id: index + 1, name, flag: index === 0 ? 1 : 0 })),
      },
    });
  });

  op.onMember('POST', at.shop + OilDetail, (call, state) => {
    const station = findStation(call.text('id'));
    const wanted = station.grades.find(({ name }) => name === call.text('name')) ?? station.grades[0];
    // One grade is flagged in each kind: the wanted one in its own kind, the first one elsewhere.
    // With 95# wanted, petrol flags 95# and diesel flags 0#, so a change of kind finds a grade
    // already chosen.
    const gradesOf = (kind: number) =>
      station.grades
        .filter((grade) => grade.kind === kind)
        .map((grade, index) => ({
          id: grade.id,
          name: grade.name,
          flag: grade === wanted || (grade.kind !== wanted?.kind && index === 0) ? 1 : 0,
          priceYfq: unitPrice(station, grade, call.member, state).price.toFixed(2),
          tool: grade.guns.map((gun) => ({ id: gun, name: `${gun}号枪` })),
        }));
    const sold = kinds.filter(({ id }) => station.grades.some(({ kind }) => kind === id));
    return ok({
      data: {
        info: { name: station.name, logoSmall: station.logo, address: station.address, lat: station.at[0], lng: station.at[1] },
        goods: sold.map((kind) => ({ ...kind, flag: kind.id === wanted?.kind ? 1 : 0 })),
        attr: Object.fromEntries(sold.map(({ id, key }) => [key, gradesOf(id)])),
        price: [200, 300, 500],
      },
    });
  });

  op.onMember('POST', at.shop + OilPrice, (call, state) => {
    const station = findStation(call.text('id'));
    const grade = gradeOf(station, ({ id }) => id === call.number('name'));
    return ok({ data: quote(station, grade, call.number('money'), call.member, state) });
  });

  op.onMember('POST', at.shop + OilCreateOrder, (call, state) => {
    const station = findStation(call.text('otherGasId'));
    const grade = gradeOf(station, ({ name }) => name === call.text('name'));
    const gun = call.number('gunNo');
    if (!grade.guns.includes(gun)) throw new Refusal('该枪号没有所选油号，请重新选择');
    const money = call.number('price');
    if (money < 10) throw new Refusal('加油金额最少10元');
    const { payAmount, litre, gun: priceGun, discount: priceUnit } = quote(station, grade, money, call.member, state);
    // Here gasId is the station's number, such as 701, while otherGasId above holds the GS id that
    // findStation looks for. The field called number is the kind of fuel, not the grade.
    const known = { gasId: station.id, gasName: station.name, number: grade.kind };
    const priced = { amountGun: payAmount, priceGun, priceUnit, litre };
    // Figures are compared as text, so they must come back just as quote formats them: 183.20
    // fits, 183.2 does not. If the reduction has ended since the quote, as after a fourth paid
    // fill, the order stops here.
    const fits = (figures: object) => Object.entries(figures).every(([name, value]) => call.text(name) === String(value));
    if (!fits(known)) throw new Refusal('油站信息有误');
    if (!fits(priced)) throw new Refusal('油价有变动，请重新输入金额');
    const order = state.orders.create(fuelOrder, {
      title: `${station.name} ${grade.name}`,
      amount: Number(payAmount),
      memberId: call.member.id,
      detail: { station: station.name, grade: grade.name, litre, gun },
    });
    return ok({ ordersn: order.number });
  });

  op.onMember('POST', at.shop + OilPayResult, (call, state) => {
    // The result is dropped on purpose: the call makes sure that the seeded orders exist before
    // one is looked up by its number.
    fuelOrdersOf(state, call.member.id);
    return ok({ data: { orderStatus: state.orders.get(fuelOrder, call.text('orderSn'), call.member.id).paid ? 1 : 0 } });
  });

  op.onMember('POST', at.shop + OilOrderList, (call, state) => {
    // Type 0 asks for everything, so unpaid orders, whose status is also 0, cannot be listed
    // alone.
    const type = call.number('type');
    const rows = fuelOrdersOf(state, call.member.id)
      .map((order) => ({ order, status: statusOf(order, state) }))
      .filter(({ status }) => type === 0 || status === type);
    return ok({
      data: {
        list: call.page(rows).map(({ order: { number, amount, createdAt, detail }, status }) => ({
          orderNo: number,
          gasName: detail.station,
          name: detail.grade,
          litre: detail.litre,
          amountGun: amount.toFixed(2),
          created_at: state.clock.format(createdAt),
          status,
        })),
      },
    });
  });

  op.onMember('POST', at.mainRoot + OilRefund, (call, state) => {
    const order = fuelOrdersOf(state, call.member.id).find(({ number }) => number === call.text('orderNo'));
    if (!order) throw new Refusal('订单不存在');
    // Only a paid order passes. Once refundAsked is set, statusOf gives 2, so a second request is
    // refused.
    if (statusOf(order, state) !== 1) throw new Refusal('该订单不能退款');
    order.detail.refundAsked = true;
    return ok();
  });
}
