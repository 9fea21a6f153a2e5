import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import { ListItem } from '@libs/ui/sheets/list/drawerListKit';

import type { CountedKind } from '@/waters/model/placeKinds';

import type { WaterTabProps } from './WaterTab';

interface Props extends Pick<WaterTabProps, 'showPlaces'> {
  kind: Pick<CountedKind, 'key' | 'label' | 'singularLabel' | 'count'>;
}

/** One kind of places along a water. Leads to the list of them. */
export const PlaceKindRow = ({ kind: { key, label, singularLabel, count }, showPlaces }: Props) => {
  const counted = `${count} ${count === 1 ? singularLabel : label}`;
  return (
    <ListItem
      onPress={() => showPlaces({ kind: key, label })}
      leftChild={<PlaceIcon kind={key} size={40} />}
      rightChild={<ListItem.Chevron />}
      accessibilityLabel={counted}
    >
      <ListItem.WithSecondaryLabel secondaryLabel={counted}>{label}</ListItem.WithSecondaryLabel>
    </ListItem>
  );
};
