import { isBrowser } from '@libs/platform/device/platformName';
import { cn } from '@libs/ui/cn';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';

/** Puts buttons at the right of the screen's header. */
export const useHeaderRight = (buttons: ReactNode) => {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    // A phone's header keeps them clear of the edge by itself.
    const row = <View className={cn('flex-row items-center', isBrowser && 'pr-2')}>{buttons}</View>;
    navigation.setOptions({ headerRight: buttons ? () => row : undefined });
  }, [navigation, buttons]);
};
