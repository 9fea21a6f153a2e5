import { toCamelCase } from '@libs/common/format/texts';
import { toggled } from '@libs/common/format/toggled';

import { ACCESS_OPTIONS, RAPIDS_OPTIONS } from '@/map/state/exploreFilters/options';

export type Labels = readonly string[];

export const isRapidClass = (label: string) => (RAPIDS_OPTIONS as Labels).includes(label);

/** A class of rapids takes the place of the one before. */
export const withLabelToggled = (chosen: Labels, label: string) =>
  toggled(
    isRapidClass(label) ? chosen.filter((each) => each === label || !isRapidClass(each)) : chosen,
    label,
  );

/** As a `FilterSection` takes them. */
export const optionsOf = (table: Labels, chosen: Labels) =>
  table.map((label) => ({ [label]: chosen.includes(label) }));

/** What analytics call the filters. They hear nothing of amenities. */
export const formatFiltersArray = (species: Labels, labels: Labels) => [
  ...labels
    .filter((label) => (ACCESS_OPTIONS as Labels).includes(label))
    .map((label) => `${toCamelCase(label)}_amenitiesAndAccess`),
  ...species.map((name) => `${toCamelCase(name)}_species`),
  ...labels.filter(isRapidClass).map((label) => `${toCamelCase(label)}_maxRapidClass`),
];
