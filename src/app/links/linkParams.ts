import { settings } from '@libs/settings';
import type { RouteName, Routes } from '@libs/ui/navigation/routes';

/** The value of a parameter, or nothing for a text that it can't have. */
type Check = (text: string) => unknown;

const word: Check = (text) => (/^[\w-]{1,100}$/.test(text) ? text : undefined);
const flag: Check = (text) => (text === 'true' ? true : undefined);

/** What the query of a link may set, by screen. Anybody can write a link, so all else is dropped. */
const linkParams: { [Name in RouteName]?: { [Param in keyof NonNullable<Routes[Name]>]?: Check } } = {
  Map: {
    closestTarget: word,
    deepLink: word,
    layer: word,
    selectedWaterId: word,
    selectedPoiId: word,
    selectedHazardUuid: word,
    addToMyWaters: flag,
    openOfflineDownload: flag,
    openCreateWaypoint: flag,
    startMeasuring: flag,
    openTrackingOverlay: flag,
    resetDrawers: flag,
  },
  ...(settings.testHandles && { Gallery: { brand: word, scheme: word, area: (text) => text } }),
};

/** What a screen gets of a link's query. */
export const readLinkParams = (screen: string, query: string) => {
  const given = new URLSearchParams(query);
  return Object.fromEntries(
    Object.entries((linkParams[screen as RouteName] ?? {}) as Record<string, Check>).flatMap(
      ([name, check]) => {
        const text = given.get(name);
        const value = text === null ? undefined : check(text);
        return value === undefined ? [] : [[name, value]];
      },
    ),
  );
};
