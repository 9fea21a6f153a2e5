import type { ApolloCache } from '@apollo/client';

import { forgetOnSignOut } from '../storage/forget';

interface PendingWrite {
  /** Of its record in the journal, or of a picture that waits. */
  id: string;
  show: (cache: ApolloCache) => void;
}

/**
 * The writes that wait for the server, as the lists show them. The client would give each one a layer of its own
 * over its cache, and build all layers anew whenever one goes: with 300 waiting writes that takes minutes. So they
 * share one; a few newer ones lie above it until the next rebuild.
 */
const MAX_LAYERS = 64;
/** A rebuild takes time from the screens: no more than a twentieth of it. */
const PAUSE_PER_COST = 20;

const writes = new Map<string, PendingWrite>();
/** All current layers have this name, so that one call removes them. */
let generation = 0;
let layers = 0;
/** When the next rebuild may be. */
let due = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

const layerName = () => `pending writes ${generation}`;

const rebuild = (cache: ApolloCache) => {
  clearTimeout(timer);
  timer = undefined;
  if (!writes.size) {
    layers = 0;
    cache.removeOptimistic(layerName());
    return;
  }
  const start = performance.now();
  const removeOptimistic = layerName();
  // The cache runs it again once the layers below are gone; what it does before that is lost.
  let isLost = layers > 0;
  generation += 1;
  cache.batch({
    optimistic: layerName(),
    removeOptimistic,
    update: (layer) => {
      if (!isLost) for (const { show } of writes.values()) show(layer);
      isLost = false;
    },
  });
  layers = 1;
  const end = performance.now();
  due = end + (end - start) * PAUSE_PER_COST;
};

/** Shows writes, in the order in which they were made. */
export const showWrites = (cache: ApolloCache, added: PendingWrite[]) => {
  for (const write of added) writes.set(write.id, write);
  if (added.length > 1 || layers >= MAX_LAYERS) return rebuild(cache);
  for (const { show } of added) cache.recordOptimisticTransaction(show, layerName());
  layers += added.length;
};

/** Something beneath them has changed, such as a list that they were put into. */
export const renewWrites = (cache: ApolloCache) => {
  if (writes.size) timer ??= setTimeout(() => rebuild(cache), due - performance.now());
};

/** The server has answered: its own record shows from now on, or the one before if it refused. */
export const endWrite = (cache: ApolloCache, id: string) => {
  if (!writes.delete(id)) return;
  if (writes.size) renewWrites(cache);
  else rebuild(cache);
};

forgetOnSignOut(() => {
  writes.clear();
  clearTimeout(timer);
  timer = undefined;
  layers = 0;
});
