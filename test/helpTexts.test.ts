/*
 * Collects the four-digit ids on source lines that mention rules, then strikes out those with a
 * text in the table; what remains is missing.
 */
import { expect, test } from 'vitest';
import { ALL_TABLES } from '@/tables/allTables';

const sources = import.meta.glob<string>('/src/**/*.ts', { query: '?raw', import: 'default', eager: true });
/** As in `const RULES = 1203;`, or where it is shown. */
const NAMED = /(rules\b.*?[=:]|showRule\().*/gi;

test('every help text that the code names is there', () => {
  const named = Object.values(sources).flatMap((source) => source.match(NAMED) ?? []);
  const ids = new Set(named.flatMap((line) => line.match(/\b\d{4}\b/g) ?? []));
  // An entry with an empty text doesn't count, so its id stays in the set and is reported.
  for (const [id, text] of ALL_TABLES.shuoming_603?.data ?? []) if (text) ids.delete(String(id));
  expect([...ids]).toEqual([]);
});
