import { useUnits } from '@libs/common/units';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { IonIcon } from '@libs/ui/icons';
import { addHours } from 'date-fns/addHours';
import { addMinutes } from 'date-fns/addMinutes';
import { format } from 'date-fns/format';
import { startOfHour } from 'date-fns/startOfHour';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { windSpeedLayer } from '@/map/state/catalogues/weatherVisibilities';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import type { WeatherVisibility } from '@/map/state/records';
import { getWindFlowLayerTimestamp, hoursIn, type ModelRun } from '@/map/wind/windData';

import { TimeStepSlider } from './TimeStepSlider';
import { weatherLegend } from './weatherLegend';

/** A forecast is hours old when it comes. Until it is there, its steps count from now. */
const nameWindHour = (modelRun: ModelRun | null, step: string) => {
  const now = new Date();
  const known = getWindFlowLayerTimestamp(modelRun, step);
  const time = known ? new Date(known) : addHours(startOfHour(addMinutes(now, 30)), hoursIn(step));
  return format(time, time.toDateString() === now.toDateString() ? 'h a' : 'EEE h a');
};

/** The steps of the slider: the hours of the wind's forecast, or the times of the other overlays. */
const useTimeSteps = (isWind: boolean) => {
  const { setWindForecastHour, setWeatherLayerTimestamp } = useMapStore().getState();
  const { hour, hours, modelRun, time, times } = useMapContext((map) => ({
    hour: map.windForecastHour,
    hours: map.windForecastHours,
    modelRun: map.windModelRun,
    time: map.weatherLayerTimestamp,
    times: map.weatherLayerTimestampOptions,
  }));
  if (isWind)
    return {
      steps: hours,
      chosen: hour,
      choose: setWindForecastHour,
      nameOf: (step: string) => nameWindHour(modelRun, step),
    };
  return {
    steps: times?.map((each) => each.toISOString()) ?? [],
    chosen: time ?? '',
    choose: setWeatherLayerTimestamp,
    nameOf: (step: string) => step && format(step, 'MMMM d, yyyy h:mm a'),
  };
};

const Legend = ({ overlay }: { overlay: WeatherVisibility }) => {
  const { title, values } = weatherLegend(overlay, useUnits().system);
  if (!overlay.colors) return null;
  return (
    <View className="gap-1">
      <Text className="font-secondary-700 text-12 text-white">{title}</Text>
      <LinearGradient
        colors={overlay.colors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={{ height: 8, borderRadius: 4 }}
      />
      <View className="flex-row justify-between">
        {values.map((value) => (
          <Text key={value} className="font-secondary-500 text-10 text-white">
            {value}
          </Text>
        ))}
      </View>
    </View>
  );
};

const Panel = ({ overlay }: { overlay: WeatherVisibility }) => {
  const map = useMapStore();
  const isOnline = useIsOnline();
  const isWind = overlay.name === 'windParticles';
  const { steps, chosen, choose, nameOf } = useTimeSteps(isWind);
  const [underFinger, setUnderFinger] = useState<string>();
  const time = nameOf(underFinger ?? chosen);
  return (
    <View
      testID="MAP.WEATHER"
      className="z-10 w-full max-w-150 gap-2 self-center rounded-xl p-3"
      style={{ backgroundColor: 'rgba(18, 35, 32, 0.75)' }}
    >
      <View className="flex-row items-start justify-between gap-2">
        <View className="shrink">
          <Text accessibilityRole="header" className="font-primary-700 text-16 text-white">
            {overlay.label}
          </Text>
          <Text className="font-secondary-700 text-14 text-white">{time}</Text>
          {!isOnline && (
            <Text className="font-secondary text-12 text-white">The weather needs a connection.</Text>
          )}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close weather controls"
          hitSlop={10}
          onPress={() => map.getState().setCurrentWeatherVisibility(null)}
          className="size-7 items-center justify-center rounded-full bg-white/20 active:opacity-70"
        >
          <IonIcon name="close" size={16} color="white" />
        </Pressable>
      </View>
      <TimeStepSlider
        index={Math.max(steps.indexOf(chosen), 0)}
        maxIndex={Math.max(steps.length - 1, 0)}
        valueText={time}
        showTicks={isWind}
        onValueChange={(index) => setUnderFinger(steps[index])}
        onSlidingComplete={(index) => {
          setUnderFinger(undefined);
          if (steps[index]) choose(steps[index]);
        }}
      />
      <Legend overlay={isWind ? windSpeedLayer : overlay} />
    </View>
  );
};

/** Names the weather overlay, explains its colours, and lets the user move through its times. Fires have none. */
export const WeatherControls = () => {
  const overlay = useMapContext((map) => map.currentWeatherVisibility);
  return overlay && overlay.name !== 'wildfires' && <Panel key={overlay.name} overlay={overlay} />;
};
