import { pause } from '@libs/platform/pause';

/** For so long after a write the server may answer without it, if it reads from a copy of its data. */
export const SPREADS_MS = 5000;
export const ASK_AGAIN_MS = 1000;

/** Right after a change a server may still answer without it. Then it is asked again, until it must have it. */
export const askUntil = async <Value>(isDone: (value: Value) => boolean, ask: () => Promise<Value>) => {
  let value = await ask();
  for (let waited = 0; waited < SPREADS_MS && !isDone(value); waited += ASK_AGAIN_MS) {
    await pause(ASK_AGAIN_MS);
    value = await ask();
  }
  return value;
};
