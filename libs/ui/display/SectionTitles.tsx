import { Text, type TextProps } from '@libs/ui/Text';

export const SectionTitle = (props: TextProps) => (
  <Text accessibilityRole="header" fontSize="large" bold {...props} />
);

export const SectionSubtitle = (props: TextProps) => (
  <Text fontSize="xsmall" color="subtext" bold {...props} />
);
