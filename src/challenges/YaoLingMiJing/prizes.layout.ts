import { layout, list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import { giftsByPlace } from '@/ui/widgets/parts';
import type { ZhanLingTab } from '@/ui/widgets/pass/ZhanLingTab';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import type { ComYaoLingMiJingItem0 as Box } from './ComYaoLingMiJingItem0';

export const YaoLingMiJingRewardView = layout({
  size: [720, 1000],
  children: giftsByPlace<Box>('YaoLingMiJing/ComYaoLingMiJingItem0', '秘境宝匣'),
});

export const YaoLingMiJingZhanLingView = layout({
  size: [720, 1228],
  opaque: false,
  children: {
    tab: list<ZhanLingTab>('Common/ZhanLingTab', {
      at: [104, 0],
      size: [512, 112],
      rows: 'across',
      align: 'middle',
      gap: 16,
      opaque: false,
    }),
    leftBtn: use('Common/PrevBtn', { at: [8, 12] }),
    rightBtn: use('Common/NextBtn', { at: [624, 12] }),
    comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp', { at: [0, 120] }),
    countLb: text({ ...look.body, text: '当前进度', at: [512, 428] }),
    numLb: text({ ...look.section, at: [616, 429] }),
  },
});
