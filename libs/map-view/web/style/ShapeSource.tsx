/*
 * Declares a GeoJSON source, with its children placed inside the same node. With `existing` the
 * node only names a source; otherwise it carries a spec and, apart from it, the data. That split
 * matters: `SourceSync` replaces a source whose spec has changed, but hands new data to the one on
 * the map. The ref answers questions about clusters by asking the map's source.
 */
import type { ShapeSource as PhoneShapeSource } from '@rnmapbox/maps';
import type { Feature } from 'geojson';
import type { GeoJSONSource, GeoJSONSourceSpecification } from 'maplibre-gl';
import { useImperativeHandle, type ComponentProps, type Ref } from 'react';

import { useMap } from '../MapContext';
import { NodeElement } from './NodeElement';
import { withSourceID } from './withSourceID';

type Props = ComponentProps<typeof PhoneShapeSource>;
type Clusters = Pick<PhoneShapeSource, 'getClusterExpansionZoom' | 'getClusterLeaves' | 'getClusterChildren'>;

/**
 * Lets a source without `url` or `shape` go on the map, so that its layers can too.
 */
const nothing: GeoJSONSourceSpecification['data'] = { type: 'FeatureCollection', features: [] };
/**
 * Takes a cluster's feature or its bare id, as number or text: '12' becomes 12.
 */
const clusterID = (cluster: Feature | string | number) =>
  Number(typeof cluster === 'object' ? cluster.properties?.cluster_id : cluster);

export const ShapeSource = ({ ref, ...props }: Omit<Props, 'ref'> & { ref?: Ref<Clusters> }) => {
  const { id, existing, hitbox, onPress, children } = props;
  const { map } = useMap();

  useImperativeHandle(ref, () => {
    // Looked up at each call, since the source is added after rendering and may later be replaced
    // under the same id. The methods are async, so the error reaches callers as a rejected
    // promise.
    const source = () => {
      const found = map.getSource<GeoJSONSource>(id);
      if (!found) throw new Error(`The map has no source "${id}" yet.`);
      return found;
    };
    return {
      getClusterExpansionZoom: async (cluster) => source().getClusterExpansionZoom(clusterID(cluster)),
      getClusterLeaves: async (cluster, limit, offset) =>
        source().getClusterLeaves(clusterID(cluster), limit, offset),
      getClusterChildren: async (cluster) => source().getClusterChildren(clusterID(cluster)),
    };
  }, [map, id]);

  if (existing)
    return (
      <NodeElement node={{ kind: 'existing source', id, hitbox, onPress }}>
        {withSourceID(children, id)}
      </NodeElement>
    );
  const spec: Omit<GeoJSONSourceSpecification, 'data'> = {
    type: 'geojson',
    ...(props.cluster && {
      cluster: true,
      clusterRadius: props.clusterRadius ?? 50,
      clusterMaxZoom: props.clusterMaxZoomLevel,
      clusterProperties: props.clusterProperties,
    }),
    ...(props.maxZoomLevel !== undefined && { maxzoom: props.maxZoomLevel }),
    ...(props.buffer !== undefined && { buffer: props.buffer }),
    ...(props.tolerance !== undefined && { tolerance: props.tolerance }),
    ...(props.lineMetrics && { lineMetrics: true }),
  };
  // `url` wins when both are given.
  const data = props.url ?? (props.shape as GeoJSONSourceSpecification['data'] | undefined) ?? nothing;
  return (
    <NodeElement
      node={{ kind: 'source', id, hitbox, onPress, spec: spec as GeoJSONSourceSpecification, data }}
    >
      {withSourceID(children, id)}
    </NodeElement>
  );
};
