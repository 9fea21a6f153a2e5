import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { LayersItem } from '@/map/tools/layers/kit/LayersItemEnum';
import { LayersItemIcon } from '@/map/tools/layers/kit/LayersItemIcon';

interface Props {
  label: string;
  name: LayersItem;
  /** What is on. */
  value: string;
  /** For when that takes more than a line. */
  ellipsedValue?: string;
  onPress: () => void;
}

/** A family of layers, what of it is on, and the way to its page. */
export const LayersDetailsButton = ({ label, name, value, ellipsedValue, onPress }: Props) => {
  const [isTooLong, setTooLong] = useState(false);
  const [space, setSpace] = useState(0);
  const text = (isTooLong && ellipsedValue) || value;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${value}`}
      onPress={onPress}
      className="min-h-14 flex-row items-center gap-3 rounded-lg bg-background-neutral-02 px-1 py-2 active:opacity-70"
    >
      <LayersItemIcon type={name} />
      <Text className="font-secondary-700 text-14 text-text-brand-01">{label}</Text>
      <View
        className="flex-1 overflow-hidden"
        onLayout={({ nativeEvent }) => setSpace(nativeEvent.layout.width)}
      >
        <Text numberOfLines={1} className="text-right font-secondary text-14 text-text-neutral-02">
          {text}
        </Text>
        {/* Measures the text by itself: one that is cut off doesn't tell how long it is. */}
        {!!ellipsedValue && !isTooLong && space > 0 && (
          <View
            aria-hidden
            pointerEvents="none"
            className="absolute left-0 flex-row opacity-0"
            style={{ width: 2000 }}
          >
            <Text
              className="font-secondary text-14"
              onLayout={({ nativeEvent }) => {
                if (nativeEvent.layout.width > space) setTooLong(true);
              }}
            >
              {value}
            </Text>
          </View>
        )}
      </View>
      <MaterialCommunityIcon name="chevron-right" size={18} className="text-icon-neutral-02" />
    </Pressable>
  );
};
