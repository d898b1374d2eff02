/*
 * Lays out the pop-ups for a new level and a gained title, which share their paper, banner and
 * closing hint, and the button for the next feature.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { GridCom } from '../items/GridCom';
import { closeHint } from '../parts';
import type { RewardComp } from '../rewards/RewardComp';
import type { comLvelUpbnylBtn as NextFeature } from './comLvelUpbnylBtn';

/**
 * Tied to the bottom edge, so its height follows the view: 460 in LevelUpView, 276 in
 * GetTitleView.
 */
const paper = image('pop', { left: 32, right: 32, top: 524, bottom: 0 });
const comp = use<RewardComp>('Reward/RewardComp', { at: [0, 0] });
/**
 * LevelUpView scales the reward list up from nothing; this pivot makes it grow from its centre.
 */
const middle = { pivot: [0.5, 0.5] } as const;

/** The next feature to open, and when. */
export const comLvelUpbnylBtn = layout({
  size: [560, 104],
  pivot: [0.5, 0.5],
  children: {
    row: image('row', { fill: 0 }),
    disc: image('disc-dark', { at: [24, 12], size: [80, 80] }),
    tbmcImg: loader({ at: [38, 26], size: [52, 52] }),
    label: text({ ...look.section, at: [128, 20] }),
    txt_lvopen: text({ ...look.small, at: [128, 54] }),
  },
});

/**
 * btn_gnyg and txt_unlock lie in the same place, and the view's code shows one of them at a time.
 */
export const LevelUpView = layout({
  size: [720, 984],
  opaque: false,
  children: {
    paper,
    label: text({ ...look.section, text: '当前等级', at: [232, 604], size: [144, 48], align: 'right' }),
    txt_level: text({ ...look.itemName, fontSize: 40, at: [392, 604], size: [160, 48] }),
    left: image('rule-l', { at: [80, 686] }),
    rewards: text({ ...look.section, text: '升级奖励', centerX: 0, top: 676 }),
    right: image('rule-r', { at: [440, 686] }),
    rewardList: list<GridCom>('Common/GridCom', {
      ...middle,
      at: [80, 720],
      size: [560, 116],
      virtual: true,
      rows: 'grid',
      align: 'middle',
      selection: 'none',
    }),
    btn_gnyg: use<NextFeature>('Reward/comLvelUpbnylBtn', { at: [80, 848] }),
    txt_unlock: text({ ...look.body, text: '所有功能均已开启', centerX: 0, top: 884 }),
    comp,
    hint: closeHint,
  },
});

/**
 * Two such columns, at 88 and 368, leave 16 between them and 88 on either side of the 720.
 */
const bonus = { ...look.section, size: [264, 48], align: 'center' } as const;

export const GetTitleView = layout({
  size: [720, 800],
  opaque: false,
  children: {
    paper,
    titleIcon: loader({ at: [160, 600], size: [400, 96], fit: 'scale' }),
    leftAttrLb: text({ ...bonus, at: [88, 712] }),
    rightAttrLb: text({ ...bonus, at: [368, 712] }),
    comp,
    hint: closeHint,
  },
});
