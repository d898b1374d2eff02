/*
 * Lays out the result of a cleared stage: the stage's name, the head with level and experience,
 * the raised income, the rewards and the buttons, from top to bottom. Two controllers vary it.
 * `gain` chooses between the headed sections and a single line of text, and `c1` on 'next' adds a
 * second button with a text below, for which the first button moves from x 260 to 92.
 */
import { image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ComMainLineaddjiesuanItem as Income } from './ComMainLineaddjiesuanItem';

/** What a minute of idling brought of a thing before, and how much more it brings now. */
export const ComMainLineaddjiesuanItem = layout({
  size: [196, 80],
  children: {
    card: image('row', { fill: 0 }),
    img_Stats: loader({ at: [16, 10], size: [60, 60] }),
    txt_count: text({ ...look.section, at: [84, 8], size: [104, 32] }),
    txt_add: text({ ...look.section, color: ColorUtil.GREEN, at: [84, 40], size: [104, 32] }),
  },
});

/**
 * Centres a text across the view; each use adds its own `top`.
 */
const heading = { ...look.section, centerX: 0 } as const;
/**
 * Spread into the parts that vanish when `gain` turns to 'none'. The reward list does without it
 * and stays on both pages, so `againLb` at 860 then serves as its heading, in the room that the
 * income list and the second heading have left.
 */
const gained = { show: { gain: 'some' } } as const;

/** A stage is cleared: stands on the paper of the result. */
export const ComChalRewardView = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { c1: ['last', 'next'], gain: ['some', 'none'] },
  children: middle({
    txt_copyName: text({ ...look.sign, at: [56, 576], size: [608, 60] }),
    head: use<HeadCom>('Common/HeadCom', { at: [64, 640] }),
    txt_level: text({ ...look.itemName, fontSize: 28, at: [176, 648] }),
    bar_exp: use<UIBar>('Common/PlainBar', { at: [176, 692], size: [480, 32] }),
    txt_exp: text({ ...look.onBar, markup: true, at: [176, 693], size: [480, 30] }),
    incomeLeft: image('rule-l', { at: [56, 762], ...gained }),
    txt_desc11: text({ ...heading, text: '挂机收益提升', top: 752, ...gained }),
    incomeRight: image('rule-r', { at: [452, 762], ...gained }),
    list_shouyi: list<Income>('ZhuxianGuaji/ComMainLineaddjiesuanItem', {
      at: [56, 792],
      size: [608, 80],
      rows: 'across',
      align: 'middle',
      gap: 10,
      selection: 'none',
      ...gained,
    }),
    rewardLeft: image('rule-l', { at: [56, 902], ...gained }),
    txt_desc12: text({ ...heading, text: '获得奖励', top: 892, ...gained }),
    rewardRight: image('rule-r', { at: [452, 902], ...gained }),
    rewardList: list<GridCom>('Common/GridCom', {
      at: [56, 936],
      size: [608, 112],
      virtual: true,
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    againLb: text({ ...heading, text: '主线已全部通关，再次取胜', top: 860, show: { gain: 'none' } }),
    btn_sure: use<ComBtn1>('Common/ComBtn1', {
      at: [260, 1124],
      title: '确定',
      when: { c1: { next: { at: [92, 1124] } } },
    }),
    btn_next: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 72], show: { c1: 'next' } }),
    txt_time: text({ ...look.onLight, centerX: 0, top: 1214, show: { c1: 'next' } }),
  }),
});
