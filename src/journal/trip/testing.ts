import { fireEvent, screen } from '@testing-library/react';

/** Of the screens in a stack the uppermost: the others stay drawn beneath it. */
export const field = async (label: string | RegExp) => (await screen.findAllByLabelText(label)).at(-1)!;

export const press = async (label: string | RegExp) => fireEvent.click(await field(label));

export const pressText = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);

export const type = async (label: string, value: string) => {
  const input = await field(label);
  fireEvent.focus(input);
  fireEvent.change(input, { target: { value } });
  fireEvent.blur(input);
};

export const pickTime = async (label: string | RegExp, time: string) => {
  await press(label);
  await type('Time', time);
  await pressText('Confirm');
};
