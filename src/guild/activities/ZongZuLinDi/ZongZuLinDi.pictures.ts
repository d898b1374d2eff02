/*
 * Maps the icon and background names of the territories to drawings.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { headOf } from '@/ui/figures/beasts/headOf';
import { LingdiType } from './LingdiType';

/**
 * The land keys are built from the enum's numbers and end as the names `ComZongZuLinDiItem1` asks
 * for, such as `zongzuLindi_1`.
 */
export default {
  icon: {
    [`zongzu/zongzuLindi_${LingdiType.gaoji}`]: sprite('pieces/land-high'),
    [`zongzu/zongzuLindi_${LingdiType.zhongji}`]: sprite('pieces/land-middle'),
    [`zongzu/zongzuLindi_${LingdiType.zhuanshu}`]: sprite('pieces/land-own'),
    'head/taowu': headOf('taowu'),
    'head/xiezhi': headOf('xiezhi'),
    'head/yutu': headOf('yutu'),
  },
  fgui: { 'bg/ZongZuLingdiBg': sprite('places/land'), 'bg/ZongZuLingdiNoOpenBg': sprite('places/land') },
} satisfies PictureTable;
