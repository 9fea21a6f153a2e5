export const compassNames = 'N NNE NE ENE E ESE SE SSE S SSW SW WSW W WNW NW NNW'.split(' ');

const withinCircle = (degrees: number) => ((degrees % 360) + 360) % 360;

export const degreesToCompass16 = (degrees: number) =>
  compassNames[Math.round(withinCircle(degrees) / 22.5) % 16]!;

/** From where a wind comes from to the turn of an arrow that flies with it. */
export const windDirectionToRotationDegrees = (degrees?: number | null) =>
  typeof degrees === 'number' && Number.isFinite(degrees) ? withinCircle(degrees + 180) : null;

/** Clockwise from the top of a map that is turned to `heading`. `u` blows to the east, `v` to the north. */
export const windVectorToScreenArrowRotation = (u: number, v: number, heading: number) => {
  const turn = (-heading * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return (Math.atan2(u * cos + v * sin, -u * sin + v * cos) * 180) / Math.PI;
};

export const windVectorToGeographicBlowToHeading = (u: number, v: number) =>
  windVectorToScreenArrowRotation(u, v, 0);
