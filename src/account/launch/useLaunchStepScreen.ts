import { useStackNavigation } from '@libs/ui/navigation/routes';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import type { LaunchStep } from '@/account/model/launchSteps';

/**
 * For a screen that is a launch step. However the user leaves it, by its buttons, the system's back action or the
 * browser's, the next step follows. Returns what its buttons close it with.
 */
export const useLaunchStepScreen = (name: LaunchStep['name']) => {
  const navigation = useStackNavigation();
  const { currentStep, findNextStep } = useAppLaunch();

  const leave = useEffectEvent(() => {
    if (currentStep.name === name) void findNextStep(currentStep);
  });
  useEffect(() => () => leave(), []);

  // A link that comes in meanwhile doesn't take the screen away.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type === 'NAVIGATE') event.preventDefault();
      }),
    [navigation],
  );

  return useCallback(() => {
    // Whoever has left already must not be taken back further.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('Dashboard');
  }, [navigation]);
};
