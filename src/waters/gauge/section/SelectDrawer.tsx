import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { IonIcon } from '@libs/ui/icons';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { DrawerBackdrop } from '@libs/ui/sheets/DrawerBackdrop';
import { DrawerHandle, DrawerHeader } from '@libs/ui/sheets/DrawerKit';
import { ListRows } from '@libs/ui/sheets/list/drawerListKit';
import { Pressable, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Sheet {
  isOpen: boolean;
  onClose: () => void;
}

type Props<Key> = Sheet & {
  title: string;
  options: readonly { key: Key; label: string }[];
  snapPoints?: string[];
} & (
    | { mode: 'single'; selected: Key; onSelect: (key: Key) => void }
    | { mode: 'multi'; selected: readonly Key[]; onToggle: (key: Key) => void }
  );

const usualSnapPoints = ['50%', '85%'];
const half = ['50%'];

const marks = {
  single: { role: 'radio', on: 'radio-button-on', off: 'radio-button-off' },
  multi: { role: 'checkbox', on: 'checkbox', off: 'square-outline' },
} as const;

/** One choice closes it; of several, each applies at once. */
export const SelectDrawer = <Key extends string | number>(props: Props<Key>) => {
  const { isOpen, onClose, title, options, snapPoints = usualSnapPoints } = props;
  const { bottom } = useSafeAreaInsets();
  const { role, on, off } = marks[props.mode];
  const choose = (key: Key) => {
    if (props.mode === 'multi') return props.onToggle(key);
    props.onSelect(key);
    onClose();
  };
  return (
    <Drawer index={isOpen ? 0 : -1} snapPoints={snapPoints} onClose={onClose} renderBackdrop={DrawerBackdrop}>
      <DrawerHandle />
      <DrawerHeader title={title} onClose={onClose} />
      <BottomSheetScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: bottom + 16 }}>
        <ListRows>
          {options.map(({ key, label }) => {
            const isChosen = props.mode === 'multi' ? props.selected.includes(key) : props.selected === key;
            return (
              <Pressable
                key={key}
                accessibilityRole={role}
                accessibilityLabel={label}
                aria-checked={isChosen}
                onPress={() => choose(key)}
                className="min-h-12 flex-row items-center justify-between gap-3 active:opacity-70"
              >
                <Text className="shrink font-secondary-500 text-16 text-text-neutral-01">{label}</Text>
                <IonIcon
                  name={isChosen ? on : off}
                  size={24}
                  className={isChosen ? 'text-text-brand-02' : 'text-text-neutral-03'}
                />
              </Pressable>
            );
          })}
        </ListRows>
      </BottomSheetScrollView>
    </Drawer>
  );
};

interface TimeRangeProps extends Sheet {
  options: readonly { label: string }[];
  selectedIndex: number;
  onSelect: (index: number) => void;
}

export const TimeRangeDrawer = ({ options, selectedIndex, ...props }: TimeRangeProps) => (
  <SelectDrawer
    {...props}
    mode="single"
    title="Date range"
    snapPoints={half}
    options={options.map(({ label }, key) => ({ key, label }))}
    selected={selectedIndex}
  />
);
