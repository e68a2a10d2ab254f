import { Platform } from 'react-native';

import { settings } from '../../core/env/settings';
import * as openUrl from '../../platform/openUrl/openUrl';
import { turn2MapApp } from './turn2MapApp';

jest.mock('../../platform/openUrl/openUrl', () => ({ openExternal: jest.fn(), canOpen: jest.fn() }));
const open = jest.mocked(openUrl.openExternal);
const canOpen = jest.mocked(openUrl.canOpen);
beforeEach(() => {
  open.mockReset().mockResolvedValue(true);
  canOpen.mockReset().mockResolvedValue(true);
});

const inn = encodeURIComponent('云&居');
const { tencentMapKey: key } = settings;

test.each([
  ['android', 'gaode', `androidamap://viewMap?sourceApplication=appname&poiname=${inn}&lat=30&lon=120&dev=0`],
  ['android', 'baidu', `baidumap://map/marker?location=30,120&title=${inn}&coord_type=gcj02&content=${inn}&traffic=on`],
  ['android', 'qq', `qqmap://map/marker?marker=coord:30,120;title:${inn}&referer=${key}`],
  ['ios', 'gaode', `iosamap://viewMap?sourceApplication=applicationName&poiname=${inn}&lat=30&lon=120&dev=0`],
  [
    'ios',
    'baidu',
    `baidumap://map/marker?location=30,120&title=${inn}&content=${inn}&coord_type=gcj02&src=webapp.marker.app.app`,
  ],
  ['ios', 'qq', `qqmap://map/marker?marker=coord:30,120;title:${inn}&referer=${key}`],
] as const)('%s opens %s', async (system, app, link) => {
  jest.replaceProperty(Platform, 'OS', system);
  await turn2MapApp(120, 30, app, '云&居');
  expect(open.mock.calls).toEqual([[link]]);
});

test.each([
  ['gaode', `/marker?position=120,30&name=${inn}&src=mypage&coordinate=gaode&callnative=0`],
  ['baidu', `/marker?location=30,120&title=${inn}&&content=${inn}&coord_type=gcj02&output=html&src=yourComponyName|yourAppName`],
  ['qq', `/uri/v1/marker?marker=coord:30,120;title:${inn}&referer=myapp`],
  ['another', `/navigation?to=120,30,${inn}&mode=bus&coordinate=gaode`],
])('without the app, %s shows a page', async (app, page) => {
  canOpen.mockResolvedValue(false);
  await turn2MapApp('120', '30', app, '云&居');
  expect(open).toHaveBeenCalledTimes(1);
  expect(open.mock.calls[0]?.[0].replace(/^https:\/\/[^/]+/, '')).toBe(page);
});

test('opens a map only for a place', async () => {
  await turn2MapApp(0, 0);
  await turn2MapApp('nowhere', 30);
  expect(open).not.toHaveBeenCalled();
  await turn2MapApp(0, 30);
  expect(open).toHaveBeenCalledTimes(1);
});
