import { cn } from '@libs/ui/cn';
import type { MarkedToken, Token, Tokens } from 'marked';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { bodyText, codeBackground, codeFont } from './answerStyles';
import { Inline } from './Inline';

const headings = ['mt-2 mb-3 text-20', 'mt-2 mb-2.5 text-18', 'mt-1.5 mb-2 text-16'];

const Paragraph = ({ className, tokens }: { className?: string; tokens: Token[] }) => (
  <Text selectable className={cn(bodyText, className)}>
    <Inline tokens={tokens} />
  </Text>
);

const List = ({ list: { items, ordered, start } }: { list: Tokens.List }) => (
  <View className="mb-3 ml-1">
    {items.map((item, index) => (
      <View key={index} className="mb-1.5 ml-1 flex-row gap-2">
        <Text className={bodyText}>{ordered ? `${Number(start) + index}.` : '•'}</Text>
        <View className="flex-1">
          <Markdown tokens={item.tokens} />
        </View>
      </View>
    ))}
  </View>
);

const Table = ({ table: { header, rows } }: { table: Tokens.Table }) => (
  <View className="mb-3">
    {[header, ...rows].map((cells, row) => (
      <View key={row} className="flex-row gap-2 border-b border-border-neutral-04 py-1">
        {cells.map(({ tokens }, column) => (
          <Paragraph
            key={column}
            tokens={tokens}
            className={cn('flex-1', row === 0 && 'font-secondary-700')}
          />
        ))}
      </View>
    ))}
  </View>
);

const Block = ({ token }: { token: MarkedToken }): ReactNode => {
  switch (token.type) {
    case 'heading':
      return (
        <Text
          selectable
          accessibilityRole="header"
          className={cn('font-primary-600 text-text-neutral-02', headings[Math.min(token.depth, 3) - 1])}
        >
          <Inline tokens={token.tokens} />
        </Text>
      );
    case 'paragraph':
      return <Paragraph tokens={token.tokens} className="mb-3" />;
    case 'list':
      return <List list={token} />;
    case 'table':
      return <Table table={token} />;
    case 'blockquote':
      return (
        <View className="border-l-2 border-border-neutral-04 pl-3">
          <Markdown tokens={token.tokens} />
        </View>
      );
    case 'code':
      return (
        <View className="mb-2 overflow-hidden rounded-lg p-3" style={codeBackground}>
          <Text selectable className="text-text-neutral-02" style={codeFont}>
            {token.text}
          </Text>
        </View>
      );
    case 'hr':
      return <View className="mb-3 h-px bg-border-neutral-04" />;
    case 'space':
    case 'def':
      return null;
    default:
      return <Paragraph tokens={[token]} />;
  }
};

/** A parsed answer as native text. Nothing of it reaches a page as markup. */
export const Markdown = ({ tokens }: { tokens: Token[] }): ReactNode =>
  tokens.map((token, index) => <Block key={index} token={token as MarkedToken} />);
