/*
 * Describes the hall on a canvas of 720 by 1280, together with the leader cards and the reward box
 * that are placed on it. The hall names these parts by path, and the last section of each path is
 * the name of an export further down, so the two have to change together; the type imports tell
 * which class a placed part has. What varies at run time hangs on a controller c1: a leader's
 * place is held or free, a box is ready, open or taken, and the children say on which pages they
 * show or look different.
 */
import { foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { TicketLb } from '@/ui/widgets/costs/TicketLb';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { functionDock } from '@/ui/widgets/parts';
import type { ComDianFengDuiJueItem6 as Leader } from './ComDianFengDuiJueItem6';
import type { ComDianFengDuiJueItem7 as Pursuer } from './ComDianFengDuiJueItem7';
import type { ComDianFengDuiJueItem8 as Box } from './ComDianFengDuiJueItem8';
import { tierLine } from './tierLine';

/**
 * The boxes sit on the progress bar, which starts at 40, is 620 wide and has a maximum of 6. A box
 * is 96 wide, so a left of 199 puts its middle at 247, which is 207 along the bar and marks 2 of
 * 6. In the same way 405 marks 4. The third has its middle at 644, a little before the bar's end
 * at 660.
 */
const box = (left: number, chest: string) =>
  use<Box>('DianFengDuiJue/ComDianFengDuiJueItem8', { at: [left, 896], icon: `items/chest-${chest}` });

/**
 * The three leader cards are 216 wide and share the width evenly: 16 to 232, 252 to 468 and 488 to
 * 704, with gaps of 20. The first place stands in the middle and 24 higher than the others. The
 * halo has its pivot in its centre, at 140 + 220 = 360, so it turns on the spot in the middle of
 * the canvas, one full turn in 90 seconds.
 */
export const DianFengDuiJueMainView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [140, 376], size: [440, 440], pivot: [0.5, 0.5] }),
      com_rank1: use<Pursuer>('DianFengDuiJue/ComDianFengDuiJueItem7', { at: [16, 264] }),
      com_rank2: use<Pursuer>('DianFengDuiJue/ComDianFengDuiJueItem7', { at: [488, 264] }),
      com_rank0: use<Leader>('DianFengDuiJue/ComDianFengDuiJueItem6', { at: [252, 240] }),
      stand: image('stand', { at: [200, 692], size: [320, 135] }),
      img_dw: loader({ at: [236, 476], size: [248, 248] }),
      tierPlate: image('plate', { at: [200, 780], size: [320, 56] }),
      tier: tierLine({ at: [200, 790], size: [320, 36] }, CREAM),
      txt_rank: text({ ...look.onLight, fontSize: 24, at: [160, 842], size: [400, 34], align: 'center' }),
      btn_dwReward: use<IconBtn1>('Common/IconBtn1', {
        at: [16, 592],
        title: '段位奖励',
        icon: 'peak-tiers',
      }),
      btn_zhanling: use<IconBtn1>('Common/IconBtn1', { at: [592, 592], title: '战令', icon: 'peak-pass' }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116, size: [280, 44] }),
    ...foot({
      paper: image('tips', { at: [8, 884], size: [704, 260] }),
      bar: use<UIBar>('Common/PlainBar', { at: [40, 932], size: [620, 32], max: 6 }),
      txt_count: text({ ...look.onBar, at: [52, 932], align: 'left' }),
      btn_box0: box(199, 'wood'),
      btn_box1: box(405, 'silver'),
      btn_box2: box(596, 'gold'),
      cost_0: use<TicketLb>('Common/TicketLb', { at: [40, 1054], size: [152, 44] }),
      btn_add: use<UIButton>('Common/PlusBtn', { at: [160, 1048] }),
      btn_buzhen: use<ComBtn1>('Common/ComBtn1', { at: [224, 1040], size: [144, 72], title: '布阵' }),
      btn_pipei: use<ComBtn0>('Common/ComBtn0', { at: [384, 1040], size: [296, 72], title: '匹配' }),
    }),
    ...functionDock({
      rankBtn: ['排行', 'dock-ranking'],
      recordBtn: ['战报', 'dock-records'],
      shopBtn: ['商店', 'dock-shop'],
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '巅峰对决' }),
    btn_help: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
  },
  transitions: {
    turn: { auto: true, moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 } } },
  },
});

/** A leader's place, portrait, tier and name. */
const leader = {
  size: [216, 160],
  controllers: { c1: ['held', 'free'] },
} as const;
/**
 * Shared by the cards of all three leaders, which differ in their background image alone, so a
 * change here reaches both exports. On the free page the tier picture and tier line disappear and
 * the name gives way to a placeholder. The negative tops let the portrait and the two pictures
 * rise above the card's edge.
 */
const content = {
  img_rankBg: loader({ at: [-8, -20], size: [68, 68] }),
  img_dw: loader({ right: -8, top: -20, size: [68, 68], show: { c1: 'held' } }),
  com_myhead: use<HeadCom>('Common/HeadCom', { centerX: 0, top: -42, scale: 1.25 }),
  txt_name: text({
    ...look.section,
    left: 8,
    right: 8,
    top: 74,
    size: [200, 32],
    align: 'center',
    when: { c1: { free: { text: '虚位以待' } } },
  }),
  tier: tierLine({ left: 0, right: 0, top: 110, size: [216, 36], show: { c1: 'held' } }),
};

/** The first of the ladder. */
export const ComDianFengDuiJueItem6 = layout({
  ...leader,
  children: { card: image('tips', { fill: 0 }), ...content },
});

/** The second and the third. */
export const ComDianFengDuiJueItem7 = layout({
  ...leader,
  children: { card: image('row', { fill: 0 }), ...content },
});

/** A box that the matches of a day open. */
export const ComDianFengDuiJueItem8 = layout({
  kind: 'button',
  size: [96, 116],
  pivot: [0.5, 0.5],
  controllers: { c1: ['ready', 'open', 'taken'] },
  children: {
    disc: image('disc-plain', { at: [8, 6], size: [80, 80] }),
    icon: loader({ at: [16, 12], size: [64, 64], when: { c1: { taken: { alpha: 0.4 } } } }),
    tick: image('battle/tick', { at: [22, 20], size: [52, 52], show: { c1: 'taken' } }),
    txt_changci: text({ ...look.label, left: 0, right: 0, bottom: 0, align: 'center' }),
    redImg: image('dot', { at: [70, 0], show: { c1: 'ready' } }),
  },
});
