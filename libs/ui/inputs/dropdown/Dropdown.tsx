import { IonIcon } from '@libs/ui/icons';
import { readableOn } from '@libs/ui/theme/contrast';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Dimensions } from 'react-native';

import { SelectInput, type SelectInputProps } from './SelectInput';

/** On a tablet or in a browser the field would outgrow its text. */
const fieldHeight = Math.max(Math.min(Dimensions.get('window').height, 950) / 20, normalize(35));

interface Props extends SelectInputProps {
  /** Of the chosen text. */
  primaryColor?: string;
}

/** The kit's picker for one of several options. Any of its looks can be replaced. */
export const Dropdown = ({ primaryColor, ...props }: Props) => {
  const { colors, borderRadius, fontFamily } = useStyledTheme();
  const tokens = useThemeColors();
  const ink = readableOn(colors.inputBackground, tokens['background-brand-01'], tokens['text-brand-01']);
  const text = { fontFamily: fontFamily.paragraph.regular, fontSize: normalize(16) };
  return (
    <SelectInput
      containerStyle={{ flex: 1, justifyContent: 'center' }}
      fieldStyle={{
        height: fieldHeight,
        justifyContent: 'center',
        paddingVertical: normalize(5, 'height'),
        paddingHorizontal: normalize(15),
        borderRadius: borderRadius[1],
        backgroundColor: colors.inputBackground,
      }}
      selectedItemContainerStyle={{ paddingRight: normalize(15) }}
      selectedItemStyle={[text, { color: primaryColor ?? ink }]}
      placeholderStyle={[text, { color: tokens['text-neutral-03'] }]}
      dropdownIcon={
        <IonIcon
          name="chevron-down"
          size={normalize(15)}
          className="absolute right-3 self-center text-icon-neutral-03"
        />
      }
      {...props}
    />
  );
};
