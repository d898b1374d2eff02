import type { PointData } from 'pixi.js';
import { Random } from '@/layer/Random';

export class MathUtils {
  /** From `min` up to, but without, `max`. */
  static random(max = 1, min = 0): number {
    return min + Random.gInst().next() * (max - min);
  }

  /** A whole number from `min` up to, but without, `max`. */
  static randomInt(min: number, max: number): number {
    return Math.floor(MathUtils.random(max, min));
  }

  /** An index, as likely as its weight is large. */
  static randomByWeight(weights: readonly number[]): number {
    const drawn = MathUtils.random(weights.reduce((total, weight) => total + weight, 0));
    let sum = 0;
    const index = weights.findIndex((weight) => {
      sum += weight;
      return sum > drawn;
    });
    return index < 0 ? Math.max(0, weights.length - 1) : index;
  }

  /** Shuffles in place. */
  static mix(list: unknown[]): void {
    for (let last = list.length - 1; last > 0; last--) {
      const other = MathUtils.randomInt(0, last + 1);
      [list[last], list[other]] = [list[other], list[last]];
    }
  }

  static approximately(a: number, b: number, tolerance = 0.001): boolean {
    return Math.abs(a - b) <= tolerance;
  }

  /** The direction in degrees, from -180 to 180 against the clock. */
  static getAngle(from: PointData, to: PointData): number {
    return (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  static getDistance(a: PointData, b: PointData): number {
    return Math.sqrt(MathUtils.getDistanceNotSqrt(a, b));
  }

  static getDistanceNotSqrt(a: PointData, b: PointData): number {
    return (a.x - b.x) ** 2 + (a.y - b.y) ** 2;
  }

  /** The point at `t`, from 0 to 1, of a quadratic Bézier curve. */
  static bessel2eLevel(t: number, p0: PointData, p1: PointData, p2: PointData): PointData {
    return blend([(1 - t) ** 2, 2 * t * (1 - t), t ** 2], [p0, p1, p2]);
  }

  /** The point at `t`, from 0 to 1, of a cubic Bézier curve. */
  static bassel3Level(t: number, p0: PointData, p1: PointData, p2: PointData, p3: PointData): PointData {
    return blend([(1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t ** 2 * (1 - t), t ** 3], [p0, p1, p2, p3]);
  }

  static posInCircle(center: PointData, radius: number, degrees: number): PointData {
    const angle = (degrees * Math.PI) / 180;
    return { x: center.x + radius * Math.cos(angle), y: center.y + radius * Math.sin(angle) };
  }

  static toDecimal(value: number | string, digits = 2): number {
    const scale = 10 ** digits;
    return Math.round(Number(value) * scale) / scale || 0;
  }

  /** The sum of an arithmetic series. */
  static arithmetic(first: number, difference: number, count: number): number {
    return ((2 * first + (count - 1) * difference) * count) / 2;
  }

  /** How many terms of an arithmetic series make up a sum. */
  static inverseArithmetic(first: number, difference: number, sum: number): number {
    if (difference === 0) return sum / first;
    const b = first - difference / 2;
    return (Math.sqrt(b ** 2 + 2 * difference * sum) - b) / difference;
  }

  /** Rounded down. */
  static log10(value: number): number {
    return Math.floor(Math.log10(value));
  }

  static abs(value: number): number {
    return Math.abs(value);
  }

  /** 1 when the first of two dotted versions is the higher one, -1 when the second is, else 0. */
  static compareVersion(a: string, b: string): number {
    const [left, right] = [a.split('.'), b.split('.')];
    for (let index = 0; index < Math.max(left.length, right.length); index++) {
      const difference = Number.parseInt(left[index] ?? '0', 10) - Number.parseInt(right[index] ?? '0', 10);
      if (difference) return Math.sign(difference);
    }
    return 0;
  }
}

function blend(shares: readonly number[], points: readonly PointData[]): PointData {
  return points.reduce(
    ({ x, y }, point, index) => {
      const share = shares[index] as number;
      return { x: x + share * point.x, y: y + share * point.y };
    },
    { x: 0, y: 0 },
  );
}
