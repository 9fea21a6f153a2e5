import { buttons } from './buttons';
import { drawers } from './drawers';
import { elements } from './elements';
import { overlays } from './overlays';
import { sectionsAndFields } from './sectionsAndFields';
import type { GalleryArea } from './Specimen';
import { textAndColours } from './textAndColours';
import { weather } from './weather';

/** Each area of the kit has a file beside this one. */
export const areas: GalleryArea[] = [
  textAndColours,
  buttons,
  elements,
  drawers,
  overlays,
  sectionsAndFields,
  weather,
];
