/** Widths in design units: left, top, right, bottom. */
export type Edges = readonly [left: number, top: number, right: number, bottom: number];

/** An image file that holds one picture or many. */
export interface AtlasEntry {
  /** Its name in the folder of the index. */
  readonly file: string;
  /** Pixels of the file for each unit of the design. */
  readonly scale: number;
}

export interface PictureEntry {
  /** Place of the atlas in the index's list. */
  readonly atlas: number;
  /** The whole picture in design units, its transparent rim and its shadow included. */
  readonly size: readonly [width: number, height: number];
  /** What is drawn of it, in pixels of the atlas. */
  readonly frame: readonly [x: number, y: number, width: number, height: number];
  /** Where the frame lies in the picture, in design units, when a transparent rim was cut off. */
  readonly trim?: readonly [x: number, y: number];
  /** The edges that keep their size when the picture is stretched, the shadow included. */
  readonly slice?: Edges;
  /** The shadow around the picture, drawn outside of the box that it fills. */
  readonly margin?: Edges;
}

/** What the build writes into `pictures/index.json` for the first screens, and into `more.json` for all others. */
export interface PictureIndex {
  readonly atlases: readonly AtlasEntry[];
  /** By bundle, then by path. The toolkit's own sprites stand under the bundle "". */
  readonly pictures: Readonly<Record<string, Readonly<Record<string, PictureEntry>>>>;
}
