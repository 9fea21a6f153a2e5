import { PlatformSwitch } from '@libs/ui/inputs/toggle/PlatformSwitch';
import { Text, type TextProps } from '@libs/ui/Text';
import { useLayoutEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';

/** Hears the position that the user wants, and answers whether the setting has it now. */
export type OnToggle = (isOn: boolean) => boolean | Promise<boolean>;

interface Props {
  value: boolean;
  onPress: OnToggle;
  accessibilityLabel: string;
  /** No row has it: they draw a label of their own. */
  leftLabel?: string;
  labelType?: TextProps['type'];
  /** Stands at the right half of its parent. */
  renderContainer?: boolean;
}

/** The system's switch. It moves when the setting's owner agrees, or when `value` changes. */
export const NativeToggle = ({
  value,
  onPress,
  accessibilityLabel,
  leftLabel,
  labelType = 'p4',
  renderContainer = false,
}: Props) => {
  const [isOn, setOn] = useState(value);
  const [followed, follow] = useState(value);
  if (value !== followed) {
    follow(value);
    setOn(value);
  }
  const latest = useRef(value);
  useLayoutEffect(() => void (latest.current = value), [value]);
  const request = async () => {
    try {
      // Once the owner has passed another value, the answer is old news and could undo the next one.
      if ((await onPress(!isOn)) && latest.current === value) setOn(!isOn);
    } catch (error) {
      console.debug(`"${accessibilityLabel}" stays as it was:`, error);
    }
  };
  const press = () => void request();
  const toggle = (
    <PlatformSwitch accessibilityLabel={accessibilityLabel} value={isOn} onValueChange={press} />
  );
  const row = leftLabel ? (
    <View className="flex-row items-center gap-2">
      <Pressable accessible={false} tabIndex={-1} onPress={press}>
        <Text type={labelType} opacity={0.8}>
          {leftLabel}
        </Text>
      </Pressable>
      {toggle}
    </View>
  ) : (
    toggle
  );
  return renderContainer ? <View className="ml-auto w-1/2 items-start">{row}</View> : row;
};
