import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  title: string;
  /** Round buttons at the end of the header. */
  actions?: ReactNode;
  children: ReactNode;
}

/** A screen that draws its own header. */
export const Page = ({ title, actions, children }: Props) => {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View className="flex-1 bg-background-neutral-01" style={{ paddingTop: top }}>
      <View className="flex-row items-center gap-3 border-b border-border-neutral-04 px-4 py-3">
        <CircleButton icon="chevron-left" accessibilityLabel="Go back" onPress={() => navigation.goBack()} />
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          className="flex-1 font-primary-700 text-20 text-text-neutral-01"
        >
          {title}
        </Text>
        {actions}
      </View>
      {children}
    </View>
  );
};
