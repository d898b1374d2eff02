/*
 * Checks how bracket markup becomes the backslash codes that the rich text layout reads, and how
 * the same parser strips it when `parse` gets true.
 */
import { expect, test } from 'vitest';
import { escapeMarkup } from '@/layer/text/markup';
import { HtmlUtil } from './HtmlUtil';
import { UBBParserEx } from './UBBParserEx';

// Every closed tag but `img` ends in its own `\0`; `img` puts one right after its icon. Unknown or
// incomplete tags stay as text, and a `url` without a value takes its text as target.
test.each([
  ['[COLOR=#00FF00]x[/color]', '\\c00FF00\\cx\\0', 'x'],
  ['[b][size=30]a[/size][/b] [d]b[/d]', '\\b\\s30\\sa\\0\\0 \\db\\0', 'a b'],
  ['[url]go[/url]', '\\kgo\\kgo\\0', 'go'],
  ['[url=7]go[/url]', '\\k7\\kgo\\0', 'go'],
  ['[img]a\\[1]/b[/img]c', '\\ia[1]/b\\i\\0c', 'c'],
  ['[img]a', 'a', 'a'],
  ['[i] [color] \\[b] \\n [b', '[i] [color] [b] \\n [b', '[i] [color] [b] \\n [b'],
])('turns %s into codes', (markup, codes, removed) => {
  const parser = new UBBParserEx();
  expect([parser.parse(markup), parser.parse(markup, true)]).toEqual([codes, removed]);
});

test('links take the underline and the colour that the parser was given', () => {
  const parser = Object.assign(new UBBParserEx(), { linkUnderline: true, linkColor: '#ff0000' });
  expect(parser.parse('[url=1]a[/url]')).toBe('\\k1\\k\\u\\cff0000\\ca\\0');
});

test.each(['a[', '\\', '\\cf00\\c[b]'])('outside text closes and opens nothing: %s', (outside) => {
  const codes = new UBBParserEx().parse(HtmlUtil.font(escapeMarkup(outside), '#ff0000'));
  expect(codes.replaceAll('\u200b', '')).toBe(`\\cff0000\\c${outside}\\0`);
});
