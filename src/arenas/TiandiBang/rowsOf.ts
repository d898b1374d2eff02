import { Config, type Row } from '@/tables/Config';

/** The rows of one of the arena's tables, in their order. */
export function rowsOf<Name extends 'T_104' | 'T_105' | 'T_106' | 'T_107'>(name: Name): Row<Name>[] | null {
  const table = Config[name];
  if (table) return Object.values(table);
  console.log(`${name} cfg is null`);
  return null;
}
