const OWN_MACHINE = new Set(['localhost', '127.0.0.1', '[::1]']);

/** The whole address of a remote file; null for one that isn't of the web. Whatever isn't on this machine comes encrypted. */
export function safeAddress(url: string): string | null {
  const base = globalThis.location?.href ?? 'https://localhost/';
  if (!URL.canParse(url, base)) return null;
  const address = new URL(url, base);
  if (address.protocol === 'http:' && !OWN_MACHINE.has(address.hostname)) address.protocol = 'https:';
  return ['https:', 'http:'].includes(address.protocol) ? address.href : null;
}
