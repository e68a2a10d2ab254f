/*
 * Pins down which addresses may leave the app and what the caller learns when opening fails. The
 * phone's linking is mocked, so the address rules alone decide the refusals, except where a test
 * makes opening fail.
 */
import { Linking } from 'react-native';

import { callPhone, canOpen, openExternal, openStore } from './openUrl';

// Clears the recorded calls as well, because the table below counts them for each address.
beforeEach(() => {
  jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockReset().mockResolvedValue(true);
});

test.each([
  ['https://example.com/a?b=1', true],
  [' HTTP://example.com', true],
  ['weixin://dl/business/?t=1', true],
  ['alipays://platformapi/startapp', true],
  ['iosamap://path?dlat=1', true],
  ['', false],
  ['example.com', false],
  ['javascript:alert(1)', false],
  ['\njavascript:alert(1)//https://example.com', false],
  ['file:///etc/hosts', false],
  ['intent://scan#Intent;scheme=https;end', false],
  ['tel:110', false],
  ['market://details?id=1', false],
])('%j opens: %s', async (url, opens) => {
  expect(await openExternal(url)).toBe(opens);
  expect(await canOpen(url)).toBe(opens);
  // A refused address must not even reach the phone; `canOpen` asks without opening, so it adds
  // nothing to the count.
  expect(Linking.openURL).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test('an app that is not there is an answer, not an error', async () => {
  jest.mocked(Linking.openURL).mockRejectedValue(new Error('no app'));
  expect(await openExternal('weixin://')).toBe(false);
});

test('the update may open the store', async () => {
  expect(await openStore('market://details?id=1')).toBe(true);
  // The store has a list of its own: an app that `openExternal` accepts is refused here.
  expect(await openStore('weixin://')).toBe(false);
});

test('dials digits only', async () => {
  expect(await callPhone('400-800 1234;ext')).toBe(true);
  // The hyphen, the space and ";ext" are dropped, leaving ten digits.
  expect(Linking.openURL).toHaveBeenCalledWith('tel:4008001234');
  // Nothing that can be dialled is left, so there is no address to open.
  expect(await callPhone('客服')).toBe(false);
});
