import { Clock, type Timer } from '../time/Clock';
import type { AssetFiles } from './files';

/** Also the last of many files that share a slow line begins by then, or goes back into the queue. */
const SILENCE_MS = 40_000;
/** What the page has asked for by itself mostly lies there by now. */
const AHEAD_MS = 10_000;

declare global {
  /** What the page has decoded before this code came, by whole addresses; null where that failed. */
  var decodedAhead: Map<string, Promise<ImageBitmap | null>> | undefined;
}

/**
 * Files that lie under an address of the page, which lists the names that change with their content. `lost` hears when
 * one of them can't be had.
 */
export function fetchedFiles(folder: string, lost: () => void): AssetFiles {
  const names: Readonly<Record<string, string>> = JSON.parse(
    document.querySelector('#files')?.textContent || '{}',
  );
  const address = (file: string): string => {
    const path = file.replace(/^[^?]+/, (name) => names[name] ?? name);
    return new URL(folder + path, document.baseURI).href;
  };
  /** Some servers answer with a page for what they lack: only what can be read has come. */
  const read = async <T>(file: string, take: (response: Response) => Promise<T>): Promise<T> => {
    const isRemote = file.startsWith('http');
    try {
      const response = await fetchInTime(isRemote ? file : address(file));
      if (!response.ok) throw new Error(`${response.status} ${response.statusText}: ${file}`);
      return await take(response);
    } catch (error) {
      if (!isRemote) lost();
      throw error;
    }
  };
  return {
    names: Object.keys(names),
    address,
    json: (file) => read(file, (response) => response.json()),
    isAtHand: (file) => globalThis.decodedAhead?.has(address(file)) ?? false,
    image: async (file) => {
      if (file.startsWith('data:')) return createImageBitmap(await decoded(file));
      const ahead = await takeDecoded(address(file));
      return ahead ?? read(file, async (response) => createImageBitmap(await response.blob()));
    },
  };
}

/** Gives up when nothing more comes, where the browser would wait for good: whoever wants the file asks again. */
async function fetchInTime(address: string): Promise<Response> {
  const download = new AbortController();
  let silence: Timer | null = null;
  const hear = () => {
    Clock.gInst().cancel(silence);
    silence = Clock.gInst().after(SILENCE_MS, () => download.abort());
  };
  hear();
  const response = await fetch(address, { signal: download.signal });
  const heard = new TransformStream<Uint8Array, Uint8Array>({
    transform(bytes, next) {
      hear();
      next.enqueue(bytes);
    },
    flush: () => Clock.gInst().cancel(silence),
  });
  return new Response(response.body?.pipeThrough(heard), response);
}

/**
 * Each once, as who shows a picture frees it in the end. On busy devices Chromium sometimes never hands out one that has
 * come: null then, too.
 */
async function takeDecoded(address: string): Promise<ImageBitmap | null> {
  const bitmap = globalThis.decodedAhead?.get(address);
  globalThis.decodedAhead?.delete(address);
  if (!bitmap) return null;
  const tooLate = new Promise<null>((end) => Clock.gInst().after(AHEAD_MS, () => end(null)));
  return Promise.race([bitmap, tooLate]);
}

/** Vector pictures are only understood by image elements. */
async function decoded(address: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = address;
  await image.decode();
  return image;
}
