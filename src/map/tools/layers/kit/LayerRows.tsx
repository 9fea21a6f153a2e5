import type { Picture } from '@libs/ui/assets/picture';
import type { Drawing } from '@libs/ui/buttons/imageButtons/Svg';
import { cn } from '@libs/ui/cn';
import { SubSection } from '@libs/ui/forms/SubSection';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

import { NativeToggle, type OnToggle } from './NativeToggle';
import { Svg, type SvgProps } from './Svg';

interface ToggleRowProps extends Pick<SvgProps, 'fill' | 'fillSecondary'> {
  label: string;
  description?: string;
  value: boolean;
  onToggle: OnToggle;
  /** Goes before a picture. */
  Svg?: Drawing;
  Img?: Picture;
  iconSize?: number;
  /** A wide picture is cut to a square with "cover". */
  fit?: 'contain' | 'cover';
}

export const ToggleRow = ({
  label,
  description,
  value,
  onToggle,
  Svg: Comp,
  Img,
  iconSize = 32,
  fit = 'contain',
  ...colors
}: ToggleRowProps) => (
  <View className="min-h-13 flex-row items-center gap-3 px-1 py-2">
    {(Comp ?? Img) && (
      <View className="w-8 items-center">
        <Svg {...colors} Comp={Comp} size={iconSize} />
        {Img && !Comp && (
          <Img aria-hidden resizeMode={fit} style={{ width: iconSize, height: iconSize, borderRadius: 8 }} />
        )}
      </View>
    )}
    <View className="flex-1 gap-1">
      <View className="flex-row items-center justify-between">
        <Text className="max-w-3/4 font-secondary-700 text-14 leading-tight text-text-neutral-01">
          {label}
        </Text>
        <NativeToggle accessibilityLabel={label} value={value} onPress={onToggle} />
      </View>
      {!!description && <Text className="font-secondary text-12 text-text-neutral-04">{description}</Text>}
    </View>
  </View>
);

/** A switch whose layer has a page of its own. */
export const DetailToggleRow = ({ onPress, ...row }: ToggleRowProps & { onPress: () => void }) => (
  <SubSection divided>
    <ToggleRow fit="cover" {...row} />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Details of ${row.label}`}
      onPress={onPress}
      className={cn(
        'min-h-11 flex-row items-center justify-between px-1 active:opacity-70',
        (row.Svg ?? row.Img) && 'pl-12',
      )}
    >
      <Text className="font-secondary-700 text-14 text-text-neutral-03">Details</Text>
      <MaterialCommunityIcon name="chevron-right" size={18} className="text-icon-neutral-03" />
    </Pressable>
  </SubSection>
);
