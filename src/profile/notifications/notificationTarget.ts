import type { Routes } from '@libs/ui/navigation/routes';

/** The map, or a screen of the community. */
type NotificationTarget =
  | { screen: 'Map'; params: Routes['Map'] }
  | { screen: 'GroupDetail'; params: Routes['GroupDetail'] }
  | { screen: 'EventDetail'; params: Routes['EventDetail'] }
  | { screen: 'TripReportDetail'; params: Routes['TripReportDetail'] };

/** The first that occurs in a link decides. */
const forms: [pattern: RegExp, targetOf: (id: string) => NotificationTarget][] = [
  [/map\/hazard\?uuid=([^&]+)/, (id) => ({ screen: 'Map', params: { selectedHazardUuid: id } })],
  [/\/\/water\/(\d+)/, (id) => ({ screen: 'Map', params: { selectedWaterId: id } })],
  [/\/\/poi\/(\d+)/, (id) => ({ screen: 'Map', params: { selectedPoiId: id } })],
  [/\/\/group\/([^/?]+)/, (id) => ({ screen: 'GroupDetail', params: { groupUuid: id } })],
  [/\/\/event\/([^/?]+)/, (id) => ({ screen: 'EventDetail', params: { eventUuid: id } })],
  [/\/\/trip-report\/([^/?]+)/, (id) => ({ screen: 'TripReportDetail', params: { journalEntryUuid: id } })],
];

/** Where a notification's link leads, if anywhere. */
export const notificationTarget = (link?: string | null): NotificationTarget | undefined => {
  for (const [pattern, targetOf] of forms) {
    const id = link?.match(pattern)?.[1];
    if (id) return targetOf(id);
  }
  return undefined;
};
