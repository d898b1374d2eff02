/*
 * Lays out the screen of the eight logins and the button that stands for one day. The pet has its
 * stage in the upper half, and the dialog below holds the eight days. Which promise shows, and how
 * a day is coloured, hangs on controllers whose pages the view and the item set.
 */
import { image, layout, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { EightLoginItem as Day } from './EightLoginItem';

/**
 * Counts from 0, four to a row. Index 5 falls in column 1 of row 1, at [190, 852]. The steps
 * exceed the size of a cell by 8 each way, which leaves the gap.
 */
const day = (index: number) =>
  use<Day>('EightLogin/EightLoginItem', {
    at: [24 + 166 * (index % 4), 656 + 196 * Math.floor(index / 4)],
  });
/**
 * Both promises can share this place because they show on different pages.
 */
const promise = { at: [8, 72], size: [208, 44] } as const;

/**
 * EightLoginView picks the promise by page name and reads item0 to item7 by name, so these names
 * have to stay in step with it. On the page 'none' neither promise shows. The negative scale of
 * spineComp mirrors the pet.
 */
export const EightLoginView = layout({
  size: [704, 1080],
  controllers: { state: ['none', 'eighth', 'second'] },
  children: {
    sun: use('Common/Sun', { at: [92, 0], scale: 1.24, untouchable: true }),
    stand: image('stand', { at: [142, 460], size: [420, 177] }),
    spineLh: use<SpineCom>('Common/SpineCom', { at: [352, 504], scale: 1.08, untouchable: true }),
    secondLb: use('Common/TextPlate', { ...promise, title: '第二天相赠', show: { state: 'second' } }),
    eighthLb: use('Common/TextPlate', { ...promise, title: '第八天相赠', show: { state: 'eighth' } }),
    labPos: use<UILabel>('Common/TextPlate', { at: [532, 340], size: [164, 44] }),
    seat: image('battle/seat', { at: [538, 456], size: [152, 72] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [614, 492],
      scale: [-0.5, 0.5],
      untouchable: true,
    }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 512], size: [704, 568], title: '八日登录' }),
    labTime: text({ ...look.section, at: [32, 600], size: [640, 40], align: 'center' }),
    item0: day(0),
    item1: day(1),
    item2: day(2),
    item3: day(3),
    item4: day(4),
    item5: day(5),
    item6: day(6),
    item7: day(7),
  },
});

const rare = { color: CREAM };

/**
 * The order of the pages matters: the item selects them by the number in the row's reward, so 1
 * must stay 'eighth' and 2 'second'.
 */
export const EightLoginItem = layout({
  kind: 'button',
  size: [158, 188],
  pivot: [0.5, 0.5],
  controllers: { showCtrl: ['plain', 'eighth', 'second'] },
  children: {
    paper: image('row', {
      fill: 0,
      when: { showCtrl: { eighth: { sprite: 'track' }, second: { sprite: 'track' } } },
    }),
    labDay: text({
      ...look.section,
      at: [0, 14],
      size: [158, 32],
      align: 'center',
      when: { showCtrl: { eighth: rare, second: rare } },
    }),
    grid: use<GridComStatue>('Common/GridComStatue', { at: [23, 56], untouchable: true }),
    disc: image('disc-plain', { at: [26, 58], size: [34, 34] }),
    labPz: text({ ...look.label, at: [26, 60], size: [34, 30], align: 'center' }),
  },
});
