import type { ComponentProps, ReactNode } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';

import { TimelineRow, type TimelineEvent, type TimelineLook } from './TimelineRow';

interface Props<Event extends TimelineEvent> extends TimelineLook<Event> {
  data: readonly Event[];
  /** Draws the last event's line too. */
  renderFullLine?: boolean;
  /** Off draws all rows at once, for a timeline inside a scrolling screen. */
  isUsingFlatList?: boolean;
  /** More for the list, such as a header. */
  options?: Partial<ComponentProps<typeof FlatList<Event>>>;
  style?: StyleProp<ViewStyle>;
  listViewStyle?: StyleProp<ViewStyle>;
  listViewContainerStyle?: StyleProp<ViewStyle>;
}

/** Events along a vertical line, each with a circle on it. */
export const TimelineFlatList = <Event extends TimelineEvent>({
  data,
  renderFullLine = false,
  isUsingFlatList = true,
  options,
  style,
  listViewStyle,
  listViewContainerStyle,
  ...look
}: Props<Event>): ReactNode => {
  const rowOf = (event: Event, index: number) => (
    <TimelineRow
      key={index}
      event={event}
      index={index}
      hasLine={renderFullLine || index < data.length - 1}
      {...look}
    />
  );
  return (
    <View style={[{ flex: 1 }, style]}>
      {isUsingFlatList ? (
        <FlatList
          style={listViewStyle}
          contentContainerStyle={listViewContainerStyle}
          data={data}
          extraData={look}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => rowOf(item, index)}
          {...options}
        />
      ) : (
        data.map(rowOf)
      )}
    </View>
  );
};
