import { OutlinedButton, type OutlinedButtonProps } from '@libs/ui/buttons/StyledButton';
import { choiceState } from '@libs/ui/choiceState';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

interface Props extends Omit<OutlinedButtonProps, 'onPress' | 'children'> {
  /** Usually in a `SelectedImageButtonWrapper`. */
  image: ReactNode;
  name: string;
  onPress: (name: string) => void;
  isSelected?: boolean;
  maxWidth?: number;
  nameStyle?: StyleProp<TextStyle>;
  textTransform?: TextStyle['textTransform'];
}

/** Names whose caption stands as it is here, in every grid. */
const captions: Record<string, string> = { 'walk access': 'Walk-in Access', 'ADA Access': 'ADA Access' };

/** One choice of a grid: a picture with its caption. */
export const ImageButton = ({
  image,
  name,
  onPress,
  isSelected = false,
  maxWidth,
  nameStyle,
  textTransform,
  style,
  ...props
}: Props) => (
  <OutlinedButton
    accessibilityLabel={captions[name] ?? name}
    {...choiceState(isSelected)}
    borderColor="transparent"
    {...props}
    style={[
      {
        flexDirection: 'column',
        alignItems: 'center',
        alignSelf: 'flex-start',
        opacity: isSelected ? 1 : 0.7,
      },
      style,
    ]}
    onPress={() => onPress(name)}
  >
    {image}
    {name && (
      <Text
        type="p3"
        center
        style={[
          { marginTop: normalize(5, 'height'), maxWidth },
          nameStyle,
          { textTransform: name in captions ? 'none' : textTransform },
        ]}
      >
        {captions[name] ?? name}
      </Text>
    )}
  </OutlinedButton>
);
