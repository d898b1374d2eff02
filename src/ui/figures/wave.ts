import type { Move, MovePose } from './posesOf';

/** A movement that swings to and fro without an end: `swing` is told the heights of two waves, a quarter apart. */
export function wave(swing: (wave: number, ahead: number) => MovePose): Move {
  return Array.from({ length: 8 }, (_, step) => {
    const angle = (step * Math.PI) / 4;
    return swing(Math.sin(angle), Math.cos(angle));
  });
}
