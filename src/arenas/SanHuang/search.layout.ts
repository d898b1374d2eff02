/*
 * Describes the search dialog and one row of its list. The dialog has one list and one button for
 * all three tabs, so changing the tab changes what fills them and not the layout. A row serves
 * free and held seats alike: its controller c2 swaps the holder's head and name for a bare stand
 * and moves the remaining texts.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { tabs } from '@/ui/widgets/parts';

import { kindSlip } from './kindSlip';
import type { SanHuangSearchItem as FoundSeat } from './SanHuangSearchItem';

/**
 * Rows are as wide as the list, 640. Six of them at 130 with five gaps of 8 take 820, which just
 * fits the height of 824.
 */
export const SanHuangSearchView = layout({
  size: [720, 1156],
  controllers: { tab: ['free', 'held', 'revenge'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 16, right: 16, top: 0, bottom: 0, title: '快速寻找' }),
    ...tabs(104, 'tab', { freeTab: '空闲席位', heldTab: '问道席位', revengeTab: '复仇名单' }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 480, title: '暂无席位', hidden: true }),
    list: list<FoundSeat>('SanHuang/SanHuangSearchItem', {
      at: [40, 196],
      size: [640, 824],
      rows: 'down',
      gap: 8,
      padding: [0, 4],
      selection: 'none',
    }),
    doBtn: use<ComBtn0>('Common/ComBtn0', { at: [220, 1036], size: [280, 76] }),
  },
});

const held = { show: { c2: 'held' } } as const;
/**
 * The stand fills the spot where the head would be, so the two must not show together.
 */
const free = { show: { c2: 'free' } } as const;
/** What the seat pays stands higher where no holder is named. */
const line = (left: number, top: number) =>
  ({ at: [left, top], when: { c2: { free: { at: [left, top - 18] } } } }) as const;
const pay = { ...look.small, markup: true, size: [120, 30] } as const;

/**
 * On a free seat the title drops from 10 to 22 and the gains rise by 18, icons from 86 to 68 and
 * texts from 88 to 70, which closes the gap left by the name. c1 has no page for the seat among
 * mortals.
 */
export const SanHuangSearchItem = layout({
  size: [640, 130],
  pivot: [0.5, 0.5],
  controllers: { c1: ['best', 'good', 'plain'], c2: ['free', 'held'] },
  children: {
    card: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [70, 14], ...held }),
    stand: image('stand', { at: [62, 42], size: [112, 47], ...free }),
    slip: kindSlip([12, 4]),
    titleLb: text({
      ...look.section,
      fontSize: 26,
      at: [184, 10],
      size: [300, 36],
      when: { c2: { free: { at: [184, 22] } } },
    }),
    nameLb: text({ ...look.label, fontSize: 22, at: [184, 48], size: [156, 32], ...held }),
    zhanLb: text({ ...look.body, fontSize: 22, at: [346, 48], size: [148, 32], ...held }),
    item1: loader({ ...line(184, 86), size: [34, 34] }),
    leftLb: text({ ...pay, ...line(222, 88) }),
    item2: loader({ ...line(346, 86), size: [34, 34] }),
    rightLb: text({ ...pay, ...line(384, 88) }),
    goBtn: use<ComBtn1>('Common/ComBtn1', { right: 16, centerY: 0, size: [120, 72], title: '前 往' }),
  },
});
