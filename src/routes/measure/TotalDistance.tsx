import { miToKm } from '@libs/common/format/conversions';
import { useUnits } from '@libs/common/units';
import { ActivityIndicator, Text, View } from 'react-native';

export const TotalDistance = ({ miles, isLoading = false }: { miles: number; isLoading?: boolean }) => {
  const isMetric = useUnits().system === 'metric';
  return (
    <View className="min-h-9 justify-center">
      {isLoading ? (
        <ActivityIndicator accessibilityLabel="Calculating distance" />
      ) : (
        <Text accessibilityLiveRegion="polite" className="font-primary-700 text-3xl text-text-neutral-01">
          {(isMetric ? miToKm(miles) : miles).toFixed(1)}
          <Text className="font-secondary-600 text-14 text-text-neutral-03">{isMetric ? ' KM' : ' MI'}</Text>
        </Text>
      )}
    </View>
  );
};
