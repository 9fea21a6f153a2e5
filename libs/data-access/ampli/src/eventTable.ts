import type { AnalyticsOptions, AnalyticsResult } from '@libs/platform/services/analytics';

import type { Properties } from './properties';

interface WithProperties<Given> {
  properties?: Given;
}

/** An event with properties. Their names, separated by blanks, are known to the types alone. */
export const takes = <Names extends string = string>(): WithProperties<Properties<Names>> => ({});

/** An event without properties. */
export const bare = null;

/** The events of a plan by their names at the analytics service. */
export type EventTable = Record<string, WithProperties<object> | typeof bare>;

type Word<Text extends string> = Text extends `${infer Digit extends number}${infer Rest}`
  ? `${Digit}${Word<Rest>}`
  : Capitalize<Text>;
type Words<Text extends string> = Text extends `${infer First}_${infer Rest}`
  ? `${Word<First>}${Words<Rest>}`
  : Word<Text>;

/** `map_3d_toggled` is sent by `map3DToggled`. */
export const methodName = (eventType: string) =>
  eventType
    .replace(/([_\d])([a-z])/g, (_, before, letter) => before + letter.toUpperCase())
    .replace(/_/g, '');

export type EventMethods<Events extends EventTable> = {
  [Type in keyof Events & string as Uncapitalize<Words<Type>>]: Events[Type] extends WithProperties<
    infer Given
  >
    ? (properties?: Given, options?: AnalyticsOptions) => AnalyticsResult
    : (options?: AnalyticsOptions) => AnalyticsResult;
};
