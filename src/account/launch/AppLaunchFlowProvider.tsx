import { navigate } from '@libs/common/app/navigationRef';
import { ampli } from '@libs/data-access/ampli';
import { useAmplitudeFeatureFlagVariant } from '@libs/data-access/experiments/featureFlags';
import { platformName } from '@libs/platform/device/platformName';
import { subscribeToInAppMessages } from '@libs/platform/services/messaging';
import {
  type PropsWithChildren,
  useCallback,
  useEffect,
  useEffectEvent,
  useMemo,
  useReducer,
  useState,
} from 'react';

import { AppLaunchFlowContext } from '@/account/model/AppLaunchFlowContext';
import {
  firstLaunchStep,
  type LaunchFacts,
  type LaunchStep,
  leaveLaunchStep,
} from '@/account/model/launchSteps';
import { LocationUtil } from '@/account/model/LocationUtil';
import { checkPushNotificationPermissions } from '@/account/model/pushPrompts';
import { ONBAORDING_TUTORIAL_FLOW } from '@/account/model/tutorialFlows';
import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import { useUser } from '@/account/model/UserContext';
import { DEFAULT_SIMPLE_TOOLTIP_PROMPT_MESSAGE } from '@/account/survey/buildSimpleTooltipPromptMessage';
import { useSurveyResponses } from '@/account/survey/SurveyResponsesProvider';

type Permissions = Pick<LaunchFacts, 'isLocationSettled' | 'hasNotifications'>;

const readPermissions = async (): Promise<Permissions> => {
  const [{ hasPermissions, seenRequest }, hasNotifications] = await Promise.all([
    LocationUtil.checkUserLocationPermissions(),
    checkPushNotificationPermissions(),
  ]);
  return { isLocationSettled: hasPermissions || seenRequest, hasNotifications };
};

interface Props extends PropsWithChildren {
  hasDismissedSplash?: boolean;
}

/** Leads a signed-in user through the steps after the start, once in the life of the app's process. */
export const AppLaunchFlowProvider = ({ hasDismissedSplash = true, children }: Props) => {
  const { appUser, sessionCount } = useUser();
  const { responses, clearSurveyResponses, buildSimpleTooltipPromptMessage } = useSurveyResponses();
  const { startTutorial, recentlyFinished } = useTutorialTooltips();
  const surveyVariant = useAmplitudeFeatureFlagVariant('survey-variant', 'on');
  const [simpleTooltipPromptMessage, setPromptMessage] = useState<string | null>(null);

  const [currentStep, leave] = useReducer(
    (current: LaunchStep, { left, permissions }: { left: LaunchStep; permissions?: Permissions }) =>
      leaveLaunchStep(current, {
        left: left.name,
        facts: permissions && {
          ...permissions,
          sessionCount,
          surveyVariant,
          hasFirstName: !!appUser?.firstName,
        },
      }),
    firstLaunchStep,
  );

  const findNextStep = useCallback(async (left: LaunchStep) => {
    try {
      leave({ left, permissions: await readPermissions() });
    } catch (error) {
      console.error(`Error in findNextStep for ${left.name}:`, error);
      leave({ left });
    }
  }, []);

  const uuid = appUser?.uuid;
  useEffect(() => {
    if (uuid && hasDismissedSplash) void findNextStep(firstLaunchStep);
  }, [uuid, hasDismissedSplash, findNextStep]);

  const enter = useEffectEvent((step: LaunchStep) => {
    const actions: Partial<Record<LaunchStep['name'], () => void>> = {
      // Android users first read why, in `PermissionExplainers`.
      allowLocation: () => {
        if (platformName === 'ios') void LocationUtil.requestUserLocation().then(() => findNextStep(step));
      },
      survey: () => navigate('Survey'),
      simpleTooltipPrompt: () => {
        const message = buildSimpleTooltipPromptMessage?.(responses ?? {});
        setPromptMessage(message?.trim() ? message : DEFAULT_SIMPLE_TOOLTIP_PROMPT_MESSAGE);
        ampli.onboardingPageViewed({ page_name: 'simple_tooltip_prompt' });
      },
      tooltips: () => startTutorial(ONBAORDING_TUTORIAL_FLOW),
      profileSetup: () => navigate('ProfileSetup'),
      complete: subscribeToInAppMessages,
    };
    actions[step.name]?.();
  });
  useEffect(() => enter(currentStep), [currentStep]);
  useEffect(() => {
    if (currentStep.name === 'tooltips' && recentlyFinished) void findNextStep(currentStep);
  }, [currentStep, recentlyFinished, findNextStep]);

  const value = useMemo(
    () => ({
      currentStep,
      findNextStep,
      simpleTooltipPromptMessage,
      dismissSimpleTooltipPrompt: () => {
        setPromptMessage(null);
        clearSurveyResponses();
      },
    }),
    [currentStep, findNextStep, simpleTooltipPromptMessage, clearSurveyResponses],
  );
  return <AppLaunchFlowContext value={value}>{children}</AppLaunchFlowContext>;
};
