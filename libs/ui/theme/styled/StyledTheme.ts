import type { Pair } from '../colors/shared';
import type { Brand, Scheme } from '../tokens';
import { quillmereStyle, quillmereStyleColors } from './quillmere';
import { tandrelStyle, tandrelStyleColors } from './tandrel';

type InTandrel = keyof typeof tandrelStyleColors;
type InQuillmere = keyof typeof quillmereStyleColors;
type SizeInTandrel = keyof typeof tandrelStyle.fontSizes;
type SizeInQuillmere = keyof typeof quillmereStyle.fontSizes;

export type StyledThemeColor = InTandrel | InQuillmere;
export type StyledThemeFontSize = SizeInTandrel | SizeInQuillmere;

/** A brand's look in one scheme, for what is styled by values. New controls take classes instead. */
export interface StyledTheme extends Omit<typeof tandrelStyle, 'fontSizes'> {
  /** Some colours exist in one brand only. */
  colors: Record<InTandrel & InQuillmere, string> & Partial<Record<StyledThemeColor, string>>;
  fontSizes: Record<SizeInTandrel, number> & Partial<Record<SizeInQuillmere, number>>;
}

const colorsOf = <Name extends string>(colors: Record<Name, Pair>, index: 0 | 1) =>
  Object.fromEntries(Object.entries<Pair>(colors).map(([name, pair]) => [name, pair[index]])) as Record<
    Name,
    string
  >;

export const styledThemes: Record<Brand, Record<Scheme, StyledTheme>> = {
  QM: {
    light: { ...quillmereStyle, colors: colorsOf(quillmereStyleColors, 0) },
    dark: { ...quillmereStyle, colors: colorsOf(quillmereStyleColors, 1) },
  },
  TD: {
    light: { ...tandrelStyle, colors: colorsOf(tandrelStyleColors, 0) },
    dark: { ...tandrelStyle, colors: colorsOf(tandrelStyleColors, 1) },
  },
};
