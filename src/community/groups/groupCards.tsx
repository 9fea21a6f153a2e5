import { getRegionLabel } from '@libs/common/records/homeRegions';
import { cn } from '@libs/ui/cn';
import { Text, View } from 'react-native';

import { groupInitials, type GroupSummary, memberCountText } from '@/community/model/groups';
import { Card } from '@/community/shared/Card';
import { Picture } from '@/community/shared/Picture';
import { Caption, Title } from '@/community/shared/texts';

interface PictureProps {
  name: string;
  uri: string | null;
  className: string;
  /** The size of the initials, as a class. */
  textSize: string;
  onBrand?: boolean;
}

export const GroupPicture = ({ name, uri, className, textSize, onBrand }: PictureProps) => (
  <Picture uri={uri} className={cn(className, onBrand && 'bg-background-brand-01')}>
    <Text
      className={cn(
        'font-primary-700',
        textSize,
        onBrand ? 'text-text-brand-on-brand-01' : 'text-text-neutral-03',
      )}
    >
      {groupInitials(name)}
    </Text>
  </Picture>
);

interface Props {
  group: GroupSummary;
  onPress: (uuid: string) => void;
}

const pressOf = ({ group, onPress }: Props) => ({
  accessibilityLabel: `View group ${group.name}`,
  onPress: () => onPress(group.uuid),
});

const Lines = ({ name, caption, className }: { name: string; caption: string; className?: string }) => (
  <View className={cn('gap-0.5', className)}>
    <Title>{name}</Title>
    {!!caption && <Caption>{caption}</Caption>}
  </View>
);

export const GroupPhotoCard = ({ width = 150, ...props }: Props & { width?: number }) => {
  const { name, coverImageUrl, avatarUrl } = props.group;
  return (
    <Card {...pressOf(props)} style={{ width }}>
      <GroupPicture
        name={name}
        uri={coverImageUrl || avatarUrl}
        className="h-40 w-full rounded-2xl"
        textSize="text-24"
      />
      <Lines name={name} caption={memberCountText(props.group)} />
    </Card>
  );
};

export const GroupSearchRow = (props: Props) => {
  const { name, coverImageUrl, avatarUrl, region } = props.group;
  const caption = [memberCountText(props.group), region && getRegionLabel(region)]
    .filter(Boolean)
    .join(' – ');
  return (
    <Card {...pressOf(props)} hitSlop={8} className="flex-row items-center gap-3">
      <GroupPicture
        name={name}
        uri={avatarUrl || coverImageUrl}
        className="size-10 rounded-full"
        textSize="text-14"
      />
      <Lines name={name} caption={caption} className="flex-1" />
    </Card>
  );
};

/** A group as a row of its own, or as a small tile. No screen shows it. */
export const GroupCard = ({ compact = false, ...props }: Props & { compact?: boolean }) => {
  const { name, avatarUrl, region } = props.group;
  const caption = [memberCountText(props.group), !compact && region].filter(Boolean).join(' · ');
  return (
    <Card
      {...pressOf(props)}
      className={cn(
        'gap-3 rounded-2xl bg-background-neutral-02 p-3',
        compact ? 'w-35' : 'w-full flex-row items-center',
      )}
    >
      <GroupPicture onBrand name={name} uri={avatarUrl} className="size-12 rounded-full" textSize="text-16" />
      <Lines name={name} caption={caption} className={compact ? undefined : 'flex-1'} />
    </Card>
  );
};
