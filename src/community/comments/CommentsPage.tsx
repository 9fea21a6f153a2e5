import { NavigationBack } from '@libs/ui/buttons/HeaderButtons';
import { useParams } from '@libs/ui/navigation/routes';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const useCommentedPlace = () => useParams<'Comments'>() ?? {};

/** A screen about the comments of one place. It draws its own header: register it without one. */
export const CommentsPage = ({ title, children }: { title: string; children: ReactNode }) => {
  const navigation = useNavigation();
  return (
    <View className="flex-1 bg-background-neutral-01" style={{ paddingTop: useSafeAreaInsets().top }}>
      <View className="h-15 flex-row items-center">
        <NavigationBack onPress={navigation.goBack} />
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          className="flex-1 pr-12 text-center font-primary-600 text-18 text-text-neutral-01"
        >
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
};
