import type { TutorialTooltipStep } from '@/account/model/tutorialFlows';

interface MapBubble {
  title: string;
  helperText: string;
  /** Where a tap on the map leads on, there is no button. */
  nextButtonText?: string;
  hideNextButton?: boolean;
  /** It explains what has opened, which the next step needs out of the way. */
  closesDrawers?: boolean;
}

/** The steps that are told at the top of the map, since they have no control to stand beside. */
export const mapBubbles: Partial<Record<TutorialTooltipStep, MapBubble>> = {
  TAP_RIVER: {
    title: 'Tap a river to learn more',
    helperText:
      'Tap a blue river line to quickly access detailed information and plan your next paddle trip.',
    hideNextButton: true,
  },
  RIVER_CARD_EXPLORE: {
    title: 'Explore the Waterbody Card',
    helperText:
      'The Waterbody Card unlocks detailed paddling routes, weather, water conditions, and more, all in one place.',
    nextButtonText: 'Next',
    closesDrawers: true,
  },
  TAP_POI: {
    title: 'Tap a point of interest...',
    helperText: 'Tap a point of interest (POI) on the map to learn more',
    hideNextButton: true,
  },
  POI_CARD: {
    title: 'Plan From Any Map Point',
    helperText:
      'Tap a POI to get local details, check conditions, and view photos or Street View (where available). From there, you can measure river miles, get directions, or set a proximity alert.',
    nextButtonText: 'Finish',
    closesDrawers: true,
  },
  PRIVATE_WAYPOINT: {
    title: 'Mark your own places',
    helperText:
      'Add a waypoint to keep a put-in, a camp or a favorite spot. Only you can see it, unless you add it to a trip that you share.',
  },
  DOWNLOAD_OFFLINE_MAP: {
    title: 'Take the map with you',
    helperText: 'Download an offline map before you leave, and it works where there is no signal.',
  },
  MEASURE_ROUTE: {
    title: 'Plan your trip',
    helperText: 'Create a route to measure the distance along the river, from put-in to take-out.',
  },
};
