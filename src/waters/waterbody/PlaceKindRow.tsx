import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import { ListItem } from '@libs/ui/sheets/list/drawerListKit';

interface Props {
  kind: string;
  label: string;
  singularLabel: string;
  count: number;
  onPress: () => void;
}

/** One kind of places along a water. Leads to the list of them. */
export const PlaceKindRow = ({ kind, label, singularLabel, count, onPress }: Props) => (
  <ListItem
    onPress={onPress}
    leftChild={<PlaceIcon kind={kind} size={40} />}
    rightChild={<ListItem.Chevron />}
    accessibilityLabel={`${count} ${count === 1 ? singularLabel : label}`}
  >
    <ListItem.WithSecondaryLabel secondaryLabel={`${count} ${count === 1 ? singularLabel : label}`}>
      {label}
    </ListItem.WithSecondaryLabel>
  </ListItem>
);
