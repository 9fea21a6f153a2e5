import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { type ReactNode, useContext } from 'react';
import { Text, View } from 'react-native';

import { ActionVariant } from './ActionVariant';

interface GlyphProps {
  name: FontAwesomeName;
  iconStyle?: 'regular' | 'solid';
  size?: number;
}

export const ActionSheetIcon = ({
  name,
  iconStyle = 'regular',
  size = 18,
  backgroundClassName,
}: GlyphProps & { backgroundClassName?: string }) => {
  const usual =
    useContext(ActionVariant) === 'danger'
      ? 'bg-background-utilities-rust-chip'
      : 'bg-background-utilities-cloud-chip';
  return (
    <View className={cn('size-9 items-center justify-center rounded-full', backgroundClassName ?? usual)}>
      <FontAwesome name={name} iconStyle={iconStyle} size={size} className="text-text-neutral-01" />
    </View>
  );
};

interface TextProps {
  className?: string;
  children: ReactNode;
}

export const ActionSheetTitle = ({ className, children }: TextProps) => {
  const colour = useContext(ActionVariant) === 'danger' ? 'text-text-danger-01' : 'text-text-neutral-01';
  return <Text className={cn('font-primary-600 text-15', colour, className)}>{children}</Text>;
};

export const ActionSheetSubtitle = ({ className, children }: TextProps) => (
  <Text className={cn('font-secondary-500 text-13 text-text-neutral-03', className)}>{children}</Text>
);

export const ActionSheetRightIcon = ({
  name = 'chevron-right',
  iconStyle = 'solid',
  size = 16,
  children,
}: Partial<GlyphProps> & { children?: ReactNode }) =>
  children ?? <FontAwesome name={name} iconStyle={iconStyle} size={size} className="text-icon-neutral-03" />;
