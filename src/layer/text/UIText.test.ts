/*
 * Checks how texts are measured, broken into lines, filled with variables and coloured, from
 * markup to ink, without a renderer. Made-up letter widths keep the sums simple: at size 20 a
 * listed letter takes 10 and an ideograph 20. Lines can't be read directly, so the tests ask which
 * link lies at a place.
 */
import { beforeEach, expect, test } from 'vitest';
import { UIEvent } from '../events/UIEvent';
import { construct } from '../layout/construct';
import { layout } from '../layout/layout';
import { text } from '../layout/parts';
import { Pictures } from '../pictures/Pictures';
import { dropRun } from '../run';
import { UIComponent } from '../tree/UIComponent';
import { FontWidths } from './FontWidths';
import { inkOf } from './inkOf';
import { lettersOf } from './lettersOf';
import { parseMarkup } from './parseMarkup';
import { PLAIN } from './TextStyle';
import { type TextOptions, UIText } from './UIText';

const SIZE = 20;
const LATIN = Object.fromEntries(
  [...'abcdefghijklmnopqrstuvwxyz0123456789 .'].map((letter) => [letter, 500]),
);

/**
 * Without a width, spreading 0 adds nothing, so no size reaches the set-up and the text takes the
 * room it needs.
 */
function makeText(options: TextOptions, width = 0, height = 0): UIText {
  const text = new UIText();
  text._setUp({
    fontSize: SIZE,
    lineHeight: 30,
    markup: true,
    ...options,
    ...(width && { size: [width, height] }),
  });
  text.setSize(width || text.width, height || text.height);
  return text;
}

/** The lines as they stand, found by asking for the link at each place. */
function linesOf(source: string, width: number): string[] {
  // Each letter's link is its index, not the letter itself, so that equal letters stay apart in
  // the set.
  const letters = [...source];
  const text = makeText(
    { grow: 'height', text: letters.map((l, i) => `[url=${i}]${l}[/url]`).join('') },
    width,
  );
  return Array.from({ length: text.height / 30 }, (_, line) => {
    const links = new Set<string | null>();
    // Goes one letter beyond the width, so that a letter sticking out would show up in the result.
    for (let x = 0; x < width + SIZE; x++) links.add(text._linkAt(x, line * 30 + 15));
    return [...links].map((link) => (link === null ? '' : letters[Number(link)])).join('');
  });
}

beforeEach(() => {
  dropRun();
  FontWidths.provide({ text: LATIN });
});

test('the size is right in the call that sets the text', () => {
  const text = makeText({ text: '山海 abc' });
  expect([text.width, text.height]).toEqual([80, 30]);
  const widths: number[] = [];
  text.on(UIEvent.SIZE_CHANGED, () => widths.push(text.width));
  text.text = 12;
  text.text = 'a[size=40]山[/size]<br/>b';
  text.fontSize = 10;
  // "12" takes 20; then 10 + 40 make 50, and at font size 10 the small letter takes 5 while the
  // marked one keeps its 40.
  expect(widths).toEqual([20, 50, 45]);
  // The plain line is 30 high, the one with the letter of size 40 is 1.4 times that, 56.
  expect(text.height).toBe(86);
});

// At 60 three ideographs fit, yet 玄 goes down with the comma, which may not start a line, and 「
// goes down although it would still fit, as it may not end one.
test.each([
  ['between ideographs', '天地玄黄宇', 60, ['天地玄', '黄宇']],
  ['between words, with the blank left behind', 'abc defg hi', 60, ['abc ', 'defg ', 'hi']],
  ['a word that is too long anywhere', 'abcdefgh', 40, ['abcd', 'efgh']],
  ['not before a closing sign', '天地玄，黄', 60, ['天地', '玄，黄']],
  ['not after an opening sign', '天地「玄」', 60, ['天地', '「玄」']],
])('breaks %s', (_, source, width, lines) => {
  expect(linesOf(source, width)).toEqual(lines);
});

test('pieces that belong together move to the next line together', () => {
  const text = makeText(
    { grow: 'height', text: '天地<nobr>[url=1]【玄[color=#ff0000]黄[/color]】[/url]</nobr>' },
    80,
  );
  // Without the nobr, 【玄 would fill the first line up to 80 and the place at 70 would have the
  // link. The colour inside doesn't part the group.
  expect([text._linkAt(70, 15), text._linkAt(5, 45), text._linkAt(75, 45)]).toEqual([null, '1', '1']);
});

test('a fixed box keeps its size: one line shrinks to fit, where two have room it breaks', () => {
  // Eight letters need 160: a box 30 high has room for one line, which shrinks to 80, and one 60
  // high for two lines of four.
  const text = makeText({ text: '天地玄黄宇宙洪荒' }, 80, 30);
  expect([text.width, text.height, text.textWidth, text.textHeight]).toEqual([80, 30, 80, 30]);
  text.height = 60;
  expect([text.textWidth, text.textHeight]).toEqual([80, 60]);
});

test('a text that grows to the side breaks at its greatest width', () => {
  const sizes = ['天地', '天地玄黄宇'].map((words) => {
    const { width, height } = makeText({ text: words, maxWidth: 80 });
    return [width, height];
  });
  expect(sizes).toEqual([
    [40, 30],
    [80, 60],
  ]);
});

test('a text that grows stays where its layout hangs it', () => {
  const Panel = layout({
    size: [400, 100],
    children: { middle: text({ centerX: 0, fontSize: SIZE }), corner: text({ right: 10, fontSize: SIZE }) },
  });
  const panel = construct(new UIComponent(), Panel);
  const xOf = (name: string) => {
    const child = panel.getChild(name) as UIText;
    child.text = '天地玄黄';
    return child.x;
  };
  // The new text is 80 wide: (400 - 80) / 2 = 160 for the centred one, 400 - 10 - 80 = 310 for the
  // one on the right.
  expect([xOf('middle'), xOf('corner')]).toEqual([160, 310]);
});

test('variables are filled one by one, literally, and stay for the next text', () => {
  const text = makeText({ text: '{name}: {num}/{most}' });
  // A plain string replacement would read $& as the match, and filling the result again would
  // replace the {num} inside this value.
  text.setVar('name', '$& {num}');
  text.setVar('num', 3);
  expect(text._plainText).toBe('$& {num}: 3/{most}');
  // Markup is on here, yet a value's brackets show as letters: what a variable holds can't change
  // the look.
  text.setVar('name', '[b]');
  expect(text._plainText).toBe('[b]: 3/{most}');
  text.text = '还剩{num}';
  expect([text.text, text._plainText]).toEqual(['还剩{num}', '还剩3']);
});

test('without markup all is shown as it was written', () => {
  const name = '[b]<u>\\[u]';
  // An undefined markup overrides the default of makeText and turns it off. With markup on, the
  // backslash makes the bracket after it a plain letter.
  expect(
    [makeText({ text: name, markup: undefined }), makeText({ text: name })].map((text) => text._plainText),
  ).toEqual([name, '[u]']);
});

test('pieces show as they are, until a text is set', () => {
  const text = makeText({ text: '[u]a[/u]' });
  text.setRuns([{ text: '[u]a[/u]', marks: {} }]);
  // Five signs without a listed width take 20 each, and the letters u, a and u take 10 each.
  expect([text._plainText, text.width]).toEqual(['[u]a[/u]', 130]);
  // The same string as before must still be parsed, since the pieces set in between had replaced
  // what is shown.
  text.text = '[u]a[/u]';
  expect([text._plainText, text.width]).toEqual(['a', 10]);
});

test('pictures stand among letters and make up fonts, by their natural shape', () => {
  const picture = { atlas: 0, size: [30, 40], frame: [0, 0, 30, 40] } as const;
  Pictures.gInst().use({
    atlases: [{ file: 'a.png', scale: 1 }],
    pictures: { '': { 'Damage/1': picture, coin: picture } },
  });
  // A picture of 30 by 40 is 15 wide at size 20; x has no picture and takes no room.
  expect(makeText({ font: 'Damage', text: '1x1' }).width).toBe(30);
  // Spacing counts only between letters: 3 * 15 - 2 * 6 = 33.
  expect(makeText({ font: 'Damage', text: '111', letterSpacing: -6 }).width).toBe(33);
  const text = makeText({ text: '得<img src="coin"/>5<img src="none"/>' });
  // 20 + 30 + 10, and nothing for the picture that doesn't exist. The coin's 40 makes the line
  // higher than its 30.
  expect([text.width, text.height]).toEqual([60, 40]);
});

test.each([
  ['[url=1]a[/url]', 0xc89b4a],
  ['[u][url=1]a[/url][/u]', 0xc89b4a],
  ['[color=#ff0000][url=1]a[/url][/color]', undefined],
  ['[color=#ff0000][u][url=1]a[/url][/u][/color]', 0xff0000],
  ['[u]a[/u]', 0x000000],
])('the line under %s has the colour %i', (source, color) => {
  // A colour from markup takes the link's own line away; an explicit u brings one back in the
  // colour of the letters.
  const letters = lettersOf(parseMarkup(source), { ...PLAIN, linkLine: '#c89b4a' });
  expect(letters.map(({ look }) => look.underline)).toEqual([color]);
});

test('emoji keep their own colours', () => {
  const letters = lettersOf([{ text: '月🔥❤️1', marks: {} }], { ...PLAIN, color: '#384f45' });
  const line = { letters, base: 20, height: 30, width: 100 };
  const { letters: inked } = inkOf([{ line, x: 0, y: 0 }], null, false);
  // White as a tint leaves a picture's colours alone. The heart and its variation selector are one
  // letter, and the digit keeps the text's colour although Unicode counts digits among emoji.
  expect(inked.map(({ color }) => color)).toEqual([0x384f45, 0xffffff, 0xffffff, 0x384f45]);
});

test('a disposed text bears everything', () => {
  const text = makeText({ text: 'abc' });
  text.dispose();
  text.text = 'abcd';
  // Not a colour that can be read, so this also shows that the setter doesn't throw over it after
  // disposal.
  text.color = 'no colour';
  expect(text.text).toBe('abcd');
});
