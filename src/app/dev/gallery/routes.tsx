import { DrawerHandle } from '@libs/ui/sheets/DrawerKit';
import { Button } from '@libs/ui/UiKit';
import { lineString, point } from '@turf/helpers';
import { View } from 'react-native';

import { TrackingRouteLayer } from '@/map/layers/routes/drawnRouteLayers';
import {
  RouteDrawerV2,
  RouteFooter,
  RouteFormDrawerContent,
  TDPaddleTrailDrawer,
  TDPaddleTrailDrawerFooter,
  TrackingHUD,
  useTracking,
  WaterbodyRouteDrawer,
} from '@/routes';
import { MapShell } from '@/smallMaps';

import { InSheet } from './InSheet';
import { type GalleryArea, Specimen } from './Specimen';

const putIn: [number, number] = [-111.73, 45.35];
const line = lineString([putIn, [-111.72, 45.37], [-111.7, 45.38]], {
  name: 'Ennis to the lake',
  difficulty: 'II',
  description: 'Braided channels: keep left after the bridge.',
  Shape_Leng: 0.5,
  dayLength: 3,
});
const route = {
  title: 'Upper canyon',
  geom: line.geometry,
  distance: 3.6,
  notes: 'Scout the third rapid from river left.',
  createdOn: '1718000000000',
  data: {
    type: 'whitewater',
    difficulty: 'III+',
    flowRange: { min: '600' },
    features: ['Shuttle', 'Hot Spring'],
  },
};

const Hud = () => {
  const { state, startRecording, discardRouteSilently } = useTracking();
  const isIdle = state.state === 'IDLE';
  return (
    <View className="h-44 w-full items-start">
      <Button variant="subtle-01" onPress={() => void (isIdle ? startRecording() : discardRouteSilently())}>
        <Button.Text>{isIdle ? 'Start a recording' : 'Discard the recording'}</Button.Text>
      </Button>
      <TrackingHUD />
    </View>
  );
};

const Content = () => (
  <>
    <Specimen name="Drawers that the map doesn't use">
      <InSheet name="WaterbodyRouteDrawer">
        {(close) => <WaterbodyRouteDrawer route={line} onClose={close} />}
      </InSheet>
      <InSheet
        name="TDPaddleTrailDrawer"
        footer={(sheet, close) => <TDPaddleTrailDrawerFooter sheet={sheet} onMeasure={close} />}
      >
        {(close) => <TDPaddleTrailDrawer trail={line} startPoint={point(putIn)} onClose={close} />}
      </InSheet>
      <InSheet name="The route form with all fields">
        {(close) => <RouteFormDrawerContent isEditing showExtendedFields route={route} onClose={close} />}
      </InSheet>
      <InSheet name="RouteDrawerV2">
        {() => (
          <>
            <DrawerHandle />
            <RouteDrawerV2 selectedRoute={route} />
          </>
        )}
      </InSheet>
      <InSheet
        name="RouteDrawerV2 as a form"
        footer={(sheet, close) => (
          <RouteFooter
            {...sheet}
            isEditing={false}
            selectedRoute={route}
            onSaveSuccess={close}
            setUserSelectedRoute={close}
          />
        )}
      >
        {() => (
          <>
            <DrawerHandle />
            <RouteDrawerV2 creatingRoute selectedRoute={route} />
          </>
        )}
      </InSheet>
    </Specimen>
    <Specimen name="TrackingHUD">
      <Hud />
    </Specimen>
    <Specimen name="TrackingRouteLayer">
      <View className="h-50 w-full">
        <MapShell isStatic initialCoords={putIn}>
          <TrackingRouteLayer route={line} />
        </MapShell>
      </View>
    </Specimen>
  </>
);

export const routes: GalleryArea = { title: 'Routes', Content };
