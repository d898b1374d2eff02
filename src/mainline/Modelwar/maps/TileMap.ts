export interface Point {
  readonly x: number;
  readonly y: number;
}

/** A part of a map: what its corners enclose, or the whole rectangle. */
export interface Area extends Point {
  readonly width: number;
  readonly height: number;
  readonly corners?: readonly Point[];
}

/** A map as it is loaded: a grid of tiles, and named places in its pixels. */
export interface TileMapFile {
  /** The side of a tile, in pixels. */
  readonly tile: number;
  /** By layer, row by row: what isn't 0 is a tile. */
  readonly layers: Readonly<Record<string, readonly (readonly number[])[]>>;
  readonly points: Readonly<Record<string, Readonly<Record<string, Point>>>>;
  readonly areas?: Readonly<Record<string, Readonly<Record<string, Area>>>>;
}

/** How many tiles a map is wide and high, what lies where, and how large it is in pixels. */
export class TileMap {
  readonly columns: number;
  readonly rows: number;

  constructor(private readonly file: TileMapFile) {
    const [layer = []] = Object.values(file.layers);
    this.rows = layer.length;
    this.columns = layer[0]?.length ?? 0;
  }

  get width(): number {
    return this.columns * this.file.tile;
  }

  get height(): number {
    return this.rows * this.file.tile;
  }

  tileAt(layer: string, column: number, row: number): number {
    return this.file.layers[layer]?.[row]?.[column] ?? 0;
  }

  point(group: string, name: string): Point | null {
    return this.file.points[group]?.[name] ?? null;
  }

  area(group: string, name: string): Area | null {
    return this.file.areas?.[group]?.[name] ?? null;
  }
}
