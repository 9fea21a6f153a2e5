import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { JournalEntry } from '@libs/common/records/JournalEntry';
import { FontAwesome } from '@libs/ui/icons';
import { DrawerFooter, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';

import type { Catch } from '@/journal/model/catches';
import type { DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';
import { directionsAction, measureAction } from '@/map/state/placeActions';

export const JournalEntryDrawerFooter = ({ drawer, services, sheet }: DrawerFooterProps<'journal-entry'>) => {
  const map = useMapStore();
  const { uuid, river } = drawer.journalEntry as Catch;
  const point = JournalEntry.toGeoJSON(drawer.journalEntry);
  const place = point.geometry.coordinates;
  if (!areValidCoordinates(place)) return null;

  const showWay = () =>
    services.previewDirections(
      { long: place[0], lat: place[1] },
      { poi_id: uuid, poi_name: river || 'Journal Entry', poi_type: 'Journal Entry' },
    );
  return (
    <DrawerFooter sheet={sheet}>
      <DrawerFooterActions
        actions={[
          {
            ...directionsAction(showWay),
            accessibilityLabel: 'Get directions to this journal entry location',
          },
          {
            label: 'Measure',
            accessibilityLabel: 'Measure distance from this journal entry',
            icon: (icon) => <FontAwesome {...icon} name="ruler" />,
            onPress: measureAction(point, map, services).onPress,
          },
        ]}
      />
    </DrawerFooter>
  );
};
