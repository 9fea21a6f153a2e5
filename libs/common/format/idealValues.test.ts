import {
  canonicalIdealToDisplayString,
  displayIdealToCanonicalString,
  formatCanonicalIdealRange,
} from './idealValues';

test.each([
  ['flow', 900, '25.49'],
  ['temperature', '55', '12.78'],
  ['elevation', 3, '0.91'],
  ['flow', 'none', 'none'],
  ['flow', null, ''],
] as const)('an ideal %s of %s is edited as %s in metric', (kind, stored, shown) => {
  expect(canonicalIdealToDisplayString(kind, stored, 'metric')).toBe(shown);
  expect(canonicalIdealToDisplayString(kind, stored, 'imperial')).toBe(String(stored ?? ''));
});

test('what was typed is stored in imperial units', () => {
  expect(displayIdealToCanonicalString('temperature', '12.78', 'metric')).toBe('55');
  expect(displayIdealToCanonicalString('flow', 'high', 'metric')).toBe('high');
  expect(displayIdealToCanonicalString('flow', '990', 'imperial')).toBe('990');
});

test('a range has both ends or none', () => {
  expect(formatCanonicalIdealRange('flow', 900, null, 'metric')).toEqual([null, null]);
  expect(formatCanonicalIdealRange('flow', 900, 990, 'imperial')).toEqual([900, 990]);
});
