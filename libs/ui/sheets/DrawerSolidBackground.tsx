import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { StyleSheet, View } from 'react-native';

interface Props {
  roundedBorders?: boolean;
  backgroundColor?: string;
}

/** The background of a bottom sheet. It fills its sheet, whatever style the sheet hands it. */
export const DrawerSolidBackground = ({ roundedBorders = true, backgroundColor }: Props) => {
  const colors = useThemeColors();
  const radius = roundedBorders ? normalize(38) : 0;
  return (
    <View
      pointerEvents="none"
      style={[
        StyleSheet.absoluteFill,
        {
          borderTopLeftRadius: radius,
          borderTopRightRadius: radius,
          backgroundColor: backgroundColor ?? colors['background-neutral-01'],
        },
      ]}
    />
  );
};
