import { timeSince } from '@libs/platform/pause';
import { createStore } from 'zustand/vanilla';

/** Things that a link can name, in the words of the link. */
const kinds = [
  'waypoint',
  'poi',
  'waterbody',
  'flowsite',
  'curated-route',
  'route',
  'mywater/flowstation',
  'mywater/condition',
  'group',
  'event',
] as const;
type LinkTargetKind = (typeof kinds)[number] | 'map/hazard';

/** Anywhere in the link: a shared one carries it in its query. */
const pattern = new RegExp(`(?:^|[^\\w-])(?:(${kinds.join('|')})/|(map/hazard)\\?uuid=)([^?&#]*[^?&#/])`);

export const findLinkTarget = (url: string) => {
  const [, kind, hazard, id] = pattern.exec(url) ?? [];
  return id ? { kind: (kind ?? hazard) as LinkTargetKind, id } : undefined;
};

/** What links have asked for, by kind, until the app has opened it. The latest of a kind counts. */
export const linkTargets = createStore<Partial<Record<LinkTargetKind, string>>>()(() => ({}));

export const removeLinkTarget = (kind: LinkTargetKind) => linkTargets.setState({ [kind]: undefined });

/** Systems deliver some links twice. */
const repeatWindow = 2000;
let last = { kind: '', id: '', time: -Infinity };

/** Whether the link names something for the app to open. */
export const noteLinkTarget = (url: string) => {
  const target = findLinkTarget(url);
  if (!target) return false;
  if (target.kind === last.kind && target.id === last.id && timeSince(last.time) < repeatWindow) return true;
  last = { ...target, time: Date.now() };
  linkTargets.setState({ [target.kind]: target.id });
  return true;
};
