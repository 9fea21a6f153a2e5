import { MapRouteImg } from '@libs/ui/assets/ImageAssets';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import type { Feature } from 'geojson';
import { Pressable, Text, View } from 'react-native';

import type { DrawerContentProps } from '@/map/state/drawerTable';
import { useMapContext, useMapStore } from '@/map/state/MapContext';

import { FeatureSubHeader } from './FeatureSubHeader';
import { textOf } from './readFeature';

const RouteRow = ({ route }: { route: Feature }) => {
  const { setSelectedFlatwaterRoute } = useMapStore().getState();
  const isSelected = useMapContext(
    ({ selectedFlatwaterRoute: selected }) =>
      !!selected && textOf(selected, 'OBJECTID') === textOf(route, 'OBJECTID'),
  );
  const name = textOf(route, 'Name');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Select route ${name}`}
      {...choiceState(isSelected)}
      onPress={() => setSelectedFlatwaterRoute(route)}
      className="min-h-12 flex-row items-center gap-3 active:opacity-70"
    >
      <View
        className={cn(
          'size-8 items-center justify-center rounded-full',
          isSelected ? 'border-2 border-border-accent-01' : 'border border-border-neutral-02',
        )}
      >
        <FontAwesome
          name="location-dot"
          size={14}
          className={isSelected ? 'text-icon-accent-01' : 'text-icon-neutral-02'}
        />
      </View>
      <Text
        className={cn(
          'shrink font-primary-500 text-16',
          isSelected ? 'text-text-accent-01' : 'text-text-neutral-01',
        )}
      >
        {name}
      </Text>
    </Pressable>
  );
};

/** The routes on a lake. The map highlights the chosen one. */
export const FlatwaterCentroidDrawer = ({
  drawer: { feature, relatedRoutes },
  onClose,
}: DrawerContentProps<'flatwater-centroid'>) => {
  const routes = relatedRoutes?.length ? (
    <ListSection title="Related Routes" contentClassName="">
      {relatedRoutes.map((route, index) => (
        <RouteRow key={index} route={route} />
      ))}
    </ListSection>
  ) : (
    <SectionText>No related routes found.</SectionText>
  );
  return (
    <SimpleTabbedDrawer
      title={textOf(feature, 'lake_name') || 'Flatwater'}
      onClose={onClose}
      subHeader={<FeatureSubHeader label="Flatwater" Logo={MapRouteImg} logoLabel="Flatwater routes icon" />}
      tabs={[{ key: 'overview', title: 'Overview', content: routes }]}
    />
  );
};
