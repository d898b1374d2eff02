import { Random } from '@/layer/Random';

export class MathTool {
  static clampf(value: number, min: number, max: number): number {
    return Math.min(Math.max(value, min), max);
  }

  /** A whole number from `a` to `b`, both included. */
  static rand(a: number, b: number): number {
    return Math.floor(MathTool.randRange(a, b + 1));
  }

  /** From `a` up to, but without, `b`. */
  static randRange(a: number, b: number): number {
    return a + Random.gInst().next() * (b - a);
  }

  static rad(degrees: number): number {
    return (degrees * Math.PI) / 180;
  }

  static deg(radians: number): number {
    return (radians * 180) / Math.PI;
  }

  /** Draws a value nearer to its target; a larger lag makes it slower. */
  static smooth(current: number, target: number, step: number, lag: number): number {
    return step > 0 ? current + (step / (step + lag)) * (target - current) : current;
  }
}
