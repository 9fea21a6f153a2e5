import type { Drawing } from '@libs/ui/buttons/imageButtons/Svg';
import { useThemeColors } from '@libs/ui/theme/useTheme';

export interface SvgProps {
  Comp?: Drawing;
  fill?: string;
  fillSecondary?: string;
  size?: number;
}

export const Svg = ({ Comp, fill, fillSecondary, size = 32 }: SvgProps) => {
  const colors = useThemeColors();
  return (
    Comp && (
      <Comp
        width={size}
        height={size}
        fill={fill ?? colors['text-neutral-01']}
        fillSecondary={fillSecondary ?? colors['background-neutral-03']}
      />
    )
  );
};
