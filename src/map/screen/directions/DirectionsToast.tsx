import { kmToMi } from '@libs/common/format/conversions';
import { useUnits } from '@libs/common/units';
import { DefaultToast } from '@libs/ui/toasts';
import { formatDuration } from 'date-fns/formatDuration';

import type { DirectionsRoute } from '@/map/state/records';

const driveTime = (seconds: number) => {
  const minutes = Math.floor(seconds / 60);
  return formatDuration({ hours: Math.floor(minutes / 60), minutes: minutes % 60 });
};

interface Props {
  route: DirectionsRoute;
  onNavigate: () => void;
}

/** How long the drive is, and the way to an app that leads there. */
export const DirectionsToast = ({ route, onNavigate }: Props) => {
  const { formatDistance } = useUnits();
  return (
    <DefaultToast actionText="Navigate" actionIsBelow onActionPress={onNavigate}>
      {`Distance: ${formatDistance(kmToMi(route.distance / 1000)).formatted}\n`}
      {`Drive Time: ${driveTime(route.duration)}\n\n`}
      Tap the button below to navigate
    </DefaultToast>
  );
};
