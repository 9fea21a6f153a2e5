import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';

import { ConditionsOverview } from '@/conditions';

import { FlowSiteTab, type FlowSiteTabProps } from './FlowSiteTab';

export const FlowSiteDrawerConditions = ({ tabKey, flowSite }: FlowSiteTabProps) => {
  const { coordinates } = flowSite.geometry;
  const { id, name } = flowSite.properties ?? {};
  return (
    <FlowSiteTab tabKey={tabKey}>
      <ListSection title="Current Conditions" leftIcon={<SectionIcon name="partly-sunny-outline" />}>
        {areValidCoordinates(coordinates) ? (
          <ConditionsOverview
            lat={coordinates[1]}
            lng={coordinates[0]}
            type="flowSite"
            id={String(id ?? '')}
            waterBodyName={name ?? ''}
          />
        ) : (
          <SectionText>Location data unavailable for this flow station.</SectionText>
        )}
      </ListSection>
    </FlowSiteTab>
  );
};
