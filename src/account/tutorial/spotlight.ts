import { clamp } from '@libs/common/format/numbers';
import { type ComponentType, createContext, type ReactNode } from 'react';

/** In points of the window. */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface AnimationProps {
  /** Of the corners of what it holds. */
  radius: number;
  children: ReactNode;
}

export interface Spotlight {
  /** The lit area. */
  frame: Frame;
  radius: number;
  content: ReactNode;
  /** The side of the lit area where the content goes. */
  placement: 'top' | 'bottom' | 'left';
  /** Touches reach what is lit. */
  allowChildInteraction: boolean;
  /** A touch beside it. */
  onClose?: () => void;
  /** A touch on the content closes it too. */
  closeOnContentInteraction?: boolean;
  /** Moves around the lit area, in place of a halo. */
  animationWrapper?: ComponentType<AnimationProps>;
}

/** Shows a spotlight over all screens, or none. There is one at a time. */
export const SpotlightContext = createContext<(spotlight: Spotlight | null) => void>(() => undefined);

const GAP = 12;
const MARGIN = 16;

/** Where content of this size goes: on its side of the lit area if there is room, and never out of the window. */
export const placeContent = (
  { frame, placement }: Pick<Spotlight, 'frame' | 'placement'>,
  size: { width: number; height: number },
  window: { width: number; height: number },
) => {
  const within = (start: number, length: number, space: number) =>
    clamp(start, MARGIN, space - length - MARGIN);
  const hasRoom = placement !== 'left' || frame.x - GAP - size.width >= MARGIN;
  const side = hasRoom ? placement : 'bottom';
  const left = side === 'left' ? frame.x - GAP - size.width : frame.x + (frame.width - size.width) / 2;
  const top = {
    left: frame.y + (frame.height - size.height) / 2,
    top: frame.y - GAP - size.height,
    bottom: frame.y + frame.height + GAP,
  }[side];
  return { left: within(left, size.width, window.width), top: within(top, size.height, window.height) };
};
