import { Button } from '@libs/ui/Button';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { useNow } from '@/conditions';
import { idealsOf, sectionInputsOf } from '@/myWaters/model/ideals';
import type { FollowedFlowStation } from '@/myWaters/model/items';
import { useScrollContext } from '@/myWaters/WaterList';
import { firstMetric, oldReadingText, ReadingPill, WaterConditionsSection } from '@/waters';

import { CardTitle } from './CardTitle';

const pills = ['gageHeight', 'flow', 'temperature'] as const;

interface Props {
  followedFlowStation: FollowedFlowStation;
  onEdit: () => void;
}

/** A followed gauge's readings. Each opens its chart. */
export const MyWatersFlowCard = ({ followedFlowStation: station, onEdit }: Props) => {
  const readings = station.flowSite?.flowData;
  const { setScrollEnabled } = useScrollContext();
  const [metric, setMetric] = useState(() => firstMetric(readings));
  const [isOpen, setOpen] = useState(false);
  const age = oldReadingText(readings, useNow());
  if (!readings) return null;
  return (
    <View className="gap-3 rounded-xl border border-border-neutral-04 p-3">
      <CardTitle item={station} onPress={onEdit} />
      <View className="flex-row flex-wrap gap-2">
        {pills.map((key) => (
          <ReadingPill
            key={key}
            metric={key}
            reading={readings[key]}
            idealRange={idealsOf(station)[key]}
            isSelected={isOpen && key === metric}
            onPress={() => {
              setMetric(key);
              setOpen(true);
            }}
          />
        ))}
      </View>
      {!!age && <Text className="font-secondary text-13 text-text-neutral-03">{age}</Text>}
      {isOpen && (
        <WaterConditionsSection
          {...sectionInputsOf(station)}
          compact
          hideHeader
          metric={metric}
          onChartTouchStart={() => setScrollEnabled(false)}
          onChartTouchEnd={() => setScrollEnabled(true)}
        />
      )}
      <Button
        variant="subtle-01"
        size="small"
        fullWidth
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        <Button.Text>{isOpen ? 'Collapse' : 'Show Chart'}</Button.Text>
        <Button.ExpandIcon expanded={isOpen} />
      </Button>
    </View>
  );
};
