import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';

import { EditConditionsScreen } from '@/myWaters/edit/EditConditionsScreen';
import { EditMyWatersScreen } from '@/myWaters/edit/EditMyWatersScreen';

import { MyWatersDetailsScreen } from './MyWatersDetailsScreen';
import { MyWatersListScreen } from './MyWatersListScreen';

const Stack = createStack<TabScreens['MyWaters']>();

export const MyWatersV2Navigator = () => (
  <Stack.Navigator initialRouteName="MyWatersV2List" screenOptions={useStackOptions()}>
    <Stack.Screen
      name="MyWatersV2List"
      getComponent={() => MyWatersListScreen}
      options={{ title: 'My Waters' }}
    />
    <Stack.Screen
      name="EditFlowStation"
      getComponent={() => EditMyWatersScreen}
      options={{ title: 'Flow Station' }}
    />
    <Stack.Screen
      name="EditCondition"
      getComponent={() => EditConditionsScreen}
      options={{ title: 'Conditions' }}
    />
    <Stack.Screen
      name="MyWatersDetails"
      getComponent={() => MyWatersDetailsScreen}
      options={{ headerShown: false, animation: 'slide_from_bottom' }}
    />
  </Stack.Navigator>
);
