import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { View } from 'react-native';

import { TextSection } from './routeSections';

interface Props {
  title?: string;
  /** What the text is, for screen readers. */
  label: string;
  text?: string | null;
}

/** A section with a text as it is stored. */
export const PlainText = ({ title, label, text }: Props) => (
  <TextSection title={title}>
    <View role="group" accessibilityLabel={label}>
      <SectionText>{text || 'No description available.'}</SectionText>
    </View>
  </TextSection>
);
