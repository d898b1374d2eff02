const fixed = new Map<string, string>();

/** Some items have addresses that callers write out: package → [its code, item → the item's code]. */
export function fixAddresses(
  packages: Readonly<Record<string, readonly [string, Readonly<Record<string, string>>]>>,
): void {
  for (const [pkg, [code, items]] of Object.entries(packages)) {
    for (const [item, itemCode] of Object.entries(items))
      fixed.set(`${pkg}/${item}`, `ui://${code}${itemCode}`);
  }
}

/** The address of an item, loaded or not. */
export function addressOf(pkg: string, item: string): string {
  return fixed.get(`${pkg}/${item}`) ?? `ui://${pkg}/${item}`;
}
