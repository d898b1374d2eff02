/** The whole address of a web page; null for all else, scripts among it. */
export function webAddress(address: string): string | null {
  const base = globalThis.location?.href;
  if (!URL.canParse(address, base)) return null;
  const { protocol, href } = new URL(address, base);
  return protocol === 'https:' || protocol === 'http:' ? href : null;
}
