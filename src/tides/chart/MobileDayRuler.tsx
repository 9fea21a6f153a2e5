import { clamp } from '@libs/common/format/numbers';
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { type TideStrip } from '@/tides/model/tideStrip';
import { formatMonthDay } from '@/tides/model/timeTexts';
import { tideColors } from '@/tides/tideColors';

import { useDrag } from './useDrag';

const LABEL_WIDTH = 32;

interface Props {
  strip: TideStrip;
  offset: number;
  onDrag: (offset: number) => void;
}

/** Where the view lies in the whole forecast. It is as wide as the view. */
export const MobileDayRuler = ({ strip: { width, viewWidth, days }, offset, onDrag }: Props) => {
  const scale = viewWidth / width;
  const thumb = clamp(scale, 0.04, 1) * viewWidth;
  const start = useRef<{ x: number; offset: number }>(undefined);
  const gesture = useDrag({
    onBegin: ({ absoluteX }) => (start.current = { x: absoluteX, offset }),
    onMove: ({ absoluteX }) =>
      start.current && onDrag(start.current.offset + (absoluteX - start.current.x) / scale),
    onEnd: () => (start.current = undefined),
  });
  // A long forecast has no room for the name of each day.
  const step = Math.ceil((days.length * LABEL_WIDTH) / viewWidth);
  return (
    <GestureDetector gesture={gesture}>
      <View testID="tideRuler" aria-hidden collapsable={false} className="h-11" style={{ width: viewWidth }}>
        <View className="mt-2.5 h-2 rounded-full bg-[#E1E9EB]">
          <View
            className="h-2 rounded-full opacity-85"
            style={{
              width: thumb,
              marginLeft: clamp(offset * scale, 0, viewWidth - thumb),
              backgroundColor: tideColors.deepWater,
            }}
          />
        </View>
        {days
          .filter((_, index) => index % step === 0)
          .map(({ date, x }) => (
            <Text
              key={date}
              selectable={false}
              className="absolute top-7 font-secondary-600 text-[10px] text-[#4F6469]"
              style={{ left: x * scale - 10 }}
            >
              {formatMonthDay(date)}
            </Text>
          ))}
      </View>
    </GestureDetector>
  );
};
