import { choiceState } from '@libs/ui/choiceState';
import { FontAwesome } from '@libs/ui/icons';
import { View } from 'react-native';

import { Body, Touchable } from './controls';

interface Props {
  value: number | null;
  /** With null for a press on the rating that it has. */
  onChange: (rating: number | null) => void;
  /** What a screen reader says before "3 stars". */
  spokenPrefix?: string;
  disabled?: boolean;
}

export const JournalRatingStars = ({ value, onChange, spokenPrefix = 'Rate ', disabled }: Props) => (
  <View className="min-h-12 flex-row items-center">
    <Body className="flex-1 text-text-neutral-02">Rating</Body>
    {[1, 2, 3, 4, 5].map((stars) => (
      <Touchable
        key={stars}
        accessibilityLabel={`${spokenPrefix}${stars} stars`}
        {...choiceState(stars === value)}
        disabled={disabled}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => onChange(stars === value ? null : stars)}
        className="p-1.5"
      >
        <FontAwesome
          name="star"
          iconStyle={stars <= (value ?? 0) ? 'solid' : 'regular'}
          className="text-20 text-text-accent-01"
        />
      </Touchable>
    ))}
  </View>
);
