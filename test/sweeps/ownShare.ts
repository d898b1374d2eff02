const [share = 0, shares = 1] = process.env.SHARE?.split('/').map(Number) ?? [];

/** Runs side by side take a share each. */
export function ownShare<T>(cases: readonly T[]): T[] {
  return cases.filter((_, index) => index % shares === share);
}
