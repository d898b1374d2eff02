/*
 * Describes the tooltip of a pack with a choice: the common frame, then the options, the number
 * and the use button below each other. The names of the children are those by which the component
 * classes reach them.
 */
import { group, image, layout, list, listOf, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { GridCom } from '../items/GridCom';
import type { GiftTipsItem as OptionRow } from './GiftTipsItem';
import type { TipsGiftComp as Options } from './TipsGiftComp';
import type { TipsNumComp } from './TipsNumComp';
import type { TipsUseComp } from './TipsUseComp';
import { sections, tipFrame, WIDTH } from './tipFrame.layout';

/** A pack of which the player chooses one thing. */
export const GiftItemTips = layout({
  size: [712, 600],
  children: {
    ...tipFrame,
    list: listOf(sections, {
      giftComp: use<Options>('Tips/TipsGiftComp'),
      numComp: use<TipsNumComp>('Tips/TipsNumComp'),
      useComp: use<TipsUseComp>('Tips/TipsUseComp'),
    }),
  },
});

/**
 * The list fills the component, whose height TipsGiftComp in turn takes from the list once it has
 * been fitted.
 */
export const TipsGiftComp = layout({
  size: [WIDTH, 400],
  children: { list: list<OptionRow>('Tips/GiftTipsItem', { fill: 0, rows: 'down', gap: 8 }) },
});

/**
 * A row is a button with a page for being selected; on the page yes the box changes its sprite to
 * the ticked one.
 */
export const GiftTipsItem = layout({
  kind: 'button',
  size: [WIDTH, 124],
  controllers: { selected: ['no', 'yes'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [8, 6] }),
    labName: text({ ...look.itemName, at: [136, 24], size: [400, 40] }),
    labNum: text({ ...look.small, at: [136, 68] }),
    boxGroup: group(),
    box: image('check', {
      right: 24,
      centerY: 0,
      group: 'boxGroup',
      when: { selected: { yes: { sprite: 'check-on' } } },
    }),
  },
});
