export type PlacedLayer = {
  id: string;
  aboveLayerID?: string;
  belowLayerID?: string;
  layerIndex?: number;
};

/**
 * The ids of all layers from bottom to top: the base style's, and ours laid in between in the order of declaration.
 * A layer whose anchor is nowhere on the map stands where it would stand without one.
 */
export const orderLayers = (base: string[], own: PlacedLayer[]): string[] => {
  const order = [...base];
  const known = new Set([...base, ...own.map(({ id }) => id)]);

  let waiting = own;
  while (waiting.length > 0) {
    const stillWaiting: PlacedLayer[] = [];
    for (const layer of waiting) {
      const anchor = layer.belowLayerID ?? layer.aboveLayerID;
      if (anchor === undefined || !known.has(anchor)) {
        order.splice(layer.layerIndex ?? order.length, 0, layer.id);
      } else if (order.includes(anchor)) {
        order.splice(order.indexOf(anchor) + (layer.belowLayerID === undefined ? 1 : 0), 0, layer.id);
      } else {
        stillWaiting.push(layer); // for one of our own, declared further down
      }
    }
    if (stillWaiting.length === waiting.length) return [...order, ...waiting.map(({ id }) => id)]; // for each other
    waiting = stillWaiting;
  }
  return order;
};
