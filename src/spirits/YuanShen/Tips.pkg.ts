/*
 * Lays out the tooltip of a spirit and the rows of its star list. The page of stateCtrl decides
 * whether the buttons for changing and raising appear: they do for a worn or owned spirit, not for
 * one that is merely shown. Each row has a stateCtrl of its own, with other pages.
 */
import { image, layout, list, listOf, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { TipsComp1 } from '@/ui/widgets/tooltips/TipsComp1';
import type { YuanShenCom } from './slots/YuanShenCom';
import type { YuanShenTipsItem as Star } from './tips/YuanShenTipsItem';

/**
 * Two of these and the gap of 40 take 520 of the group's 640.
 */
const button = { size: [240, 72] } as const;

/** What a spirit does with each of its stars. */
export const YuanShenTips = layout({
  size: [712, 600],
  controllers: { stateCtrl: ['worn', 'owned', 'shown'] },
  children: {
    paper: image('tips', { fill: 0 }),
    tipComp: use<TipsComp1>('Tips/TipsComp1', { at: [36, 32] }),
    comp: use<YuanShenCom>('Common/YuanShenCom', { at: [36, 40] }),
    typeImg: loader({ at: [168, 44], size: [40, 40] }),
    nameLb: text({ ...look.itemName, at: [216, 44], size: [440, 40] }),
    desLb: text({ ...look.body, at: [168, 100], size: [488, 40] }),
    list: list<Star>('Tips/YuanShenTipsItem', {
      at: [36, 176],
      size: [640, 330],
      rows: 'down',
      gap: 10,
      selection: 'none',
    }),
    btnGroup: listOf(
      {
        left: 36,
        bottom: 24,
        size: [640, 88],
        rows: 'across',
        align: 'middle',
        gap: 40,
        selection: 'none',
        opaque: false,
        show: { stateCtrl: ['worn', 'owned'] },
      },
      {
        changeBt: use<ComBtn1>('Common/ComBtn1', { ...button, title: '更换' }),
        upStarBt: use<ComBtn0>('Common/ComBtn0', { ...button, title: '升星' }),
      },
    ),
  },
});

/**
 * A reached star gets the lit mark and full text, one ahead a dull mark and faded text. Six rows
 * of 44 with gaps of 10 take 314 of the list's 330; a seventh would not fit without scrolling.
 */
export const YuanShenTipsItem = layout({
  size: [640, 44],
  controllers: { stateCtrl: ['ahead', 'reached'] },
  children: {
    mark: image('star-off', {
      at: [8, 4],
      size: [32, 32],
      when: { stateCtrl: { reached: { sprite: 'star' } } },
    }),
    desLb: text({
      ...look.body,
      markup: true,
      left: 52,
      right: 8,
      top: 4,
      alpha: 0.6,
      when: { stateCtrl: { reached: { alpha: 1 } } },
    }),
  },
});
