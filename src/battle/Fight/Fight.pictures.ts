/*
 * Builds the picture table of battles: the signs and digits of the number fonts, the icons of
 * buffs and the words that float over units. Icons are keyed by buff id and words by their name,
 * as the buff and float tables refer to them.
 */
import { type Drawing, glyph, type PictureTable, sprite, stack } from '@art/drawings';
import { BUFFS } from './buffs';
import { FLOAT_WORDS } from './floatWords';
import { FloatFont } from './NFightFloatConst';

/** How the signs of each font begin. */
const SIGNS = {
  [FloatFont.Damage]: 'n',
  [FloatFont.Critical]: 'c',
  [FloatFont.Cure]: 'h',
  [FloatFont.Shield]: 's',
};

/**
 * Twelve pictures for each font: for damage, the digit 7 is drawn by `battle/n7` and the minus by
 * `battle/n-minus`.
 */
const fonts = Object.entries(SIGNS).flatMap(([font, sign]) => [
  [`Fight/${font}/-`, sprite(`battle/${sign}-minus`)],
  [`Fight/${font}/+`, sprite(`battle/${sign}-plus`)],
  ...Array.from({ length: 10 }, (_, digit) => [`Fight/${font}/${digit}`, sprite(`battle/${sign}${digit}`)]),
]) as [string, Drawing][];

export default {
  '': { ...Object.fromEntries(fonts), 'battle/swords': glyph('crossed-swords', { size: 44 }) },
  icon: {
    ...Object.fromEntries(
      BUFFS.map(({ id, icon, isGood }) => [
        `buff/${id}`,
        stack(sprite(isGood ? 'battle/mark-gain' : 'battle/mark-loss'), glyph(icon, { size: 18 })),
      ]),
    ),
    ...Object.fromEntries(FLOAT_WORDS.map(({ word }) => [`fight_word/${word}`, sprite(`battle/w-${word}`)])),
  },
} satisfies PictureTable;
