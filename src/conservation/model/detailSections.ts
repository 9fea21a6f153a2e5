import { capitalize, formatCamelCaseToUserFriendly } from '@libs/common/format/texts';
import { getConditionFromIcon } from '@libs/common/format/weather';

import { type Observation, textsOf } from './observation';

/** Words and keys alike: "logsBranches" and "Cut Bank" to "Logs branches, cut bank". */
export const formatStringArrayToList = (list?: readonly (string | null)[] | null) => {
  const text = textsOf(list)
    .join(', ')
    .replace(/([a-z])(?=[A-Z])/g, '$1 ')
    .toLowerCase();
  return text.charAt(0).toUpperCase() + text.slice(1);
};

export interface Cell {
  label: string;
  value: string;
  weatherIcon?: string;
}

const cell = (label: string, value: unknown, unit = ''): Cell[] =>
  value ? [{ label, value: `${value}${unit}` }] : [];

/** What an observation's details show, in the stored units. A programme's record simply lacks the other's fields. */
export const detailSections = (seen: Observation, flowUnit: string) => {
  const algaeColors = textsOf(seen.algaeColors).join(', ');
  const { weatherIcon } = seen;
  const fish = [
    [...cell('Number Seen', seen.fishSeen), ...cell('Number Caught', seen.fishCaught)],
    [
      ...cell('Habitats', formatStringArrayToList(seen.fishHabitats)),
      ...cell('Hatches', formatStringArrayToList(seen.hatches)),
      ...cell('Hatchery species', formatStringArrayToList(seen.hatcherySpecies)),
      ...cell('Non-hatchery species', formatStringArrayToList(seen.nonHatcherySpecies)),
    ],
  ];
  const water = [
    ...cell('Bottle Number', seen.bottleNumber && `#${seen.bottleNumber}`),
    ...cell('Flow', seen.flowAmount, ` ${seen.flowUnit || flowUnit}`),
    ...cell('Water Depth', seen.waterDepth, ' FT.'),
    ...cell('Water Depth (1-5)', seen.waterDepthScale),
    ...cell('Water Temp.', seen.waterTemp, ' °F'),
    ...cell('Water Clarity (1-5)', seen.waterClarity),
    ...cell('Algae Level (1-5)', seen.algaeLevel),
    ...cell(
      algaeColors ? 'Algae Colors' : 'Algae Color',
      formatCamelCaseToUserFriendly(algaeColors || seen.algaeColor),
    ),
    ...cell('Water Width', seen.riverWidth, ' FT.'),
    ...cell('Water Width (1-5)', seen.riverWidthScale),
    ...cell('Smells', formatStringArrayToList(seen.smells)),
    ...cell('Grain Size', capitalize(seen.grainSize ?? '')),
    ...cell('Redds Presence', seen.reddsPresence && 'Yes'),
  ];
  const weather: Cell[] = [
    ...cell('Air Temp.', seen.airTemp, ' °F'),
    ...(weatherIcon
      ? [
          {
            label: 'Weather Condition',
            value: capitalize(getConditionFromIcon(weatherIcon) ?? ''),
            weatherIcon,
          },
        ]
      : []),
  ];
  const notes = [
    cell('Notes', seen.notes),
    cell('Additional Notes', seen.extraNotes),
    cell('Concerns', formatStringArrayToList(seen.concerns)),
  ];
  const sections = [
    { title: 'Fish Information', icon: 'fish', rows: fish },
    { title: 'Water Information', icon: 'waves', rows: [water] },
    { title: 'Weather Condition', icon: 'weather-partly-cloudy', rows: [weather] },
    { title: 'Notes', icon: 'note-text-outline', rows: notes },
  ] as const;
  return sections
    .map(({ title, icon, rows }) => ({ title, icon, rows: rows.filter((row) => row.length) }))
    .filter(({ rows }) => rows.length);
};
