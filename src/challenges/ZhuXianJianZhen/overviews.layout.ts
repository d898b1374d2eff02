/*
 * Lays out the pop-ups around a formation run: pets, buffs, achievements, the pass, the sweep and
 * its rewards, together with the rows that two of the lists show. Everything here is plain data
 * handed to `layout`; a list names its cell by package and component, and the generic argument
 * only types it. The two rows borrow their children from layouts of other features and rename some
 * of them, so a change over there shows here, too.
 */
import { layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { DemonTowerRewardItem } from '@/mainline/DemonTower/rewards.layout';
import type { YiShouProBar } from '@/pets/YiShou/YiShouProBar';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { closeHint } from '@/ui/widgets/parts';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import { ComXiXingZhiLuyulanItem } from '../XiXingZhiLu/picks.layout';
import type { ZhuXianJianCjItem as Achievement } from './ZhuXianJianCjItem';
import type { ZhuXianJianEffectItem as Buff } from './ZhuXianJianEffectItem';

/**
 * Shared by the lists of buffs and achievements. Without `as const`, 'down' and 'none' would widen
 * to string once they are spread into a list's options.
 */
const rows = { rows: 'down', gap: 8, selection: 'none' } as const;
/**
 * Both users spread this first and give their own `size` after it, so their 592 by 112 replaces
 * the 592 by 232 here. With the spread last, this size would win.
 */
const rewards = {
  size: [592, 232],
  rows: 'grid',
  perLine: 5,
  align: 'middle',
  gap: 8,
  selection: 'none',
  opaque: false,
} as const;

/** The pets as the run sees them. */
export const ZhuXianJianYishouView = layout({
  size: [672, 960],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '异兽背包' }),
    list: list<YiShouProBar>('Common/YiShouProBar', {
      at: [32, 96],
      size: [608, 832],
      rows: 'grid',
      perLine: 5,
      gap: [8, 16],
      padding: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/** The buffs that it has. */
export const ZhuXianJianEffectView = layout({
  size: [656, 760],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '效果预览' }),
    list: list<Buff>('ZhuXianJianZhen/ZhuXianJianEffectItem', { ...rows, at: [24, 104], size: [608, 616] }),
    roleTalk: use('Common/EmptyTip', { centerX: 0, top: 280, title: '击败妖兽可获得增益' }),
  },
});

/**
 * Takes the two texts out under the names that the buff row uses and leaves the rest in `icon`. A
 * child renamed in the borrowed layout has to be renamed here as well.
 */
const { txt_buffName: titleLb, txt_desc: contentLb, ...icon } = ComXiXingZhiLuyulanItem.children;
/**
 * Keeps the borrowed size, since the children keep the places they have within it.
 */
export const ZhuXianJianEffectItem = layout({
  size: ComXiXingZhiLuyulanItem.size,
  children: { ...icon, titleLb, contentLb },
});

export const ZhuXianJianCjView = layout({
  size: [704, 960],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '成就奖励' }),
    list: list<Achievement>('ZhuXianJianZhen/ZhuXianJianCjItem', {
      ...rows,
      at: [24, 104],
      size: [656, 816],
      virtual: true,
    }),
  },
});

/**
 * Only the button gets another name. The controllers come along unchanged, so that a borrowed
 * child tied to one of their pages still finds it.
 */
const { claimBtn: getBtn, ...achievement } = DemonTowerRewardItem.children;
export const ZhuXianJianCjItem = layout({
  size: DemonTowerRewardItem.size,
  controllers: DemonTowerRewardItem.controllers,
  children: { ...achievement, getBtn },
});

export const ZhuXianJianZlView = layout({
  size: [720, 1108],
  opaque: false,
  children: { comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp') },
});

/** The whole run at once. */
export const ZhuXianJianSaoDangView = layout({
  size: [640, 480],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '一键破阵' }),
    wordsLb: text({
      ...look.body,
      text: '立即破阵，并获得以下奖励',
      at: [40, 108],
      size: [560, 34],
      align: 'center',
    }),
    list: list<GridCom>('Common/GridCom', { ...rewards, at: [24, 168], size: [592, 112] }),
    comfriBtn: use<ComBtn0>('Common/ComBtn0', { at: [200, 352], size: [240, 72], title: '确 定' }),
  },
});

/**
 * The cells lie on the paper: they span 64 to 656 across and 604 to 716 down, the paper 32 to 688
 * and 524 to 764. Move both together.
 */
export const ZhuXianJianGongxiView = layout({
  size: [720, 800],
  opaque: false,
  children: {
    paper: use('Common/Panel', { at: [32, 524], size: [656, 240] }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    list: list<GridCom>('Common/GridCom', { ...rewards, at: [64, 604], size: [592, 112] }),
    hint: { ...closeHint, bottom: -28 },
  },
});
