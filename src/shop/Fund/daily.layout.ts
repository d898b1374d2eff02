/*
 * Lays out the window shared by both daily funds and the card for a single day. While `bonusCtrl`
 * is on `waiting`, a strip with the bonus stands above the list of days; on `claimed` it goes and
 * the panel shrinks to close the space. The view's code turns this page, not the layout.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { FundItem as Day } from './FundItem';

/**
 * Shows a part on the `waiting` page alone. On `claimed` the panel's top moves from 532 to 648 but
 * its bottom stays: 532 + 612 = 648 + 496 = 1144. `as const` keeps the page name a literal type
 * instead of a plain string.
 */
const bonus = { show: { bonusCtrl: 'waiting' } } as const;

/** A reward for each day; what both funds bring together stands above. */
const page = layout({
  size: [720, 1280],
  controllers: { bonusCtrl: ['waiting', 'claimed'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 160 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 504], scale: 0.9, untouchable: true }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { at: [504, 212], size: [184, 44] }),
    ...foot({
      panel: use('Common/Panel', {
        at: [8, 532],
        size: [704, 612],
        when: { bonusCtrl: { claimed: { at: [8, 648], size: [704, 496] } } },
      }),
      bonusBack: image('track', { ...bonus, at: [32, 556], size: [656, 108] }),
      firstList: { ...goods([56, 572], 3), ...bonus },
      bonusLb: text({ ...look.sign, ...bonus, color: CREAM, text: '双享好礼', at: [320, 582] }),
      getBtn: use<ComBtn1>('Common/ComBtn1', { ...bonus, at: [508, 574], size: [160, 72], title: '领取' }),
      list: list<Day>('Fund/FundItem', {
        at: [28, 672],
        size: [664, 352],
        padding: [4, 4],
        rows: 'grid',
        perLine: 5,
        gap: [8, 8],
        virtual: true,
        selection: 'none',
      }),
      buyBtn: use<ComBtn2>('Common/ComBtn2', { at: [188, 1034], size: [344, 80] }),
    }),
  },
});

/**
 * One layout under two names, as each view asks for its own; moving a part moves it in both.
 */
export { page as FundLuxuryView, page as FundSuperView };

/**
 * Two rows of cards and the gap between them take 168 + 8 + 168 = 344 of the list's height of 352,
 * so a taller card needs a taller list. `grid` and `kongBtn` share a corner and must move
 * together.
 */
export const FundItem = layout({
  size: [125, 168],
  controllers: { c1: ['super', 'luxury'] },
  children: {
    paper: image('row', { fill: 0, when: { c1: { luxury: { sprite: 'track' } } } }),
    titleLb: text({
      ...look.section,
      fontSize: 22,
      left: 0,
      right: 0,
      top: 8,
      align: 'center',
      when: { c1: { luxury: { color: CREAM } } },
    }),
    logoImg: image('cell-on', { at: [1, 39], size: [122, 122] }),
    grid: use<GridComStatue>('Common/GridComStatue', { at: [6, 44] }),
    kongBtn: use<kongBtn>('Common/kongBtn', { at: [6, 44], size: [112, 112] }),
  },
});
