/*
 * Maps the picture names that item cells and attribute lines ask for to their drawings. Layouts
 * and tables refer to these keys as plain strings, so a key changed here must change there as
 * well.
 */
import { glyph, type PictureTable, sprite, stack, thing } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';

/**
 * Lays a small glyph over one common ground, so that corner marks and equipment marks look alike.
 */
const mark = (icon: string) => stack(sprite('battle/mark-gain'), glyph(icon, { size: 20 }));
/**
 * Camps 0 and 99 share this drawing.
 */
const anyCamp = mark('yin-yang');
/**
 * Each of these four serves several keys: life stands behind Common/101, Common/201 and
 * attribute-life, and armour also behind attribute-defence. A change here shows in all of them.
 */
const life = glyph('hearts', { on: 'paper' });
const attack = glyph('broadsword', { on: 'paper' });
const armour = glyph('shield', { on: 'paper' });
const ward = glyph('magic-shield', { on: 'paper' });

/** Pictures that code asks for by number: qualities, grades, camps and attributes. */
const numbered = {
  'Common/grid0': sprite('cell0'),
  'Common/grid1': sprite('cell1'),
  'Common/grid2': sprite('cell2'),
  'Common/grid3': sprite('cell3'),
  'Common/grid4': sprite('cell4'),
  'Common/grid5': sprite('cell5'),
  'Common/grid6': sprite('cell6'),
  'Common/grid7': sprite('cell7'),
  'Common/qd1': sprite('grade1'),
  'Common/qd2': sprite('grade2'),
  'Common/qd3': sprite('grade3'),
  'Common/qd4': sprite('grade4'),
  'Common/camp0': anyCamp,
  'Common/camp1': sprite('beings/mark-fire'),
  'Common/camp2': sprite('beings/mark-water'),
  'Common/camp3': sprite('beings/mark-wood'),
  'Common/camp4': sprite('beings/mark-earth'),
  'Common/camp5': sprite('beings/mark-dark'),
  'Common/camp99': anyCamp,
  'Common/101': life,
  'Common/102': attack,
  'Common/103': armour,
  'Common/104': ward,
  'Common/201': life,
  'Common/202': attack,
  'Common/203': armour,
  'Common/204': ward,
};

/**
 * Item keys end in the icon column of the row, not in its id: the peach has id 1001 but icon
 * 10010, so its drawing is under item/10010.
 */
export default {
  '': {
    ...numbered,
    'cell-counter': mark('crossed-swords'),
    'cell-limited': mark('hourglass'),
    'cell-odds': mark('dice-six-faces-five'),
    'attribute-life': life,
    'attribute-attack': attack,
    'attribute-armour': armour,
    'attribute-ward': ward,
    'attribute-defence': armour,
    'attribute-might': glyph('crossed-swords', { on: 'paper' }),
  },
  icon: {
    'item/3': sprite('items/bamboo'),
    'item/4': sprite('items/jade'),
    'item/5': sprite('items/stone'),
    'item/10010': sprite('items/peach'),
    'item/10020': headOf('fenghuang'),
    'item/1003': sprite('items/honey'),
    'item/1004': thing('artefacts/mirror'),
    'item/2001': thing('artefacts/swords'),
    'equipmarkers/3': mark('fire-silhouette'),
    'equipmarkers/6': mark('lotus-flower'),
  },
} satisfies PictureTable;
