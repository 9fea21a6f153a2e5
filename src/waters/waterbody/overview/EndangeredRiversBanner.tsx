import { IonIcon } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

export const EndangeredRiversBanner = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    className="min-h-12 flex-row items-center gap-3 rounded-lg border border-text-utilities-fishing-access-chip bg-background-utilities-fishing-access-chip px-3 py-3 active:opacity-70"
  >
    <View className="size-7 items-center justify-center rounded-full bg-text-utilities-fishing-access-chip">
      <IonIcon name="leaf" size={15} className="text-background-utilities-fishing-access-chip" />
    </View>
    <Text className="flex-1 font-primary-600 text-15 text-text-utilities-fishing-access-chip">
      America&apos;s Most Endangered Rivers
    </Text>
    <IonIcon name="chevron-forward" size={18} className="text-text-utilities-fishing-access-chip" />
  </Pressable>
);
