import { miToKm } from '@libs/common/format/conversions';
import { useUnits } from '@libs/common/units';
import { Spinner } from '@libs/ui/display/Spinner';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { Text, View } from 'react-native';

export const TotalDistance = ({ miles, isLoading = false }: { miles: number; isLoading?: boolean }) => {
  const isMetric = useUnits().system === 'metric';
  const [distance, unit] = isMetric ? [miToKm(miles), ' KM'] : [miles, ' MI'];
  useAnnouncement(!isLoading && distance.toFixed(1) + unit);
  return (
    <View className="min-h-9 justify-center">
      {isLoading ? (
        <Spinner label="Calculating distance" />
      ) : (
        <Text className="font-primary-700 text-3xl text-text-neutral-01">
          {distance.toFixed(1)}
          <Text className="font-secondary-600 text-14 text-text-neutral-03">{unit}</Text>
        </Text>
      )}
    </View>
  );
};
