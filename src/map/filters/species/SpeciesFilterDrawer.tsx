import { FontAwesome } from '@libs/ui/icons';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { DrawerBackdrop } from '@libs/ui/sheets/DrawerBackdrop';
import { DrawerHandle } from '@libs/ui/sheets/DrawerHandle';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { FilterDrawerHeader } from '@libs/ui/sheets/FilterDrawerHeader';
import type { SheetHandle } from '@libs/ui/sheets/SheetHandle';
import { type ComponentProps, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AboutSpeciesPresencePanel } from './AboutSpeciesPresencePanel';
import { SpeciesChoices, type Unfolded } from './SpeciesChoices';

const snapPoints = ['50%', '90%'];
const slide = { duration: 300 };

type Choices = Omit<ComponentProps<typeof SpeciesChoices>, 'onSearchFocus'>;

/** The choices, and the explanation that slides in beside them. Both start afresh with each opening. */
const Panels = ({ raise, onClose, ...choices }: Choices & { raise: () => void; onClose: () => void }) => {
  const { width } = useWindowDimensions();
  const [showsInfo, setShowsInfo] = useState(false);
  const shift = useSharedValue(0);
  const main = useAnimatedStyle(() => ({ transform: [{ translateX: -shift.get() * width }] }));
  const info = useAnimatedStyle(() => ({ transform: [{ translateX: (1 - shift.get()) * width }] }));
  const openInfo = () => {
    setShowsInfo(true);
    raise();
    shift.set(withTiming(1, slide));
  };
  const closeInfo = () =>
    shift.set(
      withTiming(0, slide, (isDone) => {
        if (isDone) scheduleOnRN(setShowsInfo, false);
      }),
    );

  return (
    <View className="flex-1 overflow-hidden">
      <Animated.View style={[{ flex: 1 }, main]}>
        <FilterDrawerHeader
          title="Species"
          showClear={choices.selected.length > 0}
          onClear={() => choices.setSelected([])}
          onClose={onClose}
        />
        <View className="gap-1 px-4 py-3">
          <View className="flex-row items-center gap-2">
            <Text accessibilityRole="header" className="font-primary-600 text-18 text-text-neutral-01">
              Presence
            </Text>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Learn more about species presence"
              hitSlop={14}
              onPress={openInfo}
            >
              <FontAwesome name="circle-info" size={16} className="text-icon-neutral-02" />
            </Pressable>
          </View>
          <Text className="font-secondary text-14 text-text-neutral-02">
            Choose a species to see water where it&apos;s present.
          </Text>
        </View>
        <DrawerScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 48 }}
        >
          <SpeciesChoices {...choices} onSearchFocus={raise} />
        </DrawerScrollView>
      </Animated.View>
      {showsInfo && (
        <Animated.View style={[StyleSheet.absoluteFill, info]}>
          <AboutSpeciesPresencePanel onBack={closeInfo} />
        </Animated.View>
      )}
    </View>
  );
};

interface Props extends Pick<Choices, 'selected' | 'setSelected'> {
  isOpen: boolean;
  onClose: () => void;
  /** After `onClose`, once the sheet is gone. */
  onDrawerDismissed?: () => void;
}

/** Chooses the species whose waters the map brings out. */
export const SpeciesFilterDrawer = ({ isOpen, onClose, onDrawerDismissed, ...selection }: Props) => {
  const [sheet, setSheet] = useState<SheetHandle | null>(null);
  const [unfolded, setUnfolded] = useState<Unfolded>({ showsAll: false, groups: [] });
  return (
    <Drawer
      setRef={setSheet}
      index={isOpen ? 0 : -1}
      snapPoints={snapPoints}
      keyboardBlurBehavior="none"
      renderBackdrop={(props) => <DrawerBackdrop {...props} />}
      onClose={() => {
        onClose();
        onDrawerDismissed?.();
      }}
    >
      <DrawerHandle />
      <Panels
        {...selection}
        unfolded={unfolded}
        setUnfolded={setUnfolded}
        raise={() => sheet?.snapToIndex(1)}
        onClose={onClose}
      />
    </Drawer>
  );
};
