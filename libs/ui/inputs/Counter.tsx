import { PlainButton } from '@libs/ui/buttons/PlainButton';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type StyleProp, type TextStyle, View } from 'react-native';

interface StepProps {
  icon: FontAwesomeName;
  label: string;
  /** Where the step leads; there is none at an end. */
  target: string | undefined;
  setValue: (value: string) => void;
}

const Step = ({ icon, label, target, setValue }: StepProps) => {
  const colors = useThemeColors();
  return (
    <PlainButton
      accessibilityLabel={label}
      disabled={target === undefined}
      onPress={() => target !== undefined && setValue(target)}
      style={{
        width: normalize(40),
        height: normalize(40),
        borderRadius: 90,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors['background-neutral-03'],
        opacity: target === undefined ? 0.4 : 1,
      }}
    >
      <FontAwesome name={icon} size={normalize(16)} className="text-icon-brand-01" />
    </PlainButton>
  );
};

interface Bounds {
  /** 0 counts as none, in both. */
  min?: number;
  max?: number;
  /** The allowed texts in order, in place of numbers. */
  range?: readonly string[];
}

/** The value one step away, if there is one. */
const stepFrom = (from: string, step: 1 | -1, { min, max, range }: Bounds) => {
  const number = Number(from || 0);
  const isAtEnd = step < 0 ? Boolean(min) && number <= min! : Boolean(max) && number >= max!;
  if (isAtEnd) return undefined;
  return range ? range[range.indexOf(from) + step] : String((Number.isFinite(number) ? number : 0) + step);
};

interface Props extends Bounds {
  value?: string;
  /** Counts as the value while there is none, but doesn't show. */
  placeholder?: string;
  setValue: (value: string) => void;
  inputStyles?: StyleProp<TextStyle>;
  error?: string;
}

/** A score from 1 to 5, or a grade of a range, between two buttons. */
export const Counter = ({ value = '', placeholder = '', setValue, inputStyles, error, ...bounds }: Props) => {
  const colors = useThemeColors();
  const from = value || placeholder;
  return (
    <View className="gap-2">
      <View className="flex-row items-center justify-center gap-2">
        <Step icon="minus" label="Less" target={stepFrom(from, -1, bounds)} setValue={setValue} />
        <CustomTextInputField
          hideLabel
          noShadow
          isBottomSheet
          designType="filled"
          backgroundColor={colors['background-neutral-01']}
          containerStyle={{
            width: normalize(80),
            height: normalize(50),
            borderWidth: 1,
            borderColor: colors['border-neutral-03'],
          }}
          accessibilityLabel="Value"
          value={value}
          disabled={Boolean(bounds.range)}
          maxLength={bounds.range ? undefined : 1}
          keyboardType="numeric"
          returnKeyType="done"
          style={[{ textAlign: 'center' }, inputStyles]}
          onChangeText={(text) => setValue(text.replace(/[^1-5]/g, ''))}
        />
        <Step icon="plus" label="More" target={stepFrom(from, 1, bounds)} setValue={setValue} />
      </View>
      {error && <ErrorText className="text-center font-secondary-regular text-12">{error}</ErrorText>}
    </View>
  );
};
