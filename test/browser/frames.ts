let waiting: FrameRequestCallback[] = [];
let skipped = 0;

/**
 * Takes the frames of the page, and its time, away from the browser: without a graphics card frames come faster
 * than they can be drawn.
 */
export function takeFrames(): void {
  const now = performance.now.bind(performance);
  performance.now = () => now() + skipped;
  globalThis.requestAnimationFrame = (callback) => waiting.push(callback);
}

export async function drawFrame(): Promise<void> {
  const due = waiting;
  waiting = [];
  for (const callback of due) await callback(performance.now());
}

/** Lets time pass for the renderer, which frees what it has not drawn for a while. */
export async function skipTime(ms: number): Promise<void> {
  skipped += ms;
  for (let frame = 0; frame < 3; frame++) await drawFrame();
}
