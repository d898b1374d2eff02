import { mergeRows } from './mergeRows';
import type { TableRows } from './Tables';

const givers = import.meta.glob<TableRows>('/src/**/*.tables.ts', { eager: true, import: 'default' });

/** What all features give, for the build, the zone and tests; the client itself reads the files of the build. */
export const ALL_TABLES = mergeRows(Object.values(givers));
