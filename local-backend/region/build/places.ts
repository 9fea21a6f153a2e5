import { hash } from '../../raster/noise';
import type { PlaceProperties, WaterCounts } from '../types';
import { cellSize, type Spot, toLonLat } from './frame';
import { landmarks } from './names';
import { aroundLakes, type PlaceType } from './placeTypes';
import { uuid } from './random';
import { stateAt } from './states';
import { nearestTown } from './towns';

/** A river or lake that is on the map, with the line that places stand on. */
export interface Shore {
  uuid: string;
  name: string;
  line: Spot[];
  /** What stands there, one after the other and over again. */
  types: PlaceType[];
  /** Kilometres from one place to the next. */
  spacing: number;
  counts: WaterCounts;
}

interface Place extends PlaceProperties {
  at: [number, number];
}

const rapidClasses = 'II III I III unrated II IV III I II III IV II III V II I III II VI III'.split(' ');
/** As the explore filters rank them, from 4 (III-) to 12 (V+). */
const ranks: Record<string, number> = { III: 5, IV: 8, V: 11, VI: 12 };

const contact = (name: string, id: number, at: [number, number]) => {
  const site = `${name.toLowerCase().replaceAll(' ', '-')}.example`;
  const street = `${100 + ((id * 37) % 800)} River Road`;
  return {
    url: `https://${site}`,
    urlLabel: site,
    phone: `(406) 555-0${100 + (id % 100)}`,
    address: `${street}, ${nearestTown(at).name}, ${stateAt(at).code}`,
  };
};

/** A place a few steps from the water; what is in the water stands in it. */
const beside = (line: Spot[], index: number, type: PlaceType): Spot => {
  const [x, y] = line[index]!;
  if (['Rapids', 'Hazard', 'Bridge', 'Dam', 'Waterfall'].includes(type.name)) return [x, y];
  const [beforeX, beforeY] = line[index - 1]!;
  const length = Math.hypot(x - beforeX, y - beforeY) || 1;
  const away = (type.isBusiness ? 1.5 : 0.4) * cellSize * (hash(index, 8) < 0.5 ? -1 : 1);
  return [x - ((y - beforeY) / length) * away, y + ((x - beforeX) / length) * away];
};

/** Puts places along the waters and counts them there. Where a river runs through a lake it has none. */
export const placePlaces = (
  shores: Shore[],
  isInLake: (spot: Spot) => boolean = () => false,
  firstId = 1,
): Place[] => {
  const places: Place[] = [];
  const seen = new Map<string, number>();
  const next = new Map<PlaceType[], number>();
  for (const { uuid: riverUuid, name: water, line, types, spacing, counts } of shores) {
    let travelled = spacing / 2;
    for (let index = 1; index < line.length; index++) {
      travelled += Math.hypot(line[index]![0] - line[index - 1]![0], line[index]![1] - line[index - 1]![1]);
      if (travelled < spacing || (types !== aroundLakes && isInLake(line[index]!))) continue;
      travelled = 0;
      const turn = next.get(types) ?? 0;
      next.set(types, turn + 1);
      const type = types[turn % types.length]!;
      const id = firstId + places.length;
      const at = toLonLat(beside(line, index, type));

      const number = seen.get(type.name) ?? 0;
      seen.set(type.name, number + 1);
      const landmark = landmarks[(number * 7 + type.id) % landmarks.length]!;
      // Now and then nobody knows a name; the map then leaves the label out.
      const name = number % 17 === 16 && !type.isBusiness ? 'no name' : `${landmark} ${type.called}`;
      const rapidClass = type.name === 'Rapids' ? rapidClasses[number % rapidClasses.length]! : 'unrated';
      if (type.count) counts[type.count]++;
      counts.rapidMaxClass = Math.max(counts.rapidMaxClass, ranks[rapidClass] ?? 0);

      places.push({
        id,
        uuid: uuid(3, id),
        name,
        pointOfInterestTypeId: type.id,
        pointOfInterestTypeName: type.name,
        ...(rapidClass !== 'unrated' && { rapidClass: `Class ${rapidClass}` }),
        description: `${water}: ${type.description}`,
        ...(type.isBusiness && contact(name, id, at)),
        riverUuid,
        at,
      });
    }
  }
  return places;
};
