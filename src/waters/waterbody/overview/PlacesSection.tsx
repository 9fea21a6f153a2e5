import { ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { MoreRow } from '@libs/ui/sheets/list/MoreRow';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';

import { calculateTotalPoiCount, getTopPoiCounts, groupByKind, topKinds } from '@/waters/model/placeKinds';
import { PlaceKindRow } from '@/waters/waterbody/PlaceKindRow';
import type { WaterTabProps } from '@/waters/waterbody/WaterTab';

/** The most important places along the water. The server's counts stand in until the places have come. */
export const PlacesSection = ({
  water,
  places: { places, isKnown },
  showPlaces,
}: Omit<WaterTabProps, 'tabKey'>) => {
  const { openTab } = useTabNavigation();
  const byKind = groupByKind(places);
  const kinds = isKnown
    ? topKinds(({ key }) => byKind.get(key)?.length ?? 0)
    : getTopPoiCounts(water.attributes);
  const total = isKnown ? places.length : calculateTotalPoiCount(water.attributes);
  if (total === 0) return null;
  return (
    <ListSection
      title="Points of Interest"
      badge={total}
      leftIcon={<SectionIcon tone="fishing-access" name="pin" />}
    >
      <ListRows>
        {kinds.map((kind) => (
          <PlaceKindRow key={kind.key} kind={kind} showPlaces={showPlaces} />
        ))}
        <MoreRow label="See all points" onPress={() => openTab('pointsOfInterest')} />
      </ListRows>
    </ListSection>
  );
};
