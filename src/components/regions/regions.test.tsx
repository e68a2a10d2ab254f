/*
 * Drives the address selector through its rendered tabs and rows against a test app, and the wheel
 * model directly with a small table. open renders the selector within its two contexts and waits
 * for things to settle; press then goes through names one by one, waiting after each so that the
 * next level has rows to press.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { PlaceContext, ServicesContext } from '../../core/screen/contexts';
import { AddressSelector, type AddressSelectorProps } from './AddressSelector';
import { AreaWheels } from './AreaWheels';
import { regionLevels } from './regionLevels';

const settle = () => act(settled);
const tabs = () => screen.getAllByRole('tab').map((tab) => tab.findByProps({ numberOfLines: 1 }).props.children as string);

async function open(props: Partial<AddressSelectorProps> = {}, app = createTestApp()) {
  const chosen = jest.fn();
  render(
    <ServicesContext value={app}>
      <PlaceContext value={app.openScreen()}>
        <AddressSelector onAddressSelected={chosen} {...props} />
      </PlaceContext>
    </ServicesContext>,
  );
  await settle();
  return { app, chosen };
}

async function press(...names: string[]) {
  for (const name of names) {
    // A chosen name can appear both as a tab and as a row; the last match is pressed.
    fireEvent.press(screen.getAllByText(name).at(-1)!);
    await settle();
  }
}

const hebei = { id: 130000, name: '河北省' };
const tangshan = { id: 130200, name: '唐山市' };
const lubei = { id: 130203, name: '路北区' };

test('three levels end with the area, and another province empties what hung below the first', async () => {
  const { chosen } = await open({ maxLevel: 3 });
  expect(tabs()).toEqual(['请选择']);
  await press('河北省', '唐山市', '路北区');
  expect(chosen.mock.calls).toEqual([[{ province: hebei, city: tangshan, area: lubei, town: {} }]]);
  expect(tabs()).toEqual(['河北省', '唐山市', '路北区']);

  // Choosing again at the first level empties city, area and town and moves on to the cities, so
  // nothing new is reported yet.
  fireEvent.press(screen.getAllByRole('tab')[0]!);
  await press('北京市');
  expect(tabs()).toEqual(['北京市', '请选择']);
  expect(chosen).toHaveBeenCalledTimes(1);
});

// Without maxLevel the town level opens after the area. Its empty answer, not the press on the
// area, ends the choice.
test('a place without towns ends the choice at its area', async () => {
  const { chosen } = await open();
  await press('河北省', '唐山市', '路北区');
  expect(chosen.mock.calls).toEqual([[{ province: hebei, city: tangshan, area: lubei, town: {} }]]);
});

test('a preset counts with id and name only, and the marked entry does nothing', async () => {
  // The area lacks an id, so asRegion turns it into an empty record and its tab still asks for a
  // choice.
  const { app, chosen } = await open({ province: hebei, city: tangshan, area: { name: '路北区' } });
  expect(tabs()).toEqual(['河北省', '唐山市', '请选择']);
  await press('河北省');
  expect(tabs()).toEqual(['河北省', '唐山市', '请选择']);
  // Levels that nobody looked at are not asked for, so none of them can end the choice.
  expect(app.operator.callsTo('mall/jd/')).toHaveLength(1);
  expect(chosen).not.toHaveBeenCalled();
});

test('cities of a province that was left meanwhile never show under the next one', async () => {
  const app = createTestApp();
  await open({}, app);
  // Holding the city answers back lets the province change while the first request is still open.
  const release = app.operator.switches.hold('getCity');
  await press('河北省');
  fireEvent.press(screen.getAllByRole('tab')[0]!);
  await press('山西省');
  release();
  await settle();
  expect(screen.queryByText('唐山市')).toBeNull();
  expect(screen.getByText('太原市')).toBeTruthy();
});

test.each([
  ['refused', { refuse: { code: 400, msg: '系统繁忙' } }],
  ['lost', { offline: true as const }],
])('a level that was %s can be asked for again', async (_, fault) => {
  const app = createTestApp();
  // The fault strikes only once, so the retry gets through.
  app.operator.switches.set(regionLevels[0].path.replace(/\/$/, ''), fault, { times: 1 });
  const { chosen } = await open({}, app);
  // Only the refusal carries words from the server; the lost connection must show none of them.
  expect(screen.queryByText('系统繁忙') !== null).toBe('refuse' in fault);
  await press('点击刷新');
  expect(screen.getByText('北京市')).toBeTruthy();
  expect(chosen).not.toHaveBeenCalled();
});

test('turning a wheel sets those after it back, and reports all three names', () => {
  const city = (name: string, ...areas: string[]) => ({ name, Area: areas.map((area) => ({ name: area })) });
  const table = {
    China: {
      Province: [
        { name: 'A', City: [city('a', '1', '2'), city('b', '3')] },
        { name: 'B', City: [city('c')] },
      ],
    },
  };
  const report = jest.fn();
  const wheels = new AreaWheels(table, report);
  expect(wheels.columns).toEqual([
    ['A', 'B'],
    ['a', 'b'],
    ['1', '2'],
  ]);
  // Turning from the last wheel to the first shows each reset: the positions go [0, 0, 1], [0, 1,
  // 0], [1, 0, 0]. City c has no areas, so the last text ends in a space.
  wheels.turn(2, 1);
  wheels.turn(1, 1);
  wheels.turn(0, 1);
  expect(report.mock.calls).toEqual([
    ['A a 2', 'A', 'a', '2'],
    ['A b 3', 'A', 'b', '3'],
    ['B c ', 'B', 'c', ''],
  ]);
});
