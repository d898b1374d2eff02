import { type PictureTable, sprite } from '@art/drawings';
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

const shards = LAW_FORMS.slice(1).map(({ picture }, index) => [
  `item/${shardOf(index + 1)}`,
  sprite(`lawforms/${picture}-card`),
]);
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
