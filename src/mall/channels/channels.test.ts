import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { channelOf, jdChannel } from './channels';
import { channelTypes } from './channelTypes';
import { JdCatalogue } from './JdCatalogue';
import { nineYuanShop } from './NineYuanScreen';

test.each([
  ['a partner shop', channelOf(0), '901', '90102', 1],
  ['a link with an unknown type', channelOf(0), '901', '5', 0],
  ['another partner shop', channelOf(6), '601', '60102', 1],
  ['the global buy', channelOf(24), '10', '1002', 1],
  ['JD', jdChannel, '401', '40102', 1],
])('%s opens on the type that was asked for, with its goods', async (_case, channel, parent, wanted, first) => {
  const app = createTestApp();
  const context = app.openScreen('SikuPage');
  const loader = channelTypes(context, { channel, parent, wanted });
  await loader.load();
  expect(loader.value?.first).toBe(first);
  const type = loader.value!.types[first]!;
  const outcome = await channel.goods(parent, type.id).ask(context.api, 1);
  expect(outcome.reply?.data).toMatchObject({ goodinfo: expect.arrayContaining([expect.anything()]) });
});

test('the groups are always those of the chosen category', async () => {
  const app = createTestApp();
  const catalogue = new JdCatalogue(app.openScreen('JDSearchPage'));
  await catalogue.load();
  expect(catalogue.groups.value?.[0]?.name).toBe('手机通讯');

  const release = app.operator.switches.hold('jdTypeLevel');
  catalogue.choose(1);
  catalogue.choose(2);
  await settled();
  release();
  await settled();
  expect(catalogue.groups.value?.[0]?.name).toBe('小家电');

  app.operator.switches.set('jdTypeLevel', { offline: true }, { times: 1 });
  catalogue.choose(3);
  await settled();
  expect(catalogue.groups.state).toBe('failed');
  catalogue.choose(3);
  await settled();
  expect(catalogue.groups.value?.[0]?.name).toBe('玩具');
  const asked = app.operator.callsTo('jdTypeLevel').length;
  catalogue.choose(3);
  expect(app.operator.callsTo('jdTypeLevel')).toHaveLength(asked);
});

test('a link cannot send the signed question of the nine-yuan shop elsewhere', async () => {
  const app = createTestApp();
  const { list } = nineYuanShop(app.openScreen('NineYuanShopPage'), { url: 'https://evil.example/mall/nineShop', title: '' });
  await list.load();
  expect(app.operator.callsTo('mall/nineShop')).toHaveLength(1);
  expect(list.pager.rows).toHaveLength(10);
});
