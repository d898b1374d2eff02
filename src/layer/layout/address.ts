/** The address of an item, loaded or not. */
export function addressOf(pkg: string, item: string): string {
  return `ui://${pkg}/${item}`;
}
