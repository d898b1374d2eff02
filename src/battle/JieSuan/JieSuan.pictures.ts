/*
 * Names the drawings behind the pictures that the result pages ask for, such as the icons of the
 * replay and statistics buttons.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/**
 * Way icons are keyed by system id, so a system added to the row in `xtcs_206` needs its icon here
 * too.
 */
export default {
  '': { 'function-again': glyph('anticlockwise-rotation'), 'function-statistics': glyph('histogram') },
  fgui: { 'bg/jiesuanWinBg': sprite('stage'), 'bg/jiesuanLostBg': sprite('battle/far-night') },
  icon: {
    'sbjs/1': sprite('places/festival'),
    'sbjs/2': sprite('places/market'),
    [`wayIcon/${UIConstEnum.yishou}`]: sprite('items/peach'),
    [`wayIcon/${UIConstEnum.Equip}`]: sprite('items/sword-2'),
    [`wayIcon/${UIConstEnum.jinhua}`]: sprite('items/book-skill'),
    [`wayIcon/${UIConstEnum.fabao}`]: sprite('artefacts/gourd'),
    [`wayIcon/${UIConstEnum.zongzu_main}`]: sprite('items/token'),
  },
} satisfies PictureTable;
