import { mkdir } from 'node:fs/promises';
import { packages } from '@/packages';
import { writeWhole } from '../assets/writeWhole';

/** Packages that a newcomer sees at once: they don't wait for all others. */
const ARRIVAL = ['Common', 'Fight', 'Guide', 'Modelwar', 'Task', 'ZhuxianGuaji'];

/** Writes the layouts as `LayoutFiles` reads them. */
export async function writeLayouts(folder: string): Promise<void> {
  await mkdir(folder, { recursive: true });
  const write = (file: string, isWanted: (name: string) => boolean) => {
    const wanted = Object.entries(packages).filter(([name]) => isWanted(name));
    return writeWhole(`${folder}/${file}.json`, JSON.stringify(Object.fromEntries(wanted)));
  };
  await write('arrival', (name) => ARRIVAL.includes(name));
  await write('more', (name) => !ARRIVAL.includes(name));
}
