import { cn } from '@libs/ui/cn';
import { useParams } from '@libs/ui/navigation/routes';
import { Text, View } from 'react-native';

import { weatherVisibilities } from '@/map/state/catalogues/weatherVisibilities';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { airQualityBands } from '@/map/weather/weatherValue';

import { WildFireSection } from './WildFireSection';

const AirQualityScale = () => (
  <View className="rounded-xl bg-background-neutral-02 px-4">
    {airQualityBands.map(({ from, to, level, color, message }) => (
      <View
        key={level}
        className={cn('flex-row gap-3 border-border-neutral-02 py-3', from > 0 && 'border-t')}
      >
        <View className="mt-0.5 size-4 rounded-sm" style={{ backgroundColor: color }} />
        <View className="flex-1 gap-1">
          <Text className="font-secondary-500 text-14 text-text-neutral-03">
            <Text className="font-secondary-700 text-text-neutral-01">{`${from}-${to}`}</Text> {level}
          </Text>
          <Text className="font-secondary text-14 text-text-neutral-02">{message}</Text>
        </View>
      </View>
    ))}
  </View>
);

export const WeatherDetailsScreen = () => {
  const params = useParams<'WeatherDetails'>();
  const overlay = weatherVisibilities.find(({ name }) => name === params?.visibilityKey);
  if (!overlay) return null;
  const { name, label, image, descriptionFullTd, legendImage } = overlay;
  return (
    <LayersDrawerSection>
      {image && (
        <LayersDrawerSection.Image
          Img={image}
          type={Object.values(LayersItemEnum).find((type) => type === name)}
        />
      )}
      <LayersDrawerSection.SubHeader title={`About ${label}`} />
      {!!descriptionFullTd && <LayersDrawerSection.Description text={descriptionFullTd} />}
      {legendImage && <LayersDrawerSection.LegendImage Img={legendImage} />}
      {name === 'wildfires' && <WildFireSection />}
      {name === 'epaIndex' && <AirQualityScale />}
    </LayersDrawerSection>
  );
};
