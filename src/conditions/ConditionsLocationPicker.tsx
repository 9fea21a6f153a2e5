import type { Coordinates } from '@libs/common/geo/coordinates';
import { Button } from '@libs/ui/Button';
import { normalize } from '@libs/ui/theme/normalize';
import { theme } from '@libs/ui/theme/palette';
import { useProgress } from '@libs/ui/useProgress';
import type { LineString } from 'geojson';
import { type RefObject, useMemo, useRef, useState } from 'react';
import { type ScrollView, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';

import { BasicMap } from '@/smallMaps';

interface Props {
  coordinates?: Coordinates;
  /** Such as the course of the river. */
  routeGeometry?: LineString;
  /** Gets the middle of the map each time that it comes to rest, once the user has begun to choose. */
  onChange?: (position: Coordinates) => void;
  label?: string;
  /** While it is active, what lies around it should not scroll. */
  onActiveChange?: (isActive: boolean) => void;
  /** With these two it scrolls itself into view as it grows. */
  scrollViewRef?: RefObject<ScrollView | null>;
  viewportHeight?: number;
  expandedHeight?: number;
  normalHeight?: number;
  zoomLevel?: number;
}

const growing = { duration: 300, easing: Easing.inOut(Easing.ease) };

/** A small map on which the user moves the point whose weather is shown. */
export const ConditionsLocationPicker = ({
  coordinates,
  routeGeometry,
  onChange,
  label = 'Tap "Change Source" to fine-tune the location for weather and conditions.',
  onActiveChange,
  scrollViewRef,
  viewportHeight = 0,
  expandedHeight = normalize(380),
  normalHeight = normalize(160),
  zoomLevel = 11,
}: Props) => {
  const [isActive, setActive] = useState(false);
  // The map also comes to rest when it first shows, which is nobody's choice, and after "Done", which is one.
  const [hasBegun, setBegun] = useState(false);
  const card = useRef<View>(null);
  const progress = useProgress(isActive, growing);
  const size = useAnimatedStyle(() => ({
    height: normalHeight + (expandedHeight - normalHeight) * progress.get(),
  }));
  // A drawer around it would follow the finger in place of the map.
  const keepsDrags = useMemo(
    () => Gesture.Native().enabled(isActive).shouldActivateOnStart(true).disallowInterruption(true),
    [isActive],
  );

  const scrollIntoView = () => {
    const scroll = scrollViewRef?.current;
    const content = (scroll as { getInnerViewRef?: () => View } | null | undefined)?.getInnerViewRef?.();
    if (!scroll || !content) return;
    const air = Math.max(viewportHeight - expandedHeight, 0) / 2;
    card.current?.measureLayout(content, (_x, y) => scroll.scrollTo({ y: Math.max(y - air, 0) }));
  };
  const toggle = () => {
    setActive(!isActive);
    setBegun(true);
    onActiveChange?.(!isActive);
    // Only once it has grown is there enough to scroll.
    if (!isActive) setTimeout(scrollIntoView, growing.duration);
  };

  return (
    <View ref={card} collapsable={false} className="gap-2">
      <Animated.View style={[{ borderRadius: normalize(6), overflow: 'hidden' }, size]}>
        <GestureDetector gesture={keepsDrags}>
          <View
            testID="locationPicker"
            collapsable={false}
            pointerEvents={isActive ? 'auto' : 'none'}
            style={{ flex: 1 }}
          >
            <BasicMap
              initialCoords={coordinates}
              zoomLevel={zoomLevel}
              isStatic={!isActive}
              cursorSize={200}
              routeGeometry={routeGeometry}
              routeColor={theme.colors.brand.waterways}
              setCenterCoordinates={hasBegun ? onChange : undefined}
              hideSearch
              hideFlyTo
              hideAttribution
              hideRouteBoundaryMarkers
            />
          </View>
        </GestureDetector>
        <Button
          variant={isActive ? 'primary-01' : 'neutral-05'}
          size="small"
          accessibilityLabel={isActive ? 'Confirm source location' : 'Change source location'}
          className="absolute right-2 bottom-2"
          onPress={toggle}
        >
          <Button.Text>{isActive ? 'Done' : 'Change Source'}</Button.Text>
        </Button>
      </Animated.View>
      {!!label && <Text className="font-secondary text-12 text-text-neutral-03">{label}</Text>}
    </View>
  );
};
