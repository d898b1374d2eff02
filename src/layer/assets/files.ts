/** Reads files of the assets' folder by their names in it. */
export interface AssetFiles {
  /** Those that bundles hold: "config/json/config0.json". */
  readonly names: readonly string[];
  json(file: string): Promise<unknown>;
  /** Only where something is drawn. Remote and inline pictures come by their whole address. */
  image?(file: string): Promise<ImageBitmap>;
  /** Where a browser finds a file by itself, as it does with fonts. */
  address?(file: string): string;
  /** Whether a picture came with the page. */
  isAtHand?(file: string): boolean;
}

let files: AssetFiles = {
  names: [],
  json: (file) => Promise.reject(new Error(`Nothing was said about where ${file} comes from`)),
};

/** Says where assets come from: the page fetches them, tests have them in memory or on disk. */
export function provideFiles(source: AssetFiles): void {
  files = source;
}

export function assetFiles(): AssetFiles {
  return files;
}
