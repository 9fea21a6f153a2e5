import { IonIcon } from '@libs/ui/icons';
import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

const SIZE = 24;

interface Props {
  isFavorite: boolean;
  /** False when it failed: the icon then turns back. */
  handlePress: () => Promise<boolean>;
}

/** Turns at the press, ahead of the server. */
export const AnimatedBookmark = ({ isFavorite, handlePress }: Props) => {
  const [state, setState] = useState({ known: isFavorite, isOn: isFavorite });
  if (state.known !== isFavorite) setState({ known: isFavorite, isOn: isFavorite });
  const { isOn } = state;
  const press = async () => {
    setState({ ...state, isOn: !isOn });
    if (!(await handlePress())) setState(({ known }) => ({ known, isOn: known }));
  };

  const filling = useSharedValue(isOn ? 1 : 0);
  useEffect(() => {
    filling.set(withSpring(isOn ? 1 : 0));
  }, [filling, isOn]);
  const outline = useAnimatedStyle(() => ({
    transform: [{ scale: Math.max(0, Math.min(1, 1 - filling.get())) }],
  }));
  const filled = useAnimatedStyle(() => ({ opacity: filling.get(), transform: [{ scale: filling.get() }] }));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Tap to ${isOn ? 'unfavorite' : 'favorite'}.`}
      onPress={() => void press()}
      className="size-11 items-center justify-center"
    >
      <Animated.View style={[{ position: 'absolute' }, outline]}>
        <IonIcon name="bookmark-outline" size={SIZE} className="text-text-neutral-03" />
      </Animated.View>
      <Animated.View style={filled}>
        <IonIcon name="bookmark" size={SIZE} className="text-text-brand-01" />
      </Animated.View>
    </Pressable>
  );
};
