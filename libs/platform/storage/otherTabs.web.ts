import type * as phone from './otherTabs';

export const restartWhenElsewhere: typeof phone.restartWhenElsewhere = (key, isForeign) => {
  const check = (change: StorageEvent) => {
    if (change.key === `app\\${key}` && isForeign(change.newValue)) location.reload();
  };
  window.addEventListener('storage', check);
  return () => window.removeEventListener('storage', check);
};
