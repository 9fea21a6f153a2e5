// What stands above the list of a page or a drill-down.
import { cn } from '@libs/ui/cn';
import { Pressable, Text, View } from 'react-native';

import { type Bucket, totalOf } from '@/journal/insights/buckets/buckets';

/**
 * Line1 is always given; a missing or empty line2 or line3 leaves no row behind.
 */
interface HeaderProps {
  line1: string;
  line2?: string;
  line3?: string;
  disabled?: boolean;
}

/** A caption, the answer in large type, and a remark. */
export const InsightHeader = ({ line1, line2, line3, disabled = false }: HeaderProps) => {
  // The `!!` turns an absent or empty text into `false`, which renders nothing; a bare empty
  // string inside a View is an error in React Native. When disabled, one grey replaces whatever
  // colour the line asks for.
  const line = (text: string | undefined, look: string, color: string) =>
    !!text && (
      <Text aria-disabled={disabled} className={cn(look, disabled ? 'text-text-disabled-01' : color)}>
        {text}
      </Text>
    );
  return (
    <View>
      {line(line1, 'font-secondary-700 text-12 uppercase', 'text-text-neutral-02')}
      {line(line2, 'font-primary-700 text-26', 'text-text-neutral-01')}
      {line(line3, 'font-secondary-700 text-14', 'text-text-neutral-03')}
    </View>
  );
};

/**
 * A missing `best` does double duty: it puts "No data" in the large line and greys out the caption
 * with it.
 */
export const Answer = ({ caption, best }: { caption: string; best?: string }) => (
  <InsightHeader line1={caption} line2={best ?? 'No data'} disabled={!best} />
);

/** Of the list. A line sets it off from what stands above. */
export const Caption = ({ text = 'Breakdown', divided = true }: { text?: string; divided?: boolean }) => (
  <View className={cn(divided && 'border-t border-border-neutral-02 pt-4')}>
    <Text accessibilityRole="header" className="font-secondary-700 text-12 text-text-neutral-02 uppercase">
      {text}
    </Text>
  </View>
);

/**
 * `Value` ties the three props together, so `onTabChange` can only report a value that the tabs
 * offer.
 */
interface ToggleProps<Value> {
  tabs: readonly { value: Value; label: string }[];
  activeTab: Value;
  onTabChange: (value: Value) => void;
}

/**
 * Keeps no state of its own: the highlight moves only when the parent passes a new `activeTab` in
 * answer to `onTabChange`. Values serve as React keys, so they must be unique.
 */
export const Toggle = <Value extends string>({ tabs, activeTab, onTabChange }: ToggleProps<Value>) => (
  <View role="tablist" className="flex-row rounded-lg bg-background-neutral-02 p-1">
    {tabs.map(({ value, label }) => {
      // The active tab gets no press handler, so tapping it again doesn't report a change.
      const isActive = value === activeTab;
      return (
        <Pressable
          key={value}
          role="tab"
          aria-selected={isActive}
          onPress={isActive ? undefined : () => onTabChange(value)}
          className={cn(
            'min-h-9 flex-1 items-center justify-center rounded-md',
            isActive && 'bg-background-brand-03',
          )}
        >
          <Text
            className={cn(
              'font-secondary-700 text-14',
              isActive ? 'text-text-brand-on-brand-03' : 'text-text-neutral-02',
            )}
          >
            {label}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/** Catches of the `total` that are in no row leave a part of it empty. */
export const ShareStrip = ({
  rows,
  total = totalOf(rows),
}: {
  rows: readonly (Bucket & { color: string })[];
  /**
   * Widths are shares of `total`: rows of 3 and 1 with a total of 8 take 37.5% and 12.5%, and half
   * the strip stays empty. A total below the rows' sum would push the widths past 100%. The check
   * on the sum hides the strip when there is nothing to share out, which also keeps the default
   * total from dividing by zero.
   */
  total?: number;
}) =>
  totalOf(rows) > 0 && (
    <View className="h-2 flex-row">
      {rows.map(
        ({ value, color }, index) =>
          value > 0 && (
            <View key={index} className="pr-0.5" style={{ width: `${(100 * value) / total}%` }}>
              <View className="flex-1 rounded-sm" style={{ backgroundColor: color }} />
            </View>
          ),
      )}
    </View>
  );
