/** A piece of a coded text: text to draw, or a code with its value. */
export type Piece = { readonly text: string } | { readonly code: string; readonly value: string };

/** Codes with a value, which the same code ends, and the most characters that it may have. */
const VALUES = { s: 3, f: 10, i: 20, p: 16, k: 20 };
const WITH_VALUE = Object.entries(VALUES).map(([code, most]) => `\\\\(${code})(.{0,${most}}?)\\\\${code}`);
const COLOR = '\\\\(c)([\\da-fA-F]{3}|[\\da-fA-F]{6})\\\\c';
const CODE = new RegExp([...WITH_VALUE, COLOR, '\\\\([ntbdu0])', '\\n', '\\t'].join('|'), 'gs');

/** Splits a text at its codes. What is no whole code is text. */
export function piecesOf(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of text.matchAll(CODE)) {
    const [whole, ...groups] = match;
    const [code = whole === '\n' ? 'n' : 't', value = ''] = groups.filter((group) => group !== undefined);
    pieces.push({ text: text.slice(end, match.index) }, { code, value });
    end = match.index + whole.length;
  }
  pieces.push({ text: text.slice(end) });
  return pieces.filter((piece) => 'code' in piece || piece.text);
}
