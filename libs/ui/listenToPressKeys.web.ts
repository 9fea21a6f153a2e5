import type * as phone from './listenToPressKeys';

/**
 * What React Native for Web doesn't press with these keys. Links it leaves to the browser, which knows only `<a>`.
 */
const pressedBy: Record<string, string> = {
  ' ': '[role=checkbox], [role=switch], [role=radio], [role=menuitem], [role=combobox], [role=tab]',
  Enter: '[role=link]:not(a)',
};

/** With all that lay around it. Nothing once the user has gone on, or has pointed at something. */
let pressed: HTMLElement[] = [];
export const pressedByKey: typeof phone.pressedByKey = () => pressed;

const isPress = (key: string, element: HTMLElement) =>
  (key === 'Enter' && !element.matches('textarea')) || (key === ' ' && !element.matches('input, textarea'));

export const listenToPressKeys: typeof phone.listenToPressKeys = () => {
  const press = (event: KeyboardEvent) => {
    const { target, key } = event;
    pressed =
      target instanceof HTMLElement && isPress(key, target)
        ? event.composedPath().filter((place) => place instanceof HTMLElement)
        : [];
    const roles = pressedBy[key];
    if (!roles || !(target instanceof HTMLElement) || !target.matches(roles)) return;
    event.preventDefault(); // the screen would scroll
    if (!event.repeat) target.click();
  };
  // First of all, since a link keeps the event to itself.
  document.addEventListener('keydown', press, { capture: true });
  document.addEventListener('pointerdown', () => (pressed = []), { capture: true });
};
