/*
 * Checks the small helpers for validation, money, dates, texts, lists, digests and reading of
 * outside data. Nearly all cases sit in one table of name, result and expected value. The results
 * are computed while the file loads, so a helper that throws there stops the whole file and not
 * just its own case. Removal from a list has a test of its own, because it changes its argument
 * and returns nothing.
 */
import { formatDate, getDateFromInterval, getDateFromSeconds, parseDay } from './date';
import { combine, extract, inArray, looseIndexOf, removeValue } from './lists';
import { md5 } from './md5';
import { addPrice, minusPrice } from './money';
import { asNumber, asWebAddress } from './read';
import { checkEnglish, findPreUrlAndSufUrl, objectToHump, PrefixInteger, programSuitId, toHump } from './texts';
import { checkEmail, checkIDCard, isPhoneAvailable } from './validation';

/**
 * Months count from 0, so 2 is March. The date is built from local parts and formatted from local
 * parts, so the expectations hold in every time zone.
 */
const fifthOfMarch = new Date(2024, 2, 5, 14, 7, 9, 42);

// Some expectations need working out. The weighted sum of the identity number is 167, and 167 % 11
// = 2 picks the X. 1.005 is stored slightly below its written value and gives 1.00, while 0.125 is
// exact and rounds up to 0.13. "a/b/c" has two slashes, so n = 2 wraps to 2 % 2 = 0 and cuts at
// the first. In "a__b" the second underscore is itself the character after an underscore, so one
// of them stays. The interval 90,061 is 86,400 + 3,600 + 60 + 1.
test.each<[string, unknown, unknown]>([
  ['a phone number in groups', isPhoneAvailable('138 0000 0001'), true],
  ['a phone number with 2 in second place', isPhoneAvailable('12800000001'), false],
  ['a phone number of 10 digits', isPhoneAvailable('1380000000'), false],
  ['a phone number of 12 digits', isPhoneAvailable('138000000012'), false],
  ['a phone number of blanks', isPhoneAvailable('  '), false],
  ['an identity number', checkIDCard('11010519491231002X'), true],
  ['an identity number that ends in a small x', checkIDCard('11010519491231002x'), false],
  ['an identity number with a wrong check character', checkIDCard('110105194912310021'), false],
  ['an identity number of no region', checkIDCard('99010519491231002X'), false],
  ['an identity number that is no text', checkIDCard(110105194912310000), false],
  ['an address', checkEmail('lin_xm-1@mail.example.com'), true],
  ['an address with a dot before the @', checkEmail('lin.xm@example.com'), false],
  ['an address in .Com', checkEmail('lin@example.Com'), false],

  ['a sum of number and text', addPrice(0.2)('10.10'), '10.30'],
  ['a difference of text and number', minusPrice(1)('0.999'), '0.00'],
  ['a sum by its stored value', addPrice(1.005)(0), '1.00'],
  ['a sum halfway', addPrice(0.125)(0), '0.13'],
  ['a sum with a missing part', addPrice(undefined)('3'), '3.00'],

  ['a day', formatDate(fifthOfMarch, 'yyyy-MM-dd'), '2024-03-05'],
  ['a moment', formatDate(fifthOfMarch, 'yyyy-MM-dd hh:mm:ss'), '2024-03-05 14:07:09'],
  ['single letters', formatDate(fifthOfMarch, 'yy M d q S'), '24 3 5 1 42'],
  ['a local day', parseDay('2024-03-05'), new Date(2024, 2, 5)],
  ['a day that does not exist', parseDay('2024-02-31'), undefined],
  ['an interval with a day', getDateFromInterval(90_061), '01天 01: 01: 01'],
  ['an interval of seconds', getDateFromInterval(59), '00: 00: 59'],
  ['an interval of 123 days', getDateFromInterval(123 * 86_400), '123天 00: 00: 00'],
  ['the parts of an interval', getDateFromSeconds(-90_061.7), { d: 1, h: 1, m: 1, s: 1 }],

  ['a padded number', PrefixInteger(7, 2), '07'],
  ['a number longer than its room', PrefixInteger(123, 2), '23'],
  ['a number without a length', PrefixInteger(123), '123'],
  ['a name', toHump('goods_id'), 'goodsId'],
  ['names of a record', objectToHump({ goods_id: 1, a__b: 2 }), { goodsId: 1, a_b: 2 }],
  ['an address cut at its 4th slash', findPreUrlAndSufUrl('https://a.cn/b/c', 3), { preUrl: 'https://a.cn/b', sufUrl: '/c' }],
  ['an address with too few slashes', findPreUrlAndSufUrl('a/b/c', 2), { preUrl: 'a', sufUrl: '/b/c' }],
  ['the front of a text', programSuitId('12-34-5'), '12'],
  ['a front that is missing', programSuitId('12'), ''],
  ['Latin letters', checkEnglish('Beijing北京12'), 'Beijing'],

  ['a text among numbers', looseIndexOf([1, 2], '1'), 0],
  ['a record by its id', inArray([{ id: 5 }], '5'), true],
  ['a record by its keyword', inArray([{ keyword: '茶' }], '茶'), true],
  ['a record by its text', inArray([{ a: 1 }], '{"a":1}'), true],
  ['a stranger', inArray([{ id: 5 }, 6], 7), false],
  ['rows at a path', extract({ data: { list: [1] } }, ['data', 'list']), [1]],
  ['rows behind nothing', extract({ data: null }, ['data', 'list']), null],
  ['rows without a path', extract({ data: 1 }, []), null],
  ['more rows', combine(true, [1], undefined), [1]],
  ['other rows', combine(false, [1], [2]), [2]],

  ['a digest', md5('The quick brown fox jumps over the lazy dog'), '9e107d9d372bb6826bd81d3542a419d6'],
  ['the digest of a text that fills its block', md5('a'.repeat(56)), '3b0c8ac703f828b04c6c197006d17218'],
  ['a number in a text', asNumber('12.5'), 12.5],
  ['a text that is no number', asNumber('12元', 1), 1],
  ['a script as an address', asWebAddress('javascript:alert(1)'), undefined],
])('%s', (_, result, expected) => expect(result).toEqual(expected));

test('removing takes the first equal entry out of the list itself', () => {
  const list = [1, 2, 1];
  // The text "1" matches the number 1 by loose comparison. The first match goes and the later 1
  // stays.
  removeValue(list, '1');
  // A value that is not there must leave the list alone: its index is -1, and splice(-1, 1) would
  // take away the last entry.
  removeValue(list, '9');
  expect(list).toEqual([2, 1]);
});
