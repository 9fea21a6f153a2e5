import { useQuery } from '@apollo/client/react';
import { getRelativeTime } from '@libs/common/format/dates';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { FlowStation } from '@libs/common/records/FlowStation';
import { useUnits } from '@libs/common/units';
import { ampli } from '@libs/data-access/ampli';
import type { WaterBodyFlowSitesQuery } from '@libs/data-access/generated/graphql';
import { WATER_BODY_FLOW_SITES } from '@libs/data-access/operations/flowSites';
import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import { ListItem, ListRows } from '@libs/ui/sheets/list/drawerListKit';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import type { Feature, Point } from 'geojson';
import { View } from 'react-native';

import { analyticsOf, type Water } from '@/waters/model/Water';

type Station = NonNullable<
  NonNullable<NonNullable<WaterBodyFlowSitesQuery['waterBodyFlowSites']>[number]>['flowData']
>;

/** "1,250 CFS · 54 °F", and how old that is. */
const useReadings = () => {
  const { formatFlow, formatElevation, formatTemperatureFromCelsius } = useUnits();
  return ({ flow, gageHeight, temperature }: Station) => {
    const values = [
      formatFlow(toFiniteNumber(flow?.amount), { digits: 0 }).formatted,
      formatElevation(toFiniteNumber(gageHeight?.amount), { digits: 1 }).formatted,
      formatTemperatureFromCelsius(toFiniteNumber(temperature?.amount), { digits: 0 }).formatted,
    ].filter(Boolean);
    const age = getRelativeTime((flow ?? gageHeight ?? temperature)?.lastUpdated);
    return values.length > 0 ? [...values, age].filter(Boolean).join(' · ') : 'No current readings';
  };
};

interface Props {
  water: Water;
  /** Without it the stations can only be read. */
  onOpenMap?: (station: Feature<Point>) => void;
}

/** The gauges of a water with their latest readings. */
export const FlowStations = ({ water, onOpenMap }: Props) => {
  const readingsOf = useReadings();
  const { data, loading } = useQuery(WATER_BODY_FLOW_SITES, {
    variables: { bodyOfWaterId: water.id! },
    fetchPolicy: 'cache-and-network',
  });
  const stations = data?.waterBodyFlowSites?.flatMap((site) => site?.flowData ?? []) ?? [];
  if (stations.length === 0)
    return (
      <SectionText>
        {loading ? 'Loading flow stations...' : 'There are no flow stations on this water.'}
      </SectionText>
    );
  const open = (station: Station) => {
    const { id, name, siteId } = station;
    const feature = FlowStation.toGeoJSON({ ...station, name: name ?? '', siteId: siteId ?? '' });
    if (!feature) return;
    const { waterbody_id, waterbody_name } = analyticsOf(water);
    ampli.waterbodyDetailFlowLocationTapped({
      flow_station_id: String(id),
      flow_station_name: name,
      waterbody_id,
      waterbody_name,
    });
    onOpenMap?.(feature);
  };
  return (
    <ListRows>
      {stations.map((station) => (
        <ListItem
          key={station.id}
          onPress={onOpenMap && (() => open(station))}
          leftChild={<PlaceIcon kind="flowStation" size={32} />}
          rightChild={onOpenMap && <ListItem.Chevron />}
        >
          <View>
            <ListItem.Label>{station.name}</ListItem.Label>
            <ListItem.LabelMore>{readingsOf(station)}</ListItem.LabelMore>
          </View>
        </ListItem>
      ))}
    </ListRows>
  );
};
