import { ampli } from '@libs/data-access/ampli';
import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';

import { analyticsOf, type Water } from '@/waters/model/Water';

/** Analytics learns which water something was missed about. */
export const WaterFeedbackButton = ({ water }: { water?: Water }) => (
  <FeedbackButton
    log={
      water?.id || water?.uuid || water?.name
        ? () => ampli.waterbodyDetailDidWeMissSomethingTapped(analyticsOf(water))
        : undefined
    }
  />
);
