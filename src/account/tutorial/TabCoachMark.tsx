import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import type { ReactNode } from 'react';

import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import { useMapStore } from '@/map/state/MapContext';

import { FocusedTooltip } from './FocusedTooltip';
import { TutorialTooltip } from './TutorialTooltip';

interface Props {
  /** The tab's route. */
  tab: string;
  /** Its icon. */
  children: ReactNode;
}

/** The tours end at the tab where the user finds again what they have shown. */
export const TabCoachMark = ({ tab, children }: Props) => {
  const { currentStep, nextStep } = useTutorialTooltips();
  const map = useMapStore();
  const backToMap = () => {
    nextStep();
    map.getState().resetDrawers();
    navigateToDashboardMap();
  };
  const isReview = tab === 'MyWaters' && currentStep === 'MYWATERS_REVIEW_STATION';
  return (
    <FocusedTooltip
      isVisible={isReview || (tab === 'Saved' && currentStep === 'SAVED_TAB')}
      // The page that was open closes first.
      delay={isReview ? 1000 : 0}
      disableBorderRadius
      useSyncMeasurements
      spotlightSizeOffset={{ width: 40, height: 30 }}
      spotlightPositionOffset={{ x: -20, y: -5 }}
      content={
        isReview ? (
          <TutorialTooltip
            title="Check My Waters Daily"
            helperText="Tap the bottom My Waters icon to see all your saved flow stations. Rivers that match your ideal conditions appear highlighted to quickly find ideal conditions."
            nextButtonText="Done"
            accessibilityLabel="Check My Waters Daily"
            onNext={backToMap}
          />
        ) : (
          <TutorialTooltip helperText="To create your own maps, waypoints and more, start here" />
        )
      }
    >
      {children}
    </FocusedTooltip>
  );
};
