import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';

import { EditConditionsScreen } from '@/myWaters/edit/EditConditionsScreen';
import { EditMyWatersScreen } from '@/myWaters/edit/EditMyWatersScreen';

import { MyWaters } from './MyWaters';

const Stack = createStack<TabScreens['MyWaters']>();

export const MyWatersNavigator = () => (
  <Stack.Navigator initialRouteName="MyWatersList" screenOptions={useStackOptions()}>
    <Stack.Screen name="MyWatersList" getComponent={() => MyWaters} options={{ title: 'My Waters' }} />
    <Stack.Screen
      name="EditMyWaters"
      getComponent={() => EditMyWatersScreen}
      options={{ title: 'Flow Station' }}
    />
    <Stack.Screen
      name="EditCondition"
      getComponent={() => EditConditionsScreen}
      options={{ title: 'Conditions' }}
    />
  </Stack.Navigator>
);
