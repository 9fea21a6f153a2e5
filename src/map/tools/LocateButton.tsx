import { hapticImpact } from '@libs/platform/device/haptics';
import { choiceState } from '@libs/ui/choiceState';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useState } from 'react';

import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { MapToolButton, toolsIconSize } from '@/map/state/MapToolButton';

import { createLocate } from './createLocate';

const icons = { default: 'crosshairs', 'at-location': 'crosshairs-gps', heading: 'navigation' } as const;

export const LocateButton = () => {
  const map = useMapStore();
  const mode = useMapContext((state) => state.locationButtonMode);
  const [locate] = useState(() => createLocate(map));
  return (
    <MapToolButton
      accessibilityLabel={mode === 'heading' ? 'Disable heading mode.' : 'Fly to your current location.'}
      {...choiceState(mode !== 'default')}
      testID="MAP.LOCATE"
      onPress={() => {
        hapticImpact();
        void locate();
      }}
    >
      <MaterialCommunityIcon name={icons[mode]} size={toolsIconSize} className="text-icon-neutral-01" />
    </MapToolButton>
  );
};
