import { goodsTarget, readGoods } from './goodsListItem';

test.each([
  ['the names of most lists', { goodId: 7, productSkuId: 701 }, { id: 7, skuId: 701 }],
  ['the names of the category tab', { goodsId: 7, skuId: 701 }, { id: 7, skuId: 701 }],
  ['both, the first ones zero or empty', { goodId: 0, goodsId: 7, productSkuId: '', skuId: 701 }, { id: 7, skuId: 701 }],
  ['no sku', { goodId: '7', productSkuId: 0 }, { id: 7 }],
])('a goods opens by %s', (_case, row, target) => {
  expect(goodsTarget(readGoods(row))).toEqual(target);
});

test('prices stay as they were sent, and labels come as records or texts', () => {
  const goods = readGoods({ goodVipPrice: 99.9, goodPrice: 100, tag: [{ label_name: '包邮' }, '新品', null, {}] });
  expect(goods).toMatchObject({ price: '99.9', was: '100', labels: ['包邮', '新品'] });
});
