import { Filters, toggled } from './Filters';

const none = { sort: 'Default', low: 0, stars: [] as string[] };

test('marks count once they are confirmed, and one choice counts at once', () => {
  const asked: object[] = [];
  const filters: Filters<typeof none> = new Filters(none, () => asked.push(filters.chosen));

  filters.toggle('price');
  filters.mark({ low: 150 });
  filters.toggle('sort');
  expect(filters).toMatchObject({ open: 'sort', marked: none, chosen: none });
  filters.choose({ sort: 'RateAsc' });
  expect(filters.open).toBeUndefined();

  filters.toggle('price');
  filters.mark({ low: 300, stars: ['3'] });
  filters.reset('low');
  expect(filters.chosen.stars).toEqual([]);
  filters.confirm();
  filters.set({ stars: [] });
  filters.toggle('price');
  filters.toggle('price');
  expect(filters).toMatchObject({ open: undefined, chosen: { sort: 'RateAsc', low: 0, stars: [] } });
  expect(asked).toEqual([
    { sort: 'RateAsc', low: 0, stars: [] },
    { sort: 'RateAsc', low: 0, stars: ['3'] },
  ]);
});

test('several choices, up to a number', () => {
  expect(toggled(['1'], '5')).toEqual(['1', '5']);
  expect(toggled(['1', '5'], '1', 2)).toEqual(['5']);
  expect(toggled(['1', '5'], '3', 2)).toBeUndefined();
});
