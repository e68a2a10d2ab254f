import { couponsOf, giveCoupon, type Coupon } from '../../../operator/orders/coupons';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { tourBooking } from '../../../test/tourBooking';
import { TripFormModel } from './TripFormModel';

const departBusInfo = [
  { departTime: '06:30', departPlace: '南站', backPlace: '南站', departRemark: '' },
  { departTime: '07:10', departPlace: '天通苑', backPlace: '天通苑', departRemark: '' },
];

function open() {
  const app = createTestApp();
  app.logIn();
  const booking = tourBooking(app, { adults: 1, children: 1 });
  const params = { ...booking, duration: 2, departInfo: { departBusInfo }, productId: 1010 };
  return { ...app, booking, model: new TripFormModel(app.openScreen('fillTravelInfo'), params) };
}

test('the member is the contact, but for what was typed before the answer came', async () => {
  const { model } = open();
  model.start();
  model.type('name', '周远');
  await until(() => model.linkMan.phone !== '');
  expect(model.linkMan).toEqual({ name: '周远', phone: '13800000001', email: '' });
});

test('what is missing is asked for in turn; then all of it is handed on, with the first coupon', async () => {
  const { model, booking, HUD, stack, operator, appStore } = open();
  const voucher = { memberId: Number(appStore.id), name: '旅游券', amount: 100, threshold: 0, tourId: 1010 };
  giveCoupon(operator.state, voucher);
  const [{ id: couponId }] = couponsOf(operator.state, voucher.memberId) as [Coupon];
  model.start();
  await until(() => model.linkMan.phone !== '' && model.coupon.state === 'ready');
  const { adultOutManArray: adults, childrenOutManArray: children } = booking;
  model.type('name', '');
  model.type('phone', '12800000001');
  model.type('email', 'a@b.io');
  for (const [mend, words] of [
    [() => model.setOutMan(adults, children), '请选择出行人'],
    [() => model.type('name', '周远'), '请输入联系人姓名'],
    [() => model.type('phone', '138 0000 0002'), '请输入正确格式的手机号'],
    [() => model.type('email', 'a@b.com'), '请输入正确格式的邮箱'],
  ] as const) {
    model.next();
    expect(HUD.text).toBe(words);
    mend();
  }
  const [first, second] = model.points;
  [first!, second!, second!, first!].forEach(model.choosePoint);
  model.next();
  expect(stack.top).toMatchObject({
    id: 'confirmTravelOrder',
    params: { dayNum: 2, adultOutManArray: adults, linkMan: { name: '周远' }, item: first, couponId, typeid: 4 },
  });
});

test('no coupon is no hindrance', async () => {
  const { model, booking, operator, stack } = open();
  operator.switches.set('travelCollect', { offline: true });
  await model.coupon.load();
  model.setOutMan(booking.adultOutManArray, booking.childrenOutManArray);
  model.type('name', '周远');
  model.type('phone', '13800000002');
  model.next();
  expect(stack.top).toMatchObject({ id: 'confirmTravelOrder', params: { couponId: 0, mcid: 0, typeid: 0, item: {} } });
});
