import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { promisify } from 'node:util';

/** Tests only need the indexes; with "plans", each picture is drawn when it is first asked for. */
export type Extent = 'indexes' | 'plans' | 'all';

/** Brings pictures, fonts and tables up to date, in a process of its own that draws on all cores. */
export async function buildAssets(extent: Extent): Promise<void> {
  if (extent !== 'indexes' && !existsSync('build/assets/pictures/index.json'))
    console.log('Cutting fonts and planning pictures, once: this takes some seconds.');
  const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
  await promisify(execFile)(process.execPath, ['tools/dev/run.js', 'tools/assets/build.ts', extent], { env });
}
