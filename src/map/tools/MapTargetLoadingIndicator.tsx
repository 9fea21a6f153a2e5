import { useThemeColors } from '@libs/ui/theme/useTheme';
import { ActivityIndicator, View } from 'react-native';

import { useMapContext } from '@/map/state/MapContext';

/** Something that a link asked for is on its way. */
export const MapTargetLoadingIndicator = () => {
  const color = useThemeColors()['background-brand-01'];
  return (
    useMapContext((map) => map.mapTargetPending) && (
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Loading map location"
        className="size-11 items-center justify-center rounded-md bg-background-neutral-02"
      >
        <ActivityIndicator accessibilityLabel="Loading" size="small" color={color} />
      </View>
    )
  );
};
