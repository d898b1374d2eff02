interface Ids {
  readonly id: number;
  readonly qs: number;
}

/** Rows that are the same in each period of an event; their ids begin with its number. */
export function eachPeriod<Entry, Row>(
  periods: readonly number[],
  entries: readonly Entry[],
  rowOf: (entry: Entry, ids: Ids, number: number) => Row,
): Row[] {
  return periods.flatMap((qs) =>
    entries.map((entry, index) => rowOf(entry, { id: 1000 * qs + index + 1, qs }, index + 1)),
  );
}
