import { ampli } from '@libs/data-access/ampli';
import { ShowMoreTextWrapper } from '@libs/ui/sections/ShowMoreTextWrapper';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { MoreRow } from '@libs/ui/sheets/list/MoreRow';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { ValueRow } from '@libs/ui/sheets/list/ValueRow';
import type { Position } from 'geojson';
import type { ReactNode } from 'react';

import { useWeatherText } from '@/conditions';
import { extractTextFromHtml } from '@/routes/model/routeTexts';

interface DetailsProps {
  title?: string;
  /** By their labels. One without a value is left out. */
  rows: Record<string, string | null | undefined>;
}

export const RouteDetails = ({ title = 'Route Details', rows }: DetailsProps) => (
  <ListSection title={title} leftIcon={<SectionIcon tone="waterways" material="route" />}>
    <ListRows>
      {Object.entries(rows).map(
        ([label, value]) =>
          !!value && (
            <ValueRow key={label} label={label}>
              {value}
            </ValueRow>
          ),
      )}
    </ListRows>
  </ListSection>
);

export const TextSection = ({ title = 'Description', children }: { title?: string; children: ReactNode }) => (
  <ListSection title={title} leftIcon={<SectionIcon name="document-text-outline" />}>
    {children}
  </ListSection>
);

export const RouteDescription = ({ description }: { description: string }) => {
  const text = extractTextFromHtml(description);
  return (
    <TextSection>
      {text ? (
        <ShowMoreTextWrapper selectable className="p-3">
          {text}
        </ShowMoreTextWrapper>
      ) : (
        <SectionText className="italic">No description available for this route.</SectionText>
      )}
    </TextSection>
  );
};

export const ConditionsSection = ({ children }: { children: ReactNode }) => (
  <ListSection title="Current Conditions" leftIcon={<SectionIcon name="partly-sunny-outline" />}>
    {children}
  </ListSection>
);

export const WeatherSummary = ({ at, onDetails }: { at: Position; onDetails: () => void }) => {
  const weather = useWeatherText(at);
  return (
    <ConditionsSection>
      <ListRows>
        <ListItem
          leftChild={<SectionIcon tone="ochre" name="sunny-outline" />}
          rightChild={<ListItem.Value>{weather}</ListItem.Value>}
        >
          <ListItem.Label>Weather Conditions</ListItem.Label>
        </ListItem>
        <MoreRow label="See details" onPress={onDetails} />
      </ListRows>
    </ConditionsSection>
  );
};

/** For a drawer's `onTabChange`. */
export const countConditionsTab = (name?: string) => (key: string) => {
  if (key === 'conditions') ampli.conditionsTabTapped({ waterbody_name: name, waterbody_type: 'RIVER' });
};
