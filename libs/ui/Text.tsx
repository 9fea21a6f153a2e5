import { hyphenate } from '@libs/common/format/hyphenate';
import { isBrowser } from '@libs/platform/device/platformName';
import { normalize } from '@libs/ui/theme/normalize';
import type { StyledTheme, StyledThemeColor, StyledThemeFontSize } from '@libs/ui/theme/styled/StyledTheme';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { ComponentProps } from 'react';
import { Text as PlatformText } from 'react-native';

const headings = ['display', 'h1', 'h2', 'h3', 'h4'];
/** Phones know each face as a font of its own, and find no bold one by its weight. */
const boldParagraph = isBrowser ? ({ fontWeight: 'bold' } as const) : { fontFamily: 'Figtree-Bold' };

export interface TextProps extends ComponentProps<typeof PlatformText> {
  type?: keyof StyledTheme['typography'];
  color?: StyledThemeColor;
  bold?: boolean;
  center?: boolean;
  /** Replaces the size of `type`. */
  fontSize?: StyledThemeFontSize;
  useHyphens?: boolean;
  opacity?: number;
}

/** Text in the style theme's variants. New screens take React Native's own with classes. */
export const Text = ({
  type = 'p2',
  color = 'dark',
  bold = false,
  center = false,
  fontSize,
  useHyphens = false,
  opacity,
  style,
  children = '',
  ...props
}: TextProps) => {
  const theme = useStyledTheme();
  const size = fontSize === undefined ? undefined : theme.fontSizes[fontSize];
  const isHeading = headings.includes(type);
  return (
    <PlatformText
      {...props}
      style={[
        theme.typography[type],
        bold && (isHeading ? { fontFamily: theme.fontFamily.heading.semibold } : boldParagraph),
        { color: theme.colors[color], flexShrink: 1 },
        center && { textAlign: 'center' },
        size !== undefined && { fontSize: normalize(size) },
        opacity !== undefined && { opacity },
        style,
      ]}
    >
      {useHyphens && typeof children === 'string' ? hyphenate(children) : children}
    </PlatformText>
  );
};
