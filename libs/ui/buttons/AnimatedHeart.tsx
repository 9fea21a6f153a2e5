/*
 * Draws a heart as two stacked icons, an outline and a fill, both driven by one shared value
 * running from 0 (not liked) to 1 (liked). A press springs that value first and then awaits the
 * handler, while a changed isFavorite prop resets the record. The photo version only supplies
 * colours, size and placement.
 */
import { IonIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { type ComponentProps, useEffect, useRef } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

interface Favorite {
  isFavorite?: boolean | null;
  /** Gets the new state. When it completes with false, that wasn't saved. Without it the heart only shows. */
  handlePress?: (isFavorite: boolean) => Promise<boolean> | void;
}

interface Props extends Favorite, Omit<ComponentProps<typeof Pressable>, 'children' | 'onPress'> {
  fillColor?: string;
  outlineColor?: string;
  size?: number;
}

/** Shows a press at once, ahead of the record. */
export const AnimatedHeart = ({
  isFavorite,
  handlePress,
  fillColor,
  outlineColor,
  size,
  ...props
}: Props) => {
  const { colors, iconSize } = useStyledTheme();
  const liked = useSharedValue(isFavorite ? 1 : 0);
  // A ref, so a press still awaiting its handler reads the latest values and changing them causes
  // no render. `saved` follows the prop; `shown` follows presses too.
  const state = useRef({ saved: !!isFavorite, shown: !!isFavorite });
  useEffect(() => {
    const isShown = state.current.shown === !!isFavorite;
    state.current = { saved: !!isFavorite, shown: !!isFavorite };
    // After a press it may still be on its way there.
    if (!isShown) liked.set(isFavorite ? 1 : 0);
  }, [isFavorite, liked]);

  const show = (isLiked: boolean) => {
    state.current.shown = isLiked;
    liked.set(withSpring(isLiked ? 1 : 0));
  };
  const press = async () => {
    // Toggles from what is shown, not the prop, so a second quick tap undoes the first.
    const next = !state.current.shown;
    show(next);
    // Only a strict false springs back; undefined, from a handler returning nothing, keeps the new
    // state.
    if ((await handlePress?.(next)) === false) show(state.current.saved);
  };

  // The spring can overshoot: at 1.1 the outline would scale to -0.1 and appear mirrored, so it is
  // held at 0.
  const outline = useAnimatedStyle(() => ({ transform: [{ scale: clamp(1 - liked.get(), 0, 1) }] }));
  const fill = useAnimatedStyle(() => ({ transform: [{ scale: liked.get() }], opacity: liked.get() }));
  const side = size ?? iconSize.medium;
  const heart = (
    <View>
      <Animated.View testID="animated-heart-outline" style={[{ position: 'absolute' }, outline]}>
        <IonIcon name="heart-outline" size={side} color={outlineColor ?? colors.dark} />
      </Animated.View>
      <Animated.View testID="animated-heart-fill" style={fill}>
        <IonIcon name="heart" size={side} color={fillColor ?? colors.primary} />
      </Animated.View>
    </View>
  );
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!handlePress) return heart;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Tap to ${isFavorite ? 'unfavorite' : 'favorite'}.`}
      {...props}
      onPress={() => void press()}
    >
      {heart}
    </Pressable>
  );
};

/** In the corner of a photo. */
export const AnimatedHeartPhoto = ({ color = 'secondary', ...props }: Favorite & { color?: string }) => {
  // Any colour other than 'secondary' gives the primary fill.
  const { colors } = useStyledTheme();
  return (
    <AnimatedHeart
      {...props}
      outlineColor={colors.alwaysLight}
      fillColor={color === 'secondary' ? colors.secondary : colors.primary}
      className="absolute top-1.25 right-1.25 z-10 items-center justify-center rounded-full"
      style={{ width: normalize(40), height: normalize(40), backgroundColor: 'rgba(52, 52, 52, 0.7)' }}
    />
  );
};
