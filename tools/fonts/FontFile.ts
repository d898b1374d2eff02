/** A TrueType font, as far as the widths of its letters need it. Numbers are those of the file format. */
export class FontFile {
  #tables = new Map<string, number>();

  constructor(private readonly bytes: Buffer) {
    const count = bytes.readUInt16BE(4);
    for (let entry = 12; entry < 12 + count * 16; entry += 16) {
      this.#tables.set(bytes.toString('latin1', entry, entry + 4), bytes.readUInt32BE(entry + 8));
    }
  }

  /** Widths in thousandths of the font's size, of all letters that don't take exactly a thousand. */
  widths(): Record<string, number> {
    const em = this.bytes.readUInt16BE(this.#table('head') + 18);
    const widths: Record<string, number> = {};
    for (const [letter, glyph] of this.#glyphs()) {
      const width = Math.round((this.#advance(glyph) * 1000) / em);
      if (width !== 1000) widths[letter] = width;
    }
    return widths;
  }

  #advance(glyph: number): number {
    const listed = this.bytes.readUInt16BE(this.#table('hhea') + 34);
    return this.bytes.readUInt16BE(this.#table('hmtx') + 4 * Math.min(glyph, listed - 1));
  }

  /** Letters with the numbers of their glyphs: stretches of letters, each with a shift or a list. */
  *#glyphs(): Iterable<[letter: string, glyph: number]> {
    const map = this.#letterMap();
    const size = this.bytes.readUInt16BE(map + 6);
    for (let stretch = 0; stretch < size; stretch += 2) {
      const [last, first, shift, list] = [14, 16 + size, 16 + 2 * size, 16 + 3 * size].map(
        (column) => map + column + stretch,
      ) as [number, number, number, number];
      const start = this.bytes.readUInt16BE(first);
      const offset = this.bytes.readUInt16BE(list);
      for (let code = start; code <= this.bytes.readUInt16BE(last) && code < 0xffff; code++) {
        const listed = offset ? this.bytes.readUInt16BE(list + offset + 2 * (code - start)) : code;
        const glyph = (listed + this.bytes.readUInt16BE(shift)) & 0xffff;
        if (listed && glyph) yield [String.fromCharCode(code), glyph];
      }
    }
  }

  /** The map in format 4, which every font for the web has. */
  #letterMap(): number {
    const table = this.#table('cmap');
    for (let entry = table + 8; ; entry += 8) {
      const map = table + this.bytes.readUInt32BE(entry);
      if (this.bytes.readUInt16BE(map) === 4) return map;
    }
  }

  #table(name: string): number {
    const start = this.#tables.get(name);
    if (start === undefined) throw new Error(`The font has no table ${name}`);
    return start;
  }
}
