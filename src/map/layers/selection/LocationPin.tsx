import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { JournalEntry } from '@libs/common/records/JournalEntry';

import { useMapContext } from '@/map/state/MapContext';
import { CatchMarker, WaypointMarker } from '@/smallMaps';

/** Stands on the spot that the open drawer tells about. No layer shows catches. */
export const LocationPin = () => {
  const drawer = useMapContext(({ activeDrawer }) => activeDrawer);
  if (drawer?.type === 'location')
    return <WaypointMarker coordinates={drawer.coordinates} type="default" color="#06B6D4" size={44} />;
  if (drawer?.type !== 'journal-entry') return null;
  const { coordinates } = JournalEntry.toGeoJSON(drawer.journalEntry).geometry;
  return areValidCoordinates(coordinates) && <CatchMarker coordinates={coordinates} size={44} />;
};
