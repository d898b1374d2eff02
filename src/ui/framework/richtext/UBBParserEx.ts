const RESET = '\\0';
/** Up to the next bracket that no backslash makes a plain one. */
const UP_TO_BRACKET = /^((?:\\\[|\\(?!\[)|[^[\\])*)\[/;

/** Turns markup in brackets into the codes of `RichTextEx`. */
export class UBBParserEx {
  linkUnderline = false;
  linkColor = '';
  #text = '';
  #readPos = 0;

  /** Gives the code for an opening tag, or null when the tag makes no sense without a value. */
  readonly #handlers = new Map<string, (value?: string) => string | null>([
    ['b', () => '\\b'],
    ['d', () => '\\d'],
    ['u', () => '\\u'],
    ['color', (value) => (value ? colorCode(value) : null)],
    ['font', (value) => (value ? `\\f${value}\\f` : null)],
    ['size', (value) => (value ? `\\s${value}\\s` : null)],
    ['img', () => this.#image()],
    ['url', (value) => this.#link(value ?? plain(this.#ahead()))],
  ]);

  /** Tags that it doesn't know stay in the text; `remove` drops those that it knows. */
  parse(text: string, remove = false): string {
    this.#text = text;
    this.#readPos = 0;
    let parsed = '';
    for (let open = text.indexOf('['); open >= 0; open = text.indexOf('[', this.#readPos)) {
      if (text[open - 1] === '\\') {
        parsed += `${text.slice(this.#readPos, open - 1)}[`;
        this.#readPos = open + 1;
        continue;
      }
      const end = text.indexOf(']', open);
      if (end < 0) break;
      parsed += text.slice(this.#readPos, open);
      this.#readPos = end + 1;
      const code = this.#convert(text.slice(open + 1, end));
      if (code === null) parsed += text.slice(open, end + 1);
      else if (!remove) parsed += code;
    }
    return parsed + text.slice(this.#readPos);
  }

  /** Null for what is no tag. */
  #convert(tag: string): string | null {
    const [, closing, name = '', value] = /^(\/?)([^=]*)(?:=(.*))?$/s.exec(tag) ?? [];
    const handler = this.#handlers.get(name.toLowerCase());
    if (!handler) return null;
    return closing ? RESET : handler(value);
  }

  #link(target: string): string {
    const underline = this.linkUnderline ? '\\u' : '';
    return `\\k${target}\\k${underline}${this.linkColor && colorCode(this.linkColor)}`;
  }

  /** The text behind the tag is the picture's path and shows no more. */
  #image(): string {
    const raw = this.#ahead();
    this.#readPos += raw.length;
    return raw && `\\i${plain(raw)}\\i`;
  }

  #ahead(): string {
    return UP_TO_BRACKET.exec(this.#text.slice(this.#readPos))?.[1] ?? '';
  }
}

function colorCode(color: string): string {
  return `\\c${color.slice(1)}\\c`;
}

function plain(text: string): string {
  return text.replaceAll('\\[', '[');
}
