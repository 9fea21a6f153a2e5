import { MapBathymetryImg, MapPublicLandImg } from '@libs/ui/assets/ImageAssets';
import type { Picture } from '@libs/ui/assets/picture';
import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import { View } from 'react-native';

import type { LayersItem } from './LayersItemEnum';

interface Tile {
  glyph: MaterialCommunityIconName;
  /** Of the tile; the theme's, unless the item has colours of its own. */
  ground?: string;
  /** Of the glyph. */
  color?: string;
}

const pictures: Partial<Record<LayersItem, Picture>> = {
  lakeDepth: MapBathymetryImg,
  land: MapPublicLandImg,
};

const tiles: Partial<Record<LayersItem, Tile>> = {
  hatches: { glyph: 'butterfly', ground: 'bg-[#F9AE7880]', color: 'text-[#E04613]' },
  species: { glyph: 'fish', ground: 'bg-[#A3E63580]' },
  cellCoverage: { glyph: 'signal-cellular-3', ground: 'bg-[#85C0FF80]' },
  weather: { glyph: 'weather-partly-cloudy', ground: 'bg-[#86CFB980]' },
  carpSlam: { glyph: 'trophy', ground: 'bg-background-brand-02', color: 'text-[#C28100]' },
  myContent: { glyph: 'bookmark' },
  waterBodies: { glyph: 'waves' },
  routes: { glyph: 'map-marker-path' },
  conservation: { glyph: 'leaf' },
  temperature: { glyph: 'thermometer' },
  precipitationIntensity: { glyph: 'weather-pouring' },
  snowDepth: { glyph: 'snowflake' },
  wildfires: { glyph: 'fire' },
  epaIndex: { glyph: 'air-filter' },
  windSpeed: { glyph: 'weather-windy' },
  windGust: { glyph: 'weather-windy' },
  pressureSurfaceLevel: { glyph: 'gauge' },
  rainAccumulation: { glyph: 'weather-rainy' },
  visibility: { glyph: 'eye' },
  cloudCover: { glyph: 'weather-cloudy' },
  att: { glyph: 'signal-cellular-3', ground: 'bg-[#B6DCE5]', color: 'text-[#009FDB]' },
  verizon: { glyph: 'signal-cellular-3', ground: 'bg-[#F3B6B7]', color: 'text-[#F50922]' },
  tmobile: { glyph: 'signal-cellular-3', ground: 'bg-[#EFB4CC]', color: 'text-[#E30175]' },
  usCellular: { glyph: 'signal-cellular-3', ground: 'bg-[#F6DFB6]', color: 'text-[#FBAD1D]' },
};
const places: Tile = { glyph: 'map-marker' };

/** The tile by which a kind of layer is known in the drawer and on its page. */
export const LayersItemIcon = ({ type }: { type?: LayersItem }) => {
  const Picture = type && pictures[type];
  const {
    glyph,
    ground = 'bg-background-neutral-04',
    color = 'text-text-brand-01',
  } = (type && tiles[type]) ?? places;
  return (
    <View
      aria-hidden
      className={cn('size-10 items-center justify-center overflow-hidden rounded-lg', !Picture && ground)}
    >
      {Picture ? (
        <Picture resizeMode="cover" style={{ width: '100%', height: '100%' }} />
      ) : (
        <MaterialCommunityIcon name={glyph} size={25} className={color} />
      )}
    </View>
  );
};
