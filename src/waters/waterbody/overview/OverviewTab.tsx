import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';
import { TabAnchor, TabPage } from '@libs/ui/sheets/tabbed/TabPage';

import { AdBanner } from '@/waters/ads/AdBanner';
import { CommentsSection } from '@/waters/community/CommentsSection';
import { WaterEventsSection } from '@/waters/community/UpcomingEvents';
import { WaterGroupsSection } from '@/waters/community/WaterGroupsSection';
import { numericIdOf } from '@/waters/model/Water';
import { extractEndangeredValues } from '@/waters/model/waterFacts';
import { WaterFeedbackButton } from '@/waters/waterbody/WaterFeedbackButton';
import type { WaterTabProps } from '@/waters/waterbody/WaterTab';

import { ConditionsSection } from './ConditionsSection';
import { DescriptionSection } from './DescriptionSection';
import { EndangeredRiversBanner } from './EndangeredRiversBanner';
import { PermitsSection } from './PermitsSection';
import { PlacesSection } from './PlacesSection';
import { ShuttlesSection } from './ShuttlesSection';
import { useViewedComplete } from './useViewedComplete';
import { WhatToBringSection } from './WhatToBringSection';
import { WindFlowBanner } from './WindFlowBanner';

/** Sums a water up, and leads into the other tabs. */
export const OverviewTab = ({ tabKey, water, places, showPlaces }: WaterTabProps) => {
  const { openTab } = useTabNavigation();
  const noteReading = useViewedComplete(water);
  const id = numericIdOf(water);
  return (
    <TabPage
      tabKey={tabKey}
      settleMs={700}
      onScroll={({ contentOffset, layoutMeasurement, contentSize }) =>
        noteReading({
          offset: contentOffset.y,
          viewport: layoutMeasurement.height,
          content: contentSize.height,
        })
      }
      onViewportHeight={(viewport) => noteReading({ viewport })}
      onContentHeight={(content) => noteReading({ content })}
    >
      <WindFlowBanner
        centerCoords={water.centerOfWater?.coordinates}
        waterbodyUuid={water.uuid ?? undefined}
        waterbodyId={id}
      />
      <DescriptionSection water={water} />
      {extractEndangeredValues(water.attributes) && (
        <EndangeredRiversBanner onPress={() => openTab('goodToKnow')} />
      )}
      <ConditionsSection water={water} />
      <WhatToBringSection water={water} />
      <AdBanner placement="waterbody-drawer" />
      <PlacesSection water={water} places={places} showPlaces={showPlaces} />
      <ShuttlesSection water={water} />
      <PermitsSection water={water} />
      {id && (
        <>
          <TabAnchor name="comments">
            <CommentsSection
              title="Community Feedback"
              about={{ waterId: id }}
              screenParams={{
                waterName: water.name,
                waterbodyUuid: water.uuid,
                waterbodyType: water.waterType,
              }}
              emptyTitle="Help others paddle it better."
              emptyText="Nothing's been posted here yet. If you've run this section, leave a note about what to expect from flow, difficulty, or anything to watch for."
            />
          </TabAnchor>
          <TabAnchor name="groups">
            <WaterGroupsSection waterId={id} />
          </TabAnchor>
          <TabAnchor name="events">
            <WaterEventsSection waterId={id} />
          </TabAnchor>
        </>
      )}
      <WaterFeedbackButton water={water} />
    </TabPage>
  );
};
