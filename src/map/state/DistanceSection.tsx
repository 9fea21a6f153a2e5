import { toFiniteNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { ListItem, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { ListRows } from '@libs/ui/sheets/list/ListRows';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import type { ComponentProps } from 'react';

import { useMapContext } from './MapContext';

/** How far the selected place is from the one before it, and from the user. */
export const DistanceSection = ({ tone }: Pick<ComponentProps<typeof SectionIcon>, 'tone'>) => {
  const { formatDistance } = useUnits();
  const { toPoint, toMe } = useMapContext((map) => ({
    toPoint: map.distanceToPoint,
    toMe: map.userToPointDistance,
  }));
  const text = (miles: unknown) => formatDistance(toFiniteNumber(miles)).formatted || '--';
  const rows = [
    ...(toPoint === null ? [] : [['Distance to Point', text(toPoint)]]),
    ...(toMe ? [['Distance to Me', text(toMe)]] : []),
  ];
  if (rows.length === 0) return null;
  return (
    <ListSection title="Distance" leftIcon={<SectionIcon name="location-outline" tone={tone} />}>
      <ListRows>
        {rows.map(([label, value]) => (
          <ListItem key={label} rightChild={<ListItem.Value>{value}</ListItem.Value>}>
            <ListItem.Label>{label}</ListItem.Label>
          </ListItem>
        ))}
      </ListRows>
    </ListSection>
  );
};
