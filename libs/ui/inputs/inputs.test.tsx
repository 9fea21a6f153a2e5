import { plainNumber } from '@libs/common/format/typedNumbers';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { createCfsDisplayConverters } from './cfsDisplayConverters';
import { ConvertedDecimalInput } from './ConvertedDecimalInput';
import { Counter } from './Counter';
import { commitOpenEdits } from './openEdits';
import { TagInputs } from './TagInputs';
import { CustomTextInputField } from './textField/CustomTextInputField';

const change = vi.fn<(value: string) => void>();
beforeEach(() => void change.mockClear());

const renderFlow = (stored: string | number, isMetric = true) =>
  render(
    <ConvertedDecimalInput
      {...createCfsDisplayConverters(isMetric)}
      accessibilityLabel="Flow"
      canonicalValue={stored}
      onCanonicalChange={change}
    />,
  );
const flow = () => screen.getByLabelText<HTMLInputElement>('Flow');
const typeFlow = (value: string) => {
  fireEvent.focus(flow());
  fireEvent.change(flow(), { target: { value } });
};

test.each([
  // stored, metric, shown, typed, reported
  ['100', true, '2.83', null, null],
  [100, true, '2.83', '2.830', '99.9'],
  ['100', true, '2.83', '10', '353.1'],
  ['100', true, '2.83', '', ''],
  ['100', true, '2.83', '12,5', '441.4'],
  ['100', true, '2.83', 'low, rocky', 'low, rocky'],
  ['', true, '', '  ', null],
  ['100', false, '100', '12.345', '12.345'],
])('a flow of %j (metric: %j) shows %j; leaving the field with %j reports %j', (...row) => {
  const [stored, isMetric, shown, typed, reported] = row;
  renderFlow(stored, isMetric);
  expect(flow().value).toBe(shown);
  if (typed === null) fireEvent.focus(flow());
  else typeFlow(typed);
  expect(change).not.toHaveBeenCalled();
  fireEvent.blur(flow());
  expect(change.mock.calls).toEqual(reported === null ? [] : [[reported]]);
});

test('the same number in another unit is a change', () => {
  render(
    <ConvertedDecimalInput
      {...plainNumber}
      accessibilityLabel="Flow"
      canonicalValue="15"
      toDisplay={() => '-9.4'}
      onCanonicalChange={change}
    />,
  );
  typeFlow('15');
  fireEvent.blur(flow());
  expect(change.mock.calls).toEqual([['15']]);
});

test('a flow that is typed in is reported once when the form is saved or closed', () => {
  const { unmount } = renderFlow('');
  typeFlow('10');
  commitOpenEdits();
  expect(change).toHaveBeenLastCalledWith('353.1');
  unmount();
  expect(change).toHaveBeenCalledTimes(1);

  const next = renderFlow('');
  typeFlow('1');
  next.unmount();
  expect(change).toHaveBeenLastCalledWith('35.3');
});

test('a tag that is typed in is added once, also when the form is saved without leaving the field', () => {
  render(<TagInputs allowCustomInput tags={[]} onPress={vi.fn()} onAddCustomTag={change} />);
  fireEvent.click(screen.getByText('+ Other'));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'big rock' } });
  act(commitOpenEdits);
  expect(change.mock.calls).toEqual([['Big Rock']]);
  screen.getByText('+ Other');
});

const grades = ['II', 'III', 'IV'];
test.each([
  [{ min: 1, max: 5, placeholder: '3' }, 'Less', '2'],
  [{ min: 1, max: 5, value: '5' }, 'More', null],
  [{}, 'Less', '-1'],
  [{ range: grades, placeholder: 'III' }, 'More', 'IV'],
  [{ range: grades, value: 'IV' }, 'More', null],
  [{ range: grades, value: '3' }, 'Less', null],
  [{ range: grades, value: '3' }, 'More', 'II'],
])('a counter with %j steps to "%s" as %j', (props, button, expected) => {
  render(<Counter {...props} setValue={change} />);
  fireEvent.click(screen.getByRole('button', { name: button }));
  expect(change.mock.calls).toEqual(expected === null ? [] : [[expected]]);
});

test('a field keeps the focus when the first letter takes its error away', () => {
  const field = (error?: string) => <CustomTextInputField placeholder="Name" error={error} />;
  const { rerender } = render(field('Name is required'));
  screen.getByLabelText('Name').focus();
  rerender(field());
  expect(document.activeElement).toBe(screen.getByLabelText('Name'));
});
