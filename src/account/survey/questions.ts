import { ampli } from '@libs/data-access/ampli';
import { settings } from '@libs/settings';
import type { Picture } from '@libs/ui/assets/picture';

interface SurveyAnswer {
  /** What analytics gets. */
  value: string;
  label: string;
  /** Only where the answers are pictures. */
  SurveyImage?: Picture;
}

export type SurveyAnswerType = 'selectOne' | 'selectOneImage' | 'selectN' | 'selectNImage' | 'selectAll';

export interface SurveyQuestion {
  /** Begins with "onboarding_"; the rest names the answer in analytics. */
  id: string;
  question: string;
  type: SurveyAnswerType;
  /** For the two types of up to so many answers. */
  maxSelections?: number;
  answers: SurveyAnswer[];
  amplitudeEvent?: (properties: Record<string, string[]>) => void;
}

/** By question: the chosen values, in the order in which they were chosen. */
export type SurveyAnswers = Record<string, string[]>;

export const tandrelOriginalSurveyQuestions: SurveyQuestion[] = [
  {
    id: 'onboarding_help_tasks',
    question: `What do you want ${settings.brand.name} to help you with?`,
    type: 'selectAll',
    answers: [
      { value: 'places', label: 'I want to find places to paddle' },
      { value: 'conditions', label: 'I want to view & monitor streamflows & weather' },
      { value: 'track_routes', label: 'I want to save & track my routes' },
      { value: 'overnight_floats', label: 'I want to plan overnight float trips' },
      { value: 'learn', label: 'I want to learn how to paddle' },
      { value: 'offline_maps', label: 'I want to use offline maps & tools' },
      { value: 'other', label: 'Other' },
    ],
    amplitudeEvent: ({ help_tasks }) => {
      ampli.onboardingHelpTasks({ help_tasks });
      ampli.identify(undefined, { help_tasks });
    },
  },
  {
    id: 'onboarding_activity_types',
    question: 'What type of paddling do you do?',
    type: 'selectAll',
    answers: [
      { value: 'whitewater_kayak', label: 'Whitewater Kayak' },
      { value: 'raft', label: 'Raft' },
      { value: 'sea_kayak', label: 'Sea Kayak' },
      { value: 'touring_kayak', label: 'Touring Kayak' },
      { value: 'canoe', label: 'Canoe' },
      { value: 'sup', label: 'SUP' },
      { value: 'other', label: 'Other' },
    ],
    amplitudeEvent: ({ activity_types }) => {
      ampli.onboardingActivityTypes({ activity_types });
      ampli.identify(undefined, { activity_types });
    },
  },
];
