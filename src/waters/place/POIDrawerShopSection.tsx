import { useApolloClient } from '@apollo/client/react';
import { areValidCoordinates } from '@libs/common/geo/coordinates';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { isOnline } from '@libs/platform/network/connectivity';
import { ShopAvatar } from '@libs/ui/display/ShopAvatar';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { Pressable, Text, View } from 'react-native';

import { useMapStore } from '@/map/state/MapContext';
import { openShopReport } from '@/shops/model/openShopReport';
import type { ShopAtPlace } from '@/waters/data/useShopForPoi';
import { openWebsite } from '@/waters/model/links';
import { hostOf } from '@/waters/model/resources';

const ShopCard = ({ shop }: { shop: ShopAtPlace }) => {
  const website = shop.websiteUrl?.trim();
  const bio = shop.bio?.trim();
  return (
    <View className="gap-3 rounded-lg bg-background-neutral-02 p-3">
      <View className="flex-row items-center gap-3">
        <ShopAvatar logoUrl={shop.logoUrl} shopName={shop.name} size={48} />
        <View className="flex-1 items-start">
          <Text numberOfLines={1} className="font-primary-700 text-16 text-text-neutral-01">
            {shop.name}
          </Text>
          {!!website && (
            <Pressable
              accessibilityRole="link"
              accessibilityLabel={`Open ${hostOf(website)}`}
              hitSlop={10}
              onPress={() => void openWebsite(website)}
              className="active:opacity-70"
            >
              <Text className="font-secondary-600 text-14 text-text-brand-01">{hostOf(website)}</Text>
            </Pressable>
          )}
        </View>
      </View>
      {!!bio && <Text className="font-secondary-500 text-15 text-text-neutral-02">{bio}</Text>}
    </View>
  );
};

const Row = ({ label, spoken, onPress }: { label: string; spoken: string; onPress?: () => void }) => (
  <ListItem
    accessibilityLabel={onPress && spoken}
    onPress={onPress}
    rightChild={onPress && <ListItem.Chevron />}
  >
    <ListItem.Label>{label}</ListItem.Label>
  </ListItem>
);

const useOpenWater = () => {
  const client = useApolloClient();
  const map = useMapStore();
  return async (uuid: string) => {
    const from = map.getState().activeDrawer;
    // A request would wait for the connection, and open the water at some odd moment.
    const fetchPolicy = isOnline() ? 'cache-first' : 'cache-only';
    const answer = await client
      .query({ query: FETCH_WATER, variables: { uuid }, fetchPolicy })
      .catch(() => undefined);
    const found = answer?.data?.bodyOfWater;
    const state = map.getState();
    if (!found || state.activeDrawer !== from) return;
    const water = found as unknown as BodyOfWater;
    state.resetDrawers(false);
    state.setUserSelectedWater(water);
    const variant = found.waterType === 'STILL_WATER' ? 'stillwater' : 'river';
    state.setActiveDrawer({ type: 'waterbody-v2', water, variant });
    const center = found.centerOfWater?.coordinates;
    if (areValidCoordinates(center)) void state.flyToPoint(center);
  };
};

/** The shop at a place, its latest reports and the waters that it covers. */
export const POIDrawerShopSection = ({ shop }: { shop: ShopAtPlace }) => {
  const map = useMapStore();
  const openWater = useOpenWater();
  const reports = shop.reports?.filter((report) => !!report) ?? [];
  const waters = shop.waterbodies?.filter((water) => !!water) ?? [];
  const openReport = (report: (typeof reports)[number]) => {
    map.getState().resetDrawers();
    openShopReport(report, 'poi_drawer');
  };
  return (
    <>
      <ShopCard shop={shop} />
      {reports.length > 0 && (
        <ListSection title="Reports" leftIcon={<SectionIcon name="document-text" />}>
          <ListRows>
            {reports.map((report, index) => (
              <Row
                key={report.id ?? report.uuid ?? index}
                label={report.waterbody?.name || 'Report'}
                spoken={`Open report for ${report.waterbody?.name || 'waterbody'}`}
                onPress={() => openReport(report)}
              />
            ))}
          </ListRows>
        </ListSection>
      )}
      {waters.length > 0 && (
        <ListSection title="Waters covered" leftIcon={<SectionIcon material="waves" />}>
          <ListRows>
            {waters.map(({ id, uuid, name }, index) => (
              <Row
                key={id ?? uuid ?? index}
                label={name || 'Waterbody'}
                spoken={`Open ${name || 'waterbody'} on map`}
                onPress={uuid ? () => void openWater(uuid) : undefined}
              />
            ))}
          </ListRows>
        </ListSection>
      )}
    </>
  );
};
