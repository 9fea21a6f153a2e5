import { act, fireEvent, render, screen } from '@testing-library/react';

import { NativeToggle, type OnToggle } from './NativeToggle';

const isOn = () => screen.getByRole<HTMLInputElement>('switch').checked;
const press = () => act(async () => void fireEvent.click(screen.getByRole('switch')));

test('a switch moves when its owner agrees, or passes another value', async () => {
  const answers = vi.fn<OnToggle>();
  const toggle = (value: boolean) => (
    <NativeToggle accessibilityLabel="Lakes" value={value} onPress={answers} />
  );
  const { rerender } = render(toggle(false));

  answers.mockReturnValueOnce(false);
  await press();
  answers.mockRejectedValueOnce(new Error('no signal'));
  await press();
  expect(isOn()).toBe(false);
  expect(answers.mock.calls).toEqual([[true], [true]]);

  answers.mockResolvedValueOnce(true);
  await press();
  expect(isOn()).toBe(true);

  rerender(toggle(true));
  rerender(toggle(false));
  expect(isOn()).toBe(false);
});
