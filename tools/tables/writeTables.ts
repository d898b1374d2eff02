import { mkdir } from 'node:fs/promises';
import { ALL_TABLES } from '@/tables/allTables';
import { writeWhole } from '../assets/writeWhole';

/** Writes the tables where the bundle "config" has them. */
export async function writeTables(assets: string): Promise<void> {
  const folder = `${assets}/config/json`;
  await mkdir(folder, { recursive: true });
  await writeWhole(`${folder}/config0.json`, JSON.stringify(ALL_TABLES));
}
