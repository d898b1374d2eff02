import type { AssetFiles } from './files';

/** Files that lie under an address of the page. */
export function fetchedFiles(folder: string): AssetFiles {
  const read = async (file: string): Promise<Response> => {
    const response = await fetch(isWhole(file) ? file : folder + file);
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}: ${file}`);
    return response;
  };
  return {
    json: async (file) => (await read(file)).json(),
    image: async (file) => createImageBitmap(await (await read(file)).blob()),
  };
}

function isWhole(address: string): boolean {
  return /^(https?|data):/.test(address);
}
