/*
 * Runs the storage classes against an in-memory device, so each expectation rests on what the test
 * itself put there. StorageUtil is checked for its defaults and refusals, RecordStore for expiry
 * and for races between reading and writing, and RecentList for order and length. Every test
 * builds its own device, so no test depends on what another left behind.
 */
import { memoryStore } from './deviceStore';
import { RecentList } from './RecentList';
import { RecordStore } from './RecordStore';
import { StorageUtil } from './StorageUtil';

const missing = { msg: 'No value found !' };

test('texts and JSON values, with and without a default', async () => {
  const storage = new StorageUtil(memoryStore({ empty: '', damaged: '{"a"', text: 'a' }));
  expect(await storage.getString('text', 'b')).toBe('a');
  // A stored empty text counts as missing, so the default wins over it. The empty key in the next
  // line is treated the same way.
  expect(await storage.getString('empty', 'b')).toBe('b');
  expect(await storage.getString('', 'b')).toBe('b');
  await expect(storage.getString('none')).rejects.toMatchObject(missing);
  await expect(storage.getString('')).rejects.toMatchObject(missing);

  // With a default, damaged JSON gives the default. Without one the parser's SyntaxError comes
  // through, so a caller can tell damaged data from a missing key.
  expect(await storage.getJsonObject('damaged', { b: 1 })).toEqual({ b: 1 });
  await expect(storage.getJsonObject('damaged')).rejects.toThrow(SyntaxError);
  await expect(storage.getJsonObject('none')).rejects.toMatchObject(missing);
  expect(await storage.saveJsonObject('list', [1])).toBe(true);
  expect(await storage.getJsonObject('list')).toEqual([1]);
  await expect(storage.saveJsonObject('list', undefined)).rejects.toMatchObject({ msg: 'Key and value can not be null' });

  await storage.remove('list');
  expect(await storage.getAllKeys()).toEqual(['empty', 'damaged', 'text']);
});

test('a record lives seven days, as long as it was told, or until it is replaced', async () => {
  // The stores read the time through a function over this variable, so raising it ages the records
  // without any waiting.
  let now = 0;
  const device = memoryStore({ damaged: '[1' });
  const records = new RecordStore(device, () => now);
  await records.save('week', 1);
  await records.save('short', 2, 1000);
  await records.save('ever', 3, null);
  now = 604_800_000;
  // This store shares the device but saved nothing itself, so the loop compares the store that
  // wrote the records with one that has to get them from the device.
  const later = new RecordStore(device, () => now);
  for (const store of [records, later]) {
    expect(await Promise.all(['week', 'short', 'ever', 'damaged', 'none'].map((key) => store.load(key)))).toEqual([
      1,
      undefined,
      3,
      undefined,
      undefined,
    ]);
  }
  // Seven days are 604,800,000 ms. At exactly that age the record still loads; one millisecond
  // later it is gone.
  now += 1;
  expect(await records.load('week')).toBeUndefined();
  expect(await later.load('ever')).toBe(3);
});

test('what is saved or removed while the device still reads is newer than its answer', async () => {
  const records = () => new RecordStore(memoryStore({ key: '{"rawData":"old","expires":null}' }));
  const saving = records();
  const early = saving.load('key');
  // The load above has begun but is not awaited, so the save overtakes it. Even the earlier load
  // must then answer with the new value.
  void saving.save('key', 'new');
  expect([await early, await saving.load('key')]).toEqual(['new', 'new']);

  const removing = records();
  const late = removing.load('key');
  void removing.remove('key');
  expect([await late, await removing.load('key')]).toEqual([undefined, undefined]);
});

test('what another tab has saved is read anew', async () => {
  const device = memoryStore();
  const tell: ((key: string) => void)[] = [];
  const [tab, other] = [0, 1].map(() => new RecordStore({ ...device, onChange: (listener) => void tell.push(listener) }));
  await tab!.save('key', 'old');
  await other!.save('key', 'new');
  // The first listener collected is that of `tab`. Calling it by hand plays the part of the device
  // reporting the other store's save.
  tell[0]!('key');
  expect(await tab!.load('key')).toBe('new');
});

test('a short history keeps ten, each once, however fast they come', async () => {
  const storage = new StorageUtil(memoryStore({ words: '["old",7]' }));
  const words = new RecentList<string>(storage, 'words', {
    isEntry: (value) => typeof value === 'string',
    same: (a, b) => a === b,
  });
  // All adds start before any has finished, so one that overwrote another's result would lose
  // letters. The second "a" moves to the front, and "old" is pushed out by ten newer words.
  await Promise.all([...'abcdefghija'].map((word) => words.add(word)));
  expect((await words.read()).join('')).toBe('ajihgfedcb');

  const cities = new RecentList<string>(storage, 'cities', {
    isEntry: (value) => typeof value === 'string',
    same: (a, b) => a === b,
    oldestFirst: true,
    keepsPlace: true,
  });
  // With keepsPlace the second "a" does not move, so it remains the oldest and drops out when "k"
  // arrives as the eleventh.
  await Promise.all([...'abcdefghijak'].map((city) => cities.add(city)));
  expect((await cities.read()).join('')).toBe('bcdefghijk');
});
