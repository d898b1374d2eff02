export interface Fault {
  readonly opening: string;
  readonly fault: string;
}

/**
 * Looks for faults in all openings, which may share a game. There one can stumble over what another has left: only what
 * an opening does alone counts.
 */
export async function provenFaults(
  openings: readonly string[],
  find: (openings: readonly string[]) => Promise<Fault[]>,
): Promise<Fault[]> {
  const suspects = new Set((await find(openings)).map(({ opening }) => opening));
  const proven: Fault[] = [];
  for (const opening of suspects) proven.push(...(await find([opening])));
  return proven;
}
