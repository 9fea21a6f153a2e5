import { ShopAvatar } from '@libs/ui/display/ShopAvatar';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { Pressable, Text, View } from 'react-native';

import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import { createOpeners } from '@/map/state/openOnMap/createOpeners';
import { useOpenOnMap } from '@/map/state/openOnMap/openOnMap';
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

/** The shop at a place, its latest reports and the waters that it covers. */
export const POIDrawerShopSection = ({ shop }: { shop: ShopAtPlace }) => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  const openOnMap = useOpenOnMap();
  const reports = shop.reports?.filter((report) => !!report) ?? [];
  const waters = shop.waterbodies?.filter((water) => !!water) ?? [];
  const openWater = (id: string, name: string | null) =>
    void openOnMap({ kind: 'water', id, known: { name } }, createOpeners(map, layers).show);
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
                onPress={uuid ? () => openWater(uuid, name) : undefined}
              />
            ))}
          </ListRows>
        </ListSection>
      )}
    </>
  );
};
