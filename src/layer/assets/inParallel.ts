/** Starts everything at once and answers when all has ended: within the call if nothing took time. */
export function inParallel<T>(
  items: Iterable<T>,
  start: (item: T, end: () => void) => void,
  done: () => void,
): void {
  const all = [...items];
  let missing = all.length;
  if (!missing) done();
  for (const item of all) {
    start(item, () => {
      missing--;
      if (!missing) done();
    });
  }
}
