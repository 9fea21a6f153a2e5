import type { FontAwesomeName } from '@libs/ui/icons';
import { cn, FontAwesome } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, Text, View } from 'react-native';

interface RowProps extends Pick<
  PressableProps,
  'accessibilityLabel' | 'accessibilityRole' | 'accessibilityState' | 'aria-expanded'
> {
  'aria-pressed'?: boolean;
  /** Without it the row is no button, and is read by what it shows. */
  onPress?: () => void;
  className?: string;
  children: ReactNode;
}

export const Row = ({ onPress, className, children, ...spoken }: RowProps) => {
  const look = cn('min-h-13 flex-row items-center gap-3 px-4 py-3', className);
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      {...spoken}
      onPress={onPress}
      className={cn(look, 'active:opacity-70')}
    >
      {children}
    </Pressable>
  ) : (
    <View className={look}>{children}</View>
  );
};

export const Glyph = ({ name, className }: { name: FontAwesomeName; className?: string }) => (
  <FontAwesome name={name} className={cn('min-w-4 text-center text-14 text-icon-neutral-03', className)} />
);

export const Chevron = () => <FontAwesome name="chevron-right" size={11} className="text-icon-neutral-03" />;

interface RowTextProps {
  title?: string | null;
  subtitle?: string | null;
  /** Of the title. */
  lines?: number;
  /** Follows the title on its line. */
  children?: ReactNode;
}

/** Takes the room that the rest of its row leaves. */
export const RowText = ({ title, subtitle, lines = 1, children }: RowTextProps) => (
  <View className="flex-1 gap-0.5">
    <View className="flex-row flex-wrap items-center gap-x-2 gap-y-0.5">
      <Text numberOfLines={lines} className="shrink font-secondary-600 text-15 text-text-neutral-01">
        {title}
      </Text>
      {children}
    </View>
    {!!subtitle && (
      <Text numberOfLines={1} className="font-secondary text-13 text-text-neutral-03">
        {subtitle}
      </Text>
    )}
  </View>
);

/** Stands for rows that aren't there. */
export const NoRows = ({ children }: { children: string }) => (
  <Text className="p-4 text-center font-secondary text-14 text-text-neutral-03">{children}</Text>
);

interface LinkProps {
  label: string;
  accessibilityLabel?: string;
  iconName?: FontAwesomeName;
  onPress: () => void;
}

/** The last row of a card, which adds to it. */
export const SectionActionRow = ({
  label,
  accessibilityLabel = label,
  iconName = 'plus',
  onPress,
}: LinkProps) => (
  <Row accessibilityLabel={accessibilityLabel} onPress={onPress}>
    <Glyph name={iconName} className="text-text-accent-01" />
    <Text className="font-secondary-600 text-15 text-text-accent-01">{label}</Text>
  </Row>
);
