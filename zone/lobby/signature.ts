import { md5 } from '@/layer/host/md5';

/** Clients get it with their launch parameters. */
export const SIGNING_KEY = 'localzone';

/** The signature covers all other values, in the order of their names. */
export function isSigned(query: URLSearchParams): boolean {
  const signed = [...query].filter(([name]) => name !== 'sign').sort(([a], [b]) => (a < b ? -1 : 1));
  const text = signed.map(([name, value]) => `${name}=${value}`).join('');
  return query.get('sign') === md5(text + SIGNING_KEY);
}
