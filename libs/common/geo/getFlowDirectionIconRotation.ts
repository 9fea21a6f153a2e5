import type { Position } from 'geojson';

const textOf = (positions: (Position | undefined)[]) =>
  JSON.stringify(positions.map((position) => position?.map((degrees) => degrees.toFixed(9))));

/**
 * Degrees for an arrow that points along the line: 90 when the water flows from its first vertex to its last. No
 * layer uses it.
 */
export const getFlowDirectionIconRotation = (
  flowDirection: Position[] | null | undefined,
  line: Position[] | null | undefined,
) => {
  if (!flowDirection?.length || !line?.length) return 90;
  return textOf(flowDirection) === textOf([line[0], line.at(-1)]) ? 90 : 270;
};
