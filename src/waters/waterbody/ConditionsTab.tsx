import type { Coordinates } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';
import { TabAnchor, TabPage } from '@libs/ui/sheets/tabbed/TabPage';
import { normalize } from '@libs/ui/theme/normalize';
import type { Feature, LineString, Point } from 'geojson';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { ConditionsLocationPicker, ConditionsOverview } from '@/conditions';
import { FlowStations } from '@/waters/gauge/FlowStations';

import { WaterFeedbackButton } from './WaterFeedbackButton';
import type { WaterTabProps } from './WaterTab';

interface Props extends WaterTabProps {
  /** Whose weather is shown, until the user moves the point. */
  initialCoords: Coordinates;
  openFlowSite: (station: Feature<Point>) => void;
}

export const ConditionsTab = ({ tabKey, water, initialCoords, openFlowSite }: Props) => {
  const { id, uuid, name, waterType, geometry } = water;
  const { openTab } = useTabNavigation();
  const [point, setPoint] = useState(initialCoords);
  const [isPicking, setPicking] = useState(false);
  const line = useMemo(() => {
    const parsed = parseGeometry(geometry) as LineString | undefined;
    if (geometry && !parsed)
      console.warn('Failed to parse waterbody geometry', { waterbodyId: id, waterbodyUuid: uuid });
    return parsed;
  }, [geometry, id, uuid]);

  // The map also comes to rest where it was put, off by a rounding: that is no other place to ask the weather for.
  const move = (to: Coordinates) =>
    setPoint((from) => (Math.hypot(to[0] - from[0], to[1] - from[1]) < 1e-5 ? from : to));
  const pick = (isActive: boolean) => {
    setPicking(isActive);
    if (isActive) openTab(tabKey, 'picker');
  };
  return (
    <TabPage tabKey={tabKey} scrollEnabled={!isPicking}>
      {!!id && (
        <ListSection
          title="Flow Stations"
          leftIcon={<SectionIcon tone="waterways" name="water-outline" />}
          contentClassName=""
        >
          <FlowStations hideTitle water={water} onOpenMap={openFlowSite} />
        </ListSection>
      )}
      <TabAnchor name="picker">
        <ListSection title="Current Conditions" leftIcon={<SectionIcon name="partly-sunny-outline" />}>
          <View className="px-3 pt-3">
            <ConditionsLocationPicker
              coordinates={point}
              routeGeometry={line}
              onChange={move}
              onActiveChange={pick}
              expandedHeight={normalize(420)}
              zoomLevel={10}
              label=""
            />
          </View>
          <ConditionsOverview
            lat={point[1]}
            lng={point[0]}
            type="waterBody"
            id={uuid ?? ''}
            waterBodyName={name}
            waterBodyType={waterType}
          />
        </ListSection>
      </TabAnchor>
      <WaterFeedbackButton water={water} />
    </TabPage>
  );
};
