import { randomUUID } from 'node:crypto';

import type { Point } from 'geojson';

import type { ConditionType } from '../../generated/resolvers';
import { Collection, type StoredRecord } from '../store';
import { gaugeById, gauges } from './gauges';
import { sampleUser, users } from './users';
import { waters } from './waters';

interface Card extends StoredRecord {
  waterName: string;
  createdOn: string;
  updatedOn: string;
  order?: number | null;
}

export interface FollowedStation extends Card {
  flowSiteId: string;
  stationName?: string | null;
  idealFlowHigh?: number | null;
  idealFlowLow?: number | null;
  idealGageHeightHigh?: number | null;
  idealGageHeightLow?: number | null;
  idealTempHigh?: number | null;
  idealTempLow?: number | null;
}

export interface FollowedCondition extends Card {
  name: string;
  coordinates: Point;
  pointOfInterestId?: string | null;
  zozedUzorUuid?: string | null;
  idealConditions: { uuid: string; conditionType: ConditionType; from: number; to: number }[];
}

const now = () => new Date().toISOString();

export const station = (flowSiteId: string, waterName: string): FollowedStation => ({
  uuid: randomUUID(),
  flowSiteId,
  waterName,
  createdOn: now(),
  updatedOn: now(),
});

const nameOf = (gauge: { riverUuid: string }) => waters.find(gauge.riverUuid)?.name ?? 'Unknown River';
const friend = () => users.all().find(({ userName }) => userName === 'maya')!;

export const followedStations = new Collection<FollowedStation>('followed flow station', () => {
  const mine = ['1585', '3', '4', '30'].map((id, i) => ({
    ...station(id, nameOf(gaugeById(id)!)),
    uuid: `00000006-0000-4000-a000-00000000000${i}`,
    owner: sampleUser().uuid,
    order: i < 2 ? i : null,
    ...(i === 0 && { stationName: 'Home water', idealFlowLow: 400, idealFlowHigh: 1800 }),
  }));
  const shared = { ...station('50', nameOf(gauges[49]!)), uuid: '00000006-0000-4000-a000-000000000009' };
  return [...mine, { ...shared, owner: friend().uuid }];
});

export const followedConditions = new Collection<FollowedCondition>('followed condition', () => {
  const [river, lake] = ['Gallatin River', 'Hebgen Lake'].map((name) =>
    waters.all().find((water) => water.name === name),
  );
  return [
    { water: river!, owner: sampleUser(), last: 0 },
    { water: lake!, owner: friend(), last: 9 },
  ].map(({ water, owner, last }) => ({
    uuid: `00000007-0000-4000-a000-00000000000${last}`,
    owner: owner.uuid,
    name: water.name,
    waterName: water.name,
    coordinates: { type: 'Point', coordinates: water.centerOfWater.coordinates },
    createdOn: now(),
    updatedOn: now(),
    order: 2,
    idealConditions: [
      { uuid: `00000008-0000-4000-a000-00000000000${last}`, conditionType: 'WIND_SPEED', from: 0, to: 12 },
    ],
  }));
});
