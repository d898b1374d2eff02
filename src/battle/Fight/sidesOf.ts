const OWN_CAMP = 1;

/** The player's side first, in whatever order a report has them. */
export function sidesOf<Side extends { readonly camp: number }>(
  sides: readonly Side[],
): (Side | undefined)[] {
  const [first, second] = sides;
  return first?.camp === OWN_CAMP ? [first, second] : [second, first];
}
