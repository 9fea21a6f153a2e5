import { cn } from '@libs/ui/UiKit';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props {
  title?: string;
  titleClassName?: string;
  hint?: string;
  /** What the user can do next. */
  children?: ReactNode;
}

/** Stands where results would, high enough to be seen over the keyboard. */
export const SearchMessage = ({ title, titleClassName, hint, children }: Props) => {
  useAnnouncement([title, hint].filter(Boolean).join('. '));
  return (
    <View className="flex-1 items-center gap-2 px-6 pt-16">
      {!!title && (
        <Text className={cn('text-center font-primary-600 text-20 text-text-neutral-01', titleClassName)}>
          {title}
        </Text>
      )}
      {!!hint && <Text className="text-center font-secondary-500 text-15 text-text-neutral-03">{hint}</Text>}
      {children}
    </View>
  );
};
