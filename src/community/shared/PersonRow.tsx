import { formatShortName, type Names, paddlerName } from '@libs/common/format/texts';
import { cn } from '@libs/ui/cn';
import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, View } from 'react-native';

import { Caption, Title } from './texts';

export type Person = Names & { avatarUrl?: string | null };

interface AvatarProps {
  person: Person | null | undefined;
  size?: number;
  /** As "Ann L.", with one letter where there is no picture. */
  short?: boolean;
}

export const PersonAvatar = ({ person, size = 40, short }: AvatarProps) => (
  <AvatarDisplay
    size={size}
    avatarUrl={person?.avatarUrl}
    firstName={short ? person?.firstName || person?.userName : person?.firstName}
    lastName={short ? undefined : person?.lastName}
  />
);

interface Props extends AvatarProps, Pick<PressableProps, 'accessibilityLabel' | 'role' | 'aria-checked'> {
  /** Under the name. */
  caption?: string | null;
  captionClassName?: string;
  onPress?: () => void;
  /** At the right. */
  children?: ReactNode;
}

/** Somebody in a list: picture and name. */
export const PersonRow = ({ person, size, short, caption, captionClassName, children, ...press }: Props) => {
  const className = 'min-h-14 flex-row items-center gap-3 py-2';
  const content = (
    <>
      <PersonAvatar person={person} size={size} short={short} />
      <View className="flex-1">
        <Title>{short ? formatShortName(person) : paddlerName(person)}</Title>
        {!!caption && <Caption className={captionClassName}>{caption}</Caption>}
      </View>
      {children}
    </>
  );
  return press.onPress ? (
    <Pressable role="button" {...press} className={cn(className, 'active:opacity-70')}>
      {content}
    </Pressable>
  ) : (
    <View className={className}>{content}</View>
  );
};
