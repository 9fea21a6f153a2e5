import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon, MaterialIcon } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

import type { PlaceListItem } from './placeSections';

const Icon = ({ icon }: Pick<PlaceListItem, 'icon'>) => {
  if ('glyph' in icon)
    return (
      <View
        className="size-11 items-center justify-center rounded-[11px]"
        style={{ backgroundColor: icon.backgroundColor }}
      >
        <MaterialCommunityIcon name={icon.glyph} size={22} color={icon.color} />
      </View>
    );
  const Picture = icon;
  return <Picture aria-hidden resizeMode="contain" style={{ width: 32, height: 32, margin: 6 }} />;
};

export const PlaceRow = ({ item, onPress }: { item: PlaceListItem; onPress: () => void }) => {
  const isCopied = item.kind === 'copy';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isCopied ? `Copy coordinates ${item.subtitle}` : undefined}
      onPress={onPress}
      className={cn(
        'mb-2 flex-row items-center gap-3 rounded-xl bg-background-neutral-02 p-3',
        !isCopied && 'active:opacity-70',
      )}
    >
      <Icon icon={item.icon} />
      <View className="flex-1">
        <Text className="font-secondary-500 text-15 text-text-neutral-02">{item.title}</Text>
        {!!item.subtitle && (
          <Text className="font-secondary text-14 text-text-neutral-03">{item.subtitle}</Text>
        )}
      </View>
      {isCopied ? (
        <MaterialIcon name="content-copy" size={20} className="text-icon-accent-01" />
      ) : (
        <MaterialIcon name="chevron-right" size={22} className="text-icon-neutral-02" />
      )}
    </Pressable>
  );
};
