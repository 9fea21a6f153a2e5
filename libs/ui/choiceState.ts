/** For a button that is chosen or on, or not: phones know no `aria-pressed`, and browsers no `accessibilityState`. */
export const choiceState = (isChosen?: boolean) => ({
  'aria-pressed': isChosen,
  accessibilityState: { selected: isChosen },
});
