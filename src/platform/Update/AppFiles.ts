/** A file of an update: what its manifest says of it, and from where it came. */
export interface UpdateFile {
  /** With its folders, within that of the update. */
  readonly name: string;
  readonly md5: string;
  readonly size: number;
  readonly address: string;
}

export type AssetEvent =
  | { readonly kind: 'manifestMissing' | 'manifestBroken' | 'upToDate' }
  | { readonly kind: 'found'; readonly bytes: number }
  | { readonly kind: 'progress'; readonly done: number; readonly total: number }
  /** With the folders that the new manifest wants searched, within that of the update. */
  | { readonly kind: 'finished'; readonly searchPaths: readonly string[] }
  | { readonly kind: 'failed' | 'error' | 'packed'; readonly message: string };

/** Downloads what has changed since a manifest was written. */
export interface AssetManager {
  onEvent: ((event: AssetEvent) => void) | null;
  /** The manifest's own files lie in the folder `root`. */
  loadManifest(manifest: string, root: string): void;
  checkUpdate(): void;
  update(): void;
  /** Downloads again what has failed. */
  retry(): void;
}

/** The files of a phone app, which it puts beside the game as "appFiles". */
export interface AppFiles {
  /** A folder that the game may write to. */
  readonly writablePath: string;
  /** Where code and assets are looked for, in this order. */
  searchPaths: readonly string[];
  /** Null when there is no such file. */
  read(path: string): string | null;
  /** Updates go into the folder, each file once it is accepted. */
  openUpdates(folder: string, accepts: (file: UpdateFile, content: Uint8Array) => boolean): AssetManager;
}
