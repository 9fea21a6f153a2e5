interface State {
  code: string;
  /** The number that federal agencies give it. */
  number: string;
}

const montana: State = { code: 'MT', number: '30' };
const wyoming: State = { code: 'WY', number: '56' };
const idaho: State = { code: 'ID', number: '16' };

/** Montana's southern border: along a parallel in the east, on the watershed in the west. */
export const stateAt = ([lon, lat]: [number, number]): State => {
  if (lon > -111.05) return lat < 45 ? wyoming : montana;
  const watershed = lon > -111.5 ? 44.72 - Math.abs(lon + 111.4) * 0.6 : 44.56;
  return lat < watershed ? idaho : montana;
};
