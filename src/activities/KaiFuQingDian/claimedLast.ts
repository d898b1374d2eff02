interface Numbered {
  readonly bh: number;
}

/** In the order of their numbers, but what is over comes last. */
export function claimedLast<Row extends Numbered>(
  rows: Readonly<Record<string, Row>>,
  isOver: (row: Row) => boolean,
): Row[] {
  return Object.values(rows).sort((a, b) => Number(isOver(a)) - Number(isOver(b)) || a.bh - b.bh);
}
