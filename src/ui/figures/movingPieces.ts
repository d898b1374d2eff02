import anchors from '@art/effects/anchors.json';
import type { Pair } from '@/layer/layout/layout';
import type { Bone, Curve, Motion, SkeletonSpec } from '@/layer/skeleton/SkeletonData';

export type Piece = keyof typeof anchors;

/** A piece of an effect and how it moves. Points, scales, angles and alphas are spread evenly over the length. */
export type Line<P extends string = Piece | `${Piece}*`> = readonly [
  /** With a star it comes once for each victim. */
  piece: P,
  /** In milliseconds. */
  start: number,
  length: number,
  /** "A → C+330-150": from A to 330 right of C and 150 above it. */
  way: string,
  /** A pair is across and down; below 0 it is mirrored. */
  scale: number | readonly (number | Pair)[],
  /** "fly" turns it along its way. */
  angle: Curve | 'fly',
  alpha: Curve,
  /** It lights up what lies below, or goes on after its end. */
  more?: 'light' | 'stays' | 'repeats',
];

/** Points by their letters; those of several victims as a list. */
export type Places = Readonly<Record<string, Pair | readonly Pair[]>>;

interface Options {
  /** Where the letters are: one that isn't said is the effect's own place. */
  readonly places?: Places;
  /** Milliseconds until it may begin anew: when its last piece has ended, unless it is said. */
  readonly length?: number;
  /** How many times as fast as its lines say. */
  readonly speed?: number;
  /** Turned to the left, while its places stay. */
  readonly isMirrored?: boolean;
}

/** Milliseconds between one victim and the next. */
const NEXT_VICTIM = 60;

/** An effect as a figure with one animation, which callers play if they name none. */
export function movingPieces(lines: readonly Line<string>[], options: Options = {}): SkeletonSpec {
  const { places = {}, speed = 1, isMirrored = false } = options;
  const facing = isMirrored ? -1 : 1;
  const bones: Bone[] = [{ name: 'stage', at: [0, 0], scale: [facing, 1] }];
  const motions: Record<string, Motion> = {};
  for (const line of lines) {
    const [piece, start, length, way, scale, angle, alpha, more] = line;
    for (let victim = 0; victim < copiesOf(piece, places); victim++) {
      const name = String(bones.length);
      bones.push({
        name,
        parent: 'stage',
        at: [0, 0],
        alpha: 0,
        picture: pictureOf(piece, more === 'light'),
      });
      const points = pointsOf(way, places, victim, facing);
      motions[name] = {
        start: (start + NEXT_VICTIM * victim) / 1000 / speed,
        seconds: length / 1000 / speed,
        x: points.map(([x]) => x),
        y: points.map(([, y]) => y),
        rotation: angle === 'fly' ? directionsOf(points) : angle,
        ...scalesOf(scale),
        alpha,
        after: more === 'light' ? undefined : more,
      };
    }
  }
  const isEndless = lines.some((line) => line.at(-1) === 'repeats');
  const end = options.length ?? Math.max(...lines.map(([, start, length]) => start + length));
  return {
    bones,
    animations: [{ name: 'Idle', seconds: isEndless ? Infinity : end / 1000 / speed, motions }],
  };
}

function copiesOf(piece: string, { V: victims = [] }: Places): number {
  return piece.endsWith('*') ? victims.length : 1;
}

function pictureOf(piece: string, isLight: boolean): Bone['picture'] {
  const sprite = piece.replace('*', '');
  const pivot = (anchors as unknown as Readonly<Record<string, Pair>>)[sprite];
  return { sprite, pivot, isLight };
}

/** On a mirrored stage the places change sides, to come out where they were. */
function pointsOf(way: string, places: Places, victim: number, facing: number): Pair[] {
  return way.split(' → ').map((point) => {
    const [, letter = '', right = 0, down = 0] = /^([A-Z])([+-]\d+)?([+-]\d+)?$/.exec(point) ?? [];
    const place = places[letter] ?? [0, 0];
    const [x, y] = isPair(place) ? place : (place[victim] ?? [0, 0]);
    return [x * facing + Number(right), y + Number(down)];
  });
}

function isPair(place: Pair | readonly Pair[]): place is Pair {
  return typeof place[0] === 'number';
}

/** From each point to the next; the last keeps its direction. */
function directionsOf(points: readonly Pair[]): number[] {
  return points.slice(1).map(([x, y], index) => {
    const [fromX, fromY] = points[index] ?? [0, 0];
    return (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI;
  });
}

function scalesOf(scale: Line[4]): Pick<Motion, 'scaleX' | 'scaleY'> {
  const scales = typeof scale === 'number' ? [scale] : scale;
  return {
    scaleX: scales.map((one) => (typeof one === 'number' ? one : one[0])),
    scaleY: scales.map((one) => (typeof one === 'number' ? Math.abs(one) : one[1])),
  };
}
