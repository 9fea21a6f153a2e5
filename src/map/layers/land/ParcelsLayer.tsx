/*
 * Draws parcels from one vector source as a tinted fill, a black border and the owner's name. The
 * colour of a parcel is fixed when the module loads, while the filter is built from the user's
 * switches on each render; both use the same expression, so a parcel is coloured and filtered by
 * the same rules. Taps on the source are passed to the screen, except while the user is placing or
 * measuring something.
 */
import { isParcelLayerActive } from '@libs/common/records/parcels';
import { FillLayer, LineLayer, SymbolLayer, VectorSource } from '@libs/map-view';
import { settings } from '@libs/settings';

import { type Expression, visibleIf } from '@/map/state/layerKit/expressions';
import { useLabelAnchor } from '@/map/state/layerKit/useLabelAnchor';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { getMapboxParcelExpression } from './parcelExpression';

const { host, token, layer } = settings.dataSources.parcels;
/**
 * `{z}`, `{x}` and `{y}` have no dollar sign and stay in the text: the map fills them in for each
 * tile.
 */
const tiles = [`${host}/api/v1/sources/parcel/layers/${layer}/{z}/{x}/{y}.mvt?token=${token}`];

/**
 * Shared by public parcels and those of which nothing is known. The latter show only when both
 * land switches are on.
 */
const green = 'rgba(164, 246, 162, 0.25)';
const fillColor = getMapboxParcelExpression({
  publicReturnValue: green,
  privateReturnValue: 'rgba(247, 34, 34, 0.25)',
  unknownReturnValue: green,
});

/**
 * The filter has to return a boolean from each branch, and `literal` turns the switch's value into
 * an expression that does.
 */
const literal = (isShown: boolean): Expression => ['literal', isShown] as unknown as Expression;

/** Public land in green, private land in red, and who owns it. Without a visible layer no tiles are loaded. */
export const ParcelsLayer = () => {
  const { onParcelPress } = useMapScreen().presses;
  // A switch that was never set counts as off. The double negation also gives `literal` a real
  // boolean.
  const { publicLand, privateLand, landOwner } = useMapLayersContext(({ visibilities }) => ({
    publicLand: !!visibilities.publicLand,
    privateLand: !!visibilities.privateLand,
    landOwner: !!visibilities.landOwner,
  }));
  const { isPlacing, isMeasuring } = useTapMode();
  // The owner switch alone is passed on here too. While a point is being placed or a distance
  // measured, the source gets no press handler at all.
  const isPressable =
    isParcelLayerActive({ publicLand, privateLand, landOwner }) && !isPlacing && !isMeasuring;
  const common = { sourceLayerID: layer, belowLayerID: useLabelAnchor() };
  // With public land on and private land off, the three results are true, false and false. These
  // props go to the fill and the border but not to the owners' names, which therefore show for
  // public and private parcels alike.
  const land = {
    ...common,
    filter: getMapboxParcelExpression({
      publicReturnValue: literal(publicLand),
      privateReturnValue: literal(privateLand),
      unknownReturnValue: literal(publicLand && privateLand),
    }),
  };
  // Leaves out `landOwner`: names can be shown without any tint or border.
  const visibility = visibleIf(publicLand || privateLand);
  return (
    <VectorSource
      id="regrid-parcels"
      tileUrlTemplates={tiles}
      minZoomLevel={12}
      maxZoomLevel={18}
      hitbox={{ width: 20, height: 20 }}
      onPress={
        isPressable
          ? ({ features, coordinates }) => features.length > 0 && onParcelPress({ features, coordinates })
          : undefined
      }
    >
      <FillLayer {...land} id="regrid-parcels" style={{ fillColor, visibility }} />
      {/* The outline of a fill doesn't show over every base map. */}
      <LineLayer {...land} id="regrid-parcels-borders" style={{ lineColor: 'black', visibility }} />
      <SymbolLayer
        {...common}
        id="owners"
        minZoomLevel={15}
        style={{
          textField: ['get', 'owner'],
          textColor: '#000000',
          textHaloColor: '#FFFFFF',
          textHaloWidth: 2,
          textSize: 14,
          textPadding: 0,
          textPitchAlignment: 'viewport',
          textKeepUpright: false,
          symbolAvoidEdges: true,
          visibility: visibleIf(landOwner),
        }}
      />
    </VectorSource>
  );
};
