import { useUnitSystem } from '@libs/common/units/UnitSystemProvider';
import { ampli } from '@libs/data-access/ampli';
import { Button } from '@libs/ui/Button';
import { SelectablePillGroup } from '@libs/ui/forms/SelectablePillGroup';
import { ThemeContext, type ThemeChoice } from '@libs/ui/theme/ThemeProvider';
import { type ReactNode, useContext } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUser } from '@/account/model/UserContext';

const themes: Record<string, ThemeChoice> = { Light: 'light', Dark: 'dark', 'System Default': 'system' };
const units = { Imperial: 'imperial', Metric: 'metric' } as const;

const nameOf = <Value,>(choices: Record<string, Value>, value: Value) =>
  Object.keys(choices).find((name) => choices[name] === value);

const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View className="gap-3 rounded-xl bg-background-neutral-01 p-4">
    <Text accessibilityRole="header" className="font-secondary-700 text-16 text-text-neutral-02">
      {title}
    </Text>
    {children}
  </View>
);

/** The user's account and preferences, until the profile has a place for them. */
export const YouScreen = () => {
  const { top } = useSafeAreaInsets();
  const { appUser, logout } = useUser();
  const { theme, setTheme } = useContext(ThemeContext);
  const { system, setSystem } = useUnitSystem();
  const signOut = () => {
    ampli.settingsLogout();
    void logout();
  };
  return (
    <ScrollView
      className="flex-1 bg-background-neutral-02"
      contentContainerClassName="w-full max-w-150 gap-4 self-center p-4"
      contentContainerStyle={{ paddingTop: top + 16 }}
    >
      <Text accessibilityRole="header" className="font-primary-700 text-24 text-text-neutral-01">
        You
      </Text>
      <Card title={appUser?.userName || 'My Account'}>
        <Text className="font-secondary text-14 text-text-neutral-03">{appUser?.email}</Text>
      </Card>
      <Card title="Theme">
        <SelectablePillGroup
          options={Object.keys(themes)}
          selectedValue={nameOf(themes, theme)}
          onSelect={(name) => setTheme(themes[name]!)}
        />
      </Card>
      <Card title="Units">
        <SelectablePillGroup
          options={Object.keys(units)}
          selectedValue={nameOf(units, system)}
          onSelect={(name) => setSystem(units[name as keyof typeof units])}
        />
      </Card>
      <Button
        variant="subtle-01"
        accessibilityLabel="Log out"
        testID="PROFILE.LOGOUT_BUTTON"
        onPress={signOut}
      >
        <Button.Text>Logout</Button.Text>
      </Button>
    </ScrollView>
  );
};
