import { createTestApp } from '../../../test/testApp';
import { SHARE_TYPE } from './shareCodes';
import { ShareService } from './ShareService';

test('brings the address of each picture, and nothing when the server refuses', async () => {
  const { operator, api, appStore } = createTestApp();
  const service = new ShareService({ api, appStore });
  const hotel = { id: 7, prices: 300, priced: 360, preferential: 60, cover: '' };
  const pictures = () =>
    Promise.all([
      service.getListPoster(SHARE_TYPE.VIP_QUANYI),
      service.getHotelShareImg(hotel),
      service.getHotelSharePoster(7, 1),
      service.getLineShareImg(7),
    ]);

  expect(await pictures()).toEqual([
    expect.stringMatching(/invite-snack\.svg/),
    expect.stringMatching(/hotel\/7\.svg/),
    expect.stringMatching(/hotel\/7\.svg/),
    expect.stringMatching(/tour\/7\.svg/),
  ]);
  ['mallIconShareForward', 'getsaleimg', 'ShareNew'].forEach((path) =>
    operator.switches.set(path, { refuse: { code: 500, msg: '失败' } }),
  );
  operator.switches.set('generatorLineLimitImgage', { offline: true });
  expect(await pictures()).toEqual([undefined, undefined, undefined, undefined]);
});
