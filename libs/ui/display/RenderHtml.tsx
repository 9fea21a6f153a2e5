import { extractTextFromHtml } from '@libs/common/format/extractTextFromHtml';
import { openLink } from '@libs/platform/links/links';
import { ErrorBoundary } from '@libs/ui/errors/ErrorBoundary';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import HtmlText, { type MixedStyleDeclaration, type RenderHTMLProps } from '@native-html/render';
import { useMemo } from 'react';
import { Dimensions, Text } from 'react-native';

interface Props {
  html?: string | null;
  /** Drawn when `html` is empty. */
  fallbackText?: string;
  /** By tag; each takes the place of the whole default style of its tag. */
  tagStyles?: Record<string, MixedStyleDeclaration>;
}

const contentWidth = Dimensions.get('window').width;
const textProps = { selectable: true };
const systemFonts = ['Figtree-Medium', 'Figtree-Bold'];
/** Phones know each face as a font of its own, and find no bold one by its weight. */
const bold = { fontFamily: 'Figtree-Bold', fontWeight: 'normal' } as const;
const boldTags = Object.fromEntries(
  ['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, bold]),
);
const ignoredStyles: RenderHTMLProps['ignoredStyles'] = [
  'color',
  'fontFamily',
  'fontSize',
  'backgroundColor',
  // One in percent ends the app on Android.
  'letterSpacing',
];
/** A border of "auto", which is no width, ends the app on Android too. */
const domVisitors: RenderHTMLProps['domVisitors'] = {
  onElement: ({ attribs }) => {
    if (attribs.style) attribs.style = attribs.style.replace(/border[\w-]*\s*:[^;]*\bauto\b/gi, '');
  },
};
const list = { markerBoxStyle: { paddingRight: 6 } };
const renderersProps = {
  ul: list,
  ol: list,
  // The server's texts may hold any address; `openLink` opens only web pages, calls, mails and the app's own.
  a: { onPress: (_event: unknown, href: string) => void openLink(href) },
};

/**
 * A server's HTML, drawn as native text: no markup reaches the page, and scripts do nothing. Markup that the
 * renderer chokes on shows as its plain words.
 */
export const RenderHtml = ({ html, fallbackText, tagStyles }: Props) => {
  const colors = useThemeColors();
  const styles = useMemo(
    () => ({
      body: {
        fontFamily: 'Figtree-Medium',
        fontWeight: '500' as const,
        fontSize: 16,
        color: colors['text-neutral-02'],
        backgroundColor: 'transparent',
      },
      a: { color: colors['text-brand-01'] },
      ...boldTags,
      ...tagStyles,
    }),
    [colors, tagStyles],
  );
  const source = useMemo(() => ({ html: html || fallbackText || '' }), [html, fallbackText]);
  if (!source.html) return null;
  return (
    <ErrorBoundary
      where="rich text"
      resetKey={source}
      fallback={() => <Text style={styles.body}>{extractTextFromHtml(source.html)}</Text>}
    >
      <HtmlText
        source={source}
        contentWidth={contentWidth}
        defaultTextProps={textProps}
        domVisitors={domVisitors}
        ignoredStyles={ignoredStyles}
        renderersProps={renderersProps}
        systemFonts={systemFonts}
        tagsStyles={styles}
      />
    </ErrorBoundary>
  );
};
