import { isBrowser } from '@libs/platform/device/platformName';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { Pressable, type ViewStyle } from 'react-native';
import { useReorderableDrag } from 'react-native-reorderable-list';

/** A browser would take the finger for scrolling. */
const noScrolling = isBrowser && ({ touchAction: 'none' } as ViewStyle);

/** Drags the row that it is in, from the first touch on. Only for rows of a list that can be reordered. */
export const DragHandle = ({ name, enabled = true }: { name: string; enabled?: boolean }) => {
  const drag = useReorderableDrag();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Reorder ${name}`}
      disabled={!enabled}
      onPressIn={drag}
      // A browser reports a finger's press late, when a quick one has moved on already.
      onTouchStart={enabled ? drag : undefined}
      style={enabled && noScrolling}
      className="size-11 items-center justify-center"
    >
      <MaterialCommunityIcon
        name="drag-horizontal-variant"
        size={24}
        className={enabled ? 'text-text-neutral-02' : 'text-text-neutral-04 opacity-50'}
      />
    </Pressable>
  );
};
