import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { onToggleWeather } from '@/map/layers/toggles/onToggleWeather';
import { weatherVisibilities } from '@/map/state/catalogues/weatherVisibilities';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';

export const WeatherLayerScreen = () => {
  const navigation = useNavigation();
  const map = useMapStore();
  const ink = useThemeColors()['icon-neutral-02'];
  // An overlay comes a moment after its switch, or never if the next one is switched first.
  const [awaited, setAwaited] = useState<string>();
  const current = useMapContext((state) => state.currentWeatherVisibility?.name) ?? awaited;
  return (
    <LayersDrawerSection>
      <LayersDrawerSection.Title title="Weather Layers" />
      {weatherVisibilities.map((overlay) => (
        <LayersDrawerSection.DetailToggleRow
          key={overlay.name}
          label={overlay.label}
          description={overlay.description}
          Img={overlay.image}
          Svg={overlay.image ? undefined : overlay.icon}
          fill={ink}
          fillSecondary={ink}
          value={overlay.name === current}
          onToggle={(value) => {
            setAwaited(value ? overlay.name : undefined);
            onToggleWeather({ ...map.getState(), value, selectedVisibilityData: overlay });
            return true;
          }}
          onPress={() => navigation.navigate('WeatherDetails', { visibilityKey: overlay.name })}
        />
      ))}
    </LayersDrawerSection>
  );
};
