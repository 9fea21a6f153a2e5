import type { ApolloClient } from '@apollo/client';
import { FLOW_SITE_BY_SITE_ID } from '@libs/data-access/operations/flowSites';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { useScheme } from '@libs/ui/theme/useTheme';
import { useMemo, useState } from 'react';
import { SectionList, Text, View } from 'react-native';

import { copyAndTell } from '@/assistant/copyAndTell';

import { FlowStationNavigator, POINavigator, WaterBodyNavigator } from './entityNavigators';
import { PlaceRow } from './PlaceRow';
import { type PlaceListItem, placeSections } from './placeSections';
import { useFetchEntities } from './useFetchEntities';
import { useLookUps } from './useLookUps';

const stationName = (client: ApolloClient, siteId: string) =>
  client.query({ query: FLOW_SITE_BY_SITE_ID, variables: { siteId } }).then(
    ({ data }) => data?.flowSiteBySiteId?.name ?? undefined,
    (error) => void console.error('Error fetching flow station name:', error),
  );

/** The waters, places, gauges and weather points that an answer drew on. */
export const PlacesScreen = ({ route: { params } }: ScreenProps<'CastwisePlaces'>) => {
  const { entities } = useFetchEntities(params);
  const siteIds = useMemo(() => params.flowStations?.map(({ id }) => id) ?? [], [params]);
  const stationNames = useLookUps(siteIds, stationName);
  const sections = placeSections({ ...params, entities, stationNames, dark: useScheme() === 'dark' });
  const [opening, setOpening] = useState<Pick<PlaceListItem, 'kind' | 'value'>>();
  const done = () => setOpening(undefined);

  return (
    <View className="flex-1">
      <SectionList
        sections={sections}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 20 }}
        renderSectionHeader={({ section }) => (
          <Text accessibilityRole="header" className="py-3 font-secondary-700 text-16 text-text-neutral-01">
            {section.title}
          </Text>
        )}
        renderSectionFooter={({ section }) =>
          section.title === sections.at(-1)?.title ? null : (
            <View className="mt-2 h-px bg-border-neutral-04" />
          )
        }
        renderItem={({ item }) => (
          <PlaceRow
            item={item}
            onPress={() =>
              item.kind === 'copy' ? void copyAndTell('Coordinates', item.value) : setOpening(item)
            }
          />
        )}
      />
      {opening?.kind === 'water' && (
        <WaterBodyNavigator
          uuid={opening.value}
          onComplete={done}
          onNotFound={() => setOpening({ ...opening, kind: 'poi' })}
        />
      )}
      {opening?.kind === 'poi' && <POINavigator uuid={opening.value} onComplete={done} />}
      {opening?.kind === 'station' && <FlowStationNavigator id={opening.value} onComplete={done} />}
    </View>
  );
};
