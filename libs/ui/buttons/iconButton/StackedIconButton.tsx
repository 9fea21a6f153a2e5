import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { View } from 'react-native';

import { IconButton, type IconButtonProps } from './IconButton';

interface Props {
  /** The upper and the lower button. */
  data: [IconButtonProps, IconButtonProps];
  elevated?: boolean;
}

/** Two icon buttons in one column, such as zooming in and out. No screen shows it: each `IconButton` stands alone. */
export const StackedIconButton = ({ data, elevated = false }: Props) => {
  const { borderRadius, colors } = useStyledTheme();
  return (
    <View
      testID="stackedIconButtonContainer"
      style={[
        { alignSelf: 'flex-start', borderRadius: borderRadius[1] },
        elevated && { boxShadow: '0px 4px 4px #0000004D' },
      ]}
    >
      <IconButton borderBottomLeftRadius={0} borderBottomRightRadius={0} {...data[0]} />
      <View style={{ height: normalize(1, 'height'), backgroundColor: colors.lightGray }} />
      <IconButton borderTopLeftRadius={0} borderTopRightRadius={0} {...data[1]} />
    </View>
  );
};
