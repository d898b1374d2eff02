import { Rectangle, Texture, type TextureSource } from 'pixi.js';
import { Asset } from '../assets/Asset';
import type { Loaded } from '../assets/Loadable';
import type { Atlas } from './Atlas';
import type { Box } from './drawPicture';
import { greyedTexture } from './greying';
import type { Edges, PictureEntry } from './pictureIndex';

const NO_EDGES: Edges = [0, 0, 0, 0];

/** A picture whose size is known before it is loaded, the remote ones apart. Its texture comes with its atlas. */
export class Picture extends Asset {
  /** The shadow, drawn outside of the picture's box. */
  readonly margin: Edges;
  /** The edges that keep their size, the margin included; null when all of it stretches. */
  readonly slice: Edges | null;
  #coloured: Texture | null = null;
  #greyed: Texture | null = null;

  constructor(
    id: string,
    private readonly atlas: Atlas,
    /** Without one the picture is the whole atlas. */
    private readonly entry: Omit<PictureEntry, 'atlas'> | null,
  ) {
    super(id);
    this.margin = entry?.margin ?? NO_EDGES;
    this.slice = entry?.slice ?? null;
  }

  /** The box that the picture fills by nature, its shadow apart. */
  get width(): number {
    return this.#size[0] - this.margin[0] - this.margin[2];
  }

  get height(): number {
    return this.#size[1] - this.margin[1] - this.margin[3];
  }

  get valid(): boolean {
    return this.atlas.loaded;
  }

  /** Null until it is loaded, and always where nothing is drawn. Who shows it holds a reference. */
  get texture(): Texture | null {
    const { source } = this.atlas;
    if (!source) return null;
    if (this.#coloured?.source !== source) {
      this.#coloured = this.#cut(source);
      this.#greyed = null;
    }
    return this.#coloured;
  }

  /** The same without its colours; drawn in one batch with coloured ones. */
  get greyedTexture(): Texture | null {
    const coloured = this.texture;
    if (coloured) this.#greyed ??= greyedTexture(coloured);
    return coloured && this.#greyed;
  }

  /** A part of one that is drawn up to its edges. */
  part({ x, y, width, height }: Box): Picture {
    const { scale } = this.atlas;
    const [left, top] = this.entry?.frame ?? [0, 0];
    const frame = [left + x * scale, top + y * scale, width * scale, height * scale] as const;
    return new Picture(`${this.id}/${frame}`, this.atlas, { size: [width, height], frame });
  }

  load(done: Loaded<this>): void {
    this.atlas.load((error) => done(error, error ? null : this));
  }

  override addRef(): void {
    super.addRef();
    this.atlas.hold(this);
  }

  protected free(): void {
    this.atlas.free(this);
  }

  get #size(): readonly [number, number] {
    const { source } = this.atlas;
    return this.entry?.size ?? [source?.width ?? 0, source?.height ?? 0];
  }

  #cut(source: TextureSource): Texture {
    if (!this.entry) return new Texture({ source });
    const { frame, size, trim } = this.entry;
    const { scale } = this.atlas;
    const [x, y, width, height] = frame;
    return new Texture({
      source,
      frame: new Rectangle(x / scale, y / scale, width / scale, height / scale),
      orig: new Rectangle(0, 0, ...size),
      trim: trim && new Rectangle(...trim, width / scale, height / scale),
    });
  }
}
