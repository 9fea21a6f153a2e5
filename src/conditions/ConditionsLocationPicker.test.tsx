import type { Coordinates } from '@libs/common/geo/coordinates';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { ConditionsLocationPicker } from './ConditionsLocationPicker';

vi.mock('@/smallMaps', () => ({
  BasicMap: ({ setCenterCoordinates }: { setCenterCoordinates?: (at: Coordinates) => void }) => (
    <Text onPress={() => setCenterCoordinates?.([-111, 45])}>Rest</Text>
  ),
}));

test('a place counts from the first "Change Source", also when the map rests only after "Done"', () => {
  const onChange = vi.fn();
  render(<ConditionsLocationPicker onChange={onChange} />);
  const press = (text: string) => fireEvent.click(screen.getByText(text));
  press('Rest');
  press('Change Source');
  press('Done');
  expect(onChange).not.toHaveBeenCalled();
  press('Rest');
  expect(onChange).toHaveBeenCalledWith([-111, 45]);
});
