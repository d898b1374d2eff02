/*
 * Lists the JSON files below each bundle's folder, by bundle name, and writes the lists as one
 * index.
 */
import { readdir } from 'node:fs/promises';
import { ModuleDef } from '@/core/start/ModuleDef';
import type { AssetIndex } from '@/layer/assets/Assets';
import { writeWhole } from './writeWhole';

/** Lists the files of every bundle. Runs when all of them are written. */
export async function writeIndex(assets: string): Promise<void> {
  const bundles = Object.values(ModuleDef).map(async (name) => [name, await filesOf(`${assets}/${name}`)]);
  const index: AssetIndex = Object.fromEntries(await Promise.all(bundles));
  await writeWhole(`${assets}/index.json`, JSON.stringify(index));
}

async function filesOf(folder: string): Promise<string[]> {
  // A bundle without a folder gets an empty list instead of failing the whole index.
  const names = await readdir(folder, { recursive: true }).catch(() => []);
  // Sorting makes the index independent of the order in which the file system names the files.
  return names.filter((name) => name.endsWith('.json')).sort();
}
