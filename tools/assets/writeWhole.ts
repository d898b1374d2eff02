import { randomUUID } from 'node:crypto';
import { rename, writeFile } from 'node:fs/promises';

/** A file appears when it is whole: servers and tests may build the same one side by side. */
export async function writeWhole(file: string, data: string | Uint8Array): Promise<void> {
  const part = `${file}.${randomUUID()}.part`;
  await writeFile(part, data);
  await rename(part, file);
}
