import { View } from 'react-native';

import { cn } from '../../cn';
import { RenderHtml } from '../../display/RenderHtml';

/** Paragraphs keep apart from each other, and add little to the space around them. */
const block = { marginVertical: 4 };
const tagStyles = { p: block, ul: block, ol: block };

/** A server's HTML in a section of a drawer. */
export const SectionHtml = ({ html, className }: { html?: string | null; className?: string }) => (
  <View className={cn('px-3 py-2', className)}>
    <RenderHtml html={html} tagStyles={tagStyles} />
  </View>
);
