import {
  IonIcon,
  type IonIconName,
  MaterialCommunityIcon,
  type MaterialCommunityIconName,
  MaterialIcon,
  type MaterialIconName,
} from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import type { StyledThemeColor } from '@libs/ui/theme/styled/StyledTheme';
import type { ComponentType } from 'react';

/** A glyph of one of three sets. */
export type Glyph =
  | { isMaterialIcon: true; isMaterialCommunityIcon?: boolean; name: MaterialIconName }
  | { isMaterialIcon?: false; isMaterialCommunityIcon: true; name: MaterialCommunityIconName }
  | { isMaterialIcon?: false; isMaterialCommunityIcon?: false; name?: IonIconName };

export interface ButtonIconLook {
  /** A picture in place of the glyph. */
  Svg?: ComponentType<{
    width: number;
    height: number;
    color: string;
    fill: string;
    fillSecondary?: string;
  }>;
  secondaryColor?: string;
  /** A short text in place of any icon. */
  text?: string;
  textColor?: StyledThemeColor;
}

interface Props extends ButtonIconLook {
  glyph: Glyph;
  size: number;
  color: string;
}

export const ButtonIcon = ({ glyph, Svg, secondaryColor, text, textColor, size, color }: Props) => {
  if (text)
    return (
      <Text type="h4" color={textColor}>
        {text}
      </Text>
    );
  if (Svg)
    return <Svg width={size} height={size} color={color} fill={color} fillSecondary={secondaryColor} />;
  if (glyph.isMaterialIcon) return <MaterialIcon name={glyph.name} size={size} color={color} />;
  if (glyph.isMaterialCommunityIcon)
    return <MaterialCommunityIcon name={glyph.name} size={size} color={color} />;
  return <IonIcon name={glyph.name ?? 'add'} size={size} color={color} />;
};
