import { spokenValue } from '@libs/ui/spokenValue';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { NO_VALUE } from '@/shops/model/formats';
import type { ReportLiveConditions } from '@/shops/model/liveConditions';
import { Caption } from '@/shops/parts/fields';
import { Glyph, Row } from '@/shops/parts/rows';

import { SelectModal } from './SelectModal';

interface Props {
  live: ReportLiveConditions;
  onSelect: (flowStationId: string) => void;
}

const noteOn = (count: number) => {
  if (count === 0) return 'No flow stations on this water — enter values manually below.';
  return count === 1 ? 'Only station on this water' : `${count} stations on this water`;
};

/** The gauge whose readings are shown. Among several, the author can choose another. */
export const FlowStationRow = ({ live: { flowSites, selectedFlowSite }, onSelect }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const hasChoice = flowSites.length > 1;
  return (
    <>
      <Row
        accessibilityLabel="Change flow station"
        {...spokenValue(selectedFlowSite?.name)}
        onPress={hasChoice ? () => setOpen(true) : undefined}
      >
        <Glyph name="tower-broadcast" className={selectedFlowSite ? undefined : 'opacity-50'} />
        <View className="flex-1 gap-0.5">
          <Caption>Flow Station</Caption>
          {selectedFlowSite && (
            <Text numberOfLines={2} className="font-secondary-600 text-15 text-text-neutral-01">
              {selectedFlowSite.name || NO_VALUE}
            </Text>
          )}
          <Text className="font-secondary text-13 text-text-neutral-03">{noteOn(flowSites.length)}</Text>
        </View>
        {hasChoice && <Glyph name="chevron-down" />}
      </Row>
      <SelectModal
        visible={isOpen}
        onClose={() => setOpen(false)}
        title="Select Flow Station"
        emptyText="No flow stations available for this waterbody."
        icon="droplet"
        items={flowSites}
        lines={2}
        selectedId={selectedFlowSite?.id}
        onSelect={({ id }) => onSelect(id)}
      />
    </>
  );
};
