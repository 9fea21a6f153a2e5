import { DefaultHeaderV2, DrawerFooter } from '@libs/ui/sheets/DrawerKit';
import { View } from 'react-native';

import { useDrawerServices } from '@/map/screen/useDrawerServices';
import { WaypointDrawer, WaypointDrawerFormTD, WaypointFooter, WaypointHeader } from '@/waypoints';
import type { Waypoint } from '@/waypoints/model/waypoint';

import { InSheet } from './InSheet';
import { type GalleryArea, Specimen } from './Specimen';

const waypoint = {
  uuid: 'gallery-waypoint',
  title: 'Surf wave',
  type: 'play spot',
  color: '#8B5CF6',
  notes: 'Best above 900 cfs. The eddy is on river left.',
  geometry: JSON.stringify({ type: 'Point', coordinates: [-111.73, 45.35] }),
  createdOn: '1718000000000',
  data: JSON.stringify({ type: ['Wave'], class: 'III', danger_level: '2' }),
  ugc: { status: 'R' },
} as Waypoint;

const Content = () => {
  const services = useDrawerServices();
  return (
    <>
      <Specimen name="Drawers that the map doesn't use">
        <InSheet name="WaypointDrawer">
          {(close) => (
            <>
              <WaypointHeader showClose selectedWaypoint={waypoint} services={services} onClose={close} />
              <WaypointDrawer selectedWaypoint={waypoint} userToPointDistance="2.40" />
            </>
          )}
        </InSheet>
        <InSheet
          name="WaypointDrawer as a form"
          footer={(sheet, close) => (
            <DrawerFooter sheet={sheet}>
              <WaypointFooter onSaveSuccess={close} />
            </DrawerFooter>
          )}
        >
          {() => (
            <>
              <WaypointHeader title="New waypoint" services={services} />
              <WaypointDrawer creatingMyPlace />
            </>
          )}
        </InSheet>
        <InSheet name="WaypointDrawerFormTD">
          {() => (
            <>
              <WaypointHeader title="Edit waypoint" services={services} />
              <WaypointDrawerFormTD opening={waypoint} waypoint={waypoint} />
            </>
          )}
        </InSheet>
      </Specimen>
      <Specimen name="Difficulty in a header">
        <View className="w-full">
          {[1, 3, 5].map((level) => (
            <DefaultHeaderV2 key={level} subTitle={`Level ${level}`} difficultyRating={level} />
          ))}
        </View>
      </Specimen>
    </>
  );
};

export const waypoints: GalleryArea = { title: 'Waypoints', Content };
