import { showcase } from '../../../operator/mall/showcase';
import { createTestApp } from '../../../test/testApp';
import { CouponWallet } from './CouponWallet';

async function openWallet(below: string[] = [], endsPurchase = false) {
  const app = createTestApp();
  app.logIn();
  below.forEach((id) => app.openScreen(id));
  const wallet = new CouponWallet(app.openScreen('cardVoucher'), endsPurchase);
  await wallet.coupons.load();
  const use = (name: string) => wallet.use(wallet.coupons.value!.find((coupon) => coupon.name === name)!);
  return { app, wallet, use };
}

test('a coupon leads to where it is spent', async () => {
  const { app, use } = await openWallet(['newRightDetails']);
  const toCategories = jest.fn();
  app.events.on('switchLineHome', toCategories);

  use('新人券');
  expect([app.HUD.text, app.stack.top.id]).toEqual(['该优惠券已被使用!', 'cardVoucher']);
  use('马克杯专享券');
  expect(app.stack.top).toMatchObject({ id: 'NewGoodsDetail', params: { id: showcase.mug } });
  app.stack.back();
  expect(toCategories).not.toHaveBeenCalled();
  use('满减券');
  expect(app.routeIds()).toEqual(['mainPage']);
  expect(toCategories).toHaveBeenCalledTimes(1);
});

test.each([
  ['one screen', ['memberFreePage', 'other'], false, ['mainPage', 'memberFreePage', 'other']],
  ['past a finished purchase', ['memberFreePage', 'other'], true, ['mainPage', 'memberFreePage']],
  ['one screen when the purchase began elsewhere', ['other'], true, ['mainPage', 'other']],
])('back goes %s', async (_, below, endsPurchase, left) => {
  const { app, wallet } = await openWallet(below, endsPurchase);
  wallet.back();
  await Promise.resolve();
  await Promise.resolve();
  expect(app.routeIds()).toEqual(left);
});
