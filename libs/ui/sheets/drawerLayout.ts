/** In points. */
export const IMAGE_CAROUSEL_HEIGHT = 200;
/** Left free under the image strip. */
export const CAROUSEL_BOTTOM_PADDING = 12;
/** Of a sub-title line, until the real one is measured. */
export const SUBHEADER_HEIGHT = 44;
export const HEADER_HEIGHT = IMAGE_CAROUSEL_HEIGHT + SUBHEADER_HEIGHT + CAROUSEL_BOTTOM_PADDING;
/** How far the content scrolls until the header is gone, unless a drawer has a header of its own height. */
export const HEADER_SCROLL_DISTANCE = HEADER_HEIGHT;
export const FADE_START = 0;
export const FADE_END = HEADER_SCROLL_DISTANCE;
export const SNAP_THRESHOLD = HEADER_SCROLL_DISTANCE / 2;
export const TAB_BAR_HEIGHT = 52;
export const TAB_CONTENT_TOP_OFFSET = HEADER_HEIGHT + TAB_BAR_HEIGHT;
/** A footer's buttons and the space over them. */
export const FOOTER_BUTTONS_HEIGHT = 68;
