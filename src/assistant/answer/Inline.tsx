import { openLink } from '@libs/platform/links/links';
import { settings } from '@libs/settings';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { MarkedToken, Token, Tokens } from 'marked';
import { type ReactNode, useContext } from 'react';
import { Text } from 'react-native';

import type { ChatEntity } from '@/assistant/model/ChatEntity';

import { codeBackground, codeFont } from './answerStyles';
import { EntityLinks } from './EntityLinks';
import { linkifyText } from './linkifyText';
import { isLineBreak, SUPPORT_LINKS, withSigns } from './parseAnswer';

const ENTITY = 'entity://';
const supportLink = new RegExp(`(${SUPPORT_LINKS.join('|')})`);

const bold = { fontFamily: 'Figtree-Bold' };
const italic = { fontStyle: 'italic' } as const;
const struck = { textDecorationLine: 'line-through' } as const;

const wordsOf = (token: Token): string =>
  'tokens' in token && token.tokens
    ? token.tokens.map(wordsOf).join('')
    : 'text' in token
      ? withSigns(token.text)
      : ' ';

const Underlined = (props: {
  color: string;
  line?: string;
  style?: object;
  onPress: () => void;
  children: string;
}) => (
  <Text
    accessibilityRole="link"
    onPress={props.onPress}
    style={[
      { color: props.color, textDecorationLine: 'underline', textDecorationColor: props.line ?? props.color },
      props.style,
    ]}
  >
    {props.children}
  </Text>
);

const EntityLink = ({ entity, children }: { entity: ChatEntity; children: string }) => {
  const { open } = useContext(EntityLinks);
  const colors = useThemeColors();
  return (
    <Underlined
      color={colors['text-neutral-01']}
      line={colors['border-accent-01']}
      style={bold}
      onPress={() => open(entity)}
    >
      {children}
    </Underlined>
  );
};

/** An answer comes from a model that has read the web: any other address is shown as its words and leads nowhere. */
const Link = ({ href, children }: { href: string; children: string }) => {
  const { entitiesMap } = useContext(EntityLinks);
  const color = useThemeColors()['text-accent-01'];
  const entity = href.startsWith(ENTITY) && entitiesMap.get(href.slice(ENTITY.length));
  if (entity) return <EntityLink entity={entity}>{children}</EntityLink>;
  const address = SUPPORT_LINKS.includes(href)
    ? `${settings.scheme}://intercom`
    : /^https?:\/\//i.test(href) && href;
  if (!address) return children;
  return (
    <Underlined color={color} onPress={() => void openLink(address)}>
      {children}
    </Underlined>
  );
};

/** Running text, in which names of places and the support's address become links. */
const Words = ({ text }: { text: string }): ReactNode => {
  const { entitiesMap } = useContext(EntityLinks);
  return text.split(supportLink).map((piece, at) =>
    at % 2 ? (
      <Link key={at} href={piece}>
        {piece}
      </Link>
    ) : (
      linkifyText(piece, entitiesMap).map((segment, index) =>
        segment.type === 'text' ? (
          segment.content
        ) : (
          <EntityLink key={`${at} ${index}`} entity={segment.entity}>
            {segment.content}
          </EntityLink>
        ),
      )
    ),
  );
};

const Styled = ({ style, token }: { style: object; token: Tokens.Strong | Tokens.Em | Tokens.Del }) => (
  <Text style={style}>
    <Inline tokens={token.tokens} />
  </Text>
);

const InlineToken = ({ token }: { token: MarkedToken }): ReactNode => {
  switch (token.type) {
    case 'text':
      return token.tokens ? <Inline tokens={token.tokens} /> : <Words text={withSigns(token.text)} />;
    case 'strong':
      return <Styled style={bold} token={token} />;
    case 'em':
      return <Styled style={italic} token={token} />;
    case 'del':
      return <Styled style={struck} token={token} />;
    case 'codespan':
      return <Text style={[codeFont, codeBackground]}>{token.text}</Text>;
    case 'link':
    case 'image': // none is fetched: its host would learn who reads the answer
      return <Link href={token.href}>{wordsOf(token) || token.href}</Link>;
    case 'br':
      return '\n';
    case 'escape':
      return token.text;
    default:
      if (isLineBreak(token.raw)) return '\n';
      return token.raw; // markup too: it is only ever text
  }
};

/** A line that ends with a break in a page's way needs no second one. */
const isDone = (token: Token, before?: Token) => token.type === 'br' && !!before && isLineBreak(before.raw);

/** What stands within a paragraph. It belongs into a `Text`. */
export const Inline = ({ tokens }: { tokens: Token[] }): ReactNode =>
  tokens.map(
    (token, index) =>
      !isDone(token, tokens[index - 1]) && <InlineToken key={index} token={token as MarkedToken} />,
  );
