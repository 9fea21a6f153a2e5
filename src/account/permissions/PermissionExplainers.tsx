import { platformName } from '@libs/platform/device/platformName';
import { requestPushPermission } from '@libs/platform/services/messaging';
import { useState } from 'react';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import { LocationUtil } from '@/account/model/LocationUtil';

import { AllowLocationModal } from './AllowLocationModal';
import { AllowNotificationsModal } from './AllowNotificationsModal';

/** Lets the system show its question before the next step covers the screen. */
const SYSTEM_QUESTION_MS = 1000;

/** Stand at the root: those of the launch steps, and the one for notifications that any screen can raise. */
export const PermissionExplainers = () => {
  const { currentStep, findNextStep } = useAppLaunch();
  const [hasAllowed, setAllowed] = useState(false);
  const isNotificationsStep = currentStep.name === 'allowNotifications';
  return (
    <>
      {platformName === 'android' && currentStep.name === 'allowLocation' && (
        <AllowLocationModal
          onNext={() => void LocationUtil.requestUserLocation().then(() => findNextStep(currentStep))}
        />
      )}
      <AllowNotificationsModal
        overrideVisible={isNotificationsStep && !hasAllowed}
        onNext={() => {
          requestPushPermission();
          if (!isNotificationsStep) return;
          setAllowed(true);
          setTimeout(() => void findNextStep(currentStep), SYSTEM_QUESTION_MS);
        }}
        onClose={() => isNotificationsStep && void findNextStep(currentStep)}
      />
    </>
  );
};
