/*
 * Describes the pass screen, its box button and the row of its list. The screen stacks two
 * purchase cards above a panel with points, box progress, column heads and steps. Names of
 * children and controller pages are what KunLunZlView and KunLunZlItem address, so a rename here
 * has to be made there too.
 */
import { foot, group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { stepCell, stepCells, stepGoal } from '../container/passStep.layout';
import type { KunLunZlItem as Step } from './KunLunZlItem';

/**
 * The const assertion keeps the size a pair; without it the type would widen to an array of any
 * length.
 */
const buy = { size: [144, 72] } as const;
/**
 * The font size and line height come after the spread, so they win over those of look.sign.
 */
const name = { ...look.sign, fontSize: 36, lineHeight: 44 } as const;
/**
 * Left is measured on the screen, while the cells below are measured within their row. The list
 * starts at 32, so a cell at 132 needs its head at 164, one at 256 needs 288 and one at 380 needs
 * 412; move both together.
 */
const head = (text_: string, left: number, width: number) =>
  text({ ...look.label, fontSize: 22, text: text_, at: [left, 596], size: [width, 28], align: 'center' });

/**
 * The two groups are empty themselves: parts join them by name, so the view hides a whole offer
 * through one visible flag. A new part of an offer must carry its group or it stays behind. The
 * luxury offer repeats the advanced one 112 lower, for instance 272 and 384 for the cards. Four
 * rows of 94 with three gaps of 8 take 400 of the list's 402.
 */
export const KunLunZlView = layout({
  size: [720, 1280],
  controllers: { c1: ['unlocked', 'locked'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 212, size: [200, 44] }),
    helpBtn: use('Common/HelpBtn', { at: [16, 124] }),
    ...foot({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [234, 494], scale: 0.74, untouchable: true }),
      jinjieGro: group(),
      jinjieCard: image('row', { at: [344, 272], size: [368, 104], group: 'jinjieGro' }),
      jinjieLb: text({ ...name, text: '进阶战令', at: [368, 284], group: 'jinjieGro' }),
      loader_vip: loader({ at: [368, 330], size: [32, 32], group: 'jinjieGro' }),
      lab_exp: text({ ...look.section, at: [404, 330], group: 'jinjieGro' }),
      jinjieBtn: use<ComBtn1>('Common/ComBtn1', { ...buy, at: [552, 288], group: 'jinjieGro' }),
      luxuryGro: group(),
      luxuryCard: image('row', { at: [344, 384], size: [368, 104], group: 'luxuryGro' }),
      luxuryLb: text({ ...name, text: '豪华战令', at: [368, 396], group: 'luxuryGro' }),
      loader_vip2: loader({ at: [368, 442], size: [32, 32], group: 'luxuryGro' }),
      lab_exp2: text({ ...look.section, at: [404, 442], group: 'luxuryGro' }),
      luxuryBtn: use<ComBtn1>('Common/ComBtn1', { ...buy, at: [552, 400], group: 'luxuryGro' }),
      panel: use('Common/Panel', { at: [8, 496], size: [704, 648] }),
      pointsLb: text({ ...look.body, text: '昆仑积分', at: [40, 536] }),
      scoreLb: text({ ...look.itemName, at: [144, 534] }),
      bar: use<UIBar>('Common/PlainBar', { at: [284, 536], size: [316, 32] }),
      barlb: text({ ...look.onBar, at: [284, 537], size: [316, 30] }),
      boxBtn: use<NoticeButton>('KunLun/BoxBtn', { at: [608, 512] }),
      stepLb: head('积分', 52, 88),
      freeLb: head('免费', 164, 76),
      advancedLb: head('进阶', 288, 76),
      greatLb: head('豪华', 412, 244),
      list: list<Step>('KunLun/KunLunZlItem', {
        at: [32, 628],
        size: [656, 402],
        rows: 'down',
        gap: 8,
        virtual: true,
        selection: 'none',
      }),
      getBtn: use<ComBtn0>('Common/ComBtn0', { at: [200, 1040], size: [320, 76], title: '一键领取' }),
    }),
    rankBtn: use<IconBtn1>('Common/IconBtn1', { at: [12, 220], title: '排行', icon: 'function-ranking' }),
  },
});

/**
 * The pivot in the middle makes scaling work from the centre. The dot starts hidden and sticks out
 * 6 beyond the top right corner.
 */
export const BoxBtn = layout({
  kind: 'button',
  size: [76, 76],
  pivot: [0.5, 0.5],
  children: {
    face: image('items/chest-gold', { fill: 0 }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

/**
 * The offsets 132, 256 and 380 must stay in step with the column heads of the screen, and the
 * row's 656 with the width of its list.
 */
export const KunLunZlItem = layout({
  size: [656, 94],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    paper: image('row', { fill: 0 }),
    scoreLb: stepGoal(96),
    grid1: stepCell(132),
    grid2: stepCell(256),
    list: stepCells(380),
  },
});
