import { useUnits } from '@libs/common/units';
import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';

import type { RoutePoint } from '@/map/state/records';
import { POI_TYPE_ID_TO_KEY } from '@/waters/model/placeKinds';

import { nameOf } from './measuredRoute';

const kindOf = ({ point: { properties } }: RoutePoint) =>
  properties?.siteId
    ? 'flowStation'
    : (POI_TYPE_ID_TO_KEY[properties?.pointOfInterestTypeId] ?? 'defaultWaypoint');

export const RoutePointList = ({ points }: { points: readonly RoutePoint[] }) => {
  const { formatDistance } = useUnits();
  return (
    <ListSection title="Route Points" badge={points.length}>
      <ListRows>
        {points.map((point, index) => (
          <ListItem
            key={index}
            leftChild={<PlaceIcon kind={kindOf(point)} size={24} />}
            rightChild={
              point.distanceFromPrev ? (
                <ListItem.Value>{`+${formatDistance(point.distanceFromPrev).formatted}`}</ListItem.Value>
              ) : undefined
            }
          >
            <ListItem.Label>{nameOf(point) ?? `Point ${index + 1}`}</ListItem.Label>
          </ListItem>
        ))}
      </ListRows>
    </ListSection>
  );
};
