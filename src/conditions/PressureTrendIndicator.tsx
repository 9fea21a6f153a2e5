import { IonIcon } from '@libs/ui/icons';

import type { PressureTrend } from './pressureTrend';

const turns: Record<PressureTrend, string> = {
  'rapidly-rising': '-60deg',
  rising: '-30deg',
  steady: '0deg',
  falling: '30deg',
  'rapidly-falling': '60deg',
};

/** An arrow that points up or down the more, the faster the pressure changes. */
export const PressureTrendIndicator = ({ status }: { status: PressureTrend }) => (
  <IonIcon
    name="arrow-forward"
    size={20}
    color="#A71186"
    style={{ transform: [{ rotate: turns[status] }] }}
  />
);
