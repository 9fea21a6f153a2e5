import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { tdAmpli } from '@libs/data-access/ampli';
import { LayersWindFlowBannerImg } from '@libs/ui/assets/ImageAssets';
import { FontAwesome } from '@libs/ui/icons';
import { LinearGradient } from 'expo-linear-gradient';
import { useContext } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { windParticlesLayer } from '@/map/state/catalogues/weatherVisibilities';
import { MapContext } from '@/map/state/MapContext';

const TEXT = 'View animated wind speed & direction';

const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

interface Props {
  centerCoords?: unknown;
  waterbodyUuid?: string;
  waterbodyId?: number;
}

/** Shows the moving wind over a water, in place of its drawer. */
export const WindFlowBanner = ({ centerCoords, waterbodyUuid, waterbodyId }: Props) => {
  const map = useContext(MapContext);
  const showWind = () => {
    tdAmpli.windFlowBannerTapped({
      action_taken: 'layer_enabled',
      waterbody_id: waterbodyId,
      waterbody_uuid: waterbodyUuid,
    });
    const state = map?.getState();
    state?.setCurrentWeatherVisibility(windParticlesLayer);
    state?.closeDrawer();
    if (areValidCoordinates(centerCoords) && centerCoords.length === 2)
      void state?.flyToPoint(centerCoords, 13);
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={TEXT}
      onPress={showWind}
      className="h-14 overflow-hidden rounded-lg active:opacity-80"
    >
      <LayersWindFlowBannerImg aria-hidden resizeMode="cover" style={{ width: '100%', height: '100%' }} />
      {/* Under the words, over the picture's white streaks. */}
      <LinearGradient
        colors={['#000000CC', '#00000040']}
        start={left}
        end={right}
        style={StyleSheet.absoluteFill}
      />
      <View className="absolute inset-0 flex-row items-center justify-between gap-2 px-4">
        <Text numberOfLines={2} className="shrink font-primary-600 text-15 text-white">
          {TEXT}
        </Text>
        <FontAwesome name="chevron-right" size={14} color="white" />
      </View>
    </Pressable>
  );
};
