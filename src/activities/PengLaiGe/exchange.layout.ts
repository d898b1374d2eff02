/*
 * Lays out the exchange screen and the cell for one offer. The screen places four fixed cells
 * under a row of tabs, so a layer has room for four offers at a time.
 */
import { foot, image, layout, list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import { eventPlace } from '../container/eventPlace.layout';
import type { ComPengLaiGeItem7 as Offer } from './ComPengLaiGeItem7';

/**
 * Cells are 324 by 208. Columns at 32 and 364 leave a gap of 8 and end at 688, 32 from the right
 * edge; rows at 696 and 912 leave 8 as well.
 */
const offer = (x: number, y: number) => use<Offer>('PengLaiGe/ComPengLaiGeItem7', { at: [x, y] });

/**
 * The two texts above the cells read as one line: the first is aligned right and ends at 488, the
 * second begins at 496.
 */
export const PengLaiGeDuiHuanView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...foot({
      channel: image('track', { at: [32, 568], size: [656, 80] }),
      list_table: list<SysTab>('Common/SysTab', {
        at: [40, 568],
        size: [640, 80],
        rows: 'across',
      }),
      txt_desc1: text({ ...look.section, at: [40, 658], size: [448, 32], align: 'right' }),
      txt_desc2: text({ ...look.section, markup: true, at: [496, 658], size: [184, 32] }),
      com_item0: offer(32, 696),
      com_item1: offer(364, 696),
      com_item2: offer(32, 912),
      com_item3: offer(364, 912),
    }),
  },
});

/** Something that petals can be exchanged for. */
export const ComPengLaiGeItem7 = layout({
  size: [324, 208],
  children: {
    paper: image('row', { fill: 0 }),
    com_reward: use<GridCom>('Common/GridCom', { at: [16, 12] }),
    txt_name: text({ ...look.section, fontSize: 26, lineHeight: 36, at: [140, 26], size: [176, 36] }),
    txt_limit: text({ ...look.label, at: [140, 68], size: [176, 28] }),
    btn_cost: use<ComCostBtn2>('Common/ComCostBtn2', { at: [62, 130], size: [200, 64] }),
  },
});
