/*
 * Lays out the two views and the small mark that shows the current page. Both views spread the
 * same beast and pages(), so GiftPages can draw on either; only the height of the paper, the
 * offset of the pages and the tabs differ. The parts hang on two nested groups: page hides
 * everything about a pack, and group_btn inside it hides just the price, the experience and the
 * button.
 */
import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { selectBtn as Mark } from './selectBtn';

/**
 * The margins of 40 on each side leave 624 of the 704 in width, the size that the centred texts
 * use.
 */
const centred = { left: 40, right: 40, align: 'center' } as const;

/** It looks over the paper. */
const beast = {
  sun: use('Common/Sun', { at: [142, 0], untouchable: true }),
  spineComp: use<SpineCom>('Common/SpineCom', { at: [352, 384], scale: 0.9, untouchable: true }),
} as const;

/** One pack after another. */
const pages = (top: number) => ({
  page: group(),
  seal: image('badge', { at: [520, 250], size: [152, 64], group: 'page' }),
  lab_rebate: text({
    ...look.section,
    fontSize: 30,
    at: [520, 263],
    size: [152, 38],
    align: 'center',
    group: 'page',
  }),
  lab_desc: text({
    ...look.body,
    ...centred,
    top: top + 96,
    size: [624, 72],
    verticalAlign: 'middle',
    group: 'page',
  }),
  well: image('well', { at: [104, top + 180], size: [496, 120], group: 'page' }),
  list_award: { ...goods([129, top + 198], 5, 84), align: 'middle', group: 'page' },
  btn_left: use<UIButton>('Common/PrevBtn', { at: [16, top + 196], group: 'page' }),
  btn_right: use<UIButton>('Common/NextBtn', { at: [600, top + 196], group: 'page' }),
  lab_time: text({ ...look.section, ...centred, top: top + 312, size: [624, 32], group: 'page' }),
  group_btn: group({ group: 'page' }),
  loader_vip: loader({ at: [306, top + 352], size: [32, 32], group: 'group_btn' }),
  lab_exp: text({ ...look.section, at: [344, top + 352], group: 'group_btn' }),
  btn_buy: use<ComBtn2>('Common/ComBtn2', { at: [212, top + 392], size: [280, 80], group: 'group_btn' }),
  img_sellOut: text({
    ...look.itemName,
    ...centred,
    text: '已售罄',
    top: top + 412,
    size: [624, 38],
    group: 'page',
  }),
  list_page: list<Mark>('TimeLimited/selectBtn', {
    at: [152, top + 488],
    size: [400, 28],
    rows: 'across',
    align: 'middle',
    gap: 8,
    selection: 'none',
    group: 'page',
  }),
});

/**
 * Where the paper begins; the beast stands above and reaches over its edge. lab_rebate and its
 * seal have a fixed height above it, while the other parts of pages() are counted from top.
 */
const PAPER = 360;

/**
 * The paper fills the rest of the height: 360 + 560 = 920. The page marks end at 360 + 488 + 28 =
 * 876, still on it.
 */
export const TimeLimitedView = layout({
  size: [704, 920],
  children: {
    ...beast,
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, PAPER], size: [704, 560], title: '限时礼包' }),
    ...pages(PAPER),
  },
});

/**
 * The pages begin 84 lower to make room for the tabs. These reach from 452 to 532, and lab_desc
 * follows at 444 + 96 = 540. Changing one offset without the other makes them overlap.
 */
export const WakeUpGiftView = layout({
  size: [704, 1000],
  children: {
    ...beast,
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, PAPER], size: [704, 640], title: '归来有礼' }),
    ...pages(PAPER + 84),
    track: image('track', { at: [32, PAPER + 92], size: [640, 80] }),
    tabList: list<SysTab>('Common/SysTab', {
      at: [40, PAPER + 92],
      size: [624, 80],
      rows: 'across',
      align: 'middle',
      gap: 8,
    }),
  },
});

/** Which page is shown. */
export const selectBtn = layout({
  kind: 'button',
  size: [24, 24],
  children: {
    pearl: image('places/pearl', { fill: 0, alpha: 0.4 }),
    select: image('places/pearl', { fill: 0 }),
  },
});
