import { inParallel } from '@/layer/assets/inParallel';

export type Report = ((fraction: number) => void) | null;

/** Loads everything at once and gives what came, in the order of arrival. */
export function loadMany<Item, Result>(
  items: readonly Item[],
  load: (item: Item, end: (result: Result | null) => void) => void,
  report: Report,
  done: (loaded: Result[]) => void,
): void {
  const loaded: Result[] = [];
  let ended = 0;
  const start = (item: Item, end: () => void) =>
    load(item, (result) => {
      if (result) loaded.push(result);
      report?.(++ended / items.length);
      end();
    });
  inParallel(items, start, () => done(loaded));
}
