import { ListItem } from './drawerListKit';

/** The last row of a section, which leads to the rest. */
export const MoreRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <ListItem onPress={onPress} rightChild={<ListItem.Chevron />}>
    <ListItem.LabelMore>{label}</ListItem.LabelMore>
  </ListItem>
);
