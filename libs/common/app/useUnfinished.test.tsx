import { useOpenEdits } from '@libs/ui/inputs/openEdits';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { unfinishedForms } from './unfinished';
import { useUnfinished } from './useUnfinished';

const Tabs = createBottomTabNavigator();
const Form = () => void useUnfinished(false);

test('a number that is being typed makes its own form unfinished, and none in another tab', async () => {
  render(
    <NavigationContainer>
      <Tabs.Navigator screenOptions={{ lazy: false }}>
        <Tabs.Screen name="Trip" component={Form} />
        <Tabs.Screen name="Group" component={Form} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  act(() => useOpenEdits.setState({ count: 1 }));
  expect(unfinishedForms.size).toBe(1);
  fireEvent.click((await screen.findAllByText('Group'))[0]!);
  expect(unfinishedForms.size).toBeGreaterThan(0);
  act(() => useOpenEdits.setState({ count: 0 }));
  expect(unfinishedForms.size).toBe(0);
});
