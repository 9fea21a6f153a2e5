import { RowCard } from '@libs/ui/display/RowCard';

import { formatFlowCfs, formatWaterTempF, NO_VALUE } from '@/shops/model/formats';
import {
  parseNumeric,
  type ReportConditionOverrides,
  type ReportLiveConditions,
} from '@/shops/model/liveConditions';
import type { ReportForm } from '@/shops/model/reportForm';

import { ConditionCardRow } from './ConditionCardRow';
import { CrowdingPicker } from './CrowdingPicker';
import { FlowStationRow } from './FlowStationRow';

interface Props {
  live: ReportLiveConditions;
  form: Pick<ReportForm, 'overrides' | 'crowdingLevel'>;
  onChange: (changes: Partial<ReportForm>) => void;
}

const OWN_SOURCE = 'via Quillmere';

export const ConditionsOverrideCards = ({ live, form: { overrides, crowdingLevel }, onChange }: Props) => {
  const override = (changes: Partial<ReportConditionOverrides>) =>
    onChange({ overrides: { ...overrides, ...changes } });
  return (
    <RowCard>
      {(live.flowSites.length > 0 || !live.flowLoading) && (
        <FlowStationRow live={live} onSelect={(flowStationId) => onChange({ flowStationId })} />
      )}
      <ConditionCardRow
        iconName="droplet"
        label="FLOW"
        accessibilityField="flow"
        live={live.flowCfs}
        loading={live.flowLoading}
        liveSourceLabel="via USGS"
        override={overrides.flowCfs}
        onOverrideChange={(flowCfs) => override({ flowCfs })}
        format={formatFlowCfs}
        parse={parseNumeric}
        keyboardType="numeric"
      />
      <ConditionCardRow
        iconName="temperature-half"
        label="WATER TEMP"
        accessibilityField="water temperature"
        live={live.waterTempF}
        loading={live.flowLoading}
        liveSourceLabel={OWN_SOURCE}
        override={overrides.waterTempF}
        onOverrideChange={(waterTempF) => override({ waterTempF })}
        format={formatWaterTempF}
        parse={parseNumeric}
        keyboardType="numeric"
      />
      <ConditionCardRow
        iconName="cloud-sun"
        label="WEATHER"
        accessibilityField="weather"
        live={live.weatherSummary}
        loading={live.weatherLoading}
        liveSourceLabel={OWN_SOURCE}
        override={overrides.weatherSummary}
        onOverrideChange={(weatherSummary) => override({ weatherSummary })}
        format={(summary) => summary ?? NO_VALUE}
        parse={(typed) => typed.trim() || null}
        keyboardType="default"
      />
      <CrowdingPicker value={crowdingLevel} onChange={(level) => onChange({ crowdingLevel: level })} />
    </RowCard>
  );
};
