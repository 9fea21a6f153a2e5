import { hapticImpact } from '@libs/platform/device/haptics';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { View } from 'react-native';

import { MapToolButton, toolsIconSize } from '@/map/state/MapToolButton';

import { useMapQuickAction } from './useMapQuickAction';

/** Switches a layer or a tool without the way through a drawer. */
export const MapQuickActionButton = () => {
  const action = useMapQuickAction();
  if (!action) return null;
  const { id, icon: Icon, labels, isActive, onPress } = action;
  const press = async () => {
    try {
      hapticImpact();
      await onPress();
    } catch {
      // The button shows that nothing has changed, and can be pressed again.
    }
  };
  return (
    <MapToolButton
      testID={id}
      accessibilityLabel={labels[isActive ? 1 : 0]}
      {...choiceState(isActive)}
      onPress={() => void press()}
      className={cn(isActive && 'bg-background-brand-01')}
    >
      {typeof Icon === 'string' ? (
        <MaterialCommunityIcon
          name={Icon}
          size={toolsIconSize}
          className={isActive ? 'text-icon-brand-on-brand-01' : 'text-icon-neutral-01'}
        />
      ) : (
        <View
          className={cn(
            'size-7 overflow-hidden rounded-sm',
            isActive && 'border border-icon-brand-on-brand-01',
          )}
        >
          <Icon aria-hidden style={{ width: '100%', height: '100%' }} />
        </View>
      )}
    </MapToolButton>
  );
};
