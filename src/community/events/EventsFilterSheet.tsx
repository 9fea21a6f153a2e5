import { DividerSmall } from '@libs/ui/display/Dividers';

import { EVENT_TYPE_CHOICES, type EventType } from '@/community/model/events';
import { radiusChoices } from '@/community/model/radiusChoices';
import { FilterSheet } from '@/community/shared/FilterSheet';
import { PillChoices } from '@/community/shared/Pill';
import { Title } from '@/community/shared/texts';

export interface EventFilters {
  radiusMiles?: number;
  eventType?: EventType;
}

interface Props {
  visible: boolean;
  onClose: () => void;
  isMetric: boolean;
  filters: EventFilters;
  onChange: (filters: EventFilters) => void;
}

const kinds = [{ label: 'All', value: undefined }, ...EVENT_TYPE_CHOICES];

export const EventsFilterSheet = ({ isMetric, filters, onChange, ...sheet }: Props) => (
  <FilterSheet {...sheet} title="Events filters" onReset={() => onChange({})}>
    <PillChoices
      choices={radiusChoices(isMetric)}
      value={filters.radiusMiles}
      onChange={(radiusMiles) => onChange({ ...filters, radiusMiles })}
    />
    <DividerSmall />
    <Title>Event categories</Title>
    <PillChoices
      choices={kinds}
      value={filters.eventType}
      onChange={(eventType) => onChange({ ...filters, eventType })}
    />
  </FilterSheet>
);
