import { Graphics, Texture } from 'pixi.js';
import { guarded } from '../guarded';
import { isShown } from '../tree/isShown';
import { NodeComponent } from '../tree/NodeComponent';
import { GlyphPages } from './GlyphPages';
import type { Ink, PlacedLetter } from './Ink';
import { TextPictures } from './TextPictures';

/** Draws a text on its node when a renderer is about to show it, and no sooner. */
export class Lettering extends NodeComponent {
  /** What there is to see of the text. */
  ink: (() => Ink) | null = null;
  #graphics: Graphics | null = null;
  #pictures = new TextPictures();
  /** The edition of the glyphs that it was last drawn from. */
  #edition = 0;

  override onLoad(): void {
    const pages = GlyphPages.gInst();
    this.node.container.onRender = () => {
      if (this.#edition !== pages.edition) this.#refresh(pages.edition);
    };
  }

  override onDestroy(): void {
    this.#graphics?.destroy();
    this.#pictures.clear();
  }

  /** There is something else to draw now. */
  change(): void {
    this.#edition = 0;
  }

  #refresh(edition: number): void {
    const { ink } = this;
    if (!ink || !isShown(this.node.container)) return;
    this.#edition = edition;
    guarded(() => this.#draw(ink()));
  }

  #draw({ letters, rim, strokes, pictures }: Ink): void {
    const { container } = this.node;
    this.#graphics ??= container.addChild(new Graphics({ roundPixels: true }));
    const graphics = this.#graphics.clear();
    if (rim) drawLetters(graphics, letters, rim.width, rim.color);
    drawLetters(graphics, letters);
    for (const { x, y, width, height, color } of strokes) {
      graphics.texture(Texture.WHITE, color, x, y, width, height);
    }
    this.#pictures.show(pictures, container, () => this.change());
  }
}

/** With a rim's width, the rims alone. */
function drawLetters(graphics: Graphics, letters: readonly PlacedLetter[], rim = 0, rimColor?: number): void {
  const pages = GlyphPages.gInst();
  for (const { text, cut, size, color, x, y } of letters) {
    const glyph = pages.sheet(cut, size, rim).get(text);
    if (!glyph) continue;
    const { texture, left, top, width, height } = glyph;
    graphics.texture(texture, rimColor ?? color, x + left, y + top, width, height);
  }
}
