import type { LineString } from 'geojson';

import { MeasuredLineLayer } from '@/smallMaps/MeasuredLineLayer';
import { WaypointMarker } from '@/smallMaps/pins/WaypointMarker';

interface Props {
  line: LineString;
  color?: string;
  hideEnds: boolean;
}

/** Along which the user picks a place. */
export const PickerRoute = ({ line, color, hideEnds }: Props) => (
  <>
    {!hideEnds && (
      <>
        <WaypointMarker type="default" color="black" coordinates={line.coordinates[0]?.slice(0, 2)} />
        <WaypointMarker type="default" color="black" coordinates={line.coordinates.at(-1)?.slice(0, 2)} />
      </>
    )}
    <MeasuredLineLayer measuredLine={line} routeColor={color} />
  </>
);
