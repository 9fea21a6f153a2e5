import { normalize } from '@libs/ui/theme/normalize';
import { Fragment, type ReactNode, useState } from 'react';
import { Pressable, Text, useWindowDimensions, View } from 'react-native';

import { ModalWindow } from './ModalWindow';

interface PopupMenuItem {
  label: string;
  icon?: ReactNode;
  accessibilityLabel?: string;
  onPress?: () => void;
}

interface Props {
  items: readonly PopupMenuItem[];
  /** Draws what the menu hangs below; pressed, it opens the menu. */
  renderAnchor: (open: () => void) => ReactNode;
  className?: string;
}

const itemHeight = normalize(38, 'height');
const gap = 4;

/** A menu over the screen, next to what opened it. */
export const PopupMenu = ({ items, renderAnchor, className }: Props) => {
  const [anchor, setAnchor] = useState<View | null>(null);
  const [place, setPlace] = useState<{ right: number; top: number }>();
  const window = useWindowDimensions();

  const open = () =>
    anchor?.measureInWindow((x, y, width, height) => {
      const menuHeight = items.length * itemHeight + 2 * gap;
      const below = y + height + gap;
      const hasRoom = below + menuHeight < window.height;
      setPlace({
        right: Math.max(window.width - x - width, gap),
        top: hasRoom ? below : Math.max(y - menuHeight - gap, gap),
      });
    });
  const close = () => setPlace(undefined);

  return (
    <>
      <View ref={setAnchor} collapsable={false} className={className}>
        {renderAnchor(open)}
      </View>
      <ModalWindow aria-label="Menu" visible={place !== undefined} onRequestClose={close}>
        <Pressable aria-hidden tabIndex={-1} className="absolute inset-0" onPress={close} />
        <View
          role="menu"
          className="absolute min-w-40 rounded-lg bg-background-neutral-01 px-1 shadow-lg"
          style={[place, { paddingVertical: normalize(2, 'height') }]}
        >
          {items.map(({ label, icon, accessibilityLabel = label, onPress }, index) => (
            <Fragment key={`${index} ${label}`}>
              {index > 0 && <View className="h-px bg-border-neutral-02" />}
              <Pressable
                role="menuitem"
                accessibilityLabel={accessibilityLabel}
                className="flex-row items-center gap-3 px-3 active:opacity-60"
                style={{ height: itemHeight }}
                onPress={() => {
                  onPress?.();
                  close();
                }}
              >
                {icon}
                <Text className="font-secondary-700 text-14 text-text-neutral-01">{label}</Text>
              </Pressable>
            </Fragment>
          ))}
        </View>
      </ModalWindow>
    </>
  );
};
