import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

const CHARACTERS_PER_LINE = 45;

/** Shortens a text by its length: short ones get no link, which a count of drawn lines can't promise everywhere. */
export const SmartShowMoreText = ({
  children,
  numberOfLines = 2,
}: {
  children: string;
  numberOfLines?: number;
}) => {
  const [isExpanded, setExpanded] = useState(false);
  const limit = numberOfLines * CHARACTERS_PER_LINE;
  const isLong = children.length > limit;
  return (
    <View>
      <Text selectable className="font-secondary-500 text-15 text-text-neutral-02">
        {isLong && !isExpanded ? `${children.slice(0, limit)}...` : children}
      </Text>
      {isLong && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isExpanded ? 'Show less text' : 'Show more text'}
          hitSlop={8}
          onPress={() => setExpanded(!isExpanded)}
          className="self-end active:opacity-70"
        >
          <Text className="font-secondary-700 text-13 text-text-accent-01 underline">
            {isExpanded ? 'Show Less' : 'Show More'}
          </Text>
        </Pressable>
      )}
    </View>
  );
};
