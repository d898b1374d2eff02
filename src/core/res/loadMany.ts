import { inParallel } from '@/layer/assets/inParallel';

export type Report = ((fraction: number) => void) | null;

/** Loads one of many: tells how far it has come, and ends with what came. */
type Load<Item, Result> = (
  item: Item,
  end: (result: Result | null) => void,
  progress: (fraction: number) => void,
) => void;

/** Loads everything at once and gives what came, in the order of arrival. The progress never goes back. */
export function loadMany<Item, Result>(
  items: readonly Item[],
  load: Load<Item, Result>,
  report: Report,
  done: (loaded: Result[]) => void,
): void {
  const loaded: Result[] = [];
  const fractions = items.map(() => 0);
  let reported = 0;
  const progress = (index: number, fraction: number) => {
    fractions[index] = fraction;
    const overall = fractions.reduce((sum, one) => sum + one, 0) / items.length;
    if (overall < reported) return;
    reported = overall;
    report?.(overall);
  };
  const start = ([index, item]: [number, Item], endOne: () => void) => {
    const end = (result: Result | null) => {
      if (result) loaded.push(result);
      endOne();
    };
    load(item, end, (fraction) => progress(index, fraction));
  };
  inParallel(items.entries(), start, () => done(loaded));
}
