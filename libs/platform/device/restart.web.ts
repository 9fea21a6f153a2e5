import type * as phone from './restart';

export const restartApp: typeof phone.restartApp = async () => {
  location.reload();
  return true;
};

/** A page is opened by its address alone. */
export const takeRestart: typeof phone.takeRestart = () => false;
