/** Zooms from which a kind shows as a dot, as its icon, and with its name; null for a kind without a name. */
export type ZoomSteps = readonly [dot: number, icon: number, label: number | null];

/** How a brand's map brings up its points. */
export interface AppVisualConfig<Kind extends string = string> {
  /**
   * A record over all kinds, so a kind without zooms doesn't compile. The steps must not fall from
   * left to right. Where dot and icon are equal, `compileDotStyle` gives no dot layer.
   */
  ICON_ZOOM: Readonly<Record<Kind, ZoomSteps>>;
  /** The point layers, topmost first, each with the kinds that it draws, the most important first. */
  ICON_HIERARCHY: readonly { readonly layer: string; readonly icons: readonly Kind[] }[];
}

/**
 * `satisfies` checks each row but leaves the keys as literal names, from which `IconKind` is made.
 * An icon begins to fade in 0.25 before its zoom: `intlPoi` at 7.75, to be full at 8. A zoom of 0
 * leaves no room for a fade, so such a kind has full opacity throughout. In a layer of many kinds
 * the icon zoom is rounded down instead: `parking`, with 10.5, comes up at 10.
 */
const ICON_ZOOM = {
  accessPoint: [7.5, 9, 11],
  boatRamp: [7.5, 9, 11],
  rapids: [11, 11, 12.5],
  waterfall: [11, 11, 12.5],
  hazard: [11, 11, 11],
  accessibility: [10, 10, 11],
  bridge: [11, 11, 12.5],
  campSite: [10.5, 10.5, 11],
  conservationSite: [10, 10, 11],
  dam: [11, 11, 12.5],
  fishingLodge: [10, 10, 11],
  hotel: [10.5, 10.5, 11],
  flyShop: [10.5, 10.5, 11],
  gearShop: [10.5, 10.5, 11],
  parking: [10.5, 10.5, 12],
  restroom: [10.5, 10.5, 11],
  miscellaneous: [10, 12, 12],
  intlPoi: [7.5, 8, 11],
  flowSite: [9, 9, 13],
  tideStation: [8, 8, null],
  lakeCentroid: [5, 9, 9],
  loggedCatch: [8, 8, null],
  pointSelected: [8, 8, null],
  endangeredRivers: [2, 2, null],
  landTrust: [6, 6, null],
  carpSlamPoi: [0, 0, null],
  tuEvent: [4, 4, 6],
  tuChapter: [4, 4, 6],
  tuCosta: [4, 4, 6],
  calTrout: [4, 4, 6],
  divo: [0, 0, null],
  zuzAdeza: [0, 0, null],
  wildfire: [0, 0, 0],
  paddleTrailStart: [0, 0, null],
  paddleTrailEnd: [0, 0, null],
  portage: [12, 12, 12],
} as const satisfies Record<string, ZoomSteps>;

/**
 * A new row above widens this type. The compiler then accepts the kind in `ICON_HIERARCHY` but
 * doesn't ask for it there, and without a place the kind gets no number in `ICON_PRIORITY`.
 */
export type IconKind = keyof typeof ICON_ZOOM;

/**
 * The order of the rows decides two things: which layer lies above which, and which icon wins
 * where room is short. Numbers are given from the top, 36 for `wildfire` down to 1 for
 * `tideStation`, so moving a row also shifts the numbers of the kinds it passes. Within a row the
 * order counts for priority alone: `paddleTrailEnd` has 26 and `paddleTrailStart` 25. A kind in
 * two rows takes its number from the upper one.
 */
export const tandrelVisualConfig: AppVisualConfig<IconKind> = {
  ICON_ZOOM,
  ICON_HIERARCHY: [
    { layer: 'wildfire', icons: ['wildfire'] },
    { layer: 'endangeredRivers', icons: ['endangeredRivers'] },
    { layer: 'tuCosta', icons: ['tuCosta'] },
    { layer: 'calTrout', icons: ['calTrout'] },
    { layer: 'landTrust', icons: ['landTrust'] },
    { layer: 'loggedCatch', icons: ['loggedCatch'] },
    { layer: 'carpSlamPois', icons: ['carpSlamPoi'] },
    { layer: 'tuChapters', icons: ['tuChapter'] },
    { layer: 'tuEvents', icons: ['tuEvent'] },
    { layer: 'pointSelected', icons: ['pointSelected'] },
    { layer: 'tdPaddleTrailPoints', icons: ['paddleTrailEnd', 'paddleTrailStart'] },
    { layer: 'tdPaddleTrailPortages', icons: ['portage'] },
    { layer: 'richContentLakes', icons: ['lakeCentroid'] },
    { layer: 'intlPoiCA', icons: ['intlPoi'] },
    { layer: 'intlPoiUS', icons: ['intlPoi'] },
    {
      layer: 'qmPoi',
      icons: [
        'accessibility',
        'fishingLodge',
        'parking',
        'bridge',
        'conservationSite',
        'hotel',
        'boatRamp',
        'gearShop',
        'flyShop',
        'rapids',
        'waterfall',
        'hazard',
        'dam',
        'campSite',
        'accessPoint',
        'restroom',
        'miscellaneous',
      ],
    },
    { layer: 'zuzAdeza', icons: ['zuzAdeza'] },
    { layer: 'divo', icons: ['divo'] },
    { layer: 'intlFlowSitesCA', icons: ['flowSite'] },
    { layer: 'intlFlowSitesUS', icons: ['flowSite'] },
    { layer: 'noaaTideStations', icons: ['tideStation'] },
    { layer: 'flowSites', icons: ['flowSite'] },
  ],
};
