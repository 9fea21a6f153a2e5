import type { AccessibilityActionEvent } from 'react-native';

const steps: Record<string, number> = {
  increment: 1,
  ArrowRight: 1,
  ArrowUp: 1,
  decrement: -1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** The props with which a slider follows the arrow keys and screen readers. `move` gets 1 or -1. */
export const sliderKeys = (move: (step: number) => void) => ({
  accessible: true,
  accessibilityRole: 'adjustable' as const,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    move(steps[nativeEvent.actionName] ?? 0),
  // React Native's types don't know keys yet.
  ...({
    onKeyDown: (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault(); // the screen would scroll
      move(step);
    },
  } as object),
});
