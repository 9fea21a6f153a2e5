import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { cn } from '@libs/ui/cn';
import type { FontAwesomeName } from '@libs/ui/icons';

interface Props {
  icon: FontAwesomeName;
  accessibilityLabel: string;
  onPress: () => void;
  disabled?: boolean;
  /** "dark" stays readable over a photo or a map. */
  variant?: 'dark' | 'light';
}

export const GlassButton = ({ variant = 'dark', ...button }: Props) => (
  <GlyphButton
    {...button}
    className={cn('size-9 rounded-full', variant === 'dark' ? 'bg-black/45' : 'bg-black/8')}
    iconClassName={variant === 'dark' ? 'text-white' : undefined}
  />
);
