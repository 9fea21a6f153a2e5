import { useState } from 'react';
import { Text } from 'react-native';

import { Paragraph } from './texts';

const LONGEST = 135;

interface Props {
  children: string;
  /** The link after a text that is cut. */
  more: string;
  className?: string;
  linkClassName?: string;
  onExpand?: () => void;
}

/** The start of a long text, until the user asks for all of it. */
export const ShortenedText = ({ children, more, className, linkClassName = '', onExpand }: Props) => {
  const [isExpanded, setExpanded] = useState(false);
  // By code points: half an emoji is no letter.
  const letters = Array.from(children);
  if (isExpanded || letters.length <= LONGEST) return <Paragraph className={className}>{children}</Paragraph>;
  const expand = () => {
    onExpand?.();
    setExpanded(true);
  };
  return (
    <Paragraph className={className}>
      {`${letters.slice(0, LONGEST).join('')}... `}
      <Text role="link" onPress={expand} className={`font-primary-600 text-text-accent-01 ${linkClassName}`}>
        {more}
      </Text>
    </Paragraph>
  );
};
