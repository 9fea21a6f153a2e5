import {
  SlidesEmptyJournal1FindYourNextFishImg,
  SlidesEmptyJournal2CastwiseImg,
  SlidesEmptyJournal3SpotPatternsImg,
} from '@libs/ui/assets/ImageAssets';

import type { EmptyStateSlide } from './EmptyStateSlide';

export const emptyJournalSlides: EmptyStateSlide[] = [
  {
    id: 'empty-journal-1',
    imageComponent: SlidesEmptyJournal1FindYourNextFishImg,
    title: 'You Take The Photo We Track the Conditions',
    description: 'Each entry auto logs the conditions that matter with no extra effort from you.',
    optionalDescription: 'Entries will include the conditions from the time and place you fished',
    nextButtonLabel: 'Show Me More',
  },
  {
    id: 'empty-journal-2',
    imageComponent: SlidesEmptyJournal2CastwiseImg,
    title: 'You Catch It, We Measure It',
    description:
      'Add a fish photo and Castwise can estimate length and weight, as well as identify the species.',
    optionalDescription: 'Your measurement estimates and species will appear inside your journal entries.',
    nextButtonLabel: 'What Happens Next?',
  },
  {
    id: 'empty-journal-3',
    imageComponent: SlidesEmptyJournal3SpotPatternsImg,
    title: 'Find Patterns, Catch Fish',
    description:
      'Over time, your Journal reveals patterns about what works, when and where. Learn from each trip to improve the next.',
    optionalDescription:
      'Tap on insights and use the filter for detailed insights. The more you log, the smarter you fish.',
  },
];
