import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';

import { JournalDetailScreen } from './detail/JournalDetailScreen';
import { JournalFormScreen } from './form/JournalFormScreen';
import { JournalListScreen } from './list/JournalListScreen';
import type { JournalRoutes } from './types';

const Stack = createStack<JournalRoutes>();

/** The tab "Journal" of paddlers. */
export const JournalNavigator = () => (
  <Stack.Navigator initialRouteName="JournalList" screenOptions={useStackOptions()}>
    <Stack.Screen name="JournalList" getComponent={() => JournalListScreen} options={{ title: 'Journal' }} />
    <Stack.Screen
      name="JournalDetail"
      getComponent={() => JournalDetailScreen}
      options={{ title: 'Trip Details', headerShown: false }}
    />
    <Stack.Screen
      name="JournalForm"
      getComponent={() => JournalFormScreen}
      options={{ presentation: 'modal', headerBackVisible: false }}
    />
  </Stack.Navigator>
);
