import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { type ComponentProps, type ReactNode, type Ref, useEffect, useRef } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  Pressable,
  ScrollView,
  Text,
  View,
} from 'react-native';

interface PillProps {
  label: string;
  isSelected?: boolean;
  /** Without it the pill only shows something. */
  onPress?: () => void;
  accessibilityLabel?: string;
  role?: 'button' | 'tab';
  /** While it isn't selected. */
  outlined?: boolean;
  onLayout?: ComponentProps<typeof Pressable>['onLayout'];
}

export const Pill = ({
  label,
  isSelected = false,
  onPress,
  accessibilityLabel = label,
  role = 'button',
  outlined,
  onLayout,
}: PillProps) => (
  <Pressable
    onLayout={onLayout}
    accessibilityRole={role}
    accessibilityLabel={accessibilityLabel}
    {...(role === 'tab' ? { 'aria-selected': isSelected } : choiceState(isSelected))}
    disabled={!onPress}
    hitSlop={{ top: 7, bottom: 7 }}
    onPress={onPress}
    className={cn(
      'min-h-[31px] max-w-full items-center justify-center rounded-full px-4',
      onPress && 'active:opacity-70',
      outlined ? 'border border-border-neutral-02' : 'bg-background-neutral-02',
      isSelected && 'border-background-accent-04 bg-background-accent-04',
    )}
  >
    <Text
      numberOfLines={1}
      className={cn(
        'font-primary-600 text-14',
        isSelected ? 'text-text-accent-on-accent-04' : 'text-text-accent-01',
      )}
    >
      {label}
    </Text>
  </Pressable>
);

interface RowProps {
  /** Sideways, from edge to edge of a page with the usual margin. Otherwise the pills wrap. */
  scrolls?: boolean;
  role?: 'tablist';
  scrollRef?: Ref<ScrollView>;
  onLayout?: ComponentProps<typeof View>['onLayout'];
  children: ReactNode;
}

export const PillRow = ({ scrolls, role, scrollRef, onLayout, children }: RowProps) =>
  scrolls ? (
    <ScrollView
      ref={scrollRef}
      onLayout={onLayout}
      horizontal
      role={role}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      className="-mx-4 grow-0"
      contentContainerClassName="gap-2 px-4"
    >
      {children}
    </ScrollView>
  ) : (
    <View role={role} className="flex-row flex-wrap items-center gap-2">
      {children}
    </View>
  );

interface ChoicesProps<Value> extends Pick<PillProps, 'role' | 'outlined'>, Pick<RowProps, 'scrolls'> {
  choices: readonly { label: string; value: Value }[];
  value: Value;
  /** Also for the pill that is selected already. */
  onChange: (value: Value, label: string) => void;
  /** What screen readers say for a label. */
  announce?: (label: string) => string;
}

/** Brings what is chosen to the middle of its row, or it would stay half behind the edge where it was pressed. */
const useCentred = (chosen: unknown) => {
  const scroll = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  const pills = useRef(new Map<unknown, LayoutRectangle>());
  useEffect(() => {
    const pill = pills.current.get(chosen);
    if (pill) scroll.current?.scrollTo({ x: pill.x + (pill.width - rowWidth.current) / 2 });
  }, [chosen]);
  return {
    row: {
      scrollRef: scroll,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => void (rowWidth.current = nativeEvent.layout.width),
    },
    onPillLayout: (value: unknown, { nativeEvent }: LayoutChangeEvent) =>
      void pills.current.set(value, nativeEvent.layout),
  };
};

/** One out of a few, as filters or as tabs. */
export const PillChoices = <Value,>({
  choices,
  value,
  onChange,
  announce,
  scrolls,
  ...look
}: ChoicesProps<Value>) => {
  const { row, onPillLayout } = useCentred(value);
  return (
    <PillRow {...row} scrolls={scrolls} role={look.role === 'tab' ? 'tablist' : undefined}>
      {choices.map((choice) => (
        <Pill
          key={String(choice.value)}
          {...look}
          label={choice.label}
          accessibilityLabel={announce?.(choice.label)}
          isSelected={choice.value === value}
          onPress={() => onChange(choice.value, choice.label)}
          onLayout={(event) => onPillLayout(choice.value, event)}
        />
      ))}
    </PillRow>
  );
};

export const asTab = (label: string) => `${label} tab`;
