/*
 * Describes the week card's page, and the row that its list repeats for each day, as data for the
 * layout builder. The page's `c1` turns from 'waiting' to 'claimed', and the parts that spread
 * `atOnce` belong to the first of these, so the goods had at the purchase, their title and their
 * button go together. The row has a `c1` of its own for whether its day is reached.
 */
import { stepCell, stepCells, stepGoal } from '@/activities/container/passStep.layout';
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { NorthFishWeekCardItem as Day } from './NorthFishWeekCardItem';

/**
 * Centred in its width: 190 and 120 put the middle of the free column's title at 250.
 */
const head = (word: string, left: number, width: number) =>
  text({ ...look.section, text: word, at: [left, 526], size: [width, 32], align: 'center' });
/**
 * `as const` keeps 'waiting' a literal type when this is spread into the parts.
 */
const atOnce = { show: { c1: 'waiting' } } as const;

/** A free reward for each day of the event, and more for who has the card. */
export const NorthFishWeekCardView = layout({
  size: [720, 1280],
  controllers: { c1: ['waiting', 'claimed'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204 }),
    ...foot({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [204, 500], scale: 0.88, untouchable: true }),
      now: image('name', { ...atOnce, at: [404, 268], size: [304, 212] }),
      nowLb: text({
        ...look.section,
        ...atOnce,
        text: '购买立得',
        at: [404, 278],
        size: [304, 32],
        align: 'center',
      }),
      rewardList: { ...goods([436, 316], 3), ...atOnce },
      getBtn: use<ComBtn1>('Common/ComBtn1', { ...atOnce, at: [476, 402], size: [160, 64], title: '领取' }),
      panel: use('Common/Panel', { at: [8, 504], size: [704, 640] }),
      freeLb: head('免费', 190, 120),
      paidLb: head('周卡专享', 350, 300),
      list: list<Day>('NorthFish/NorthFishWeekCardItem', {
        at: [32, 566],
        size: [656, 448],
        rows: 'down',
        gap: 8,
        virtual: true,
        selection: 'none',
      }),
      buyBtn: use<MainBtn>('Common/MainBtn', { at: [188, 1026], size: [344, 88] }),
    }),
  },
});

/**
 * As wide as the list. Four rows of 94 with three gaps of 8 take 400 of its 448, so a fifth shows
 * in part.
 */
export const NorthFishWeekCardItem = layout({
  size: [656, 94],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    paper: image('row', { fill: 0 }),
    dayLb: stepGoal(130),
    free: stepCell(180),
    paid: stepCells(352),
  },
});
