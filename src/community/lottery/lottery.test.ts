import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { AddressBook } from '../../orders/address/AddressBook';
import { nextRow } from './AutoScrollBoard';
import { wonPrizes } from './PrizesScreen';

test.each([
  [10, [1, 2, 3, 4, 5, 6, 1, 2]],
  [5, [1, 1]],
  [4, [0, 0]],
  [0, [0]],
])('a board of %i rows moves on to %j', (count, tops) => {
  let top = 0;
  expect(tops.map(() => (top = nextRow(top, count, 4)))).toEqual(tops);
});

test('a prize goes to the chosen address, and its row says so', async () => {
  const app = createTestApp();
  app.logIn();
  const won = wonPrizes(app.openScreen('MyGift'));
  won.start();
  await settled();
  const open = () => won.prizes.rows.filter(({ isPhysical, isClaimed }) => isPhysical && !isClaimed);
  won.claim(open()[0]!);

  const params = app.stack.top.params as ConstructorParameters<typeof AddressBook>[1];
  const book = new AddressBook(app.openScreen('addressAdmin'), params);
  await book.book.load();
  book.select(book.book.value![0]!);
  await until(() => open().length === 0);
  expect(app.HUD.text).toBe('领取成功');
});
