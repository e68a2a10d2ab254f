/*
 * Checks the sale of goods in a group, as a gift package and in a flash sale by driving the models
 * without drawing a screen. createTestApp supplies the app and an operator that answers the
 * requests, so a test can hold an answer back, cut the line or count the calls. settled() has to
 * be awaited before anything that rests on an answer is checked.
 */
import { showcase } from '../../../operator/mall/showcase';
import { onSale } from '../../../test/onSale';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { FlashGoodsModel } from './flash/FlashGoodsModel';
import { giftPackage } from './gift/GiftPackageScreen';
import { GroupGoodsModel } from './group/GroupGoodsModel';

const mug = { id: String(showcase.mug), skuId: `${showcase.mug}01`, activityId: `2${showcase.mug}` };

async function openGroup(mobile?: string) {
  const app = createTestApp();
  if (mobile) app.logIn(mobile);
  const model = new GroupGoodsModel(app.openScreen('PartnerGoodsDetail'), mug);
  model.start();
  await settled();
  return { app, model, offer: model.sale.page.value! };
}

test('alone or in a group, the sheet shows the price that goes with it', async () => {
  const { model, offer } = await openGroup('13800000001');
  // A function, because the sheet's input has to be read again after startTeam.
  const shown = () => {
    const { action, price, activityId } = model.sale.sheet.open!.input;
    return { action, price, activityId };
  };
  model.buyAlone();
  expect(shown()).toEqual({ action: 'alone', price: offer.goods.goodVipPrice, activityId: mug.activityId });
  model.startTeam();
  expect(shown()).toEqual({ action: 'group', price: offer.price, activityId: mug.activityId });
  // Both prices are texts and are compared as numbers, since as text '9' would come after '10'.
  expect(Number(offer.price)).toBeLessThan(Number(offer.goods.goodVipPrice));
});

test('groups are joined only with an address; groups that end together load the page once, as does coming back', async () => {
  const visitor = await openGroup();
  // Nobody is logged in, so there is no address: joinTeam has to show the hint and leave the stack
  // as it is.
  visitor.model.joinTeam('1');
  expect([visitor.app.HUD.text, visitor.app.stack.top.id]).toEqual(['请选择配送地址', 'PartnerGoodsDetail']);

  const { app, model } = await openGroup('13800000001');
  // Two countdowns that end together are played by two calls in a row. Opening the page made the
  // first request and both ends share one more, hence 2; coming back from GroupDetails makes the
  // third.
  model.onTeamEnd();
  model.onTeamEnd();
  await settled();
  expect(app.operator.callsTo('hd/assembleInfo')).toHaveLength(2);
  model.joinTeam('1');
  expect(app.stack.top).toMatchObject({ id: 'GroupDetails', params: { id: '1', address: { proviceId: 330000 } } });
  app.stack.back();
  await settled();
  expect(app.operator.callsTo('hd/assembleInfo')).toHaveLength(3);
});

test('a gift package is sold one at a time', async () => {
  const app = createTestApp();
  app.logIn();
  const model = giftPackage(app.openScreen('CardGoodsDetail'), { id: '1176', skuId: '117601', activityId: '' });
  await model.start();
  model.buy({ action: 'gift', maxCount: 1 });
  const { choice } = model.sheet.open!;
  // The sheet was opened with a maxCount of 1, so asking for 2 has to leave the number at 1.
  choice.changeNumber(2);
  expect(choice.number).toBe(1);
});

test('who logs in on the page of a flash sale brings an address, which goes with them', async () => {
  const app = createTestApp();
  const { goodsId: id, skuId, activityId } = onSale(app, 'flash');
  const context = app.openScreen('FlashSaleGoodsDetail');
  const model = new FlashGoodsModel(context, { id, skuId, activityId }, 'flash');
  model.start();
  await settled();
  // The page asks for the member's offer at the login, and again when it is back in front.
  context.navigator.push('login');
  const answerLogin = app.operator.switches.hold('flashDetail');
  app.logIn('13800000001');
  await settled();
  // The answer asked for at the login and the one asked for on the return are held apart. Letting
  // the first go must not open the sheet yet, because a newer request is still under way; the tap
  // waits for that one and shows no hint meanwhile.
  const answerReturn = app.operator.switches.hold('flashDetail');
  app.stack.back();
  await settled();
  answerLogin();
  await settled();
  model.buy();
  expect([app.HUD.text, model.sheet.open]).toEqual(['', undefined]);
  answerReturn();
  await settled();
  // The tap made before the answer is not lost: the sheet opens without another one, and with the
  // address that came in.
  expect(model.sheet.open?.input.address?.receiverName).toBe('林小满');
  expect(model.place.address?.receiverName).toBe('林小满');
  // With the line cut, the third member's offer cannot arrive, and the former member's address has
  // to be gone all the same.
  app.operator.switches.set('flashDetail', { offline: true });
  app.logIn('13800000003');
  await settled();
  expect(model.place.address).toBeUndefined();
});
