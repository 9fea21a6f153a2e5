export interface NotificationTarget {
  /** "Map", or a screen of the community. */
  screen: string;
  params: Record<string, string>;
}

/** The first that occurs in a link decides. */
const forms: [pattern: RegExp, screen: string, parameter: string][] = [
  [/map\/hazard\?uuid=([^&]+)/, 'Map', 'selectedHazardUuid'],
  [/\/\/water\/(\d+)/, 'Map', 'selectedWaterId'],
  [/\/\/poi\/(\d+)/, 'Map', 'selectedPoiId'],
  [/\/\/group\/([^/?]+)/, 'GroupDetail', 'groupUuid'],
  [/\/\/event\/([^/?]+)/, 'EventDetail', 'eventUuid'],
  [/\/\/trip-report\/([^/?]+)/, 'TripReportDetail', 'journalEntryUuid'],
];

/** Where a notification's link leads, if anywhere. */
export const notificationTarget = (link?: string | null): NotificationTarget | undefined => {
  for (const [pattern, screen, parameter] of forms) {
    const id = link?.match(pattern)?.[1];
    if (id) return { screen, params: { [parameter]: id } };
  }
  return undefined;
};
