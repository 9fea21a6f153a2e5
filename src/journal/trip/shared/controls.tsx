// The small parts that the trip journal's screens are made of.
import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { cn } from '@libs/ui/cn';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { FontAwesome } from '@libs/ui/icons';
import type { ComponentProps } from 'react';
import { Pressable, Text, View } from 'react-native';

interface TextProps {
  children: string;
  className?: string;
  numberOfLines?: number;
}

export const Body = ({ className, ...props }: TextProps) => (
  <Text {...props} className={cn('font-secondary-500 text-16 text-text-neutral-01', className)} />
);

export const Muted = ({ className, ...props }: TextProps) => (
  <Text {...props} className={cn('font-secondary text-14 text-text-neutral-03', className)} />
);

export const Heading = ({ className, ...props }: TextProps) => (
  <Text
    accessibilityRole="header"
    {...props}
    className={cn('font-primary-600 text-16 text-text-neutral-01', className)}
  />
);

export const SmallHeading = ({ className, ...props }: TextProps) => (
  <Heading {...props} className={cn('text-12 tracking-wide text-text-neutral-03 uppercase', className)} />
);

/** Anything that can be pressed. */
export const Touchable = ({ className, ...props }: ComponentProps<typeof Pressable>) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    className={cn('active:opacity-60', props.disabled && 'opacity-50', className)}
  />
);

export const RowChevron = () => <FontAwesome name="chevron-right" className="text-12 text-text-neutral-03" />;

export const CheckCircle = ({ isOn }: { isOn: boolean }) => (
  <FontAwesome
    name={isOn ? 'circle-check' : 'circle'}
    iconStyle={isOn ? 'solid' : 'regular'}
    className={cn('text-20', isOn ? 'text-text-accent-01' : 'text-text-neutral-03')}
  />
);

export const CheckSquare = ({ isOn }: { isOn: boolean }) => (
  <FontAwesome
    name={isOn ? 'square-check' : 'square'}
    iconStyle={isOn ? 'solid' : 'regular'}
    className={cn('text-24', isOn ? 'text-text-accent-01' : 'text-text-neutral-03')}
  />
);

interface ThumbnailProps {
  uri?: string | null;
  index: number;
  className: string;
  onRemove?: () => void;
}

export const Thumbnail = ({ uri, index, className, onRemove }: ThumbnailProps) => (
  <View className={cn('overflow-hidden rounded-xl bg-background-neutral-03', className)}>
    {!!uri && <CachedImage source={{ uri }} contentFit="cover" className="size-full" />}
    {onRemove && (
      <GlyphButton
        icon="xmark"
        accessibilityLabel={`Remove photo ${index + 1}`}
        hitSlop={6}
        onPress={onRemove}
        className="absolute top-1 right-1 size-6 rounded-full bg-black/70"
        iconClassName="text-12 text-white"
      />
    )}
  </View>
);
