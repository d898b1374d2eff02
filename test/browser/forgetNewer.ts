/** Takes away what browsers of 2020 lack. It runs in the page, and so brings all that it needs. */
export function forgetNewer(): void {
  const ofLists = ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'];
  const newer: [object, string[]][] = [
    [Array.prototype, ofLists],
    [Object.getPrototypeOf(Uint8Array.prototype), ofLists],
    [String.prototype, ['at']],
    [Object, ['hasOwn']],
    [URL, ['canParse']],
    [AbortSignal, ['timeout']],
  ];
  for (const [owner, names] of newer) for (const name of names) Reflect.deleteProperty(owner, name);
}
