/*
 * Lays out the screens of the sky palace: the view with its six platforms, the dialog before a
 * challenge, and the list of past challenges. The names of the children are what the component
 * classes hold on to: `LingXiaoChalView`, for one, takes its type from here and reaches
 * `checkBox1` or `attrNumLb1` by name, so a child can't be renamed here alone. Layouts refer to
 * one another by strings such as `LingXiao/LingXiaoRole`. The classes come in as types, which
 * vanish at run time, so layouts and classes can refer to each other without an import cycle.
 */
import { image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import { dialog, rows } from '../Ladder/ladderLists';
import type { LingXiaoRecordItem as Challenge } from './LingXiaoRecordItem';
import type { LingXiaoRole as Platform } from './LingXiaoRole';

/** Where the holder's feet stand on a platform. */
const FEET = [125, 320] as const;
/**
 * Takes the point where the holder's feet belong and works back to the corner of the component:
 * [360, 456] less [125, 320] puts it at [235, 136]. Because `LingXiaoRole` sets its spine at the
 * same `FEET`, the two stay in step when that point moves. A platform starts hidden and has to be
 * shown by code.
 */
const platform = ([x, y]: Pair) =>
  use<Platform>('LingXiao/LingXiaoRole', { at: [x - FEET[0], y - FEET[1]], hidden: true });

/** The highest platform stands far back, in the middle. */
export const LingXiaoView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      role1: platform([360, 456]),
      role2: platform([130, 572]),
      role3: platform([590, 572]),
      role4: platform([130, 1052]),
      role5: platform([590, 1052]),
      role6: platform([360, 1108]),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '凌霄台' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
    topItem: use<UITopItem>('Common/UITopItem', { at: [0, 82] }),
  },
});

/** A platform: its title over the head of who holds it. */
export const LingXiaoRole = layout({
  size: [250, 468],
  opaque: false,
  children: {
    stand: image('stand', { at: [0, 286], size: [250, 105] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: FEET, scale: 1.1, untouchable: true }),
    titleIcon: loader({ centerX: 0, top: 0, size: [186, 63] }),
    figureBtn: use<kongBtn>('Common/kongBtn', { at: [45, 60], size: [160, 270] }),
    nameLb: use<UILabel>('Common/TextPlate', { at: [33, 341], size: [184, 42], pivot: [0.5, 0.5] }),
    challengeBtn: use<UIButton>('Common/PickBtn', {
      at: [63, 406],
      size: [124, 60],
      reach: [124, 72],
      title: '挑战',
    }),
  },
});

/**
 * Style for the name of an attribute. Each line of the title's bonus is a pair, this label and a
 * `gain` to its right: 88 and 216 for the first, 400 and 528 for the second, so both numbers start
 * 128 after their names.
 */
const bonus = { ...look.cream, size: [140, 34] } as const;
/**
 * Style for the value beside a `bonus`. The colour stands after the spread of `look.section`, or
 * that look's own colour could win over the green.
 */
const gain = { ...look.section, color: ColorUtil.GREEN1, size: [120, 32] } as const;
/**
 * One box for each amount a victory can advance the platform. The boxes share a height and differ
 * in `left`, 208 apart: 64, 272, 480. Their captions are set by `LingXiaoChalView`, which reads
 * them from `stageArr`.
 */
const advances = (left: number) => use<UIButton>('Common/CheckBox', { at: [left, 908] });

/** What a platform takes and brings. */
export const LingXiaoChalView = layout({
  size: [720, 1104],
  children: {
    baseBg: dialog('凌霄台'),
    frame: image('row', { at: [48, 84], size: [624, 436] }),
    bg: image('palace-window', { at: [58, 94] }),
    stand: image('stand', { centerX: 0, top: 388, size: [340, 143] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 436], scale: 1.4, untouchable: true }),
    timesLb: use<UILabel>('Common/TextPlate', { at: [68, 112], size: [188, 44] }),
    recordBtn: use<IconBtn1>('Common/IconBtn1', { at: [572, 112], title: '战报', icon: 'function-records' }),
    titleIcon: loader({ centerX: 0, top: 468, size: [310, 105] }),
    list: list<YiShouCom>('Common/YiShouCom', {
      at: [56, 580],
      size: [708, 112],
      scale: 0.86,
      rows: 'across',
      align: 'middle',
      gap: 6,
      selection: 'none',
    }),
    well: image('track', { at: [48, 692], size: [624, 108] }),
    bonusLb: text({ ...look.cream, text: '称号加成', bold: true, centerX: 0, top: 704 }),
    attr1Lb: text({ ...bonus, at: [88, 748] }),
    attrNumLb1: text({ ...gain, at: [216, 749] }),
    attr2Lb: text({ ...bonus, at: [400, 748] }),
    attrNumLb2: text({ ...gain, at: [528, 749] }),
    conditionLb: text({ ...look.body, at: [56, 818], size: [450, 34] }),
    myRankLb: text({ ...look.section, at: [56, 856], size: [450, 32] }),
    goBtn: use<UIButton>('LingXiao/LingxiaoBtn', { at: [520, 820] }),
    checkBox1: advances(64),
    checkBox2: advances(272),
    checkBox3: advances(480),
    challengeBtn: use<ComBtn0>('Common/ComBtn0', { at: [200, 980], size: [320, 80], title: '挑战' }),
  },
});

/** Leads to the score arena. */
export const LingxiaoBtn = layout({
  kind: 'button',
  size: [144, 64],
  pivot: [0.5, 0.5],
  reach: [144, 72],
  children: {
    face: image('second', { fill: 0 }),
    goLb: text({ ...look.button, text: '前往', color: CREAM, left: 14, right: 14, top: 0, bottom: 6 }),
  },
});

/**
 * Opened with the log of one platform; each row is a `LingXiaoRecordItem`, 624 wide like the list
 * itself. Place and size come after the spread of `rows`, so they hold whatever the shared
 * settings say.
 */
export const LingXiaoRecordView = layout({
  size: [720, 1000],
  children: {
    baseBg: dialog('战报'),
    list: list<Challenge>('LingXiao/LingXiaoRecordItem', { ...rows, at: [48, 104], size: [624, 860] }),
  },
});

/** A challenge, with the pets that fought. */
export const LingXiaoRecordItem = layout({
  size: [624, 192],
  children: {
    card: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [20, 14], size: [84, 84] }),
    nameLb: text({ ...look.section, fontSize: 26, at: [124, 20], size: [200, 34] }),
    zhanliLb: text({ ...look.small, at: [124, 60], size: [200, 28] }),
    indexLb: text({ ...look.sign, at: [324, 24], size: [140, 56] }),
    videoBtn: use<ComBtn1>('Common/ComBtn1', { at: [472, 20], size: [132, 64], title: '回放' }),
    list: list<YiShouCom>('Common/YiShouCom', {
      at: [20, 106],
      size: [722, 112],
      scale: 0.66,
      rows: 'across',
      gap: 10,
      selection: 'none',
    }),
  },
});
