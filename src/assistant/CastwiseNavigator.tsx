import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { NavigationBack } from '@libs/ui/buttons/HeaderButtons';
import { MaterialIcon } from '@libs/ui/icons';
import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';
import { useThemeColors } from '@libs/ui/theme/useTheme';

import { ChatScreen } from './chat/ChatScreen';
import { ChatHistoryScreen } from './history/ChatHistoryScreen';
import { CastwiseScreen } from './home/CastwiseScreen';
import type { CastwiseRoutes } from './model/routes';
import { PlacesScreen } from './places/PlacesScreen';
import { SourcesScreen } from './sources/SourcesScreen';

const Stack = createStack<CastwiseRoutes>();

/** The assistant. Going back from its first screen leaves it. */
export const CastwiseNavigator = () => {
  const options = useStackOptions();
  const color = useThemeColors()['text-neutral-01'];
  return (
    <Stack.Navigator
      screenOptions={({ navigation }) => ({
        ...options,
        title: '',
        headerShadowVisible: false,
        headerBackVisible: false,
        headerTitleStyle: { fontFamily: 'Figtree-Bold', fontSize: 16, color },
        headerLeft: () => <NavigationBack onPress={() => navigation.goBack()} />,
      })}
    >
      <Stack.Screen
        name="CastwiseHome"
        getComponent={() => CastwiseScreen}
        options={({ navigation }) => ({
          headerRight: () => (
            <HeaderButton
              accessibilityLabel="Chat history"
              onPress={() => navigation.navigate('CastwiseHistory')}
              hitSlop={10}
              className="mr-3 size-10"
            >
              <MaterialIcon name="watch-later" size={24} className="text-icon-neutral-02" />
            </HeaderButton>
          ),
        })}
      />
      <Stack.Screen name="CastwiseChat" getComponent={() => ChatScreen} />
      <Stack.Screen
        name="CastwiseHistory"
        getComponent={() => ChatHistoryScreen}
        options={{ title: 'Chat History' }}
      />
      <Stack.Screen
        name="CastwiseSources"
        getComponent={() => SourcesScreen}
        options={{ title: 'Sources' }}
      />
      <Stack.Screen name="CastwisePlaces" getComponent={() => PlacesScreen} options={{ title: 'Places' }} />
    </Stack.Navigator>
  );
};
