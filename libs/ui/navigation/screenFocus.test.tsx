import { listenToPressKeys } from '@libs/ui/listenToPressKeys';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Pressable, Text, TextInput } from 'react-native';

import { createStack } from './createStack';

const navigationRef = createNavigationContainerRef();
const Stack = createStack<Record<'Start' | 'List' | 'Form', undefined>>();

const Button = ({ label, opens }: { label: string; opens?: 'List' | 'Form' }) => (
  <Pressable
    role="button"
    onPress={() => opens && navigationRef.dispatch({ type: 'PUSH', payload: { name: opens } })}
  >
    <Text>{label}</Text>
  </Pressable>
);

test('a screen opened by a key takes the focus, unless its field has it, and gives it back', async () => {
  listenToPressKeys();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Start">
          {() => (
            <>
              <Button label="Help" />
              <Button label="To the list" opens="List" />
              <Button label="To the form" opens="Form" />
            </>
          )}
        </Stack.Screen>
        <Stack.Screen name="List">{() => <Button label="First of the list" />}</Stack.Screen>
        <Stack.Screen name="Form">
          {() => (
            <>
              <Button label="Cancel" />
              <TextInput autoFocus aria-label="Name" />
            </>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const button = (name: string) => screen.getByRole('button', { name, hidden: true });
  const press = (name: string, key?: string) => {
    button(name).focus();
    if (key) fireEvent.keyDown(button(name), { key });
    else fireEvent.pointerDown(button(name));
    fireEvent.click(button(name));
  };
  for (const [opener, focused] of [
    ['To the list', () => button('First of the list')],
    ['To the form', () => screen.getByLabelText('Name')],
  ] as const) {
    press(opener, 'Enter');
    await waitFor(() => expect(document.activeElement).toBe(focused()));
    act(() => navigationRef.goBack());
    await waitFor(() => expect(document.activeElement).toBe(button(opener)));
  }
  press('To the list');
  expect(button('First of the list')).not.toBe(document.activeElement);
});
