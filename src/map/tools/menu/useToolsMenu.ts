import { ampli } from '@libs/data-access/ampli';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useMapStore } from '@/map/state/MapContext';

/** Closed, or which of its lists the menu shows. */
export type MenuState = 'closed' | 'main' | 'conservation';

/** What the user can be busy with, and a link can begin while the menu is open. */
const occupations = ['activeDrawer', 'measuring', 'hazardPlacementVisible', 'disableTapActions'] as const;

/** The menu closes when the user leaves the map or something begins on it, and opens once for each link that asks. */
export const useToolsMenu = () => {
  const map = useMapStore();
  const [state, setState] = useState<MenuState>('closed');
  const answered = useRef(map.getState().mapToolsFabOpenRequest);
  useFocusEffect(
    useCallback(() => {
      // What was asked meanwhile was asked of the other map.
      answered.current = map.getState().mapToolsFabOpenRequest;
      const stop = map.subscribe((now, before) => {
        const { mapToolsFabOpenRequest: asked, isTrackingActive } = now;
        if (isTrackingActive || occupations.some((each) => now[each] && !before[each]))
          return setState('closed');
        const isNew = asked > answered.current;
        answered.current = asked;
        if (!isNew) return undefined;
        setState('main');
        return void ampli.mapToolsFabTapped();
      });
      return () => {
        stop();
        setState('closed');
      };
    }, [map]),
  );
  return [state, setState] as const;
};
