import { normalize } from '@libs/ui/theme/normalize';
import { TooltipBubble } from '@libs/ui/UiKit';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';

/** Long enough to read it to the end after the first touch. */
const AFTER_TOUCH_MS = 3000;

/** Shows new users how to begin, over the map that it holds, until they touch either. */
export const MapHint = ({ children }: PropsWithChildren) => {
  const { bottom } = useSafeAreaInsets();
  const { currentStep, findNextStep, simpleTooltipPromptMessage, dismissSimpleTooltipPrompt } =
    useAppLaunch();
  const [isTouched, setTouched] = useState(false);
  useEffect(() => {
    if (!isTouched) return undefined;
    const timer = setTimeout(dismissSimpleTooltipPrompt, AFTER_TOUCH_MS);
    return () => clearTimeout(timer);
  }, [isTouched, dismissSimpleTooltipPrompt]);

  const touch = () => {
    if (simpleTooltipPromptMessage === null || isTouched) return;
    setTouched(true);
    void findNextStep(currentStep);
  };
  return (
    <>
      {/* A mouse in the browser sends no touches. */}
      <View className="flex-1" onTouchEnd={touch} onPointerUp={touch}>
        {children}
      </View>
      {simpleTooltipPromptMessage !== null && (
        <View
          pointerEvents="box-none"
          className="absolute inset-0 items-center justify-end px-4"
          style={{ paddingBottom: Math.max(bottom, 20) + normalize(112, 'height') }}
        >
          <TooltipBubble
            variant="white"
            arrowPosition="top"
            text={simpleTooltipPromptMessage}
            onActionPress={() => {
              void findNextStep(currentStep);
              dismissSimpleTooltipPrompt();
            }}
          />
        </View>
      )}
    </>
  );
};
