/*
 * Lays out the window that follows running jobs, and the row for one job in it. The window's c1
 * swaps the list for the empty tip; the button to collect has no show of its own, so it belongs to
 * both pages. Rows are virtual and fill the whole width of 656. Three of them with their gaps take
 * 3 × 196 + 2 × 12 = 612 of the list's height of 628, and more have to be scrolled to.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { YouliCheckItem as Travellers } from './YouliCheckItem';

/** Who is away, and for how long. */
export const YouliCheckView = layout({
  size: [704, 1098],
  controllers: { c1: ['list', 'empty'] },
  children: {
    sun: use('Common/Sun', { at: [142, 0], untouchable: true }),
    herald: use<SpineCom>('Common/SpineCom', { at: [340, 270], scale: 0.8, untouchable: true }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 254], size: [704, 844], title: '游历进度' }),
    list: list<Travellers>('Youli/YouliCheckItem', {
      at: [24, 338],
      size: [656, 628],
      rows: 'down',
      gap: 12,
      padding: [0, 8],
      virtual: true,
      selection: 'none',
      show: { c1: 'list' },
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', {
      at: [152, 540],
      title: '暂无异兽外出游历',
      show: { c1: 'empty' },
    }),
    getBtn: use<MainBtn>('Common/MainBtn', { at: [192, 978], size: [320, 84], title: '一键领取' }),
  },
});

/**
 * The pets end at 20 + 344 = 364, just before the button at 378. That button belongs to the page
 * for running jobs, while the reward stays on both.
 */
export const YouliCheckItem = layout({
  size: [656, 196],
  controllers: { c1: ['running', 'finished'] },
  children: {
    paper: image('row', { fill: 0 }),
    nameLB: text({ ...look.section, fontSize: 26, at: [24, 16] }),
    timeLb: text({ ...look.body, fontSize: 22, right: 24, top: 16, size: [360, 34], align: 'right' }),
    list: list<YiShouCom>('Common/YiShouCom', {
      at: [20, 66],
      size: [344, 112],
      rows: 'across',
      gap: 4,
      selection: 'none',
      opaque: false,
    }),
    addSpeedBtn: use<ComBtn1>('Common/ComBtn1', {
      at: [378, 86],
      size: [136, 72],
      title: '加速',
      show: { c1: 'running' },
    }),
    item: use<GridComStatue>('Common/GridComStatue', { right: 20, top: 66 }),
  },
});
