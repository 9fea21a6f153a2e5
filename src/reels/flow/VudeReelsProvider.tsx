import { type PropsWithChildren, useMemo, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { defaultRiverLineColor, vudeReelsFlowSteps } from '@/reels/model/reelChoices';
import { type ReelDesign, VudeReelsContext } from '@/reels/model/VudeReelsContext';

const noPosition = { selectedReelWater: null, selectedZoomLevel: 'med', isPreviewMode: false } as const;

const noDesign = {
  ...noPosition,
  currentStepKey: null,
  mapStyle: 'light',
  portStyle: 'ported',
  lineColor: defaultRiverLineColor,
  notes: '',
  latestSubmissionId: null,
} as const;

/** Holds the reel that is being designed. Nothing of it is stored. */
export const VudeReelsProvider = ({ children }: PropsWithChildren) => {
  const [design, setDesign] = useState<ReelDesign>({
    ...noDesign,
    calculatedZooms: null,
    isSearchingWaters: false,
  });
  const chooseStyleReelTop = useSharedValue(0);
  const chooseStyleViewScrollY = useSharedValue(0);

  const [actions] = useState(() => {
    const change = (changes: Partial<ReelDesign>) => setDesign((before) => ({ ...before, ...changes }));
    const setterOf =
      <Name extends keyof ReelDesign>(name: Name) =>
      (value: ReelDesign[Name]) =>
        change({ [name]: value });
    const resetChooseStyleState = () => chooseStyleViewScrollY.set(0);
    return {
      chooseStyleReelTop,
      chooseStyleViewScrollY,
      setCurrentStepKey: setterOf('currentStepKey'),
      setSelectedReelWater: setterOf('selectedReelWater'),
      setSelectedZoomLevel: setterOf('selectedZoomLevel'),
      setCalculatedZooms: setterOf('calculatedZooms'),
      setIsPreviewMode: setterOf('isPreviewMode'),
      setMapStyle: setterOf('mapStyle'),
      setPortStyle: setterOf('portStyle'),
      setLineColor: setterOf('lineColor'),
      setNotes: setterOf('notes'),
      setLatestSubmissionId: setterOf('latestSubmissionId'),
      setIsSearchingWaters: setterOf('isSearchingWaters'),
      resetPositionReelState: () => change(noPosition),
      resetChooseStyleState,
      resetState: () => {
        change(noDesign);
        resetChooseStyleState();
      },
    };
  });

  const value = useMemo(
    () => ({
      ...design,
      ...actions,
      currentStep: vudeReelsFlowSteps.find(({ key }) => key === design.currentStepKey),
    }),
    [design, actions],
  );
  return <VudeReelsContext value={value}>{children}</VudeReelsContext>;
};
