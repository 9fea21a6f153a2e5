import { TextLink } from '@libs/ui/buttons/TextLink';
import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface HeadingProps {
  title: string;
  /** In parentheses after the title: a count, unless it is 0, or a word. */
  note?: number | string;
  /** At the right. */
  children?: ReactNode;
}

export const Heading = ({ title, note, children }: HeadingProps) => (
  <View className="min-h-8 flex-row items-center gap-2">
    <Text accessibilityRole="header" className="flex-1 font-primary-700 text-17 text-text-neutral-01">
      {title}
      {!!note && (
        <Text className="font-secondary text-14 text-text-neutral-03">{`${typeof note === 'number' ? '  ' : ' '}(${note})`}</Text>
      )}
    </Text>
    {children}
  </View>
);

interface LineProps {
  className?: string;
  children: ReactNode;
}

/** The first line of a card or a row. */
export const Title = ({ className, children, lines = 1 }: LineProps & { lines?: number }) => (
  <Text numberOfLines={lines} className={cn('font-primary-600 text-15 text-text-neutral-01', className)}>
    {children}
  </Text>
);

/** The lines under it. */
export const Caption = ({ className, children, lines = 1 }: LineProps & { lines?: number }) => (
  <Text numberOfLines={lines} className={cn('font-secondary text-13 text-text-neutral-03', className)}>
    {children}
  </Text>
);

export const Paragraph = ({ className, children }: LineProps) => (
  <Text className={cn('font-secondary text-15 text-text-neutral-02', className)}>{children}</Text>
);

export const Fact = ({ icon, className, children }: LineProps & { icon: FontAwesomeName }) => (
  <View className="shrink flex-row items-center gap-1.5">
    <FontAwesome
      name={icon}
      iconStyle="regular"
      size={12}
      className={cn('text-icon-neutral-03', className)}
    />
    <Caption className={cn('shrink', className)}>{children}</Caption>
  </View>
);

/** A word on a tint; `className` gives both colours. */
export const Badge = ({ className, children }: LineProps) => (
  <View className="overflow-hidden rounded-full">
    <Text
      className={cn(
        'bg-background-neutral-03 px-2.5 py-1 font-primary-600 text-12 text-text-neutral-02',
        className,
      )}
    >
      {children}
    </Text>
  </View>
);

/** At a heading's right. */
export const SeeAll = ({ what, onPress }: { what: string; onPress: () => void }) => (
  <TextLink label="See all" accessibilityLabel={`See all ${what}`} onPress={onPress}>
    <View className="size-7 items-center justify-center rounded-full bg-background-neutral-02">
      <FontAwesome name="layer-group" size={12} className="text-text-accent-01" />
    </View>
  </TextLink>
);

/** Where a list has nothing. */
export const EmptyCard = ({ title, children }: { title: string; children: string }) => (
  <View className="items-center gap-1 rounded-2xl bg-background-neutral-02 p-6">
    <Title className="text-17">{title}</Title>
    <Paragraph className="text-center">{children}</Paragraph>
  </View>
);

/** The same with a picture, where a whole list is missing. */
export const EmptyState = ({
  icon,
  title,
  children,
}: {
  icon: ReactNode;
  title?: string;
  children: string;
}) => (
  <View className="items-center gap-2 px-6 py-4">
    {icon}
    {title && (
      <Title lines={2} className="text-center text-16">
        {title}
      </Title>
    )}
    <Paragraph className="text-center text-14 text-text-neutral-03">{children}</Paragraph>
  </View>
);
