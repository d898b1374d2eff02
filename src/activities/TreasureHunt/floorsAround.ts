const SHOWN = 3;

/** The floor that comes next, with its neighbours. */
export function floorsAround<T extends { readonly cs: number }>(floors: readonly T[], floor: number): T[] {
  const next = Math.max(
    0,
    floors.findIndex(({ cs }) => cs >= floor),
  );
  const first = Math.min(Math.max(0, next - 1), Math.max(0, floors.length - SHOWN));
  return floors.slice(first, first + SHOWN);
}
