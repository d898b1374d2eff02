import { DOMAdapter, ExtensionType, extensions, type GLTextureUploader, TextureSource } from 'pixi.js';
import type { Box } from '../pictures/drawPicture';

/** A canvas of letters as a texture. Only those that are new travel to the graphics card, not the whole page. */
export class LetterSource extends TextureSource<HTMLCanvasElement> {
  #latest: Box = { x: 0, y: 0, width: 0, height: 0 };
  #used = 0;
  /** One for all that travel: a new canvas takes far longer than a letter. */
  #copy = DOMAdapter.get().createCanvas().getContext('2d', {
    willReadFrequently: true,
  }) as CanvasRenderingContext2D;

  constructor(private readonly context: CanvasRenderingContext2D) {
    super({ resource: context.canvas });
    this.uploadMethodId = uploader.id;
  }

  /** Said of each letter once it is drawn. */
  add(letter: Box): void {
    this.#latest = letter;
    this.#used = Math.max(this.#used, letter.y + letter.height);
    this.update();
  }

  /** What the graphics card lacks: the latest letter, or all of them. */
  missing(isNew: boolean): Box {
    return isNew ? { x: 0, y: 0, width: this.pixelWidth, height: this.#used } : this.#latest;
  }

  /** A canvas with that part alone. Its pixels are never read: browsers that guard against fingerprints falsify those. */
  copy({ x, y, width, height }: Box): HTMLCanvasElement {
    const { canvas } = this.#copy;
    // A canvas of another size, or of the same, is blank.
    Object.assign(canvas, { width, height });
    this.#copy.drawImage(this.context.canvas, -x, -y);
    return canvas;
  }
}

const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'letters' },
  id: 'letters',
  upload(source: LetterSource, texture, gl): void {
    const { target, internalFormat, format, type } = texture;
    const { pixelWidth: width, pixelHeight: height } = source;
    const isNew = texture.width !== width;
    if (isNew) gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
    Object.assign(texture, { width, height });
    const missing = source.missing(isNew);
    gl.texSubImage2D(target, 0, missing.x, missing.y, format, type, source.copy(missing));
  },
} satisfies GLTextureUploader & { extension: object };
extensions.add(uploader);
