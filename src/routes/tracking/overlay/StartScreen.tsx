import { useCloseKey } from '@libs/ui/useCloseKey';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoundButton } from './RoundButton';

interface Props {
  onClose: () => void;
  onStart: () => void;
  /** A shortcut shows only with its handler. */
  onRoutes?: () => void;
  onJournal?: () => void;
}

const shortcut = 'size-14 bg-white/20';

export const StartScreen = ({ onClose, onStart, onRoutes, onJournal }: Props) => {
  const { top } = useSafeAreaInsets();
  useCloseKey(() => {
    onClose();
    return true;
  });
  return (
    <View className="absolute inset-0 z-50" accessibilityViewIsModal>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close route tracking"
        onPress={onClose}
        className="absolute inset-0 bg-black/80"
      />
      <View pointerEvents="none" className="flex-1 items-center justify-center">
        <Text accessibilityRole="header" className="font-primary-700 text-3xl text-white">
          Track a Route
        </Text>
      </View>
      <View className="absolute left-4" style={{ top: top + 8 }}>
        <RoundButton
          icon="xmark"
          accessibilityLabel="Close route tracking"
          className="size-11 bg-white/20"
          onPress={onClose}
        />
      </View>
      <View pointerEvents="box-none" className="flex-row items-end justify-center gap-6 pb-8">
        <View pointerEvents="box-none" className="w-20">
          {onRoutes && (
            <RoundButton
              icon="route"
              label="Routes"
              accessibilityLabel="View saved routes"
              className={shortcut}
              onPress={onRoutes}
            />
          )}
        </View>
        <RoundButton
          icon="play"
          iconSize={30}
          label="Start Route"
          accessibilityLabel="Start route tracking"
          className="size-20 bg-[#ef4444]"
          onPress={onStart}
        />
        <View pointerEvents="box-none" className="w-20">
          {onJournal && (
            <RoundButton
              icon="book"
              label="Journal"
              accessibilityLabel="View journal entries"
              className={shortcut}
              onPress={onJournal}
            />
          )}
        </View>
      </View>
    </View>
  );
};
