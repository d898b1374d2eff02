import { pathToFileURL } from 'node:url';
import { bundle } from './bundle.js';

/** Gives what a TypeScript module of this project exports. */
export async function loadModule(file) {
  const folder = await bundle({ module: file });
  globalThis.navigator ??= { userAgent: 'node' }; // The renderer's modules look at it while they load.
  return import(pathToFileURL(`${folder}/module.mjs`).href);
}
