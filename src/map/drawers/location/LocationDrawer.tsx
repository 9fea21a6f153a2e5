import { useQuery } from '@apollo/client/react';
import { WEATHER_FORECASTS } from '@libs/data-access/operations/weather';
import { FontAwesome } from '@libs/ui/icons';
import { DefaultHeaderV2, getFooterBottomPadding } from '@libs/ui/sheets/DrawerKit';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { ListItemIcon, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CurrentConditions } from '@/conditions';
import type { DrawerContentProps } from '@/map/state/drawerTable';

import { LocationDetails } from './LocationDetails';
import { LocationParcelSection } from './LocationParcelSection';
import { useDistanceText } from './useDistanceText';

/** The footer's buttons with the space above them, and some air. */
export const getLocationDrawerScrollBottomPadding = (bottomInset: number) =>
  68 + getFooterBottomPadding(bottomInset) + 24;

const Note = ({ children }: { children: string }) => (
  <Text className="py-6 text-center font-secondary text-14 text-text-neutral-03">{children}</Text>
);

const Conditions = ({ coordinates: [longitude, latitude] }: { coordinates: [number, number] }) => {
  const { data } = useQuery(WEATHER_FORECASTS, {
    variables: { coordinates: { latitude, longitude } },
    fetchPolicy: 'cache-and-network',
  });
  if (!data) return <Note>Loading conditions...</Note>;
  const hours = data.twentyFourHourWeatherForecast?.filter((hour) => !!hour) ?? [];
  return hours.length > 0 ? <CurrentConditions forecastData={hours} /> : <Note>No forecast available</Note>;
};

/** What is known about a spot of the map where nothing is drawn. */
export const LocationDrawer = ({ drawer, onClose }: DrawerContentProps<'location'>) => {
  const { coordinates, parcels } = drawer;
  const { bottom } = useSafeAreaInsets();
  return (
    <View className="flex-1">
      <DefaultHeaderV2
        title="About this location"
        subTitle={useDistanceText(coordinates)}
        onClose={onClose}
        showClose
      />
      <DrawerScrollView
        contentContainerStyle={{
          paddingHorizontal: 16,
          paddingBottom: getLocationDrawerScrollBottomPadding(bottom),
        }}
      >
        <View className="gap-5">
          {parcels && <LocationParcelSection parcels={parcels} />}
          <LocationDetails coordinates={coordinates} />
          <ListSection
            title="Current Conditions"
            leftIcon={
              <ListItemIcon
                icon={(icon) => <FontAwesome {...icon} size={11} name="cloud-sun" />}
                bgColor="bg-background-utilities-cloud-chip"
                fillColor="text-text-utilities-cloud-chip"
              />
            }
          >
            <Conditions coordinates={coordinates} />
          </ListSection>
        </View>
      </DrawerScrollView>
    </View>
  );
};
