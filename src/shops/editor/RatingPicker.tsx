import type { ReportRating } from '@libs/data-access/generated/graphql';
import { choiceState } from '@libs/ui/choiceState';
import { readableOn } from '@libs/ui/theme/contrast';
import type { TokenName } from '@libs/ui/theme/tokens';
import { cn, useThemeColors } from '@libs/ui/UiKit';
import { Pressable, Text, View } from 'react-native';

import { ratingLabel, ratings, ratingToColorToken } from '@/shops/model/labels';

interface Props {
  value: ReportRating | null;
  onChange: (rating: ReportRating) => void;
}

export const RatingPicker = ({ value, onChange }: Props) => {
  const colors = useThemeColors();
  return (
    <View className="flex-row gap-2">
      {ratings.map((rating) => {
        const isSelected = rating === value;
        const fill = ratingToColorToken(rating);
        const onFill = readableOn(colors[fill.slice('bg-'.length) as TokenName], '#ffffff', '#000000');
        return (
          <Pressable
            key={rating}
            accessibilityRole="button"
            accessibilityLabel={`Rating ${ratingLabel(rating)}`}
            {...choiceState(isSelected)}
            onPress={() => onChange(rating)}
            className={cn(
              'min-h-11 grow items-center justify-center rounded-xl border px-2 active:opacity-70',
              isSelected ? `border-transparent ${fill}` : 'border-border-neutral-03',
            )}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              className="font-secondary-700 text-12 text-text-neutral-02"
              style={isSelected && { color: onFill }}
            >
              {ratingLabel(rating)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};
