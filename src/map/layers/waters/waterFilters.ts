import { anyOf, everyOf, type Expression } from '@/map/state/layerKit/expressions';

/** What the user looks for: attributes such as "boat_ramp" or "rapidMaxClass=5", and common names of species. */
export interface WaterFilters {
  attributes: readonly string[];
  species: readonly string[];
}

export const isFiltering = ({ attributes, species }: WaterFilters) =>
  attributes.length > 0 || species.length > 0;

const never: Expression = ['literal', false];

type Comparison = '==' | '<=' | '>=';
const equal = (): Comparison => '==';
/** An attribute may set a limit. */
const byName = (name: string): Comparison =>
  name.includes('max') ? '<=' : name.includes('min') ? '>=' : '==';

const attributeTest = (attribute: string, comparisonFor: (name: string) => Comparison): Expression => {
  const [name = '', value] = attribute.split('=');
  const amount: Expression = ['coalesce', ['get', name], 0];
  return value === undefined ? ['>', amount, 0] : [comparisonFor(name), amount, Number(value)];
};

const isNamedIn = (species: string, property: string): Expression => [
  'in',
  species,
  ['coalesce', ['get', property], ''],
];

/** Whether a river is brought out. Rivers don't tell their species. */
export const riverMatches = ({ attributes }: WaterFilters): Expression =>
  attributes.length > 0 ? everyOf(attributes.map((each) => attributeTest(each, equal))) : never;

/** Whether a lake is: with all of the attributes and any of the species. */
export const lakeMatches = ({ attributes, species }: WaterFilters): Expression => {
  if (!isFiltering({ attributes, species })) return never;
  return everyOf([
    ...attributes.map((each) => attributeTest(each, byName)),
    ...(species.length > 0 ? [anyOf(species.map((name) => isNamedIn(name, 'species')))] : []),
  ]);
};

/** The detailed waters that stay: what a water doesn't tell it doesn't have, and it must hold all of the species. */
export const detailedWaterMatches = ({ attributes, species }: WaterFilters): Expression =>
  everyOf([
    ...attributes.map((each) => everyOf([['has', each.split('=')[0]!], attributeTest(each, byName)])),
    ...species.map((name) => isNamedIn(name, 'target_species')),
  ]);

const abundances = ['speciesVeryHigh', 'speciesHigh', 'speciesMedium', 'speciesLow', 'speciesVeryLow'];

/** Lakes with one of the species: outlined in full where it is known how many there are, else dashed. */
export const speciesOutlines = (species: readonly string[]) => {
  const present = anyOf(species.map((name) => isNamedIn(name, 'species')));
  const counted = anyOf(
    species.map((name) =>
      everyOf([isNamedIn(name, 'species'), anyOf(abundances.map((property) => isNamedIn(name, property)))]),
    ),
  );
  return { solid: counted, dashed: everyOf([present, ['!', counted]]) };
};
