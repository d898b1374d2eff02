import { execFile } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { promisify } from 'node:util';

/** Builds pictures, fonts and tables in a process of their own, which draws on all cores. Tests only need the indexes. */
export async function buildAssets(what: 'all' | 'indexes'): Promise<void> {
  const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
  await promisify(execFile)(process.execPath, ['tools/dev/run.js', 'tools/assets/build.ts', what], { env });
}
