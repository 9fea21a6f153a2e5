import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import {
  SlidesGillmarkSlide1Img,
  SlidesGillmarkSlide2Img,
  SlidesGillmarkSlide3Img,
} from '@libs/ui/assets/ImageAssets';
import { cn } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Pressable, Text } from 'react-native';

import { featurePage } from './gillmarkPages';

export const DescriptionText = ({ children, className }: { children: ReactNode; className?: string }) => (
  <Text
    className={cn('text-center font-secondary-700 text-sm leading-tight text-text-neutral-02', className)}
  >
    {children}
  </Text>
);

export const optInSlides = [
  {
    Picture: SlidesGillmarkSlide1Img,
    title: 'Spot Patterns Tracked Over Time',
    description: (
      <DescriptionText>
        Gillmark uses AI to recognize trout by their unique spot patterns and markings. Each fish gets a
        digital ID, helping scientists track individual movement, survival, and growth over time.
      </DescriptionText>
    ),
  },
  {
    Picture: SlidesGillmarkSlide2Img,
    title: 'Track Trout, Protect Their Future',
    description: (
      <>
        <DescriptionText>
          By identifying individual trout, scientists and conservation organizations can study survival rates,
          movement between habitats, and long-term population trends.
        </DescriptionText>
        <DescriptionText>
          This work has the potential to impact the health of fisheries — and your own angling experience.
        </DescriptionText>
        <Pressable accessibilityRole="link" hitSlop={12} onPress={() => void openInAppBrowser(featurePage)}>
          <DescriptionText className="underline">Learn More</DescriptionText>
        </Pressable>
      </>
    ),
  },
  {
    Picture: SlidesGillmarkSlide3Img,
    title: 'How to Contribute',
    description: (
      <DescriptionText>
        To help us track individual trout, take clear photos of the{' '}
        <Text className="font-secondary-800">left side of the fish</Text>. Handle fish gently, keep them wet,
        and release them quickly. When you opt in, your catch info and photo are shared anonymously with
        scientists and conservation organizations.
      </DescriptionText>
    ),
  },
];
