import type { ParcelSummary } from '@libs/common/records/parcels';
import { fireEvent, render, screen } from '@testing-library/react';

import { LocationParcelSection } from './LocationParcelSection';

const parcelsOf = (count: number): ParcelSummary[] =>
  Array.from({ length: count }, (_, index) => ({
    id: String(index),
    owner: index === 2 ? '  ' : 'JANE DOE',
    classification: 'private',
  }));

test('many parcels show ten first, and the section folds away', () => {
  render(<LocationParcelSection parcels={parcelsOf(11)} />);
  const cards = () => screen.queryAllByLabelText(/private property$/).length;
  expect(cards()).toBe(10);
  expect(screen.getByLabelText('Parcel 3, private property').textContent).toContain('Owner: N/A');

  fireEvent.click(screen.getByLabelText('See more, 1 additional property'));
  expect(cards()).toBe(11);
  fireEvent.click(screen.getByLabelText('See less, show fewer properties'));
  expect(cards()).toBe(10);

  fireEvent.click(screen.getByLabelText('Property, 11 parcels, expanded'));
  expect(cards()).toBe(0);
});
