import { parseJson } from '@/core/utils/parseJson';
import type { SC_690 } from './Fight.messages';

/** What the system that fought says of the battle; the caller knows its keys. */
export function detailsOf<T extends object>({ extJson }: Pick<SC_690, 'extJson'>): Partial<T> {
  return (parseJson(extJson) ?? {}) as Partial<T>;
}
