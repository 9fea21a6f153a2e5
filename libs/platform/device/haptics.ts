import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  selectionAsync,
} from 'expo-haptics';

/** What a finger feels when something on the map is hit. A phone that can't do it stays still. */
export const hapticImpact = (style: 'light' | 'medium' | 'heavy' = 'medium') => {
  const styles = {
    light: ImpactFeedbackStyle.Light,
    medium: ImpactFeedbackStyle.Medium,
    heavy: ImpactFeedbackStyle.Heavy,
  };
  impactAsync(styles[style]).catch(() => undefined);
};

/** A faint tick, for each step of a ruler or a slider. */
export const hapticTick = () => {
  selectionAsync().catch(() => undefined);
};

/** Tells without looking that something went wrong. */
export const hapticError = () => {
  notificationAsync(NotificationFeedbackType.Error).catch(() => undefined);
};
