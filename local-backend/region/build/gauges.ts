/*
 * Sets gauges along each river at rough intervals, named after the nearest town, and adds one
 * fixed example station last. All of them go through the same helper, which works out the state
 * and links the gauge to its river.
 */
import type { GaugeProperties } from '../types';
import { type Spot, toLonLat, toSpot } from './frame';
import { nearestOn } from './line';
import type { Shore } from './places';
import { uuid } from './random';
import { stateAt } from './states';
import { nearestTown } from './towns';

interface Gauge extends GaugeProperties {
  at: [number, number];
}

/**
 * Tried in this order until a name is free.
 */
const where = ['near', 'above', 'below', 'at', 'east of', 'west of', 'north of', 'south of'];

/** The station that the app shows to newcomers. */
const example = {
  id: 1585,
  siteId: '06040000',
  noaaId: 'CMNM8',
  name: 'Madison River near Cameron MT',
  river: 'Madison River',
  spot: toSpot(-111.75164, 45.23313),
};

export const placeGauges = (rivers: Shore[], isInLake: (spot: Spot) => boolean): Gauge[] => {
  const gauges: Gauge[] = [];
  // Taken from the start, so that no generated gauge gets the example's name.
  const names = new Set([example.name]);
  const add = (spot: Spot, river: Shore, own: Pick<Gauge, 'id' | 'siteId' | 'name' | 'noaaId'>) => {
    const at = toLonLat(spot);
    gauges.push({
      ...own,
      uuid: uuid(4, own.id),
      agencyCode: 'USGS',
      network: 'NWIS',
      siteTypeCd: 'ST',
      stateCd: stateAt(at).number,
      riverUuid: river.uuid,
      at,
    });
  };

  for (const river of rivers) {
    // From the mouth up: that is where every river has one.
    const line = river.line.toReversed();
    // Starts at 21 so that the first gauge comes about 3 km above the mouth, and later ones at
    // least 24 km apart.
    let travelled = 21;
    for (let i = 1; i < line.length; i++) {
      travelled += Math.hypot(line[i]![0] - line[i - 1]![0], line[i]![1] - line[i - 1]![1]);
      // The distance keeps adding up in a lake, so the gauge lands on the first point beyond it.
      if (travelled < 24 || isInLake(line[i]!)) continue;
      travelled = 0;
      // Counted from the gauges added so far, so a skipped name leaves no gap in the ids.
      const id = gauges.length + 1;
      const { name: town, lon, lat } = nearestTown(toLonLat(line[i]!));
      const home = `${town} ${stateAt([lon, lat]).code}`;
      const name = where.map((word) => `${river.name} ${word} ${home}`).find((each) => !names.has(each));
      if (!name) continue;
      names.add(name);
      // Id 3, for example, gets siteId 06036111 and noaaId SMP03.
      add(line[i]!, river, {
        id,
        siteId: `0${6036000 + id * 37}`,
        name,
        ...(id % 3 === 0 && { noaaId: `SMP${String(id).padStart(2, '0')}` }),
      });
    }
  }

  const { river: riverName, spot, ...own } = example;
  // The example's river must be among those given, or the next line throws. Its spot is moved onto
  // the drawn line.
  const river = rivers.find(({ name }) => name === riverName)!;
  add(nearestOn(river.line, spot).spot, river, own);
  return gauges;
};
