import { normalize } from '@libs/ui/theme/normalize';
import { View } from 'react-native';

import { SheetDragArea } from './SheetDragArea';

const styles = {
  frame: { alignItems: 'center', justifyContent: 'center', paddingVertical: normalize(5) },
  bar: {
    width: normalize(36),
    height: normalize(5, 'height'),
    borderRadius: normalize(5),
    backgroundColor: '#7F7F7F',
  },
} as const;

/** The bar that says: drag me. */
export const DrawerHandle = () => (
  <SheetDragArea style={styles.frame}>
    <View style={styles.bar} />
  </SheetDragArea>
);
