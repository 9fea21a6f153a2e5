import type { Position } from 'geojson';

import type { ChatContextInfo } from '../../generated/resolvers';
import { towns } from '../../region';
import { byDistance } from './distance';
import { gauges, isPlain, readings } from './gauges';
import { places } from './places';
import { round } from './vary';
import { type Water, waters } from './waters';
import { dailyForecast, weatherAt } from './weather';

export interface Answer {
  content: string;
  contextInfo: ChatContextInfo;
}

/** Of rivers alone: nobody asks for a creek. */
const riverGauges = () =>
  gauges.filter((gauge) => isPlain(gauge) && waters.find(gauge.riverUuid)?.name.endsWith(' River'));

const nearest = (from: typeof gauges, place: Position) =>
  byDistance(from, ({ point }) => point, place)[0]?.item;

interface Meant {
  water: Water;
  place: Position;
}

/** The water that a question names; else the one near the town that it names, or near who asks. */
const meant = (question: string, position?: Position): Meant => {
  const words = question.toLowerCase();
  const isNamed = ({ name }: { name: string }) => words.includes(name.toLowerCase());
  const named =
    waters.all().find(isNamed) ??
    // "The Gallatin". Without the article it may be a town, or a common word.
    waters.all().find(({ name }) => isNamed({ name: `the ${name.replace(/ River$/, '')}` }));
  if (named) return { water: named, place: named.centerOfWater.coordinates };
  const town = towns.features.find(({ properties }) => isNamed(properties));
  const place = town?.geometry.coordinates ?? position ?? waters.all()[0]!.centerOfWater.coordinates;
  return { water: waters.find(nearest(riverGauges(), place)!.riverUuid)!, place };
};

const weatherLine = (place: Position, isTomorrow: boolean) => {
  if (isTomorrow) {
    const { phrase, temperatureMax, temperatureMin, windSpeed } = dailyForecast(place)[1]!.values;
    return `Expect **${phrase.toLowerCase()}**, ${round(temperatureMin)} to ${round(temperatureMax)}°F, and wind around ${round(windSpeed)} mph.`;
  }
  const { phrase, temperature, windSpeed } = weatherAt(Date.now(), place);
  return `It is **${phrase.toLowerCase()}** and ${round(temperature)}°F, with wind around ${round(windSpeed)} mph.`;
};

/** Says what the backend knows of a water: enough to see every part of an answer on the screen. */
export const answerTo = (question: string, position?: Position): Answer => {
  const { water, place } = meant(question, position);
  const [longitude, latitude] = place;
  const isTomorrow = /\btomorrow\b/i.test(question);
  const isHere = ({ riverUuid }: (typeof gauges)[number]) => riverUuid === water.uuid;
  const gauge = nearest(
    gauges.filter((each) => isPlain(each) && isHere(each)),
    place,
  );
  const neighbour = waters.find(
    nearest(
      riverGauges().filter((each) => !isHere(each)),
      place,
    )?.riverUuid,
  );
  const ramps = places
    .all()
    .filter(
      ({ properties, pointOfInterestType }) =>
        properties.riverUuid === water.uuid && ['2', '3'].includes(pointOfInterestType.id),
    );
  const access = byDistance(ramps, ({ point }) => point, place)
    .slice(0, 2)
    .map(({ item }) => item);
  return {
    content: [
      `## ${water.name} ${isTomorrow ? 'tomorrow' : 'today'}`,
      weatherLine(place, isTomorrow),
      gauge &&
        `The gauge *${gauge.name}* reads **${readings(gauge).flow.amount} cfs**${isTomorrow ? ' now' : ''}.`,
      access.length > 0 && `Good places to put in:\n\n${access.map(({ name }) => `- ${name}`).join('\n')}`,
      neighbour && `If ${water.name} is busy, try ${neighbour.name}.`,
      'See the [river guide](https://rivers.example/guide) before you go, and wear your life jacket.',
      /\blong answer\b/i.test(question) && 'The river runs on and on. '.repeat(17_000),
      'Is something wrong here? [Tell us](tandrel://intercom).',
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
