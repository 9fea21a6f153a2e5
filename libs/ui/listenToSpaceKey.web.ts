import type * as phone from './listenToSpaceKey';

const roles = '[role=checkbox], [role=switch], [role=radio], [role=menuitem], [role=combobox], [role=tab]';

/** React Native for Web presses buttons with the space bar, but nothing else. */
export const listenToSpaceKey: typeof phone.listenToSpaceKey = () => {
  document.addEventListener('keydown', (event) => {
    const { target, key } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(roles)) return;
    event.preventDefault(); // the screen would scroll
    if (!event.repeat) target.click();
  });
};
