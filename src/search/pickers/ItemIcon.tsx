import { MaterialCommunityIcon } from '@libs/ui/UiKit';
import { View } from 'react-native';

import { glyphOfKind } from '@/search/results/resultIcons';

const tileColors: Record<string, string> = { FLOW: '#BFCEE2', SPECIES: '#79ECA3' };

/** The kind of a row in a picker. The tile is light in both schemes, so its drawing stays dark. */
export const ItemIcon = ({ type = '' }: { type?: string }) => (
  <View
    className="size-9 items-center justify-center rounded-lg"
    style={{ backgroundColor: tileColors[type] ?? '#7EE5E7' }}
  >
    <MaterialCommunityIcon name={glyphOfKind(type)} size={22} className="text-brand-dark" />
  </View>
);
