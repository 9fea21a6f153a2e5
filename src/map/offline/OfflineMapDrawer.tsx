import { useBottomSheet } from '@gorhom/bottom-sheet';
import { Button } from '@libs/ui/Button';
import { FontAwesome } from '@libs/ui/icons';
import { DrawerFooter, DrawerHandle, DrawerHeader } from '@libs/ui/sheets/DrawerKit';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { getScrollBottomPadding, overFooter } from '@libs/ui/sheets/PlainDrawer';
import { normalize } from '@libs/ui/theme/normalize';
import { ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';
import { Pressable, Text, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { DrawerContentProps, DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';

import { downloadVisibleArea } from './downloadVisibleArea';
import { OfflineMapDrawerOverview } from './OfflineMapDrawerOverview';

/** Gone once the sheet is halfway up. A press does what the swipe does. */
const SwipeHint = ({ onPress }: { onPress: () => void }) => {
  const { animatedIndex } = useBottomSheet();
  const whileLow = useAnimatedStyle(() => ({ display: animatedIndex.get() < 0.5 ? 'flex' : 'none' }));
  return (
    <Animated.View style={[{ marginTop: -normalize(10) }, whileLow]}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        className="flex-row items-center justify-center gap-1.5 pb-3"
      >
        <FontAwesome name="chevron-up" size={normalize(10)} className="text-text-neutral-03" />
        <Text className="font-secondary text-12 text-text-neutral-03">Swipe up for more options</Text>
      </Pressable>
    </Animated.View>
  );
};

/** Stays low while the user frames the area. Its choices lie above the fold. */
export const OfflineMapDrawer = ({ onClose, services }: DrawerContentProps<'offline-map'>) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View className="flex-1">
      <DrawerHandle />
      <DrawerHeader title="Download Offline Map" onClose={onClose} />
      <SwipeHint onPress={() => services.snapToIndex(1)} />
      <DrawerScrollView
        keyboardShouldPersistTaps="handled"
        style={overFooter(bottom)}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: getScrollBottomPadding(bottom) }}
      >
        <OfflineMapDrawerOverview />
      </DrawerScrollView>
    </View>
  );
};

export const OfflineMapDrawerFooter = ({ sheet }: DrawerFooterProps<'offline-map'>) => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  const { showToast } = useContext(ToastContext);
  return (
    <DrawerFooter sheet={sheet}>
      <Button
        fullWidth
        colorScheme="secondary"
        accessibilityLabel="Download offline map"
        onPress={() => void downloadVisibleArea({ map, layers, showToast })}
        className="gap-2 rounded-full"
      >
        <Button.Icon icon={({ color }) => <FontAwesome name="cloud-arrow-down" size={20} color={color} />} />
        <Button.Text>Download Map</Button.Text>
      </Button>
    </DrawerFooter>
  );
};
