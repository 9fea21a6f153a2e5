import { Text, View } from 'react-native';

const StatCell = ({ label, spoken, value }: { label: string; spoken: string; value: string }) => (
  <View
    accessible
    role="group"
    accessibilityLabel={`${spoken}: ${value}`}
    className="min-w-20 grow items-center"
  >
    <Text className="font-primary-700 text-24 text-text-neutral-01" style={{ fontVariant: ['tabular-nums'] }}>
      {value}
    </Text>
    <Text className="font-secondary-500 text-12 text-text-neutral-03">{label}</Text>
  </View>
);

export const TrackingStatsBar = ({ elapsedTime, distance }: { elapsedTime: string; distance: string }) => (
  <View className="flex-row items-center gap-2">
    <StatCell label="Time" spoken="Elapsed time" value={elapsedTime} />
    <View className="h-9 w-px bg-border-neutral-03" />
    <StatCell label="Distance" spoken="Distance" value={distance} />
  </View>
);
