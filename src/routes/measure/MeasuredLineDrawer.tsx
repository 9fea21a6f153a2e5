import { QuickActionButtonList } from '@libs/ui/buttons';
import { FontAwesome } from '@libs/ui/icons';
import { DefaultHeaderV2 } from '@libs/ui/sheets/DrawerKit';
import { point } from '@turf/helpers';
import { Text, View } from 'react-native';

import type { DrawerContentProps, DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapContext } from '@/map/state/MapContext';
import { RouteDrawerFooter } from '@/routes/curated/RouteDrawerFooter';

import { TotalDistance } from './TotalDistance';
import { useSaveMeasuredRoute } from './useSaveMeasuredRoute';

const MeasureRouteHeader = ({ saveRoute }: { saveRoute: () => void }) => (
  <DefaultHeaderV2 title="Route" subTitle="Route" subIcon={<FontAwesome name="route" size={18} />}>
    <QuickActionButtonList
      data={[
        {
          label: 'Add to Routes',
          icon: <FontAwesome name="plus" size={20} />,
          accessibilityLabel: 'Add route to your collection.',
          onPress: saveRoute,
        },
      ]}
    />
  </DefaultHeaderV2>
);

/** One finished line, which can be kept as a route. */
export const MeasuredLineDrawer = ({ drawer }: DrawerContentProps<'measured-line'>) => {
  const { title, distance } = useMapContext((map) => ({
    title: map.routeDescription ?? undefined,
    distance: Number(map.distanceToPoint) || undefined,
  }));
  const { createRouteAndNavigateToJournal } = useSaveMeasuredRoute('measure-line');
  return (
    <View className="flex-1">
      <MeasureRouteHeader
        saveRoute={() =>
          createRouteAndNavigateToJournal({ title, distance, geom: drawer.measuredLine.geometry })
        }
      />
      <View className="gap-2 p-4">
        <TotalDistance miles={distance ?? 0} />
        {!!title && <Text className="font-secondary-500 text-15 text-text-neutral-02">{title}</Text>}
      </View>
    </View>
  );
};

export const MeasuredLineFooter = ({ drawer, ...props }: DrawerFooterProps<'measured-line'>) => {
  const [first] = drawer.measuredLine.geometry.coordinates;
  return (
    <RouteDrawerFooter
      {...props}
      name="Measured Route"
      start={first && point(first, { name: 'Measured Route Start' })}
    />
  );
};
