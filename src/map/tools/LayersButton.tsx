import { MaterialCommunityIcon } from '@libs/ui/icons';

import { useMapContext } from '@/map/state/MapContext';

import { MapToolButton, toolsIconSize } from './MapToolButton';

/** Opens the drawer in which the user chooses what the map shows. */
export const LayersButton = ({ onPress }: { onPress: () => void }) => {
  const isOpen = useMapContext(({ activeDrawer }) => activeDrawer?.type === 'layers');
  return (
    <MapToolButton accessibilityLabel="Show layers drawer." testID="MAP.LAYERS" onPress={onPress}>
      <MaterialCommunityIcon
        name={isOpen ? 'layers' : 'layers-outline'}
        size={toolsIconSize}
        className="text-icon-neutral-01"
      />
    </MapToolButton>
  );
};
