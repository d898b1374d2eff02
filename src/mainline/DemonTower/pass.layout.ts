/*
 * Lays out the pass window, its level tabs and its steps. The tab strip is 480 wide, room for
 * three tabs of 160, and lies in a channel that leaves 8 on either side; the arrows keep 32 from
 * the edges of the window. A tab's selected controller brings in the slip and turns the text from
 * cream to ink. The figure's negative horizontal scale mirrors it.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import { CREAM, INK, look } from '@/ui/look';
import { ZhanlingItem } from '@/ui/widgets/pass/pass.layout';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { DemonTowerZhanTab as LevelTab } from './DemonTowerZhanTab';

/** The tower's pass, a tab for each level. */
export const DemonZhanlingView = layout({
  size: [720, 1108],
  opaque: false,
  children: {
    comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp'),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [512, 266],
      scale: [-0.62, 0.62],
      untouchable: true,
    }),
    channel: image('track', { at: [112, 284], size: [496, 80] }),
    tab: list<LevelTab>('DemonTower/DemonTowerZhanTab', {
      at: [120, 284],
      size: [480, 80],
      rows: 'across',
      align: 'middle',
    }),
    leftBtn: use('Common/PrevBtn', { at: [32, 288], size: [72, 72] }),
    rightBtn: use('Common/NextBtn', { at: [616, 288], size: [72, 72] }),
  },
});

/** A level of a pass. */
export const DemonTowerZhanTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [160, 80],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    lb: text({
      ...look.tab,
      color: CREAM,
      fill: 8,
      align: 'center',
      verticalAlign: 'middle',
      when: { selected: { yes: { color: INK } } },
    }),
    redImg: image('dot', { right: 12, top: -2, hidden: true }),
  },
});

/**
 * Borrowed from the shared step, so a change of place or look there shows here too. A child newly
 * added there has to be named here as well. Only itemList differs, being made virtual.
 */
const { paper, disc, cengLb, grid, itemList } = ZhanlingItem.children;

/** One step of the tower's pass, in the look of all passes. */
export const DemonZhanlingItem = layout({
  size: ZhanlingItem.size,
  controllers: ZhanlingItem.controllers,
  children: { paper, disc, cengLb, grid, itemList: { ...itemList, virtual: true } },
});
