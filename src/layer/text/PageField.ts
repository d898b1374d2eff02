import { Color } from 'pixi.js';
import { UIRoot } from '../stage/UIRoot';
import { cssFont, cutOf } from './fonts';
import type { UIInput } from './UIInput';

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
    const page = this.canvas.getBoundingClientRect();
    const scale = page.width / UIRoot.gInst().view.width;
    const { x, y } = input.toRoot({ x: 0, y: 0 });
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
    if (this.#composing) input.type(this.#element.value);
    input.node.container.renderable = true;
  }

  remove(): void {
    this.#element.remove();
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
    on('keydown', ({ key }) => {
      if (key === 'Enter' && this.input._isOneLine && !this.#composing) this.ended();
    });
  }

  #take(): void {
    // Browsers end the composition of a field when it goes.
    if (this.#composing || this.#hidden) return;
    this.input.type(this.#element.value);
    this.follow();
  }
}
