import { cn } from '@libs/ui/cn';
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';

interface ItemProps {
  children: ReactNode;
  /** For the text and its bullet or number. */
  textClassName?: string;
}

const MarkedItem = ({ marker, children, textClassName }: ItemProps & { marker: string }) => {
  const text = cn('font-secondary-500 text-16 text-text-neutral-01', textClassName);
  return (
    <View role="listitem" className="flex-row gap-2">
      <Text className={text}>{marker}</Text>
      <Text className={cn(text, 'flex-1')}>{children}</Text>
    </View>
  );
};

const Item = (props: ItemProps) => <MarkedItem {...props} marker="•" />;

const NumberedItem = ({ index, ...props }: ItemProps & { index: number }) => (
  <MarkedItem {...props} marker={`${index}.`} />
);

const Root = ({ className, ...props }: ComponentProps<typeof View>) => (
  <View role="list" {...props} className={cn('gap-1 pl-2', className)} />
);

export const List = Object.assign(Root, { Item, NumberedItem });
