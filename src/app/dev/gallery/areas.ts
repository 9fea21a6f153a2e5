import { buttons } from './buttons';
import { community } from './community';
import { displays } from './displays';
import { drawerLists } from './drawerLists';
import { drawers } from './drawers';
import { elements } from './elements';
import { forms } from './forms';
import { inputs } from './inputs';
import { landing } from './landing';
import { layerSettings } from './layerSettings';
import { media } from './media';
import { overlays } from './overlays';
import { routes } from './routes';
import { search } from './search';
import { sectionsAndFields } from './sectionsAndFields';
import { smallButtons } from './smallButtons';
import { smallMaps } from './smallMaps';
import type { GalleryArea } from './Specimen';
import { tabViews } from './tabViews';
import { textAndColours } from './textAndColours';
import { tours } from './tours';
import { waypoints } from './waypoints';
import { weather } from './weather';

/** Each area of the kit has a file beside this one. */
export const areas: GalleryArea[] = [
  textAndColours,
  buttons,
  elements,
  drawers,
  drawerLists,
  tabViews,
  media,
  overlays,
  sectionsAndFields,
  weather,
  smallButtons,
  displays,
  inputs,
  forms,
  landing,
  smallMaps,
  search,
  routes,
  waypoints,
  tours,
  layerSettings,
  community,
];
