import { normalize } from '../normalize';

const heading = { semibold: 'Rubik-SemiBold', regular: 'Rubik-Regular' };
const paragraph = { semibold: 'Figtree-SemiBold', regular: 'Figtree-Regular' };

const variant = (size: number, fontFamily: string, letterSpacing?: number) => ({
  fontSize: normalize(size),
  fontFamily,
  ...(letterSpacing !== undefined && { letterSpacing }),
});

/** What both brands' style themes share. */
export const sharedStyle = {
  typography: {
    display: variant(32, heading.semibold),
    h1: variant(24, heading.semibold),
    h2: variant(20, heading.semibold),
    h3: variant(16, heading.regular),
    h4: variant(12, heading.regular),
    p1: variant(16, paragraph.regular),
    p2: variant(14, paragraph.regular),
    p3: variant(12, paragraph.regular),
    p4: variant(10, paragraph.regular, 0.05),
    p5: variant(8, paragraph.regular, 0.05),
  },
  fontFamily: { heading, paragraph },
  /** Not scaled: whoever uses a step scales it. */
  spacing: [0, 4, 8, 16, 32, 64],
  borderRadius: [normalize(4), normalize(8), 999],
  borderWidth: [normalize(2), normalize(4)],
} as const;

/** Not scaled, as `spacing`. */
export const namedFontSizes = {
  xxxsmall: 8,
  xxsmall: 10,
  xsmall: 12,
  small: 16,
  medium: 18,
  large: 20,
  xlarge: 24,
  xxlarge: 26,
  xxxlarge: 32,
};

/** A black shadow and one in the brand's ink, to be spread into a view's style. */
export const shadows = (ink: string) =>
  ['#000000', ink].map((colour) => ({ boxShadow: `0px 4px 12px ${colour}33` }));
