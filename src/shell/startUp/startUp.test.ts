import { createTestApp } from '../../../test/testApp';
import { release } from '../../../operator/startUp/endpoints';
import { settings } from '../../core/env/settings';
import { LocationFinder } from './LocationFinder';
import { VersionModel } from './VersionModel';

const mockLocate = jest.fn();
jest.mock('../../platform/location/location', () => ({ locate: () => mockLocate() }));
const mockOpenStore = jest.fn();
jest.mock('../../platform/openUrl/openUrl', () => ({ openStore: (url: string) => mockOpenStore(url) ?? true }));

describe('a newer version', () => {
  beforeEach(() => mockOpenStore.mockClear());
  test.each([
    [1, false, false, false],
    [2, false, true, false],
    [2, true, true, true],
  ])('%s, required %s: offered %s, still there after the tap %s', async (version, required, offered, stays) => {
    const app = createTestApp();
    Object.assign(app.operator.state.get(release), { version, required });
    const model = new VersionModel(app.api);
    await model.check();
    expect(model.visible).toBe(offered);
    model.update();
    expect(model.visible).toBe(stays);
    expect(mockOpenStore.mock.calls).toEqual(offered ? [[settings.storeLinkIos]] : []);
  });

  test.each([
    ['https://store.example/quilo', 1],
    ['intent://store', 2],
  ])('leads to the store, however the server names it: %s', async (link, tries) => {
    const app = createTestApp();
    Object.assign(app.operator.state.get(release), { version: 2, required: true, link });
    mockOpenStore.mockReturnValueOnce(tries === 1);
    const model = new VersionModel(app.api);
    await model.check();
    await model.update();
    expect(mockOpenStore.mock.calls).toEqual([[link], [settings.storeLinkIos]].slice(0, tries));
  });

  test('is not offered when the server fails', async () => {
    const app = createTestApp();
    app.operator.switches.set('index/version', { status: 500 });
    const model = new VersionModel(app.api);
    await model.check();
    expect(model.visible).toBe(false);
  });
});

describe('the place', () => {
  function find(fix: unknown) {
    mockLocate.mockResolvedValue(fix);
    const app = createTestApp();
    const told: unknown[] = [];
    app.events.on('changeLocation', (place) => told.push(place));
    return { app, told, found: new LocationFinder(app.openScreen()).find() };
  }

  test('goes out as the phone gives it', async () => {
    const fix = { latitude: 39.9, longitude: 116.4, city: '北京市', street: 'x' };
    const { app, told, found } = find(fix);
    await found;
    expect(told).toEqual([fix]);
    expect(app.appStore.location).toEqual(fix);
  });

  test('gets its town from the server, longitude first', async () => {
    const { app, told, found } = find({ latitude: 39.9, longitude: 116.4 });
    await found;
    expect(app.operator.callsTo('location/regeo/116.4/39.9')).toHaveLength(1);
    expect(told).toEqual([expect.objectContaining({ latitude: 39.9, city: '杭州市' })]);
  });

  test('stays unknown without a fix or an answer', async () => {
    const { told, found } = find(undefined);
    await found;
    const failing = find({ latitude: 1, longitude: 2 });
    failing.app.operator.switches.set('location/regeo', { refuse: { code: 400, msg: '' } });
    await failing.found;
    expect([...told, ...failing.told]).toEqual([]);
  });
});
