import {
  SlidesEmptyMyWaters1DashboardImg,
  SlidesEmptyMyWaters2CurrentConditionsImg,
  SlidesEmtpyMyWaters3CustomizeYourDashboardImg,
} from '@libs/ui/assets/ImageAssets';
import { Text } from 'react-native';

import type { EmptyStateSlide } from './EmptyStateSlide';

const legend = (
  <Text className="text-center font-secondary-500 text-12 text-text-neutral-01">
    <Text className="font-secondary-700">Green</Text>
    {' = Ideal '}
    <Text className="font-secondary-700">Red</Text>
    {' = Above Ideal '}
    <Text className="font-secondary-700">Blue</Text>
    {' = Below Ideal'}
  </Text>
);

/** No screen shows them: My Waters begins with `NoFollowedWaters`. */
export const myWatersEmptyStateSlides: EmptyStateSlide[] = [
  {
    id: 'my-waters-empty-1',
    imageComponent: SlidesEmptyMyWaters1DashboardImg,
    title: 'Meet Your All-In-One Conditions Dashboard',
    description: 'My Waters lets you quickly monitor the flows and temps of all your favorite rivers.',
    optionalDescription:
      'Once you add waterbodies, this dashboard will show real-time flows and temps with ideal-range indicators all in one view.',
    optionalDescriptionSupplement: legend,
    nextButtonLabel: 'Tell me more',
  },
  {
    id: 'my-waters-empty-2',
    imageComponent: SlidesEmptyMyWaters2CurrentConditionsImg,
    title: 'See When Conditions Are a Go',
    description:
      "View all your saved flow stations together, and instantly know which ones are 'go' and which are 'no-go'.",
    optionalDescription:
      "Once you set ideal flows, your rivers will show green when conditions are in range and blue or red when they're not.",
    nextButtonLabel: 'See how it works',
  },
  {
    id: 'my-waters-empty-3',
    imageComponent: SlidesEmtpyMyWaters3CustomizeYourDashboardImg,
    title: 'Build Your Dashboard',
    description:
      'Search for a favorite river and add it to My Waters to set your ideals and start tracking conditions.',
    optionalDescription:
      'Added waterbodies will appear here with real-time flows, weather, and ideal-range indicators.',
  },
];
