import type { ReactNode } from 'react';

import { FocusedTooltip, TutorialTooltip } from '@/account';
import type { TutorialTooltipStep } from '@/account/model/tutorialFlows';
import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';

interface Props {
  /** Of the tour, at which it explains the tool. */
  step: TutorialTooltipStep;
  title: string;
  helperText: string;
  /** Of the button that goes on. */
  accessibilityLabel?: string;
  children: ReactNode;
}

export const ExplainedTool = ({ step, children, ...explanation }: Props) => (
  <FocusedTooltip
    isVisible={useTutorialTooltips().currentStep === step}
    placement="left"
    content={<TutorialTooltip {...explanation} />}
  >
    {children}
  </FocusedTooltip>
);
