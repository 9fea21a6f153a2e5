import type * as phone from './restart';

export const restartApp: typeof phone.restartApp = async () => {
  location.reload();
  return true;
};
