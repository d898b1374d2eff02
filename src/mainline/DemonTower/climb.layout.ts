/*
 * Lays out the climb: the outer window with its two tabs, the view of the next floors, and the
 * small parts that view is built from. DemonTowerView refers to those parts by path, such as
 * DemonTower/BoxBtn, and to groups by the key of a sibling, so renaming an export or a group means
 * changing the strings too. The guardians' size hangs on the distance controller: the figure is
 * drawn at 0.7 when far, 1.4 when near and 0.58 when farthest. The list of climbers is 176 high,
 * which holds three rows of 58, 174 in all.
 */
import { foot, group, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { goods } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { DemonTowerRankLb as Climber } from './DemonTowerRankLb';
import type { DemonTowerRole as Guardian } from './DemonTowerRole';

/** The towers lie below title, dock and close button. */
export const DemonTowerMainView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['symbols', 'demons'] },
  children: { baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 88, bottom: 0 }) },
});

/**
 * Places the plate, not the figure: the figure stands at [126, -6] inside it, half way along its
 * 252 and rising above its top edge. So role1 at x 234 puts its figure at 360, the middle of the
 * 720 wide screen, while role2 and role4 stand at 280 and role3 at 440, 80 to either side. The
 * plate's own parts fill its width without a gap at the end: the power text runs from 130 to 208,
 * where the replay button takes the last 44.
 */
const guardian = (at: Pair) => use<Guardian>('DemonTower/DemonTowerRole', { at });
/**
 * For the column at the right edge. Buttons made here join btnGro, so that group has to be
 * declared among the same children, and they can be shown or hidden together. They follow one
 * another at a distance of 116: 240, 356, 472. The buttons on the left are written out in full
 * because they belong to rankGro or to no group.
 */
const round = (at: Pair, title: string, icon: string) =>
  use<IconBtn1>('Common/IconBtn1', { at, title, icon, group: 'btnGro' });

/** The next four floors. Plates lie before the guardians below them. */
export const DemonTowerView = layout({
  size: [720, 1280],
  children: {
    ...middle({
      bg: loader({ at: [0, -140], size: [720, 1560], endless: true }),
      role1: guardian([234, 932]),
      role2: guardian([154, 628]),
      role3: guardian([314, 474]),
      role4: guardian([154, 328]),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
    ruleBtn: use<IconBtn1>('Common/IconBtn1', { at: [12, 116], title: '规则', icon: 'function-guide' }),
    rankGro: group(),
    searchBtn: use<IconBtn1>('Common/IconBtn1', {
      at: [12, 240],
      title: '排行',
      icon: 'function-ranking',
      group: 'rankGro',
    }),
    rankList: list<Climber>('DemonTower/DemonTowerRankLb', {
      at: [12, 352],
      size: [130, 176],
      rows: 'down',
      selection: 'none',
      opaque: false,
      group: 'rankGro',
    }),
    btnGro: group(),
    dayRewardBtn: round([620, 240], '每日奖励', 'function-daily'),
    zhanlinBtn: round([620, 356], '妖塔战令', 'function-records'),
    tqBt: round([620, 472], '每日特权', 'function-privilege'),
    ...foot({
      panel: image('tips', { at: [8, 984], size: [704, 184] }),
      com_texiao: use<SpineEffComp>('Common/SpineEffComp', { at: [88, 1060], untouchable: true }),
      boxBtn: use<UIButton>('DemonTower/BoxBtn', { at: [36, 1008] }),
      nodeRewardRed: image('dot', { at: [120, 1004], hidden: true }),
      progressLb: text({ ...look.section, markup: true, at: [20, 1112], size: [136, 32], align: 'center' }),
      rewardList: goods([164, 1036], 3),
      challengeBtn: use<MainBtn>('Common/MainBtn', { at: [418, 1006], size: [268, 88], title: '挑 战' }),
      checkGro: group(),
      checkGou: use<UIButton>('Common/CheckBox', {
        at: [464, 1100],
        title: '自动挑战',
        group: 'checkGro',
      }),
    }),
  },
});

/** The chest of the next reward. */
export const BoxBtn = layout({
  kind: 'button',
  size: [104, 104],
  pivot: [0.5, 0.5],
  children: { chest: image('items/chest-gold', { fill: 0 }) },
});

/** A guardian above the plate of its floor. */
export const DemonTowerRole = layout({
  size: [252, 44],
  opaque: false,
  controllers: { distance: ['far', 'near', 'farthest'] },
  children: {
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [126, -6],
      scale: 0.7,
      untouchable: true,
      when: { distance: { near: { scale: 1.4 }, farthest: { scale: 0.58 } } },
    }),
    plate: image('plate', { fill: 0 }),
    levelLb: text({ ...look.cream, fontSize: 22, bold: true, at: [16, 4], size: [84, 34] }),
    swords: image('tower-power', { at: [104, 10] }),
    zhanliLb: text({ ...look.cream, fontSize: 20, bold: true, at: [130, 5], size: [78, 34] }),
    replayBtn: use<UIButton>('DemonTower/ReplayBtn', { at: [208, 0] }),
  },
});

/** Shows who has beaten a guardian. */
export const ReplayBtn = layout({
  kind: 'button',
  size: [44, 44],
  pivot: [0.5, 0.5],
  reach: [72, 72],
  children: {
    disc: image('disc-plain', { fill: 0 }),
    mark: image('tower-replay', { centerX: 1, centerY: 0 }),
  },
});

/** One of the highest climbers. */
export const DemonTowerRankLb = layout({
  size: [130, 58],
  opaque: false,
  children: {
    nameLb: text({
      ...look.onPicture,
      fontSize: 20,
      lineHeight: 26,
      at: [4, 0],
      size: [126, 26],
    }),
    indexLb: text({ ...look.onPicture, fontSize: 20, lineHeight: 26, at: [4, 26], size: [126, 26] }),
  },
});
