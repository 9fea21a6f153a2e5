import { cn } from '@libs/ui/cn';
import { rowLook } from '@libs/ui/rowLook';
import { Text, View } from 'react-native';

interface Props {
  value?: string | null;
  /** In a box with others, without a background of its own. */
  inline?: boolean;
  className?: string;
}

/** A recorded text of several lines. */
export const MultilineDisplay = ({ value, inline = false, className }: Props) =>
  value ? (
    <View className={cn(rowLook(inline), 'min-h-24', className)}>
      <Text className="font-secondary-700 text-sm leading-5 text-text-neutral-03">{value}</Text>
    </View>
  ) : null;
