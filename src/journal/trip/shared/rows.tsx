import { choiceState } from '@libs/ui/choiceState';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { View } from 'react-native';

import { Body, Muted, RowChevron, Touchable } from './controls';

interface RouteProps {
  title?: string | null;
  /** In miles. */
  distance?: number | null;
  isSelected?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** In place of the distance in miles. */
  distanceText?: string;
  onPress: () => void;
}

export const RouteListItem = ({
  title,
  distance,
  distanceText = distance == null ? '' : `${distance.toFixed(1)} mi`,
  isSelected,
  ...button
}: RouteProps) => {
  const name = title || 'Untitled Route';
  return (
    <Touchable
      accessibilityLabel={`Route: ${name}`}
      {...choiceState(isSelected)}
      {...button}
      className="min-h-14 flex-row items-center gap-3 border-b border-border-neutral-01 px-4 py-3"
    >
      <View className="flex-1">
        <Body numberOfLines={1}>{name}</Body>
        {!!distanceText && <Muted>{distanceText}</Muted>}
      </View>
      {isSelected && <FontAwesome name="check" className="text-text-accent-01" />}
    </Touchable>
  );
};

interface ActionProps {
  icon: FontAwesomeName;
  label: string;
  subtitle: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A way to come by a route. */
export const NewRouteAction = ({ icon, label, subtitle, ...button }: ActionProps) => (
  <Touchable accessibilityLabel={label} {...button} className="flex-row items-center gap-3 px-4 py-3">
    <View className="size-9 items-center justify-center rounded-full bg-background-neutral-02">
      <FontAwesome name={icon} className="text-text-accent-01" />
    </View>
    <View className="flex-1">
      <Body>{label}</Body>
      <Muted className="text-12">{subtitle}</Muted>
    </View>
    {!button.disabled && <RowChevron />}
  </Touchable>
);

export const UnlinkRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={label}
    onPress={onPress}
    className="flex-row items-center gap-3 border-b border-border-neutral-01 p-4"
  >
    <FontAwesome name="link-slash" className="text-text-danger-01" />
    <Body className="text-text-danger-01">{label}</Body>
  </Touchable>
);
