import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { hasFullName } from '@/account/model/hasFullName';
import { useUser } from '@/account/model/UserContext';

import { type SubmitNameTexts, SubmitNameView } from './SubmitNameView';

/**
 * For what needs the user's name. `withName(action)` runs the action at once, or asks for the name first; closing
 * the question drops it, and runs `onDeclined`. Draw `nameGate` anywhere in the screen.
 */
export const useNameGate = (texts: SubmitNameTexts) => {
  const hasName = hasFullName(useUser().appUser);
  const [isAsking, setAsking] = useState(false);
  const waiting = useRef<() => unknown>(undefined);
  const declined = useRef<() => unknown>(undefined);
  if (hasName && isAsking) setAsking(false);

  useEffect(() => {
    if (!hasName) return;
    const action = waiting.current;
    waiting.current = undefined;
    action?.();
  }, [hasName]);

  const ask = (action?: () => unknown, onDeclined?: () => unknown) => {
    waiting.current = action;
    declined.current = onDeclined;
    setAsking(!!action);
  };
  const close = () => {
    if (waiting.current) declined.current?.();
    ask(undefined);
  };

  return {
    hasName,
    withName: (action: () => unknown, onDeclined?: () => unknown) =>
      void (hasName ? action() : ask(action, onDeclined)),
    nameGate: isAsking && (
      <ModalWindow animationType="slide" aria-label="Your name" onRequestClose={close}>
        {/* It may open over the map, where the clock has another colour. */}
        <StatusBar />
        <View className="flex-1 bg-background-neutral-01">
          <SafeAreaView edges={['top']} style={{ flex: 1 }}>
            <View className="flex-1">
              <CloseButton onClose={close} />
              <SubmitNameView {...texts} />
            </View>
          </SafeAreaView>
        </View>
      </ModalWindow>
    ),
  };
};
