import {
  MapRouteImg,
  PoisQmLightHazardImg,
  PoisQmLightParkingImg,
  PoisQmLightScoutLightImg,
} from '@libs/ui/assets/ImageAssets';

/** Events with points of their own on the map. The names are those of the points' kinds, as they are written there. */
export const events = [
  {
    name: 'carpSlam',
    eventPois: [
      { name: 'beat', label: 'Beat', image: MapRouteImg },
      { name: 'Parking', label: 'Carp Slam Parking', image: PoisQmLightParkingImg },
      { name: 'Scout', label: 'Carp Slam Scout Spot', image: PoisQmLightScoutLightImg },
      { name: 'Snail', label: 'Mud Snail Location', image: PoisQmLightHazardImg },
    ],
  },
] as const;

export const carpSlamVisibilities = events.find(({ name }) => name === 'carpSlam')?.eventPois ?? [];

export type EventPoisState = Record<(typeof events)[number]['eventPois'][number]['name'], boolean>;

export const initialEventPoisState: Readonly<EventPoisState> = {
  beat: false,
  Parking: false,
  Scout: false,
  Snail: false,
};
