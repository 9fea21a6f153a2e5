import { Spinner } from '@libs/ui/display/Spinner';
import { NavigationText } from '@libs/ui/UiKit';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { Text, View } from 'react-native';

import { ScanMark } from '@/journal/catch/display/SpeciesRow';

import type { BulkEntryItem } from './createBulkState';

const summaryOf = (items: BulkEntryItem[]) => {
  const answers = items.map((item) => item.fishMeasuringResponse);
  const species = answers.filter((answer) => answer?.species).length;
  const lengths = answers.filter((answer) => typeof answer?.predicted_length === 'number').length;
  return `${species} Species, ${lengths} Lengths Identified.`;
};

interface Props {
  items: BulkEntryItem[];
  isBusy: boolean;
  isCancelled: boolean;
  onCancel: () => void;
}

/** How the scan of all photos stands. */
export const FishMeasuringSection = ({ items, isBusy, isCancelled, onCancel }: Props) => {
  const isScanning = isBusy && !isCancelled;
  const [title, text] = isScanning
    ? ['Scanning...', 'Identifying species, fish size, and other details for your journal entries.']
    : isCancelled
      ? ['Scan Canceled']
      : ['Scan Complete', summaryOf(items)];
  useAnnouncement([title, text].join(' '));
  return (
    <View className="flex-row items-center gap-3 rounded-lg bg-background-neutral-02 p-3">
      {isScanning ? <Spinner size="large" label="Scanning" /> : <ScanMark />}
      <View className="flex-1 gap-0.5">
        <Text className="font-secondary-700 text-sm text-text-neutral-01">{title}</Text>
        {text && <Text className="font-secondary-500 text-xs text-text-neutral-03">{text}</Text>}
      </View>
      {items.some((item) => item.isMeasuring) && <NavigationText text="Cancel" onPress={onCancel} />}
    </View>
  );
};
