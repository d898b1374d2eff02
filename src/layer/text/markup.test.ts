/*
 * Checks that parseMarkup splits a text into the right runs, and that what escapeMarkup has
 * treated can neither open, close nor swallow the tags around it.
 */
import { expect, test } from 'vitest';
import { escapeMarkup } from './markup';
import { parseMarkup } from './parseMarkup';

const read = (text: string) => parseMarkup(text).map(({ text, marks }) => [text, marks]);

// In the second row the tags overlap: [/url] takes the link from b, while the underline and size
// opened within it go on.
test.each([
  [
    'a[COLOR=#FF0000]b[/Color]c',
    [
      ['a', {}],
      ['b', { color: '#FF0000' }],
      ['c', {}],
    ],
  ],
  [
    '[url=week]<u>[size=30]a[/url]b</u>',
    [
      ['a', { link: 'week', underline: true, size: 30 }],
      ['b', { underline: true, size: 30 }],
    ],
  ],
  ["<link href='x'>a</link>", [['a', { link: 'x' }]]],
  [
    'a<br/>b',
    [
      ['a', {}],
      ['\n', {}],
      ['b', {}],
    ],
  ],
  ['[S12] [#12] <i> [color=red] [size=x]', [['[S12] [#12] <i> [color=red] [size=x]', {}]]],
])('reads %s', (text, runs) => {
  expect(read(text)).toEqual(runs);
});

test('reads pictures', () => {
  const [run] = parseMarkup(`<img src='ui://Chat/1' height="30" align="center" offset="5"/>`);
  expect(run?.picture).toEqual({ source: 'ui://Chat/1', height: 30, offset: 5 });
});

/**
 * A trailing backslash is the subtle one: unescaped, it would join the bracket of the following
 * [/u] into an escaped bracket, and the underline would never close.
 */
const hostile = ['[color=#ff0000]x', 'x[', 'x\\', '\\[u]', '<br/>', '[/u]', '<', '\\\\['];

test.each(hostile)('outside text changes no markup: %s', (outside) => {
  const runs = parseMarkup(`[u]${escapeMarkup(outside)}[/u]b`);
  const shown = runs.filter((run) => run.marks.underline).map((run) => run.text);
  // The invisible character that escaping puts after a backslash or < is still in the runs, so it
  // is taken out before comparing.
  expect(shown.join('').replaceAll('\u200b', '')).toBe(outside);
  expect(runs.at(-1)).toEqual({ text: 'b', marks: {} });
});
