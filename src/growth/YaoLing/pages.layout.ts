/*
 * Describes the pages for a spirit's star and for its level. Both take the spirits, the paper, the
 * resonance button and the costs from pageParts and put them at the same heights, so little moves
 * when the player changes pages. In each, statusCtrl decides whether the foot holds a button or
 * the plate that says the top is reached, and costCtrl decides how many costs are seen. The spread
 * parts refer to these controllers by name, so a page that uses costs must declare costCtrl
 * itself.
 */
import { foot, image, layout, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { costCtrl, costs, paper, resonance, spirits } from './pageParts';

const totals = {
  btn_search: use<IconBtn1>('Common/IconBtn1', { at: [576, 884], title: '属性', icon: 'function-details' }),
};

/**
 * The wide button of either page, in the middle of the 720: 180 + 360 + 180.
 */
const button = { at: [180, 1040], size: [360, 88] } as const;
/**
 * Where the plate stands once nothing more can be gained. It may lie within the button's area
 * because the two are shown on different pages of statusCtrl.
 */
const end = { at: [200, 1060] } as const;

/**
 * The step from one crystal to the next, shared by all the helpers below so that their columns
 * stay aligned. The centres lie at 104 + 128 * index, from 104 to 616, which is even about the
 * middle at 360.
 */
const PER_STAGE = 128;
/**
 * Fire is the picture by default, so typeCtrl needs entries for the other three only. The options
 * come last and can override what stands before them. Each dim_ crystal has the same place as its
 * item_ and is listed before it, so hiding the item leaves the grey one in view.
 */
const crystal = (index: number, options = {}) =>
  image('items/crystal-fire', {
    at: [78 + PER_STAGE * index, 706],
    size: [52, 52],
    when: {
      typeCtrl: {
        water: { sprite: 'items/crystal-water' },
        thunder: { sprite: 'items/crystal-thunder' },
        wind: { sprite: 'items/crystal-wind' },
      },
    },
    ...options,
  });
/**
 * Its middle is at 104, 736 for index 0, which is also where flash stands at first.
 */
const socket = (index: number) => image('disc-dark', { at: [64 + PER_STAGE * index, 696], size: [80, 80] });
/**
 * Spans the space between two sockets and reaches 11 under each: the first runs from 133 to 203,
 * between a socket that ends at 144 and one that begins at 192. Five sockets therefore need four
 * rods.
 */
const rod = (index: number) => image('bar', { at: [133 + PER_STAGE * index, 720], size: [70, 32] });
/**
 * Lies 6 inside its rod on every side, so a change to the rod's place or size has to be made here
 * too.
 */
const jade = (index: number) => image('fill', { at: [139 + PER_STAGE * index, 726], size: [58, 20] });
const gain = (index: number) =>
  text({ ...look.label, at: [36 + PER_STAGE * index, 790], size: [136, 28], align: 'center' });
const dim = { greyed: true, alpha: 0.6 } as const;

/** Five crystals on a rod of jade lead to the next star. */
export const YaoLingStarView = layout({
  size: [720, 1280],
  controllers: {
    costCtrl,
    statusCtrl: ['growing', 'top'],
    typeCtrl: ['fire', 'water', 'thunder', 'wind'],
  },
  children: {
    ...spirits,
    ...foot({
      ...paper,
      rod_1: rod(0),
      rod_2: rod(1),
      rod_3: rod(2),
      rod_4: rod(3),
      img_1: jade(0),
      img_2: jade(1),
      img_3: jade(2),
      img_4: jade(3),
      socket_1: socket(0),
      socket_2: socket(1),
      socket_3: socket(2),
      socket_4: socket(3),
      socket_5: socket(4),
      dim_1: crystal(0, dim),
      dim_2: crystal(1, dim),
      dim_3: crystal(2, dim),
      dim_4: crystal(3, dim),
      dim_5: crystal(4, dim),
      item_1: crystal(0),
      item_2: crystal(1),
      item_3: crystal(2),
      item_4: crystal(3),
      item_5: crystal(4),
      attr_1: gain(0),
      attr_2: gain(1),
      attr_3: gain(2),
      attr_4: gain(3),
      attr_5: gain(4),
      flash: use<SpineEffComp>('Common/SpineEffComp', { at: [104, 736], untouchable: true }),
      ...resonance(884),
      ...totals,
      ...costs(908),
      btn_upStar: use<MainBtn>('Common/MainBtn', { ...button, show: { statusCtrl: 'growing' } }),
      topLb: use('Common/TextPlate', { ...end, title: '已达最高星级', show: { statusCtrl: 'top' } }),
    }),
  },
});

/**
 * Spread into whatever makes sense only while a next level exists. The layout that takes it must
 * have a statusCtrl with the page 'growing'.
 */
const growing = { show: { statusCtrl: 'growing' } } as const;
/**
 * The width fits the row: a figure from 272 to 368, 24 of space, the arrow from 392 to 418, 24
 * more, and the next figure from 442. With another width the arrow would no longer stand in the
 * middle.
 */
const figure = { ...look.itemName, size: [96, 38], align: 'center' } as const;
/** At the top nothing follows, and what there is stands in its place. */
const now = (top: number) =>
  text({ ...figure, at: [272, top], when: { statusCtrl: { top: { at: [442, top] } } } });
/**
 * The options are spread last, so the green of lab_next_attr wins over the colour that comes with
 * figure.
 */
const next = (top: number, options = {}) => text({ ...figure, ...growing, at: [442, top], ...options });

/** What the spirit has, and what its next level gives. */
export const YaoLingLevelView = layout({
  size: [720, 1280],
  controllers: { costCtrl, statusCtrl: ['growing', 'top'] },
  children: {
    ...spirits,
    ...foot({
      ...paper,
      levelWell: image('well', { at: [120, 692], size: [480, 72] }),
      levelMark: text({ ...look.body, text: '等级', at: [152, 711] }),
      lab_level: now(709),
      levelGo: image('go', { ...growing, at: [392, 710], size: [26, 36] }),
      lab_next_level: next(709),
      attrWell: image('well', { at: [120, 780], size: [480, 72] }),
      lab_attrName: text({ ...look.body, at: [152, 799] }),
      lab_attr: now(797),
      attrGo: image('go', { ...growing, at: [392, 798], size: [26, 36] }),
      lab_next_attr: next(797, { color: ColorUtil.GREEN }),
      ...resonance(884),
      ...totals,
      ...costs(908),
      btn_up: use<MainBtn>('Common/MainBtn', { ...button, title: '升级', show: { statusCtrl: 'growing' } }),
      topLb: use('Common/TextPlate', { ...end, title: '已达最高等级', show: { statusCtrl: 'top' } }),
    }),
  },
});
