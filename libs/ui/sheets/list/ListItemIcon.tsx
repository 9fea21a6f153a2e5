import { cn } from '@libs/ui/cn';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  /** Spreads what it gets onto an icon: `(icon) => <FontAwesome {...icon} name="water" />`. */
  icon?: (props: { size: number; className?: string }) => ReactNode;
  /** Classes of the square and of the glyph on it. */
  bgColor?: string;
  fillColor?: string;
}

/** The small coloured square before the title of a section. */
export const ListItemIcon = ({ icon, bgColor, fillColor }: Props) => (
  <View className={cn('size-5 items-center justify-center rounded-sm', bgColor)}>
    {icon?.({ size: 15, className: fillColor })}
  </View>
);
