import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { JournalEntry } from '@libs/common/records/JournalEntry';

import { useMapContext } from '@/map/state/MapContext';
import { CatchMarker, WaypointMarker } from '@/smallMaps';

/** Stands on the spot that the open drawer tells about. No layer shows catches. */
export const LocationPin = () => {
  const place = useMapContext(({ activeDrawer: drawer }) =>
    drawer?.type === 'location' ? drawer.coordinates : undefined,
  );
  const caught = useMapContext(({ activeDrawer: drawer }) =>
    drawer?.type === 'journal-entry' ? drawer.journalEntry : undefined,
  );
  if (place) return <WaypointMarker coordinates={place} type="default" color="#06B6D4" size={44} />;
  if (!caught) return null;
  const { coordinates } = JournalEntry.toGeoJSON(caught).geometry;
  return areValidCoordinates(coordinates) && <CatchMarker coordinates={coordinates} size={44} />;
};
