import type { AssetFiles } from './files';

declare global {
  /** What the page has decoded before this code came, by whole addresses; null where that failed. */
  var decodedAhead: Map<string, Promise<ImageBitmap | null>> | undefined;
}

/** Files that lie under an address of the page. */
export function fetchedFiles(folder: string): AssetFiles {
  const read = async (file: string): Promise<Response> => {
    const response = await fetch(isWhole(file) ? file : folder + file);
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}: ${file}`);
    return response;
  };
  return {
    json: async (file) => (await read(file)).json(),
    isAtHand: (file) => globalThis.decodedAhead?.has(addressOf(folder + file)) ?? false,
    image: async (file) =>
      (await takeDecoded(addressOf(folder + file))) ??
      createImageBitmap(await (file.startsWith('data:') ? decoded(file) : (await read(file)).blob())),
  };
}

/** Each once, as who shows a picture frees it in the end. */
async function takeDecoded(address: string): Promise<ImageBitmap | null> {
  const bitmap = globalThis.decodedAhead?.get(address);
  globalThis.decodedAhead?.delete(address);
  return bitmap ?? null;
}

const addressOf = (file: string): string => new URL(file, document.baseURI).href;

/** Vector pictures are only understood by image elements. */
async function decoded(address: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = address;
  await image.decode();
  return image;
}

function isWhole(address: string): boolean {
  return /^(https?|data):/.test(address);
}
