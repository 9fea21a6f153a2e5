import { buttons } from './buttons';
import type { GalleryArea } from './Specimen';
import { textAndColours } from './textAndColours';

/** Each area of the kit has a file beside this one. */
export const areas: GalleryArea[] = [textAndColours, buttons];
