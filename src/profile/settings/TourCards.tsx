/*
 * Shows a sideways scrolling strip of cards, each tied to one tutorial flow. A press goes to the
 * dashboard map and hands over a callback that starts the flow, so the tour's start is tied to the
 * navigation and not to the press itself.
 */
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { FontAwesome } from '@libs/ui/UiKit';
import { Pressable, ScrollView, Text } from 'react-native';

import {
  DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW,
  DYNAMIC_ONBOARDING_TUTORIAL_TRACK_CONDITIONS_FLOW,
  SETTINGS_TUTORIAL_FLOW,
} from '@/account/model/tutorialFlows';
import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';

/**
 * The title doubles as the React key, so it must be unique. The const assertion keeps the icon
 * names as literals, not as plain strings.
 */
const tours = [
  {
    title: 'Find places to paddle',
    description: 'See how our rivers & points cards work',
    icon: 'map-location-dot',
    flow: DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW,
  },
  {
    title: 'View conditions',
    description: 'Watch stream flows and conditions',
    icon: 'cloud-sun-rain',
    flow: DYNAMIC_ONBOARDING_TUTORIAL_TRACK_CONDITIONS_FLOW,
  },
  {
    title: 'Customize your map',
    description: 'View different layers and customize your map',
    icon: 'layer-group',
    flow: SETTINGS_TUTORIAL_FLOW,
  },
] as const;

/** Each starts a guided tour, on the map. */
export const TourCards = () => {
  const { startTutorial } = useTutorialTooltips();
  // The negative margin and the equal padding of the content cancel out, -4 + 4 = 0: the first
  // card lines up with what surrounds the strip, yet the cards can scroll past that edge on both
  // sides.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      className="-mx-4"
      contentContainerClassName="gap-3 px-4"
    >
      {tours.map(({ title, description, icon, flow }) => (
        <Pressable
          key={title}
          accessibilityRole="button"
          className="min-h-36 w-40 gap-1 rounded-xl bg-background-neutral-04 p-3 active:opacity-70"
          onPress={() => navigateToDashboardMap({}, () => startTutorial(flow))}
        >
          <FontAwesome name={icon} size={36} className="mb-2 text-icon-neutral-01" />
          <Text className="font-secondary-700 text-14 text-text-neutral-01">{title}</Text>
          <Text className="font-secondary text-12 text-text-neutral-02">{description}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
};
