import { emoji, glyph, type PictureTable, sprite, stack } from '@art/drawings';

const mark = (icon: string) => stack(sprite('battle-mark-gain'), glyph(icon, { size: 20 }));

export default {
  '': {
    'camp-any': mark('yin-yang'),
    'cell-counter': mark('crossed-swords'),
    'cell-limited': mark('hourglass'),
    'cell-odds': mark('dice-six-faces-five'),
    'cell-first': emoji('1st-place-medal', { size: 36 }),
    'attribute-life': glyph('hearts', { on: 'paper' }),
    'attribute-attack': glyph('broadsword', { on: 'paper' }),
    'attribute-armour': glyph('shield', { on: 'paper' }),
    'attribute-ward': glyph('magic-shield', { on: 'paper' }),
  },
  icon: {
    'item/3': emoji('sparkles'),
    'item/4': emoji('gem-stone'),
    'item/5': emoji('coin'),
    'item/1001': emoji('peach'),
    'item/1002': emoji('phoenix-bird'),
    'item/1003': emoji('honey-pot'),
    'item/1004': emoji('crystal-ball'),
    'item/2001': emoji('crossed-swords'),
    'fabao/1': emoji('red-paper-lantern'),
    'equipmarkers/3': mark('fire-silhouette'),
    'equipmarkers/6': mark('lotus-flower'),
  },
} satisfies PictureTable;
