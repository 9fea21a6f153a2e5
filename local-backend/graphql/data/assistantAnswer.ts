import type { Position } from 'geojson';

import type { ChatContextInfo } from '../../generated/resolvers';
import { byDistance } from './distance';
import { gaugesAlong, hasReadings, readings } from './gauges';
import { places } from './places';
import { round } from './vary';
import { type Water, waters } from './waters';
import { weatherAt } from './weather';

export interface Answer {
  content: string;
  contextInfo: ChatContextInfo;
}

/** The water that a question names, else the one nearest to who asks. */
const waterMeant = (question: string, position?: Position): Water => {
  const words = question.toLowerCase();
  const named = waters.all().find(({ name }) => words.includes(name.toLowerCase()));
  return (
    named ??
    (position && byDistance(waters.all(), ({ shape }) => shape, position)[0]?.item) ??
    waters.all()[0]!
  );
};

/** Says what the backend knows of a water: enough to see every part of an answer on the screen. */
export const answerTo = (question: string, position?: Position): Answer => {
  const water = waterMeant(question, position);
  const [longitude, latitude] = water.centerOfWater.coordinates;
  const { phrase, temperature, windSpeed } = weatherAt(Date.now(), [longitude!, latitude!]);
  const gauge = gaugesAlong(water.id).find(hasReadings);
  const flow = gauge && readings(gauge).flow.amount;
  const others = waters.all().filter(({ name }) => name !== water.name);
  const neighbour = byDistance(others, ({ shape }) => shape, [longitude!, latitude!])[0]?.item;
  const access = places
    .all()
    .filter(
      ({ properties, pointOfInterestType }) =>
        properties.riverUuid === water.uuid && ['2', '3'].includes(pointOfInterestType.id),
    )
    .slice(0, 2);
  return {
    content: [
      `## ${water.name} today`,
      `It is **${phrase.toLowerCase()}** and ${round(temperature)}°F, with wind around ${round(windSpeed)} mph.`,
      flow && `The gauge *${gauge.name}* reads **${flow} cfs**.`,
      access.length > 0 && `Good places to put in:\n\n${access.map(({ name }) => `- ${name}`).join('\n')}`,
      neighbour && `If ${water.name} is busy, try ${neighbour.name}.`,
      'See the [river guide](https://rivers.example/guide) before you go, and wear your life jacket.',
      /\blong answer\b/i.test(question) && 'The river runs on and on. '.repeat(17_000),
      'Is something wrong here? Tell us: tandrel://intercom',
    ]
      .filter(Boolean)
      .join('\n\n'),
    contextInfo: {
      searchResults: ['/articles/river-guide', null, '/articles/reading-a-gauge', '/articles/gone.html'],
      // Some entries are empty or lead nowhere.
      waterbodyUuids: [
        water.uuid,
        neighbour?.uuid ?? null,
        ...access.map(({ uuid }) => uuid),
        null,
        'unknown',
      ],
      flowStationIds: gauge ? [gauge.siteId] : null,
      weatherCoordinates: [[latitude!, longitude!], [latitude!], null],
    },
  };
};
