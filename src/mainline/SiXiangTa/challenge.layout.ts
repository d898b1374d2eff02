/*
 * Describes as plain data how the challenge screen, its cards and rows, the camp bonus and the
 * result of a cleared floor are laid out. The challenge screen refers to the floor card, the
 * climber row and the helper card by their package paths, so those strings have to match the
 * components. Keys under children are the names by which the views reach their parts, such as
 * txt_desc and rewardList1 in the result. The groups from middle and foot are spread into the same
 * object, where a repeated key would replace the earlier part without notice.
 */
import { drawing, foot, image, layout, list, listOf, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { closeHint } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComSiXiangTaItem3 as FloorCard } from './ComSiXiangTaItem3';
import type { ComSiXiangTaItem8 as Climber } from './ComSiXiangTaItem8';
import type { ComSiXiangTaItem11 as Helper } from './ComSiXiangTaItem11';

/**
 * Builds a button of the right-hand column, where x is fixed at 620 and only the height differs.
 * The column goes down in steps of 116: 136, then 252, then 368. The one at 252 is written out in
 * the layout because it has no icon, which this helper demands; moving the column means changing
 * that entry as well.
 */
const round = (top: number, title: string, icon: string) =>
  use<IconBtn1>('Common/IconBtn1', { at: [620, top], title, icon });

/** The player before the next two floors of a tower. */
export const SiXiangTaChallgeView = layout({
  size: [720, 1280],
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    plaque: image('title', { centerX: 0, top: 32, size: [300, 76] }),
    nameLb: text({ ...look.title, centerX: 0, top: 32, size: [260, 76] }),
    btnCloseBase: use('Common/CloseBtn', { right: 8, top: 24 }),
    btn_openRank: use<IconBtn1>('Common/IconBtn1', {
      at: [12, 136],
      title: '排行',
      icon: 'function-ranking',
    }),
    list_rank: list<Climber>('SiXiangTa/ComSiXiangTaItem8', {
      at: [108, 128],
      size: [240, 140],
      rows: 'down',
      gap: 8,
      selection: 'none',
      opaque: false,
    }),
    btn_jlyl: round(136, '通关奖励', 'function-rewards'),
    btn_zhenrong: use<IconBtn1>('Common/IconBtn1', { at: [620, 252], title: '阵营加成' }),
    btn_zhuli: round(368, '助拳', 'symbols-help'),
    ...middle({
      com_ta1: use<FloorCard>('SiXiangTa/ComSiXiangTaItem3', { at: [236, 560] }),
      com_ta0: use<FloorCard>('SiXiangTa/ComSiXiangTaItem3', { at: [380, 900] }),
      stand: image('stand', { at: [60, 884], size: [200, 84] }),
      spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [160, 924], untouchable: true }),
    }),
    ...foot({
      panel: image('tips', { at: [8, 1012], size: [704, 252] }),
      com_zhuquan: use<Helper>('SiXiangTa/ComSiXiangTaItem11', { at: [36, 1040] }),
      btn_tiaozhan: use<MainBtn>('Common/MainBtn', { at: [400, 1040], size: [280, 88], title: '挑 战' }),
      countLb: text({ ...look.body, at: [416, 1142], text: '今日剩余次数' }),
      txt_tongguanNum: text({ ...look.section, at: [568, 1143], size: [108, 32] }),
      btn_auto: use<UIButton>('Common/CheckBox', { at: [440, 1186], title: '自动挑战' }),
    }),
  },
});

/** A floor: its guardian above the plate, and what it brings. */
export const ComSiXiangTaItem3 = layout({
  size: [312, 44],
  opaque: false,
  children: {
    stand: image('stand', { at: [10, -64], size: [240, 101] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [130, -20], untouchable: true }),
    com_reward: use<GridCom>('Common/GridCom', { at: [240, -84], pivot: [0, 0], scale: 72 / 112 }),
    plate: image('plate', { fill: 0 }),
    txt_name: text({ ...look.cream, fontSize: 22, bold: true, at: [16, 4], size: [136, 34] }),
    swords: image('tower-power', { at: [154, 10] }),
    powerLb: text({ ...look.cream, fontSize: 20, bold: true, at: [180, 5], size: [88, 34] }),
    btn_huifang: use<UIButton>('DemonTower/ReplayBtn', { at: [268, 0] }),
  },
});

/**
 * Shared by the name and the floor of a climber, so both stay alike on the plate. The size and
 * weight come after the spread and therefore win over whatever look.cream sets. The two texts fit
 * side by side in a row 240 wide: the name runs from 18 to 146, the floor from 150 to 222.
 */
const onPlate = { ...look.cream, fontSize: 20, bold: true } as const;

/** One of the highest climbers. */
export const ComSiXiangTaItem8 = layout({
  size: [240, 40],
  opaque: false,
  children: {
    plate: image('plate', { fill: 0 }),
    txt_name: text({ ...onPlate, at: [18, 3], size: [128, 34] }),
    txt_desc: text({ ...onPlate, at: [150, 3], size: [72, 34], align: 'right' }),
  },
});

/**
 * Spread into the parts of the helper card that belong to an empty place. The page name has to be
 * one of those that the card lists for c1, and as const keeps it a literal instead of a plain
 * string. Parts with neither this nor its counterpart, such as the well, the touch area and the
 * remaining number, are tied to no page.
 */
const NOBODY = { show: { c1: 'nobody' } } as const;
/**
 * Marks the parts for a chosen helper. The head takes the same corner as the empty disc, at 20 by
 * 20, so the two must not share a page. The check box is marked too, as there is nobody to send
 * out before. It starts at 136, below the touch area that ends at 12 + 112 = 124, so a tap on it
 * does not also fall on that area.
 */
const INVITED = { show: { c1: 'invited' } } as const;

/** Who has been invited to fight for the player; a tap leads to the others. */
export const ComSiXiangTaItem11 = layout({
  size: [340, 200],
  controllers: { c1: ['nobody', 'invited'] },
  children: {
    well: image('well', { fill: 0 }),
    place: image('disc-plain', { at: [20, 20], size: [96, 96], ...NOBODY }),
    plus: image('plus', { at: [40, 40], size: [56, 56], ...NOBODY }),
    txt_yaoq: text({ ...look.section, text: '邀请玩家助拳', at: [132, 52], size: [192, 32], ...NOBODY }),
    head: use<HeadCom>('Common/HeadCom', { at: [20, 20], untouchable: true, ...INVITED }),
    txt_serverName: text({ ...look.label, at: [132, 32], size: [192, 28], ...INVITED }),
    txt_name: text({ ...look.section, at: [132, 64], size: [192, 32], ...INVITED }),
    btn_touch: use<UIButton>('Common/kongBtn', { at: [12, 12], size: [316, 112] }),
    txt_remindNum: text({ ...look.small, at: [20, 150], size: [184, 28] }),
    btn_zhuquan: use<UIButton>('Common/CheckBox', {
      at: [212, 136],
      size: [120, 56],
      title: '出战',
      ...INVITED,
    }),
  },
});

/** What the pets of a camp gain on a floor. */
export const SiXiangTaZhenYinView = layout({
  size: [480, 248],
  opaque: true,
  children: {
    paper: image('pop', { fill: 0 }),
    txt_desc: text({ ...look.sign, at: [40, 40], size: [400, 56] }),
    line: drawing({ at: [80, 112], size: [320, 2], shape: 'rectangle', color: '#d9c79b' }),
    txt_neirong: text({ ...look.body, markup: true, at: [40, 128], size: [400, 80], align: 'center' }),
    hint: closeHint,
  },
});

/**
 * Centred by centerX instead of a fixed position, so the heading stays in the middle when its text
 * changes length. The rest of the result keeps to the same axis at 360 by its numbers: the texts
 * and rewards run from 56 to 664, and the two buttons together from 92 to 628. Widening one of
 * them on one side only would break that balance.
 */
const heading = { ...look.section, centerX: 0 } as const;

/** A floor is cleared: stands on the paper of the result. */
export const SiXiangTaJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    txt_desc: text({ ...look.sign, fontSize: 48, lineHeight: 64, at: [56, 600], size: [608, 64] }),
    txt_zhanlin: listOf(
      {
        at: [56, 696],
        size: [608, 40],
        rows: 'across',
        align: 'middle',
        gap: 8,
        selection: 'none',
        opaque: false,
      },
      {
        label: text({ ...look.body, text: '今日剩余挑战次数' }),
        txt_num: text({ ...look.section, lineHeight: 34 }),
      },
    ),
    rewardLeft: image('rule-l', { at: [56, 802] }),
    txt_desc1: text({ ...heading, text: '获得奖励', top: 792 }),
    rewardRight: image('rule-r', { at: [452, 802] }),
    rewardList1: list<GridCom>('Common/GridCom', {
      at: [56, 856],
      size: [608, 120],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    btn_sure: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], title: '确定' }),
    btn_next: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 72], title: '下一层' }),
  }),
});
