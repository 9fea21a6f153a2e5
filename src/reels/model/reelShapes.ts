import type { Shape } from '@libs/platform/photos/usePictureComposer';

import type { ReelMapStyle, ReelPortStyle } from './reelChoices';
import type { ReelLayout } from './reelLayout';
import { reelMetals } from './reelMetals';

const PORTS = 24;

export const box = (width: number, height: number) => `M0 0H${width}V${height}H0Z`;

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

export const hubRadius = ({ picture }: ReelLayout) => picture.width / 7;

interface Look {
  mapStyle: ReelMapStyle;
  portStyle: ReelPortStyle;
  /** What shows around the reel and through its ports. */
  ground: string;
}

/** A reel with a hole where its face is, from the bottom up. The screen and the order's picture both draw these. */
export const reelShapes = (layout: ReelLayout, { mapStyle, portStyle, ground }: Look): Shape[] => {
  const { width, height } = layout.picture;
  const [x, y, radius] = [width / 2, height / 2, layout.diameter / 2];
  const { rim, edge } = reelMetals[mapStyle];
  const metal = (d: string, fill = rim): Shape => ({ d, fill, stroke: edge });
  const around = (share: number) => circle(x, y, radius * share);

  const [sole, neck, base] = [radius * 0.5, radius * 0.16, height - 2];
  const foot = `M${x - neck} ${y + radius * 0.96}Q${x - neck} ${base - 12} ${x - sole} ${base - 6}V${base}H${x + sole}V${base - 6}Q${x + neck} ${base - 12} ${x + neck} ${y + radius * 0.96}Z`;
  const ports = Array.from({ length: PORTS }, (_, index) => {
    const angle = (index / PORTS) * 2 * Math.PI;
    return circle(x + Math.cos(angle) * radius * 0.945, y + Math.sin(angle) * radius * 0.945, radius * 0.035);
  });
  const hub = hubRadius(layout) / radius;
  return [
    { d: box(width, height) + around(1), fill: ground },
    metal(foot),
    metal(around(1.01) + around(0.88)),
    ...(portStyle === 'ported' ? [metal(ports.join(''), ground)] : []),
    metal(around(hub)),
    metal(around(hub * 0.7)),
    metal(around(hub * 0.2), edge),
  ];
};
