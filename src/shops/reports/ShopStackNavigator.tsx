import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';

import { HeaderButton } from '@/shops/parts/HeaderButton';

import { ShopReportDetailScreenContainer } from './ShopReportDetailScreenContainer';

const Stack = createStack();

/** A report over the map. */
export const ShopStackNavigator = () => (
  <Stack.Navigator screenOptions={useStackOptions()}>
    <Stack.Screen
      name="ShopReportDetail"
      getComponent={() => ShopReportDetailScreenContainer}
      options={({ navigation, route }) => ({
        title: 'Shop Report',
        // A stack gives its first screen no way back.
        ...(navigation.getState().routes[0]?.key === route.key && {
          headerBackVisible: false,
          headerLeft: () => (
            <HeaderButton icon="chevron-left" accessibilityLabel="Back" onPress={() => navigation.goBack()} />
          ),
        }),
      })}
    />
  </Stack.Navigator>
);
