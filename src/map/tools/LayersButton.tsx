import { MaterialCommunityIcon } from '@libs/ui/icons';

import { useMapContext } from '@/map/state/MapContext';
import { useMapScreen } from '@/map/state/MapScreenContext';
import { MapToolButton, toolsIconSize } from '@/map/state/MapToolButton';

/** Opens the drawer in which the user chooses what the map shows. */
export const LayersButton = () => {
  const { onLayerIconPress } = useMapScreen().presses;
  const isOpen = useMapContext(({ activeDrawer }) => activeDrawer?.type === 'layers');
  return (
    <MapToolButton
      accessibilityLabel="Show layers drawer."
      testID="MAP.LAYERS"
      hidesUnder={100}
      onPress={onLayerIconPress}
    >
      <MaterialCommunityIcon
        name={isOpen ? 'layers' : 'layers-outline'}
        size={toolsIconSize}
        className="text-icon-neutral-01"
      />
    </MapToolButton>
  );
};
