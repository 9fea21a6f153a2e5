import type { ReactNode } from 'react';

import { FocusedTooltip, HaloAnimation, TutorialTooltip } from '@/account';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** The share button. */
  children: ReactNode;
}

export const ShareTooltip = ({ isVisible, onClose, children }: Props) => (
  <FocusedTooltip
    rounded
    allowChildInteraction
    closeOnChildInteraction
    closeOnContentInteraction
    animationWrapper={HaloAnimation}
    delay={1000}
    isVisible={isVisible}
    onClose={onClose}
    content={
      <TutorialTooltip
        helperText="Share water bodies and points of interest to get your crew on the same page"
        hideNextButton
        onDismiss={onClose}
      />
    }
  >
    {children}
  </FocusedTooltip>
);
