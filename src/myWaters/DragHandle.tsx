import { isBrowser } from '@libs/platform/device/platformName';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { createContext, useContext } from 'react';
import { type AccessibilityActionEvent, Pressable, type ViewStyle } from 'react-native';
import { useReorderableDrag } from 'react-native-reorderable-list';

/** A browser would take the finger for scrolling. */
const noScrolling = isBrowser && ({ touchAction: 'none' } as ViewStyle);

/** Moves the row up by -1 and down by 1. Each list gives it to its rows. */
export const MoveContext = createContext((_step: -1 | 1) => {});

const UNTIL_MOVED_MS = 50;
const actions = [
  { name: 'up', label: 'Move up' },
  { name: 'down', label: 'Move down' },
];

/** Drags the row that it is in, from the first touch on. Only for rows of a list that can be reordered. */
export const DragHandle = ({ name, enabled = true }: { name: string; enabled?: boolean }) => {
  const drag = useReorderableDrag();
  const move = useContext(MoveContext);
  // React Native's types don't know keys yet.
  const keys = {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
      event.preventDefault(); // the screen would scroll
      move(event.key === 'ArrowUp' ? -1 : 1);
      // A row that is put elsewhere loses the focus.
      const handle = event.currentTarget as HTMLElement;
      setTimeout(() => handle.focus(), UNTIL_MOVED_MS);
    },
  } as object;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Reorder ${name}`}
      disabled={!enabled}
      {...(enabled && keys)}
      accessibilityActions={enabled ? actions : undefined}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        move(nativeEvent.actionName === 'up' ? -1 : 1)
      }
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
