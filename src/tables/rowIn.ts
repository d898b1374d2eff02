/** A row that the code or another table names. What a server names may be missing: see `withRows`. */
export function rowIn<Row>(table: Readonly<Record<number, Row>>, id: number): Row {
  const row = table[id];
  if (!row) throw new Error(`A table has no row ${id}`);
  return row;
}
