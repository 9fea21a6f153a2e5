/** In degrees, between -180 and 180: 359 is one degree to the left. */
export const signedHeading = (heading: number) => ((((heading + 180) % 360) + 360) % 360) - 180;

/** Far enough from north to need a compass. */
export const isTurnedFromNorth = (heading: number) => Math.abs(signedHeading(heading)) >= 5;
