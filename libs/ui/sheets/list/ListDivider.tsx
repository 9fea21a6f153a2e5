import { cn } from '@libs/ui/cn';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  className?: string;
  style?: StyleProp<ViewStyle>;
  /** Starts where the rows' content does, not at the edge of their section. */
  inset?: boolean;
}

/** Between two rows. */
export const ListDivider = ({ className, style, inset = false }: Props) => (
  <View className={cn('h-px bg-border-neutral-04', inset && 'ml-3', className)} style={style} />
);
