import type { Coordinates } from '@libs/common/geo/coordinates';
import type { MapState } from '@libs/map-view';
import { fireEvent, render, screen } from '@testing-library/react';
import { useImperativeHandle, useState } from 'react';
import { Text } from 'react-native';

import { BasicMap } from './BasicMap';

const setCamera = vi.hoisted(() => vi.fn());
vi.mock('@libs/map-view', () => ({
  Camera: ({ ref }: { ref: React.Ref<object> }) => void useImperativeHandle(ref, () => ({ setCamera })),
  MapView: ({ children, onMapIdle }: React.PropsWithChildren<{ onMapIdle: (state: MapState) => void }>) => (
    <>
      <Text
        onPress={() => onMapIdle({ properties: { center: [-111, 45], zoom: 11 } } as unknown as MapState)}
      >
        Rest
      </Text>
      {children}
    </>
  ),
}));

const Picker = () => {
  const [place, setPlace] = useState<Coordinates>([-112, 46]);
  return (
    <>
      <BasicMap hideSearch hideUserLocation hideFlyTo initialCoords={place} setCenterCoordinates={setPlace} />
      <Text onPress={() => setPlace([-110, 44])}>Elsewhere</Text>
    </>
  );
};

test('a map that told its place isn’t moved there again, only to another one', () => {
  render(<Picker />);
  fireEvent.click(screen.getByText('Rest'));
  expect(setCamera).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Elsewhere'));
  expect(setCamera).toHaveBeenCalledWith(expect.objectContaining({ centerCoordinate: [-110, 44] }));
});
