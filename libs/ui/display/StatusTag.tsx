import { cn } from '@libs/ui/cn';
import { Text, type TextProps } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface Props extends ComponentProps<typeof View> {
  text: string;
  textProps?: TextProps;
}

/** The state of what a user sent in. */
const StatusTag = ({ text, textProps, className, ...props }: Props) => (
  <View
    className={cn('self-start', className)}
    style={{
      borderRadius: normalize(6),
      paddingHorizontal: normalize(8),
      paddingVertical: normalize(2, 'height'),
    }}
    {...props}
  >
    <Text type="p3" color="alwaysDark" {...textProps}>
      {text}
    </Text>
  </View>
);

export const ApprovedTag = (props: Props) => <StatusTag {...props} className="bg-background-success-01" />;
export const RejectedTag = (props: Props) => <StatusTag {...props} className="bg-background-danger-01" />;
export const PendingTag = ({ textProps, ...props }: Props) => (
  <StatusTag {...props} textProps={{ color: 'dark', ...textProps }} className="bg-background-info-01" />
);
