import { cn } from '@libs/ui/cn';
import { PulsingPlaceholder } from '@libs/ui/display/PulsingPlaceholder';
import { normalize } from '@libs/ui/theme/normalize';
import { useProgress } from '@libs/ui/useProgress';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Chevron } from './Chevron';

interface Props {
  title?: string;
  leftComponent?: ReactNode;
  /** Stays when the section is disabled, unlike `rightComponent`. */
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  children?: ReactNode;
  defaultExpanded?: boolean;
  /** When given, the section follows each of its changes. A press still opens and closes it. */
  isOpen?: boolean;
  onToggle?: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** Of the chevron; the body takes its own time. */
  animationDuration?: number;
  noBorderTop?: boolean;
  backgroundColor?: string;
  pressableProps?: Omit<ComponentProps<typeof Pressable>, 'onPress' | 'style' | 'children'>;
  className?: string;
  style?: StyleProp<ViewStyle>;
}

const bodyDuration = 500;

export const Accordion = ({
  title,
  leftComponent,
  centerComponent,
  rightComponent,
  children,
  defaultExpanded = false,
  isOpen,
  onToggle,
  disabled = false,
  loading = false,
  animationDuration = 300,
  noBorderTop = false,
  backgroundColor,
  pressableProps,
  className,
  style,
}: Props) => {
  const [isExpanded, setExpanded] = useState(isOpen ?? defaultExpanded);
  const [followed, follow] = useState(isOpen);
  if (isOpen !== followed) {
    follow(isOpen);
    if (isOpen !== undefined) setExpanded(isOpen);
  }

  const progress = useProgress(isExpanded, { duration: animationDuration });

  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(0);
  useEffect(() => {
    height.set(withTiming(isExpanded ? contentHeight : 0, { duration: bodyDuration }));
  }, [contentHeight, height, isExpanded]);
  const clipped = useAnimatedStyle(() => ({ height: height.get() }));

  const press = () => {
    setExpanded(!isExpanded);
    onToggle?.();
  };
  return (
    <View className={cn('w-full', className)} style={[{ backgroundColor }, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={isExpanded}
        {...pressableProps}
        disabled={disabled}
        onPress={press}
        className={cn(
          'min-h-13 flex-row items-center justify-between gap-2 py-2 active:opacity-70',
          !noBorderTop && 'border-t border-border-neutral-04',
        )}
        style={backgroundColor !== undefined && { backgroundColor, borderRadius: normalize(6) }}
      >
        <View className="shrink flex-row items-center gap-2">
          {leftComponent}
          {title && <Text className="shrink font-primary-600 text-18 text-text-neutral-01">{title}</Text>}
        </View>
        <View className="flex-row items-center gap-2">
          {centerComponent}
          {!disabled && rightComponent}
          {!disabled && <Chevron progress={progress} />}
        </View>
      </Pressable>
      <Animated.View
        // Closed, the body is only clipped: keep screen readers and the keyboard out.
        aria-hidden={!isExpanded}
        importantForAccessibility={isExpanded ? 'auto' : 'no-hide-descendants'}
        style={[{ overflow: 'hidden' }, style, clipped]}
      >
        <View
          className={cn('absolute inset-x-0 top-0', !isExpanded && 'web:invisible')}
          onLayout={(event) => setContentHeight(event.nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
      {loading && <PulsingPlaceholder />}
    </View>
  );
};
