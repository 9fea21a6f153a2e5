import { IonIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import type { StyledThemeColor } from '@libs/ui/theme/styled/StyledTheme';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { Pressable, Text } from 'react-native';

interface Props {
  expanded?: boolean;
  handlePress: () => void;
  showMoreText?: string;
  hideArrow?: boolean;
  /** Of the arrow. */
  textColor?: StyledThemeColor;
  /** Turns the row into a pill. */
  backgroundColor?: string;
}

/** The row under a list that shows the rest of it. */
export const ShowMore = ({
  expanded = false,
  handlePress,
  showMoreText = 'See More',
  hideArrow = false,
  textColor,
  backgroundColor,
}: Props) => {
  const { colors, spacing } = useStyledTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Press to see ${expanded ? 'less' : 'more.'}`}
      aria-expanded={expanded}
      hitSlop={8}
      onPress={handlePress}
      className="flex-row items-center justify-start active:opacity-70"
      style={[
        { gap: normalize(2), borderRadius: normalize(90) },
        backgroundColor === undefined
          ? { width: '100%', paddingVertical: normalize(spacing[1], 'height') }
          : {
              backgroundColor,
              alignSelf: 'flex-start',
              paddingHorizontal: normalize(10),
              paddingVertical: normalize(2, 'height'),
            },
      ]}
    >
      <Text className="font-primary-700 text-14 text-text-neutral-02">
        {expanded ? 'See Less' : showMoreText}
      </Text>
      {!hideArrow && (
        <IonIcon
          testID="arrowIcon"
          name={expanded ? 'chevron-up' : 'chevron-down'}
          size={18}
          color={colors[textColor ?? (expanded ? 'gray' : 'primary')]}
        />
      )}
    </Pressable>
  );
};
