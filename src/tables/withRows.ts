/**
 * What the server lists, each with its row. A server is newer than an open page for hours after an update: what the
 * page's tables lack is left out.
 */
export function withRows<Entry, Row>(
  entries: readonly Entry[],
  table: Readonly<Record<number, Row>>,
  idOf: (entry: Entry) => number,
): (readonly [entry: Entry, row: Row])[] {
  return entries.flatMap((entry) => {
    const row = table[idOf(entry)];
    return row ? [[entry, row] as const] : [];
  });
}
