import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { beijing } from '../shared/search/hotelCity';
import { KeywordPickerModel } from './KeywordPickerModel';
import { KeywordWordsModel } from './KeywordWordsScreen';

const stay = { from: '2026-12-28', to: '2026-12-30' };

async function keywords() {
  const app = createTestApp();
  const told: string[] = [];
  const context = app.openScreen('hotelKeyWord');
  const model = new KeywordPickerModel(context, { address: beijing, stay, setTradingArea: ({ title }) => told.push(title) });
  model.start();
  await until(() => model.categories.state === 'ready');
  return { ...app, model, told };
}

test('a word is handed back and remembered; a hotel opens, with no word to search by', async () => {
  const { model, told, stack } = await keywords();
  await model.search.type('王府井');
  model.pickFound(model.search.rows.find(({ isHotel }) => isHotel)!);
  expect(stack.top).toMatchObject({ id: 'hotelDetail', params: { openType: 1, startDate: stay.from } });
  stack.back();
  model.pick('国贸');
  await until(() => model.historyList.length === 2);
  expect(told).toEqual(['', '国贸']);
  expect(model.historyList).toEqual(['国贸', '王府井云舍酒店']);
  expect(stack.top.id).toBe('mainPage');
});

test('a word of a whole category closes both pages', async () => {
  const { model, told, stack, openScreen } = await keywords();
  const subway = model.categories.value!.find(({ name }) => name === '地铁')!;
  model.openMore(subway);
  const { params } = stack.top;
  stack.back();
  const words = new KeywordWordsModel(openScreen('hotelKeyWordSubPage'), params as never);
  words.show(1);
  words.pick(words.groups[1]!.words[1]!);
  expect(told).toEqual([words.groups[1]!.words[1]]);
  expect(stack.top.id).toBe('mainPage');
});
