import { useParams } from '@libs/ui/navigation/routes';
import { RoundButton } from '@libs/ui/sheets/HeaderActions';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CurrentConditions, useForecast } from '@/conditions';
import { sectionInputsOf } from '@/myWaters/model/ideals';
import {
  type FollowedCondition,
  type FollowedFlowStation,
  isConditionPoint,
  positionOfCondition,
  titleOfItem,
} from '@/myWaters/model/items';
import { WaterConditionsSection } from '@/waters';

const WeatherPointDrawerContent = ({ condition }: { condition: FollowedCondition }) => {
  const { hours, whyNone } = useForecast(positionOfCondition(condition));
  return (
    <ScrollView contentContainerStyle={{ padding: 4 }}>
      {hours?.length ? <CurrentConditions forecastData={hours} /> : <SectionText>{whyNone.note}</SectionText>}
    </ScrollView>
  );
};

const FlowStationDrawerContent = ({ station }: { station: FollowedFlowStation }) => {
  const [scrollEnabled, setScrollEnabled] = useState(true);
  return (
    <ScrollView scrollEnabled={scrollEnabled} contentContainerStyle={{ padding: 16, gap: 12 }}>
      <Text accessibilityRole="header" className="font-primary-600 text-16 text-text-neutral-01">
        Water conditions
      </Text>
      <WaterConditionsSection
        {...sectionInputsOf(station)}
        onChartTouchStart={() => setScrollEnabled(false)}
        onChartTouchEnd={() => setScrollEnabled(true)}
      />
    </ScrollView>
  );
};

/** All about one row of the list. */
export const MyWatersDetailsScreen = () => {
  const navigation = useNavigation();
  const { item } = useParams<'MyWatersDetails'>() ?? {};
  return (
    <View className="flex-1" style={{ paddingTop: useSafeAreaInsets().top }}>
      <View className="flex-row items-start gap-3 px-4 pt-4">
        <Text
          accessibilityRole="header"
          numberOfLines={2}
          className="flex-1 font-primary-600 text-20 text-text-neutral-01"
        >
          {item && titleOfItem(item)}
        </Text>
        <RoundButton icon="close" size={20} label="Close" onPress={() => navigation.goBack()} />
      </View>
      {item &&
        (isConditionPoint(item) ? (
          <WeatherPointDrawerContent condition={item} />
        ) : (
          <FlowStationDrawerContent station={item} />
        ))}
    </View>
  );
};
