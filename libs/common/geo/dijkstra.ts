import TinyQueue from 'tinyqueue';

export interface Edge {
  target: string;
  weight: number;
}

/** The edges that leave each node, by the node's key. */
export type Graph<E extends Edge = Edge> = Map<string, E[]>;

/** The edges of the shortest way from one node to another; nothing when there is none. */
export const dijkstra = <E extends Edge>(graph: Graph<E>, start: string, end: string): E[] | undefined => {
  const arrivals = new Map<string, { distance: number; from?: string; edge?: E }>([[start, { distance: 0 }]]);
  const queue = new TinyQueue([{ key: start, distance: 0 }], (a, b) => a.distance - b.distance);
  for (let next = queue.pop(); next && next.key !== end; next = queue.pop()) {
    const { key, distance } = next;
    if (distance > arrivals.get(key)!.distance) continue; // a shorter way has been found since
    for (const edge of graph.get(key) ?? []) {
      const total = distance + edge.weight;
      if (total >= (arrivals.get(edge.target)?.distance ?? Infinity)) continue;
      arrivals.set(edge.target, { distance: total, from: key, edge });
      queue.push({ key: edge.target, distance: total });
    }
  }
  if (!arrivals.has(end)) return undefined;
  const path: E[] = [];
  for (let arrival = arrivals.get(end); arrival?.edge; arrival = arrivals.get(arrival.from!))
    path.unshift(arrival.edge);
  return path;
};
