import { createTestApp } from '../../../test/testApp';
import { readPictures, SharePageModel } from './SharePageModel';

const picture = 'https://pictures.example/1.png';

test.each([
  ['records of a screen', [{ url: picture }, {}, { url: 'javascript:alert(1)' }], [picture]],
  ['the text of a link', `[{"url":"${picture}"}]`, [picture]],
  ['the encoded text of a link', encodeURIComponent(`[{"url":"${picture}"}]`), [picture]],
  ['a broken text', '%E0%A4%A', []],
  ['nothing', undefined, []],
])('pictures come from %s', (_case, given, pictures) => expect(readPictures(given)).toEqual(pictures));

test('without a card sharing says so, after its opener was told', async () => {
  const app = createTestApp();
  const showSharePage = jest.fn();
  const model = new SharePageModel(app.openScreen('sharePage'), { showImages: [], shareUseImage: '', showSharePage });
  await model.share();
  expect(showSharePage).toHaveBeenCalledTimes(1);
  expect(app.HUD.text).toBe('获取分享信息失败!');
  model.close();
  expect(app.stack.top.id).toBe('mainPage');
});
