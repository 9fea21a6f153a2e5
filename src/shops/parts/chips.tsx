import type { ReportRating, ShopCrewRole, WaterType } from '@libs/data-access/generated/graphql';
import { cn } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { getWaterTypeLabel, ratingToColorToken } from '@/shops/model/labels';

const tones = {
  success: { box: 'bg-background-success-02', text: 'text-text-success-on-success-01' },
  warning: { box: 'bg-background-warning-02', text: 'text-text-warning-on-warning-01' },
  neutral: { box: 'bg-background-neutral-03', text: 'text-text-neutral-02' },
};

const Chip = ({ label, tone }: { label: string; tone: keyof typeof tones }) => (
  <View className={cn('rounded-full px-2 py-0.5', tones[tone].box)}>
    <Text className={cn('font-secondary-700 text-2xs', tones[tone].text)}>{label}</Text>
  </View>
);

export const ShopActiveChip = () => <Chip label="Active" tone="success" />;

export const CrewStatusChip = ({ variant }: { variant: 'active' | 'pending' }) =>
  variant === 'active' ? <ShopActiveChip /> : <Chip label="Pending" tone="warning" />;

export const ShopRoleChip = ({ role }: { role: ShopCrewRole }) => (
  <Chip label={role === 'OWNER' ? 'OWNER' : 'CREW'} tone="neutral" />
);

/** Nothing for a kind of water that has no label. */
export const WaterTypeChip = ({ waterType }: { waterType?: WaterType | null }) => {
  const label = getWaterTypeLabel(waterType);
  return label ? <Chip label={label} tone="neutral" /> : null;
};

export const RatingDot = ({ rating }: { rating: ReportRating }) => (
  <View className={cn('size-2 rounded-full', ratingToColorToken(rating))} />
);
