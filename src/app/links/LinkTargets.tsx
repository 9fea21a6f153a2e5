import { navigateToDashboardCommunity, navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { useEffect } from 'react';
import { useStore } from 'zustand';

import { type LinkTargetKind, linkTargets, removeLinkTarget } from './linkTargets';
import { MapTargetHandler } from './targets/MapTargetHandler';
import { mapTargets } from './targets/mapTargets';
import { SharedItemHandler } from './targets/SharedItemHandler';
import { sharedItems } from './targets/sharedItems';

/** Things that a screen of their own opens. */
const screens: Partial<Record<LinkTargetKind, (id: string) => void>> = {
  'map/hazard': (selectedHazardUuid) => navigateToDashboardMap({ selectedHazardUuid }),
  group: (groupUuid) => navigateToDashboardCommunity('GroupDetail', { groupUuid }),
  event: (eventUuid) => navigateToDashboardCommunity('EventDetail', { eventUuid }),
};

const keysOf = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table)[];

/**
 * Opens what links have named. Mounted while there is a signed-in user with the first steps behind them: until then
 * the links wait, and with the user goes what is still open of theirs.
 */
export const LinkTargets = () => {
  const targets = useStore(linkTargets);

  useEffect(() => () => linkTargets.setState({}, true), []);
  useEffect(() => {
    for (const kind of keysOf(screens)) {
      const id = targets[kind];
      if (!id) continue;
      removeLinkTarget(kind);
      screens[kind]!(id);
    }
  }, [targets]);

  return (
    <>
      {keysOf(mapTargets).map((kind) => {
        const id = targets[kind];
        return (
          id && (
            <MapTargetHandler key={kind + id} kind={kind} id={id} onClose={() => removeLinkTarget(kind)} />
          )
        );
      })}
      {keysOf(sharedItems).map((kind) => {
        const id = targets[kind];
        return (
          id && (
            <SharedItemHandler key={kind + id} kind={kind} id={id} onClose={() => removeLinkTarget(kind)} />
          )
        );
      })}
    </>
  );
};
