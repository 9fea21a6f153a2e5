import {
  formatAxisNumber,
  formatNumberWithCommas,
  getEstimatedLength,
  isFiniteNumber,
  numberWithCommas,
  prettyNumber,
  toFiniteNumber,
  withDecimalPoint,
} from './numbers';

test.each([
  [999, '999'],
  [-1000, '-1,000'],
  [1_000_000, '1,000,000'],
  [1234.56789, '1,234.56789'],
  [0.1234, '0.1234'],
])('groups %d as %s', (value, text) => expect(formatNumberWithCommas(value)).toBe(text));

test.each([
  [950, '950'],
  [1250, '1.3k'],
  [3000, '3k'],
  [1_000_000, '1M'],
  [1_500_000, '1.5M'],
])('labels %d on an axis as %s', (value, text) => expect(formatAxisNumber(value)).toBe(text));

test.each([
  [0, ''],
  [null, ''],
  ['long', 'long'],
  ['2500', '2,500'],
  [2.345_67, '2.346'],
])('numberWithCommas(%o) is %o', (value, text) => expect(numberWithCommas(value)).toBe(text));

test('pretty numbers show what matters', () => {
  expect([1250.4, 12.34, 0.256, 0].map((value) => prettyNumber(value))).toEqual([
    '1,250',
    '12.3',
    '0.26',
    '0',
  ]);
  expect(prettyNumber(2.345, 1)).toBe('2.3');
});

test.each([
  ['  ', null],
  [true, null],
  [Infinity, null],
  ['12 cats', null],
  [' 1e3 ', 1000],
  [0, 0],
])('toFiniteNumber(%o) is %o', (value, number) => {
  expect(toFiniteNumber(value)).toBe(number);
  expect(isFiniteNumber(value)).toBe(number !== null);
});

test("a fish's length comes from its body first", () => {
  expect(getEstimatedLength({ estimatedLengthBody: 0, estimatedLengthEye: 14.25 })).toBe(14.3);
  expect(getEstimatedLength({ estimatedLengthBody: 18, estimatedLengthEye: 14 })).toBe(18);
  expect(getEstimatedLength({})).toBe(0);
});

test.each([
  ['1,200', 'en-US', '1200'],
  ['-1,200.5', 'en-US', '-1200.5'],
  ['12,5', 'en-US', '12.5'],
  ['0,5', 'en-US', '0.5'],
  ['1,250', 'de-DE', '1.250'],
  ['1.250', 'de-DE', '1.250'],
  ['1.200,5', 'de-DE', '1200.5'],
  ['1 200', 'fr-FR', '1200'],
])('"%s" typed in %s is %s', (typed, locale, read) => expect(withDecimalPoint(typed, locale)).toBe(read));
