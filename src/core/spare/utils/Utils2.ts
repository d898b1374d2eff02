import type { PointData } from 'pixi.js';
import { MainManager } from '@/core/start/MainManager';
import { DateTexts } from '@/core/time/DateTexts';
import { clockText, splitSeconds } from '@/core/time/duration';
import { MathUtils } from '@/core/utils/MathUtils';
import type { SceneNode } from '@/layer/tree/SceneNode';
import { tween } from '@/layer/tween/tween';
import type { BattleCamera } from '@/ui/framework/effects/BattleCamera';

/** The way to the managers of the run, and small helpers. */
export class Utils2 {
  static getManager(): MainManager {
    return MainManager.gInst();
  }

  static timeFormat(total: number): string {
    const { days, hours, minutes, seconds } = splitSeconds(total);
    return `${days > 0 ? `${days}天` : ''}${clockText(hours, minutes, seconds)}`;
  }

  static dateFormat(seconds: number): string {
    return DateTexts.formatTime(seconds);
  }

  /** Shows the days, hours, minutes and seconds that the format names. */
  static TimeFormat(total = 0, format = 'd:h:m:s'): string {
    const { days, hours, minutes, seconds } = splitSeconds(total);
    return [
      ['d', String(days)],
      ['h', clockText(hours)],
      ['m', clockText(minutes)],
      ['s', clockText(seconds)],
    ]
      .filter(([letter]) => format.includes(letter as string))
      .map(([, text]) => text)
      .join(':');
  }

  /** A point of one node in the units of another. */
  static convertLocalPosition(from: SceneNode, to: SceneNode, point: PointData): PointData {
    return to.fromWorld(from.toWorld(point));
  }

  static getWorldPosition(node: SceneNode, point: PointData): PointData {
    return node.toWorld(point);
  }

  static convertLocalPositionByWorldPosition(point: PointData, node: SceneNode): PointData {
    return node.fromWorld(point);
  }

  /** What one camera shows at a point, another shows at the point given. */
  static worldPositionCameraAToCameraB(point: PointData, a: BattleCamera, b: BattleCamera): PointData {
    return b.fromScreen(a.toScreen(point));
  }

  /** Moves a node along a quadratic Bézier curve, evenly in time. */
  static nodeBezierMoving(
    start: PointData,
    control: PointData,
    end: PointData,
    node: SceneNode,
    seconds: number,
    done: () => void,
  ): void {
    const progress = { share: 0 };
    tween(progress)
      .to({ share: 1 }, seconds)
      .onUpdate(() => {
        if (node.valid) Object.assign(node, MathUtils.bessel2eLevel(progress.share, start, control, end));
      })
      .onComplete(done);
  }

  /** Lets a node leap up, fall and fade. */
  static nodeJump(node: SceneNode, done: () => void, rise = 25, fall = -10): void {
    tween(node)
      .by({ x: MathUtils.random(15, -15), y: rise }, 0.2, 'sineOut')
      .by({ y: fall }, 0.3, 'sineIn');
    node.opacity = 255;
    tween(node).wait(0.2).to({ opacity: 0 }, 0.3).onComplete(done);
  }

  static parseHref(address: string): string[] {
    return address.split('?');
  }

  /** Whether a point lies strictly inside. */
  static isPointInTriangle(a: PointData, b: PointData, c: PointData, point: PointData): boolean {
    const sides = [side(a, b, point), side(b, c, point), side(c, a, point)];
    return sides.every((value) => value > 0) || sides.every((value) => value < 0);
  }

  static crossProduct(u: PointData, v: PointData): number {
    return u.x * v.y - u.y * v.x;
  }

  /** A whole number from `min` to `max`, both included, for whole bounds. */
  static GetRandomNum(min: number, max: number): number {
    return min + Math.round(MathUtils.random() * (max - min));
  }

  static areTuplesEqual(a: readonly unknown[], b: readonly unknown[]): boolean {
    return a.length === b.length && a.every((value, index) => value === b[index] || bothNaN(value, b[index]));
  }
}

/** On which side of the line from `a` to `b` a point lies. */
function side(a: PointData, b: PointData, point: PointData): number {
  return Utils2.crossProduct({ x: b.x - a.x, y: b.y - a.y }, { x: point.x - a.x, y: point.y - a.y });
}

function bothNaN(a: unknown, b: unknown): boolean {
  return Number.isNaN(a) && Number.isNaN(b);
}
