import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { TimelineCircle, type TimelineCircleEvent, type TimelineCircleLook } from './TimelineCircle';

export interface TimelineEvent extends TimelineCircleEvent {
  time?: string;
  /** In two columns; without it the events alternate. */
  position?: 'left' | 'right';
  lineWidth?: number;
  lineColor?: string;
  eventContainerStyle?: StyleProp<ViewStyle>;
}

export interface TimelineLook<Event> extends TimelineCircleLook {
  renderData: (event: Event) => ReactNode;
  onEventPress?: (event: Event) => void;
  columnFormat?: 'single-column-left' | 'single-column-right' | 'two-column';
  lineWidth?: number;
  lineColor?: string;
  showTime?: boolean;
  /** A thin rule under each event. */
  separator?: boolean;
  /** Whether the time follows the phone's text size. */
  isAllowFontScaling?: boolean;
  rowContainerStyle?: StyleProp<ViewStyle>;
  timeContainerStyle?: StyleProp<ViewStyle>;
  timeStyle?: StyleProp<TextStyle>;
  eventContainerStyle?: StyleProp<ViewStyle>;
  detailContainerStyle?: StyleProp<ViewStyle>;
  eventDetailStyle?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
}

interface Props<Event> extends TimelineLook<Event> {
  event: Event;
  index: number;
  hasLine: boolean;
}

/** Between the line and what stands beside it. */
const GAP = 20;

export const TimelineRow = <Event extends TimelineEvent>({
  event,
  index,
  hasLine,
  renderData,
  onEventPress,
  columnFormat = 'single-column-left',
  lineWidth,
  lineColor = '#007AFF',
  showTime = true,
  separator = false,
  isAllowFontScaling = true,
  rowContainerStyle,
  timeContainerStyle,
  timeStyle,
  eventContainerStyle,
  detailContainerStyle,
  eventDetailStyle,
  separatorStyle,
  ...circle
}: Props<Event>) => {
  const isTwoColumn = columnFormat === 'two-column';
  const isRightOfLine = isTwoColumn
    ? (event.position ?? (index % 2 ? 'left' : 'right')) === 'right'
    : columnFormat === 'single-column-left';
  const width = event.lineWidth ?? lineWidth ?? 2;

  const time = showTime && (
    <View
      style={[
        { alignItems: isRightOfLine ? 'flex-end' : 'flex-start' },
        isTwoColumn && { width: '50%', paddingHorizontal: GAP },
      ]}
    >
      <View style={[{ minWidth: 45 }, timeContainerStyle]}>
        <Text
          allowFontScaling={isAllowFontScaling}
          className="overflow-hidden text-right font-secondary-500 text-14 text-text-neutral-01"
          style={timeStyle}
        >
          {event.time}
        </Text>
      </View>
    </View>
  );
  // The line is a border of the event's box, so that it is as long as the event is high.
  const line: ViewStyle = isRightOfLine
    ? { borderStartWidth: width, paddingStart: GAP, marginStart: isTwoColumn ? -width / 2 : GAP }
    : { borderEndWidth: width, paddingEnd: GAP, marginEnd: isTwoColumn ? -width / 2 : GAP };
  const content = (
    <>
      <View style={[{ paddingVertical: 10 }, eventDetailStyle]}>{renderData(event)}</View>
      {separator && (
        <View style={[{ height: 1, marginVertical: 10, backgroundColor: '#aaa' }, separatorStyle]} />
      )}
    </>
  );
  return (
    <View style={[{ flexDirection: 'row', justifyContent: 'center' }, rowContainerStyle]}>
      {isRightOfLine && time}
      <View
        style={[
          { borderColor: hasLine ? (event.lineColor ?? lineColor) : 'transparent' },
          isTwoColumn ? { width: '50%' } : { flex: 1 },
          line,
          eventContainerStyle,
          event.eventContainerStyle,
        ]}
      >
        {onEventPress ? (
          <Pressable
            accessibilityRole="button"
            className="active:opacity-50"
            style={detailContainerStyle}
            onPress={() => onEventPress(event)}
          >
            {content}
          </Pressable>
        ) : (
          <View style={detailContainerStyle}>{content}</View>
        )}
        <TimelineCircle event={event} lineWidth={width} side={isRightOfLine ? 'start' : 'end'} {...circle} />
      </View>
      {!isRightOfLine && time}
    </View>
  );
};
