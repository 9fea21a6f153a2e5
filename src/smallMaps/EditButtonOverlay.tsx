import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { normalize } from '@libs/ui/theme/normalize';
import type { TokenName } from '@libs/ui/theme/tokens';
import { useThemeColors } from '@libs/ui/theme/useTheme';

interface Props {
  accessibilityLabel?: string;
  color?: TokenName;
  disabled?: boolean;
  onPress?: () => void;
}

/** Floats over the lower right corner of a form's small map, for choosing another place. */
export const EditButtonOverlay = ({
  accessibilityLabel = 'Edit location.',
  color = 'icon-neutral-01',
  ...button
}: Props) => {
  const colors = useThemeColors();
  return (
    <IconButton
      {...button}
      isMaterialIcon
      name="edit"
      accessibilityLabel={accessibilityLabel}
      size={normalize(18)}
      color={colors[color]}
      backgroundColor={colors['background-neutral-04']}
      borderRadius={50}
      hitSlop={8}
      style={{ position: 'absolute', right: 10, bottom: 10, zIndex: 1 }}
    />
  );
};
