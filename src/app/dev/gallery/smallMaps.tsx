import { View } from 'react-native';

import { BasicMap, MapShell, WaypointMarker, WaypointPin, waypointTypes } from '@/smallMaps';

import { type GalleryArea, Specimen } from './Specimen';

const ennis: [number, number] = [-111.73, 45.35];
const route = {
  type: 'LineString' as const,
  coordinates: [
    [-111.76, 45.32],
    [-111.73, 45.35],
    [-111.7, 45.37],
  ],
};

const Content = () => (
  <>
    <Specimen name="WaypointPin">
      {waypointTypes.map((type) => (
        <WaypointPin key={type} type={type} color="#00829b" />
      ))}
    </Specimen>
    <Specimen name="MapShell">
      <View className="h-50 w-full">
        <MapShell isStatic initialCoords={ennis}>
          <WaypointMarker coordinates={ennis} type="campsite" color="#c2410c" />
        </MapShell>
      </View>
    </Specimen>
    <Specimen name="BasicMap">
      <View className="h-100 w-full">
        <BasicMap
          initialCoords={ennis}
          zoomLevel={12}
          routeGeometry={route}
          toastMessageOnMount="Move the map to the place"
        />
      </View>
    </Specimen>
  </>
);

export const smallMaps: GalleryArea = { title: 'Small maps', Content };
