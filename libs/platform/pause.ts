export const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** The result, or nothing if it takes longer than that. */
export const within = <Value>(milliseconds: number, result: Promise<Value>) =>
  Promise.race([result, pause(milliseconds).then(() => undefined)]);
