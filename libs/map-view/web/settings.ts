/*
 * Holds one shared settings object, which `configureMap` replaces with a copy that has the
 * changes.
 */
import type { MapSettings } from '../settings';

let current: MapSettings = {
  api: 'https://api.mapbox.com',
  token: '',
  fadeDuration: 300,
  exposeMap: false,
};

export const mapSettings = () => current;
export const configureMap = (changes: Partial<MapSettings>) => {
  current = { ...current, ...changes };
};
