/*
 * Lists the expected texts for placeholders, shortened numbers, colour tags and Chinese numerals.
 */
import { expect, test } from 'vitest';
import { StringUtil } from './StringUtil';

/**
 * Taken off the class, these run without `this` and must not depend on it.
 */
const { format, reTxt, format1, convertNumber, powerConvertNumber, formatColorString } = StringUtil;

// The calls run while the table is built, so one that throws stops the whole file from loading.
// Inserted text is not scanned again: '{1}' and '$&' come out as they went in.
test.each([
  [format('[0] and [1]', 'a'), 'a and [1]'],
  [format('[0] and [1]', null), ' and [1]'],
  [reTxt('{0}级{1}', [5, 'x']), '5级x'],
  [reTxt('{0}, {0}, {2}', 'a', 'b'), 'a, a, {2}'],
  [reTxt('{0} beats {1}', '{1}', '$&'), '{1} beats $&'],
  [reTxt('{0}'), '{0}'],
  [format1('%s/%s', 3, 10), '3/10'],
  [format1(['%s/%d', 3]), '3/%d'],
  [format1('100%% %x %', 1), '100% %x %'],
  [format1('%.2f %.2f %.1f', 9.8765, 2.3, 7), '9.87 2.30 7.0'],
  [format1(), ''],
  [convertNumber(99999), '99999'],
  [convertNumber('100000'), '10万'],
  [convertNumber(125000), '12.50万'],
  [convertNumber(123456), '12.35万'],
  [convertNumber(100000000), '1.00亿'],
  [convertNumber(250000000, 1), '2.5亿'],
  [powerConvertNumber(1234567), '123w'],
  [powerConvertNumber(123456789), '1y'],
  [formatColorString('abc', '#FF0000'), '[color=#FF0000]abc[/color]'],
  [formatColorString('abc', ''), 'abc'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

test('numbers in Chinese', () => {
  const numbers = [0, 10, 11, 20, 99, 100, 105, 1000, 1005, 1010, 10086];
  const texts = '零 十 十一 二十 九十九 一百 一百零五 一千 一千零五 一千零十 一万零八十六'.split(' ');
  // map also passes the index and the array, so further arguments must not alter the result.
  expect(numbers.map(StringUtil.arabicToChineseNumber)).toEqual(texts);
});
