import { Color } from 'pixi.js';
import { UIRoot } from '../stage/UIRoot';
import { cssFont, cutOf } from './fonts';
import type { UIInput } from './UIInput';

/** By this keyboards of iPhones part the syllables of a word that is being composed. */
const SYLLABLE_SPACE = '\u2006';
/** The code of a key that still belongs to a word, though in Safari its composition is over by then. */
const COMPOSING = 229;

const BARE = {
  position: 'fixed',
  margin: '0',
  padding: '0',
  border: 'none',
  outline: 'none',
  resize: 'none',
  background: 'transparent',
};

/** The page's own input, laid over a text while it is edited, so that every way of typing works. */
export class PageField {
  readonly #element: HTMLInputElement | HTMLTextAreaElement;
  /** A word is half composed: it doesn't count yet. */
  #composing = false;
  #hidden = false;

  constructor(
    private readonly input: UIInput,
    private readonly canvas: HTMLCanvasElement,
    private readonly ended: () => void,
  ) {
    this.#element = document.createElement(input._isOneLine ? 'input' : 'textarea');
    this.#element.placeholder = input.hint;
    this.#element.inputMode = input._digits ? 'numeric' : '';
    this.#element.autocapitalize = 'off';
    this.#element.setAttribute('autocorrect', 'off');
    this.#listen();
    this.follow();
    document.body.append(this.#element);
    this.#element.focus();
    if (input._digits) this.#element.select();
    input.node.container.renderable = false;
  }

  /** Stays over the text, wherever that moves, and shows what code has set. */
  follow(): void {
    const { input } = this;
    const scale = this.canvas.clientWidth / UIRoot.gInst().view.width;
    const { x, y } = input.toRoot({ x: 0, y: 0 });
    this.#rise((y + input.height / 2) * scale);
    const page = this.canvas.getBoundingClientRect();
    Object.assign(this.#element.style, BARE, {
      left: `${page.left + x * scale}px`,
      top: `${page.top + y * scale}px`,
      width: `${input.width * scale}px`,
      height: `${input.height * scale}px`,
      font: cssFont(cutOf(input.font, input.bold) ?? 'text', input.fontSize * scale),
      lineHeight: `${input._lineHeight * scale}px`,
      textAlign: input.align,
      color: new Color(input.color).toHex(),
    });
    if (!this.#composing && this.#element.value !== input.text) this.#element.value = input.text;
  }

  /** Leaves the text to the canvas, and the keyboard open. */
  hide(): void {
    const { input } = this;
    this.#hidden = true;
    this.#element.style.opacity = '0';
    if (input.disposed) return;
    // What the player sees is what he has typed, also when he taps before he has chosen the word.
    if (this.#composing) input.type(this.#typed);
    input.node.container.renderable = true;
  }

  remove(): void {
    this.#element.remove();
    // Where a keyboard pushes the page up, some apps leave it there.
    window.scrollTo(0, 0);
  }

  /**
   * Where a keyboard has shortened the page, the game moves up until the field stands in the middle of the rest. It comes
   * down as the page grows, and no sooner: a second tap is to find what the first one has.
   */
  #rise(place: number): void {
    this.canvas.style.top = `clamp(100% - ${this.canvas.clientHeight}px, 50% - ${place}px, 0px)`;
  }

  #listen(): void {
    const on = (type: string, listener: (event: KeyboardEvent) => void) =>
      this.#element.addEventListener(type, listener as EventListener);
    on('compositionstart', () => {
      this.#composing = true;
    });
    on('compositionend', () => {
      this.#composing = false;
      this.#take();
    });
    on('input', () => this.#take());
    on('blur', this.ended);
    on('keydown', ({ key, keyCode }) => {
      if (key === 'Enter' && keyCode !== COMPOSING && this.input._isOneLine) this.ended();
    });
  }

  #take(): void {
    // Browsers end the composition of a field when it goes.
    if (this.#composing || this.#hidden) return;
    this.input.type(this.#typed);
    this.follow();
  }

  get #typed(): string {
    return this.#element.value.replaceAll(SYLLABLE_SPACE, '');
  }
}
