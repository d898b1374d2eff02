/*
 * Lays out the window in which pets are picked for a job, and the stand that holds one picked pet.
 * From top to bottom come the reward with the time and stars, three stands on their stage, the
 * tabs for camps, the grid of pets, and the buttons with the cost between them. Backgrounds such
 * as the stage, the track and the plate come before what lies on them, so keep that order when
 * adding children. A stand swaps its plus for the pet, its stars and the button to send it back
 * through c1.
 */
import type { BuZhenGridCom } from '@/battle/BuZhen/BuZhenGridCom';
import { image, layout, list, type Pair, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn } from '@/ui/widgets/buttons/IconBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { stars } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { CampTab } from '@/ui/widgets/tabs/CampTab';
import type { YouliAddGrid as Stand } from './YouliAddGrid';

/**
 * The annotation matters: without it the literal would widen to number[], which is no pair.
 */
const FRAME: Pair = [704, 1240];
/**
 * One description serves all three stands, and row gives each its place. With a width of 200 and a
 * gap of 16 they begin at 36, 252 and 468; the last ends at 668, inside the stage, which ends at
 * 24 + 656 = 680.
 */
const stand = use<Stand>('Youli/YouliAddGrid');

/** Chooses the pets for a job. */
export const YouliDetailView = layout({
  size: FRAME,
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    itemGrid: use<GridCom>('Common/GridCom', { at: [32, 88] }),
    hourglass: image('hourglass', { at: [168, 126], size: [36, 36] }),
    timeLB: text({ ...look.itemName, fontSize: 28, at: [212, 125] }),
    starImg: image('star', { at: [364, 120], size: [48, 48] }),
    starLb: text({ ...look.itemName, fontSize: 28, at: [420, 125] }),
    campSelectList: list<IconBtn>('Common/IconBtn', {
      at: [468, 112],
      size: [236, 72],
      pivot: [0, 0],
      scale: 0.88,
      rows: 'across',
      align: 'end',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    stage: image('places/send-stage', { at: [24, 208], size: [656, 280] }),
    ...row({ at: [36, 224], gap: 16 }, { addGrid1: stand, addGrid2: stand, addGrid3: stand }),
    channel: image('track', { at: [24, 504], size: [656, 80] }),
    campList: list<CampTab>('Common/CampTab', { at: [32, 508], size: [640, 72], rows: 'across', gap: 20 }),
    list: list<BuZhenGridCom>('Common/BuZhenGridCom', {
      at: [16, 592],
      size: [672, 508],
      rows: 'grid',
      perLine: 6,
      gap: [0, 12],
      padding: [6, 14],
      virtual: true,
      selection: 'none',
    }),
    yijianBtn: use<ComBtn1>('Common/ComBtn1', { at: [32, 1116], size: [220, 80], title: '一键选择' }),
    plate: image('plate', { at: [264, 1132], size: [160, 48] }),
    pointsIcon: image('items/map', { at: [270, 1134], size: [44, 44] }),
    wordsLb: text({ ...look.cream, fontSize: 22, text: '消耗', at: [320, 1139] }),
    numLb: text({ ...look.cream, bold: true, at: [372, 1139] }),
    challengeBtn: use<ComBtn0>('Common/ComBtn0', { at: [436, 1116], size: [236, 80], title: '派遣' }),
  },
});

/** A lotus for one pet. */
export const YouliAddGrid = layout({
  size: [200, 256],
  controllers: { c1: ['empty', 'filled'] },
  children: {
    bg: image('stand', { at: [0, 172], size: [200, 84] }),
    plus: image('plus', { at: [68, 164], size: [64, 64], show: { c1: 'empty' } }),
    grid: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [106, 204],
      scale: 0.47,
      untouchable: true,
      show: { c1: 'filled' },
    }),
    starList: { ...stars([0, 208], 200, 30), show: { c1: 'filled' } },
    backBtn: use<UIButton>('Common/CloseBtn', { at: [136, -12], scale: 0.64, show: { c1: 'filled' } }),
  },
});
