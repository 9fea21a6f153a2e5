import { NavigationBack } from '@libs/ui/buttons/HeaderButtons';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommentedPlace } from '@/community/model/comments';

export const useCommentedPlace = () =>
  useRoute<RouteProp<{ Comments: CommentedPlace | undefined }>>().params ?? {};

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
