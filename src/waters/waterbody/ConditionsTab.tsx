import type { Coordinates } from '@libs/common/geo/coordinates';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { TabPage } from '@libs/ui/sheets/tabbed/TabPage';
import type { Feature, Point } from 'geojson';

import { ConditionsOverview } from '@/conditions';
import { analyticsOf } from '@/waters/model/Water';

import { FlowStations } from './FlowStations';
import { WaterFeedbackButton } from './WaterFeedbackButton';
import type { WaterTabProps } from './WaterTab';

interface Props extends WaterTabProps {
  /** Whose weather is shown. */
  at: Coordinates;
  openFlowSite?: (station: Feature<Point>) => void;
}

export const ConditionsTab = ({ tabKey, water, at: [lng, lat], openFlowSite }: Props) => {
  const { waterbody_id: _id, ...about } = analyticsOf(water);
  return (
    <TabPage tabKey={tabKey}>
      {!!water.id && (
        <ListSection title="Flow Stations" leftIcon={<SectionIcon tone="waterways" name="water-outline" />}>
          <FlowStations water={water} onOpenMap={openFlowSite} />
        </ListSection>
      )}
      <ListSection title="Current Conditions" leftIcon={<SectionIcon name="partly-sunny-outline" />}>
        <ConditionsOverview lat={lat} lng={lng} about={about} />
      </ListSection>
      <WaterFeedbackButton water={water} />
    </TabPage>
  );
};
