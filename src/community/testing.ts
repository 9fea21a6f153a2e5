import { fireEvent, screen } from '@testing-library/react';

/** Of the local backend. The sample user is admin of the club, and made its float to the headwaters. */
export const samples = {
  club: '00000021-0000-4000-a000-000000000001',
  strangersGroup: '00000021-0000-4000-a000-000000000003',
  headwatersFloat: '00000023-0000-4000-a000-000000000001',
  fullEvent: '00000023-0000-4000-a000-000000000003',
};

/** The last of that label: screens and sheets beneath the top one are drawn too. */
export const press = async (label: string | RegExp) =>
  fireEvent.click((await screen.findAllByLabelText(label)).at(-1)!);

export const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });
