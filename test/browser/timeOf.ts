import type { WebGLRenderer } from 'pixi.js';

const FRAMES = 300;
const RUNS = 9;

/** The median of several runs, each long enough for a coarse clock. */
export async function timeOf({ gl }: WebGLRenderer, frame: () => void | Promise<void>): Promise<number> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    let time = 0;
    for (let count = 0; count < FRAMES; count++) {
      const start = performance.now();
      await frame();
      time += performance.now() - start;
      // Waits until all is drawn: else a later frame pays for it.
      gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
    }
    times.push(time);
  }
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
}
