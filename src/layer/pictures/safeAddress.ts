const OWN_MACHINE = new Set(['localhost', '127.0.0.1', '[::1]']);

/** The whole address of a remote file, if it comes encrypted or from this machine; else null. */
export function safeAddress(url: string): string | null {
  const base = globalThis.location?.href ?? 'https://localhost/';
  if (!URL.canParse(url, base)) return null;
  const { protocol, hostname, href } = new URL(url, base);
  const safe = protocol === 'https:' || (protocol === 'http:' && OWN_MACHINE.has(hostname));
  return safe ? href : null;
}
