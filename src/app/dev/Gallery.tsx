import type { ScreenProps } from '@libs/ui/navigation/routes';
import { ThemeContext } from '@libs/ui/theme/ThemeProvider';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import type { Brand, Scheme } from '@libs/ui/theme/tokens';
import { useBrand } from '@libs/ui/theme/useTheme';
import { Button } from '@libs/ui/UiKit';
import { useContext, useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { areas } from './gallery/areas';

const looks: [Brand, Scheme][] = [
  ['TD', 'light'],
  ['TD', 'dark'],
  ['QM', 'light'],
  ['QM', 'dark'],
];

/**
 * Every control of the kit in its states, in the four looks.
 * The address chooses: `/dev/gallery?brand=QM&scheme=dark&area=Buttons`.
 */
export const Gallery = ({ navigation, route: { params = {} } }: ScreenProps<'Gallery'>) => {
  const { top, bottom } = useSafeAreaInsets();
  const ownBrand = useBrand();
  const { effectiveTheme, setTheme } = useContext(ThemeContext);
  const { brand = ownBrand, scheme = effectiveTheme, area } = params;

  // The whole app follows, for what opens over this screen.
  useEffect(() => setTheme(scheme), [scheme, setTheme]);

  return (
    <ThemeScope scheme={scheme} brand={brand}>
      <ScrollView
        className="flex-1 bg-background-neutral-01"
        contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}
      >
        <View className="flex-row flex-wrap gap-2 p-4">
          {looks.map(([aBrand, aScheme]) => (
            <Button
              key={aBrand + aScheme}
              size="small"
              variant={aBrand === brand && aScheme === scheme ? 'primary-01' : 'subtle-02'}
              onPress={() => navigation.setParams({ brand: aBrand, scheme: aScheme })}
            >
              <Button.Text>{`${aBrand} ${aScheme}`}</Button.Text>
            </Button>
          ))}
        </View>
        {areas
          .filter(({ title }) => !area || title === area)
          .map(({ title, Content }) => (
            <View key={title} className="gap-5 px-4 pb-8">
              <Text accessibilityRole="header" className="font-primary-600 text-24 text-text-neutral-01">
                {title}
              </Text>
              <Content />
            </View>
          ))}
      </ScrollView>
    </ThemeScope>
  );
};
