/*
 * Assigns drawings to the icon and background names used for law forms. Most icon entries are
 * built from the LAW_FORMS and RUNES lists, so a form or rune added there gets its icons here as
 * well, provided that its sprites exist.
 */
import { type Drawing, type PictureTable, sprite } from '@art/drawings';
import {
  AWAKENING_STONE,
  DRAW_ITEM,
  INCENSE,
  LAW_FORMS,
  MOST_RUNE_QUALITY,
  RUNES,
  runeId,
  shardOf,
} from './lawForms';

/** The face on a card: a whole one is too small in a cell. */
const faceOf = (picture: string): Drawing => ({
  cut: [92, 92],
  scale: 92 / 108,
  parts: [
    {
      drawing: sprite(`lawforms/${picture}-card`),
      at: [-46, -35],
      within: 'M11 0H97L108 11V97L97 108H11L0 97V11Z',
    },
  ],
});
const shards = LAW_FORMS.map(({ picture }, index) => [`item/${shardOf(index)}`, faceOf(picture)]);
/**
 * Qualities count from 1 while the array index starts at 0, hence the added 1. All qualities of
 * one part share the same picture.
 */
const runes = RUNES.flatMap(({ part, picture }) =>
  Array.from({ length: MOST_RUNE_QUALITY }, (_, quality) => [
    `item/${runeId(part, quality + 1)}`,
    sprite(`items/${picture}`),
  ]),
);

export default {
  icon: {
    ...Object.fromEntries([...shards, ...runes]),
    ...Object.fromEntries(
      LAW_FORMS.flatMap(({ picture, skill }, index) => [
        [`faxiang/${index + 1}`, sprite(`pieces/${picture}-tall`)],
        [`faxiang/tujian_${index + 1}`, sprite(`lawforms/${picture}-card`)],
        [`skill/${skill}`, sprite(`skills/${skill}`)],
      ]),
    ),
    [`item/${INCENSE}`]: sprite('items/incense'),
    [`item/${AWAKENING_STONE}`]: sprite('items/crystal-light'),
    [`item/${DRAW_ITEM}`]: sprite('items/talisman-violet'),
  },
  fgui: {
    'bg/faxiangBg': sprite('places/void'),
    'bg/faxiangBg1': sprite('places/void'),
    'bg/faxiangBg2': sprite('places/void'),
    'bg/faxiangBg3': sprite('places/void'),
    'bg/faxiangBg4': sprite('places/void'),
  },
} satisfies PictureTable;
