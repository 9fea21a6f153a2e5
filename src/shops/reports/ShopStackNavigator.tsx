import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { FontAwesome } from '@libs/ui/icons';
import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';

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
            <HeaderButton accessibilityLabel="Back" onPress={() => navigation.goBack()}>
              <FontAwesome name="chevron-left" size={16} className="text-icon-neutral-02" />
            </HeaderButton>
          ),
        }),
      })}
    />
  </Stack.Navigator>
);
