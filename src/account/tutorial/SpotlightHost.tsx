import { isBrowser } from '@libs/platform/device/platformName';
import { Front } from '@libs/platform/dialogs/Front';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { HaloAnimation } from './HaloAnimation';
import { type Frame, placeContent, type Spotlight, SpotlightContext } from './spotlight';

interface WindowSize {
  width: number;
  height: number;
}

const outline = ({ x, y, width, height }: Frame, wantedRadius: number) => {
  const radius = Math.min(wantedRadius, width / 2, height / 2);
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`;
  return [
    `M${x + radius} ${y}h${width - 2 * radius}${corner(radius, radius)}`,
    `v${height - 2 * radius}${corner(-radius, radius)}`,
    `h${2 * radius - width}${corner(-radius, -radius)}`,
    `v${2 * radius - height}${corner(radius, -radius)}z`,
  ].join('');
};

/** Around the lit area, and over it unless touches may reach it. */
const catchTouches = ({ frame, allowChildInteraction }: Spotlight) => {
  const { x, y, width, height } = frame;
  if (!allowChildInteraction) return [StyleSheet.absoluteFill];
  return [
    { top: 0, left: 0, right: 0, height: y },
    { top: y + height, left: 0, right: 0, bottom: 0 },
    { top: y, left: 0, width: x, height },
    { top: y, left: x + width, right: 0, height },
  ];
};

/** The keyboard's next stop is then the button in it. */
const takeFocus = (view: View | null) => {
  if (isBrowser) view?.focus();
};

const SpotlightView = ({ spotlight, window }: { spotlight: Spotlight; window: WindowSize }) => {
  const { frame, radius, content, allowChildInteraction, onClose, closeOnContentInteraction } = spotlight;
  const { animationWrapper: Animation = HaloAnimation } = spotlight;
  const [size, setSize] = useState<WindowSize>();
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <Svg pointerEvents="none" style={StyleSheet.absoluteFill} width="100%" height="100%">
        <Path
          fill="#000000"
          fillOpacity={0.6}
          fillRule="evenodd"
          // Larger than any screen, system bars included.
          d={`M0 0h9999v9999H0z${outline(frame, radius)}`}
        />
      </Svg>
      <View pointerEvents="none" style={{ position: 'absolute', left: frame.x, top: frame.y }}>
        <Animation radius={radius}>
          <View style={{ width: frame.width, height: frame.height }} />
        </Animation>
      </View>
      {catchTouches(spotlight).map((style, index) => (
        <Pressable
          key={index}
          accessible={false}
          tabIndex={-1}
          onPress={onClose}
          style={[{ position: 'absolute', cursor: 'auto' }, style]}
        />
      ))}
      <View
        ref={allowChildInteraction ? undefined : takeFocus}
        tabIndex={-1}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        // Its place depends on its size.
        style={[
          { position: 'absolute', opacity: size ? 1 : 0 },
          size && placeContent(spotlight, size, window),
        ]}
      >
        {closeOnContentInteraction ? (
          <Pressable accessible={false} tabIndex={-1} onPress={onClose}>
            {content}
          </Pressable>
        ) : (
          content
        )}
      </View>
    </View>
  );
};

/** Dims the app around one control, over all screens and drawers. */
export const SpotlightHost = ({ children }: { children: ReactNode }) => {
  const window = useWindowDimensions();
  const [spotlight, show] = useState<Spotlight | null>(null);
  return (
    <SpotlightContext value={show}>
      {children}
      {spotlight && (
        <Front isModal={!spotlight.allowChildInteraction}>
          <SpotlightView spotlight={spotlight} window={window} />
        </Front>
      )}
    </SpotlightContext>
  );
};
