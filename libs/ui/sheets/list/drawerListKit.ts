/** What the tabs of drawers show their facts with: sections of rows. */
export { ExpandableListItem } from './ExpandableListItem';
export { ListDivider } from './ListDivider';
export { ListItem } from './ListItem';
export { ListItemIcon } from './ListItemIcon';
export { ListRows } from './ListRows';
export { ListSection } from './ListSection';
