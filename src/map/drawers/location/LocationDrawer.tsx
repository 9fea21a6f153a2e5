import { FontAwesome } from '@libs/ui/icons';
import { ListItemIcon, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { PlainDrawer } from '@libs/ui/sheets/PlainDrawer';
import { Text } from 'react-native';

import { CurrentConditions, useForecast } from '@/conditions';
import type { DrawerContentProps } from '@/map/state/drawerTable';

import { LocationDetails } from './LocationDetails';
import { LocationParcelSection } from './LocationParcelSection';
import { useDistanceText } from './useDistanceText';

const Note = ({ children }: { children: string }) => (
  <Text className="px-3 py-6 text-center font-secondary text-14 text-text-neutral-03">{children}</Text>
);

const Conditions = ({ coordinates }: { coordinates: [number, number] }) => {
  const { hours, whyNone } = useForecast(coordinates);
  return hours?.length ? <CurrentConditions forecastData={hours} /> : <Note>{whyNone.note}</Note>;
};

/** What is known about a spot of the map where nothing is drawn. */
export const LocationDrawer = ({ drawer, onClose }: DrawerContentProps<'location'>) => {
  const { coordinates, parcels } = drawer;
  return (
    <PlainDrawer
      title="About this location"
      subTitle={useDistanceText(coordinates)}
      onClose={onClose}
      hasFooter
    >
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
    </PlainDrawer>
  );
};
