import { useQuery } from '@apollo/client/react';
import { requestReview } from '@libs/common/app/requestReview';
import { getCoordinatesFromData } from '@libs/common/geo/readGeometry';
import { ampli } from '@libs/data-access/ampli';
import { FLOW_SITE_BY_ID } from '@libs/data-access/operations/flowSites';
import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import {
  CollapsibleTabBar,
  CollapsibleTabView,
  DrawerHandle,
  DrawerHeader,
  useDrawerTabPress,
} from '@libs/ui/sheets/DrawerKit';
import { SimpleTabScrollProvider, useSimpleTabScrollContext } from '@libs/ui/sheets/SimpleTabScrollProvider';
import { useEffect } from 'react';
import { Text, View } from 'react-native';

import type { DrawerContentProps } from '@/map/state/drawerTable';

import { FlowSiteDrawerConditions } from './FlowSiteDrawerConditions';
import { FlowSiteDrawerOverview } from './FlowSiteDrawerOverview';

const tabs = [
  { key: 'flow', title: 'Flow', Content: FlowSiteDrawerOverview },
  { key: 'conditions', title: 'Conditions', Content: FlowSiteDrawerConditions },
];

const Body = ({ drawer, onClose }: DrawerContentProps<'flow-site'>) => {
  const { flowSite } = drawer;
  const id: unknown = flowSite.properties?.id;
  const name: string | undefined = flowSite.properties?.name;
  const { data } = useQuery(FLOW_SITE_BY_ID, { variables: { flowSiteId: String(id) }, skip: !id });
  const site = data?.flowSite;
  const { activeIndex, handleIndexChange } = useDrawerTabPress({
    routes: tabs,
    scrollTabToPosition: useSimpleTabScrollContext().scrollTabToPosition,
  });
  useEffect(() => {
    if (!id) return;
    ampli.mapFlowViewed({ flow_station_id: String(id), flow_station_name: name });
    ampli.mapPoiViewed({ poi_id: String(id), poi_name: name, poi_type: 'flowSite' });
    requestReview('viewedPoi');
  }, [id, name]);

  return (
    <View className="flex-1">
      <DrawerHandle />
      <DrawerHeader
        title={name || 'Flow Station'}
        shareEntity={
          site
            ? {
                deeplinkPath: `flowsite/${site.id}`,
                type: 'flow station',
                title: site.name ?? undefined,
                coordinates: getCoordinatesFromData({ geometry: site.geometry }) ?? undefined,
              }
            : undefined
        }
        onClose={onClose}
      />
      <View className="flex-row items-center gap-2 px-4 pb-3">
        <PlaceIcon kind="flowStation" size={20} />
        <Text className="font-secondary-500 text-14 text-text-neutral-02">Flow Station</Text>
      </View>
      <CollapsibleTabBar routes={tabs} activeIndex={activeIndex} onTabPress={handleIndexChange} />
      <CollapsibleTabView
        activeIndex={activeIndex}
        scenes={tabs.map(({ key, Content }) => ({
          key,
          component: <Content tabKey={key} flowSite={flowSite} />,
        }))}
      />
    </View>
  );
};

/** What a gauge in a river measures, and the weather there. */
export const FlowSiteDrawer = (props: DrawerContentProps<'flow-site'>) => (
  <SimpleTabScrollProvider>
    <Body {...props} />
  </SimpleTabScrollProvider>
);
