import type { Position } from 'geojson';

import { geoDistance } from './distances';
import { nearestOnLine } from './nearestOnLine';

/** A point that a line shares with another one. There is one record for each of the two. */
export interface Joint {
  /** Index of the line. */
  line: number;
  /** Where on that line, as in `Spot`. */
  position: number;
  point: Position;
}

interface Box {
  west: number;
  south: number;
  east: number;
  north: number;
}

/** Some neighbouring segments of a line, in their box. */
interface Piece extends Box {
  line: number;
  vertices: Position[];
  /** Indexes of the first and the last vertex. */
  from: number;
  to: number;
}

const segmentsPerPiece = 8;

const piecesOf = (vertices: Position[], line: number, margin: number): Piece[] => {
  const pieces: Piece[] = [];
  for (let from = 0; from < vertices.length - 1; from += segmentsPerPiece) {
    const to = Math.min(from + segmentsPerPiece, vertices.length - 1);
    let [west, south, east, north] = [Infinity, Infinity, -Infinity, -Infinity];
    for (let index = from; index <= to; index += 1) {
      const [x = 0, y = 0] = vertices[index]!;
      if (x < west) west = x;
      if (x > east) east = x;
      if (y < south) south = y;
      if (y > north) north = y;
    }
    const wide = margin / Math.cos((south * Math.PI) / 180);
    west -= wide;
    east += wide;
    pieces.push({ line, vertices, from, to, west, south: south - margin, east, north: north + margin });
  }
  return pieces;
};

/** Calls back for each two pieces of different lines whose boxes meet: few, however many lines there are. */
const forEachNeighbours = (pieces: Piece[], visit: (one: Piece, other: Piece) => void) => {
  const fromWest = pieces.toSorted((a, b) => a.west - b.west);
  fromWest.forEach((one, index) => {
    for (let next = index + 1; next < fromWest.length; next += 1) {
      const other = fromWest[next]!;
      if (other.west > one.east) return;
      if (other.line !== one.line && other.south <= one.north && other.north >= one.south) visit(one, other);
    }
  });
};

const misses = (a: Position, b: Position, { west, south, east, north }: Box) =>
  (a[0]! < west && b[0]! < west) ||
  (a[0]! > east && b[0]! > east) ||
  (a[1]! < south && b[1]! < south) ||
  (a[1]! > north && b[1]! > north);

/** Some 5 cm. Two tiles may differ by less about a vertex that they share. */
const sameDegrees = 5e-7;
const isSame = (one: Position, other: Position) =>
  Math.abs(one[0]! - other[0]!) < sameDegrees && Math.abs(one[1]! - other[1]!) < sameDegrees;

/** How far along each of the segments they meet. Parallel ones meet only at a common vertex. */
const meetingOf = (a: Position, b: Position, c: Position, d: Position): [number, number] | undefined => {
  if (isSame(a, c)) return [0, 0];
  if (isSame(a, d)) return [0, 1];
  if (isSame(b, c)) return [1, 0];
  if (isSame(b, d)) return [1, 1];
  const [abX, abY, cdX, cdY] = [b[0]! - a[0]!, b[1]! - a[1]!, d[0]! - c[0]!, d[1]! - c[1]!];
  const [acX, acY] = [c[0]! - a[0]!, c[1]! - a[1]!];
  const area = abX * cdY - abY * cdX;
  const first = (acX * cdY - acY * cdX) / area;
  const second = (acX * abY - acY * abX) / area;
  return first >= 0 && first <= 1 && second >= 0 && second <= 1 ? [first, second] : undefined;
};

/** Where the lines cross, share a vertex, or touch: where one ends within so many metres beside another. */
export const getIntersections = (lines: Position[][], touchingMeters: number) => {
  const joints: Joint[] = [];
  const join = (one: Piece, position: number, other: Piece, otherPosition: number, point: Position) =>
    joints.push({ line: one.line, position, point }, { line: other.line, position: otherPosition, point });

  const cross = (one: Piece, other: Piece) => {
    for (let i = one.from; i < one.to; i += 1) {
      const [a, b] = [one.vertices[i]!, one.vertices[i + 1]!];
      if (misses(a, b, other)) continue;
      const box = {
        west: Math.min(a[0]!, b[0]!) - sameDegrees,
        south: Math.min(a[1]!, b[1]!) - sameDegrees,
        east: Math.max(a[0]!, b[0]!) + sameDegrees,
        north: Math.max(a[1]!, b[1]!) + sameDegrees,
      };
      for (let j = other.from; j < other.to; j += 1) {
        const [c, d] = [other.vertices[j]!, other.vertices[j + 1]!];
        const meeting = misses(c, d, box) ? undefined : meetingOf(a, b, c, d);
        if (!meeting) continue;
        const [first, second] = meeting;
        const point = [a[0]! + first * (b[0]! - a[0]!), a[1]! + first * (b[1]! - a[1]!)];
        join(one, i + first, other, j + second, point);
      }
    }
  };

  const touch = (one: Piece, end: number, other: Piece) => {
    const point = one.vertices[end]!;
    if (end < one.from || end > one.to || misses(point, point, other)) return;
    const spot = nearestOnLine(other.vertices.slice(other.from, other.to + 1), point);
    const position = other.from + (spot?.position ?? 0);
    // Two ends that merely lie near each other are the business of `snapEndpoints`.
    const isBeside = position > 0 && position < other.vertices.length - 1;
    if (spot && isBeside && geoDistance(spot.point, point, 'meters') <= touchingMeters)
      join(one, end, other, position, spot.point);
  };

  const margin = touchingMeters / 111_000;
  const pieces = lines.flatMap((vertices, line) => piecesOf(vertices, line, margin));
  forEachNeighbours(pieces, (one, other) => {
    cross(one, other);
    touch(one, 0, other);
    touch(one, one.vertices.length - 1, other);
    touch(other, 0, one);
    touch(other, other.vertices.length - 1, one);
  });
  return joints;
};
