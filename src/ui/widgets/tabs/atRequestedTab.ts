import type { TabEntry } from './TableComponent';

/** A container's tabs; the one that its opening names is shown first. */
export function atRequestedTab(entries: readonly TabEntry[], opening: object = {}): readonly TabEntry[] {
  if (!('sysId' in opening)) return entries;
  return entries.map((entry) => ({ ...entry, selectPage: entry.sysId === opening.sysId }));
}
