import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { Text, View } from 'react-native';

import { getHazardIcon } from './model/hazardRules';

/** The sign of a hazard's type, on a tint of the colour of its age. */
export const HazardTile = ({
  type,
  color,
  className,
}: {
  type?: string;
  color: string;
  className: string;
}) => (
  <View
    className={cn('size-12 items-center justify-center', className)}
    style={{ backgroundColor: `${color}1A` }}
  >
    <FontAwesome name={getHazardIcon(type)} size={22} color={color} />
  </View>
);

export const WaterLine = ({ name }: { name?: string | null }) =>
  !!name && (
    <View className="flex-row items-center gap-2">
      <FontAwesome name="water" size={14} className="text-icon-neutral-03" />
      <Text className="shrink font-secondary-600 text-15 text-text-neutral-02">{name}</Text>
    </View>
  );
