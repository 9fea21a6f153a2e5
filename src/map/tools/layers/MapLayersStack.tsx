import { NavigationBack } from '@libs/ui/buttons/HeaderButtons';
import { createStack } from '@libs/ui/navigation/createStack';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';

import { MapContext } from '@/map/state/MapContext';
import { openLayers } from '@/map/state/openLayers';
import type { LayersPage, LayersRoutes } from '@/map/state/routes';

import { layersPages } from './layersPages';

const Stack = createStack<LayersRoutes>();

const Back = () => {
  const navigation = useNavigation();
  // The pages also work where there is no map.
  const map = useContext(MapContext);
  const goBack = () => {
    const isFirst = navigation.getState()?.index === 0;
    if (!navigation.canGoBack()) {
      console.warn('There is nothing behind this page:', navigation.getState());
      return;
    }
    if (isFirst && map) {
      openLayers(map, 'layers');
      // Low enough to show what the switches have done.
      map.getState().snapToIndex(2);
    }
    navigation.goBack();
  };
  return <NavigationBack onPress={goBack} />;
};

/** The settings of the map's layers, a page for each family. The way back leads to the layers' drawer. */
export const MapLayersStack = () => {
  const colors = useThemeColors();
  return (
    <Stack.Navigator
      initialRouteName="Weather"
      screenOptions={{
        headerTitle: '',
        headerShadowVisible: false,
        headerBackVisible: false,
        headerStyle: { backgroundColor: colors['background-neutral-01'] },
        // Phones would call `Back` itself outside of its screen, where the way back is that of the whole stack.
        headerLeft: () => <Back />,
      }}
    >
      {Object.entries(layersPages).map(([name, Page]) => (
        <Stack.Screen key={name} name={name as keyof LayersRoutes} component={Page} />
      ))}
    </Stack.Navigator>
  );
};

/** Opens a page from the layers' drawer, which then waits for the way back. */
export const useNavigateToLayersSubDrawer = () => {
  const navigation = useNavigation();
  const map = useContext(MapContext);
  return (screen: LayersPage) => {
    const suppressed = map?.getState().suppressDrawerReopenRef;
    if (suppressed) suppressed.current = true;
    navigation.navigate('LayersStack', { screen });
  };
};
