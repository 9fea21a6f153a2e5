export const isEmpty = (value: unknown) =>
  value === undefined || value === null || (typeof value === 'string' && !value.trim());

export const nonEmpty = (value: unknown): value is string => typeof value === 'string' && !isEmpty(value);

const capitalizeWord = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

export const capitalize = (text: string) => text.split(' ').map(capitalizeWord).join(' ');

/** "RIVER_SECTION" to "River section", "still water" to "StillWater". */
export const toPascalCase = (text: string) =>
  text.split(' ').map(capitalizeWord).join('').replaceAll('_', ' ');

/** "blueGreen, brown" to "Blue Green, Brown". */
export const formatCamelCaseToUserFriendly = (value: unknown) =>
  typeof value === 'string'
    ? value.replace(/([a-z])(?=[A-Z])/g, '$1 ').replace(/(?<=^|\s)[a-z]/g, (letter) => letter.toUpperCase())
    : '';

interface Names {
  firstName?: string | null;
  lastName?: string | null;
  userName?: string | null;
}

export const formatDisplayName = ({ firstName, lastName, userName }: Names) =>
  [firstName, lastName].filter(nonEmpty).join(' ') || userName || 'Anonymous';

/** "1 member", "2 members". */
export const counted = (count: number, noun: string) => `${count} ${noun}${count === 1 ? '' : 's'}`;
