import { TextLink } from '@libs/ui/buttons/TextLink';
import { ShopAvatar } from '@libs/ui/display/ShopAvatar';
import type { FontAwesomeName } from '@libs/ui/icons';
import { cn } from '@libs/ui/UiKit';
import { Pressable, Text, View } from 'react-native';

import type { Shop } from '@/shops/model/records';
import { ShopActiveChip } from '@/shops/parts/chips';
import { Glyph } from '@/shops/parts/rows';
import { openWebsite } from '@/waters/model/links';

interface InfoRowProps {
  iconName?: FontAwesomeName;
  value?: string | null;
  placeholder: string;
  /** Without it an empty row isn't drawn. */
  onEmptyPress?: () => void;
  onValuePress?: (value: string) => void;
  multiline?: boolean;
}

const InfoRow = ({ iconName, value, placeholder, onEmptyPress, onValuePress, multiline }: InfoRowProps) => {
  if (!value) return onEmptyPress && <TextLink icon={iconName} label={placeholder} onPress={onEmptyPress} />;
  const line = (
    <View className="flex-row items-center gap-2">
      {iconName && <Glyph name={iconName} className="text-12" />}
      <Text
        numberOfLines={multiline ? undefined : 1}
        className={cn(
          'shrink font-secondary text-14',
          onValuePress ? 'text-text-accent-01' : 'text-text-neutral-02',
        )}
      >
        {value}
      </Text>
    </View>
  );
  return onValuePress ? (
    <Pressable accessibilityRole="link" accessibilityLabel={value} onPress={() => onValuePress(value)}>
      {line}
    </Pressable>
  ) : (
    line
  );
};

interface Props {
  shop: Shop;
  isOwner: boolean;
  onEditPress: () => void;
}

/** The shop's profile. Its owner is prompted for what is missing. */
export const ShopDashboardHeader = ({ shop, isOwner, onEditPress }: Props) => {
  const onEmptyPress = isOwner ? onEditPress : undefined;
  const isActive = shop.crew.length > 0 || shop.reports.length > 0;
  return (
    <View className="flex-row gap-4 rounded-xl bg-background-neutral-02 p-4">
      <ShopAvatar logoUrl={shop.logoUrl} shopName={shop.name} />
      <View className="flex-1 gap-1.5">
        <View className="flex-row flex-wrap items-center gap-x-2 gap-y-1">
          <Text numberOfLines={2} className="shrink font-primary-600 text-18 text-text-neutral-01">
            {shop.name}
          </Text>
          {isActive && <ShopActiveChip />}
        </View>
        <InfoRow
          iconName="location-dot"
          value={shop.location?.displayName}
          placeholder="Add your address"
          onEmptyPress={onEmptyPress}
        />
        <InfoRow
          iconName="globe"
          value={shop.websiteUrl}
          placeholder="Add your website URL"
          onEmptyPress={onEmptyPress}
          onValuePress={(address) => void openWebsite(address)}
        />
        <InfoRow value={shop.bio} placeholder="Add a description" onEmptyPress={onEmptyPress} multiline />
      </View>
    </View>
  );
};
