/*
 * Maps picture names to drawings for the three draw events. The main button icons are keyed by
 * system id, matching the icon column in the tables.
 */
import { glyph, type PictureTable, sprite, thing } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  '': { 'function-past': glyph('calendar') },
  icon: {
    [`mainBtn/${UIConstEnum.FiveQianChou}`]: thing('pieces/card-back'),
    [`mainBtn/${UIConstEnum.TianMingQianChou}`]: sprite('items/talisman-violet'),
    [`mainBtn/${UIConstEnum.FuYunQianChou}`]: sprite('items/talisman-yellow'),
  },
  fgui: { 'bg/qianchouBg': sprite('places/tower-sky') },
} satisfies PictureTable;
