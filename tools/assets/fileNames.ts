import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';

/** What builds leave behind for the next one. */
const LEFTOVER = /\.(txt|part)$/;
/** Sheets of pictures have such names from the first: their indexes tell them. */
const STAMPED = /\.[0-9a-f]{12}\./;

/** The files that the game asks for, each with the name that it is served under. */
export type FileNames = Readonly<Record<string, string>>;

/** Stamped names change with the content, so that a browser may keep the files for good. */
export async function fileNames(folder: string, isStamped: boolean): Promise<FileNames> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  const files = entries
    .filter((entry) => entry.isFile() && !LEFTOVER.test(entry.name) && !STAMPED.test(entry.name))
    .map(({ parentPath, name }) => `${parentPath}/${name}`.slice(folder.length + 1))
    .sort();
  const names = files.map(async (file) => {
    return [file, isStamped ? stamped(file, await readFile(`${folder}/${file}`)) : file];
  });
  return Object.fromEntries(await Promise.all(names));
}

function stamped(file: string, content: Buffer): string {
  const stamp = createHash('sha256').update(content).digest('hex').slice(0, 12);
  return file.replace(/\.\w+$/, `.${stamp}$&`);
}
