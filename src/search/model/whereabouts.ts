import type { WaterSearchItem } from './records';

const splitAtCommas = (text: string) => text.split(',').map((piece) => piece.trim());

const namesIn = (states: unknown) =>
  [states]
    .flat()
    .flatMap((entry) => (typeof entry === 'string' ? splitAtCommas(entry) : []))
    .filter(Boolean);

/** As in "Ennis, MT 59729" or "in Ennis MT". */
const stateCode = /(?:,\s*|\bin(?: [A-Z][a-z]+)+ )([A-Z]{2})(?=\s+\d{5}|\s*[,.]|\s*$)/;

type Described = Pick<WaterSearchItem, 'state' | 'states' | 'address' | 'description'>;

/** The state that a place lies in: as the record says, else as its address or description does. */
export const extractStateFromPOI = ({ state, states, address, description }: Described) =>
  namesIn(state)[0] ??
  namesIn(states)[0] ??
  address?.match(stateCode)?.[1] ??
  description?.match(stateCode)?.[1];

/** "MT, WY", however the record lists them. */
export const statesOf = (item: WaterSearchItem) => {
  const { states, type } = item;
  if (!states?.length) return (type === 'POI' && extractStateFromPOI(item)) || '';
  return namesIn(states).join(', ') || (typeof states === 'string' ? states.trim() : '');
};

const cityInProse = /(?:in|,)\s+([A-Z][a-z]+(?:\s+[A-Z][a-z]+)?)(?:,|\s+[A-Z]{2})/;

export const cityOf = ({ type, address, description }: WaterSearchItem) => {
  if (type !== 'POI') return undefined;
  const beforeState = splitAtCommas(address ?? '').at(-2);
  if (beforeState && !/^\d{5}/.test(beforeState)) return beforeState;
  return description?.match(cityInProse)?.[1];
};

/** For the short rows, which take the states as they come. */
export const joinStates = (states: WaterSearchItem['states']) => [states ?? []].flat().join(', ');
