import { RowCard } from '@libs/ui/display/RowCard';
import type { FontAwesomeName } from '@libs/ui/icons';
import { Titled } from '@libs/ui/sections/Titled';
import { spokenValue } from '@libs/ui/spokenValue';
import { FontAwesome } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

export interface ProfileSectionRow {
  icon?: FontAwesomeName;
  /** In place of `icon`. */
  customIcon?: ReactNode;
  label: string;
  accessibilityLabel?: string;
  count?: number | null;
  onPress: () => void;
}

export const ProfileRow = ({
  icon,
  customIcon,
  label,
  accessibilityLabel,
  count,
  onPress,
}: ProfileSectionRow) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel ?? label}
    {...spokenValue(count?.toString())}
    className="min-h-13 flex-row items-center gap-3 px-4 py-3 active:opacity-70"
    onPress={onPress}
  >
    <View className="w-6 items-center">
      {customIcon ?? (icon && <FontAwesome name={icon} className="text-icon-neutral-02" />)}
    </View>
    <Text className="flex-1 font-secondary-500 text-16 text-text-neutral-01">{label}</Text>
    {count != null && <Text className="font-secondary text-14 text-text-neutral-03">{count}</Text>}
    <FontAwesome name="chevron-right" className="text-12 text-icon-neutral-03" />
  </Pressable>
);

export const ProfileSectionList = ({ title, rows }: { title: string; rows: ProfileSectionRow[] }) => (
  <Titled title={title}>
    <RowCard>
      {rows.map((row, index) => (
        // Two shops may have one name.
        <ProfileRow key={`${row.label}-${index}`} {...row} />
      ))}
    </RowCard>
  </Titled>
);
