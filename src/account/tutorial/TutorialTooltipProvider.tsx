import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { TutorialTooltipContext } from '@/account/model/TutorialTooltipContext';
import { useMapContext, useMapStore } from '@/map/state/MapContext';

import { createTutorial } from './createTutorial';
import { SpotlightHost } from './SpotlightHost';

/** Runs the tours. After each one it offers the next, as soon as nothing on the map is selected. */
export const TutorialTooltipProvider = ({ children }: PropsWithChildren) => {
  const [tutorial, setTutorial] = useState(createTutorial);
  useEffect(() => forgetOnSignOut(() => setTutorial(createTutorial())), []);
  const value = useStore(tutorial);

  const { drawerRef } = useMapStore().getState();
  const hasSelection = useMapContext(
    ({ userSelectedHydrologyWater, selectedPoint }) => !!userSelectedHydrologyWater || !!selectedPoint,
  );
  const { recentlyFinished } = value;
  useEffect(() => {
    if (!recentlyFinished || hasSelection) return;
    drawerRef.current?.close();
    tutorial.getState().setShowDynamicOnboardingDrawer(true);
  }, [recentlyFinished, hasSelection, drawerRef, tutorial]);

  return (
    <TutorialTooltipContext value={value}>
      <SpotlightHost>{children}</SpotlightHost>
    </TutorialTooltipContext>
  );
};
