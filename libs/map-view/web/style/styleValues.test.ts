import { styleValues } from './styleValues';

test('style props become paint and layout, and unknown ones are reported once', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const style = { lineColor: 'red', lineCap: 'round', lineWidthTransition: { duration: 1 }, lineGlow: 1 };
  const expected = {
    paint: { 'line-color': 'red', 'line-width-transition': { duration: 1 } },
    layout: { 'line-cap': 'round' },
  };
  expect(styleValues('line', style)).toEqual(expected);
  expect(styleValues('line', style)).toEqual(expected);
  expect(warn).toHaveBeenCalledOnce();
});
