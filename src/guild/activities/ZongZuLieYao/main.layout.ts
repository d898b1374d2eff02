/*
 * Lays out the hunt's main screen, its ranking row, a boss in its cave and the chest a boss
 * leaves. The `bosses` controller of the screen sets how many caves show and where they stand,
 * while each cave has a `c1` controller of its own for alive or defeated. The two are independent,
 * so both have to be set when the screen is filled. The caves and the lower panel are joined to
 * the screen through `middle` and `foot`, and the components refer to each other by their
 * registered names.
 */
import { drawing, foot, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { Fields } from '@/layer/layout/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CREAM, look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import type { ComZongZuLieYao1 as Place } from './ComZongZuLieYao1';
import type { ComZongZuLieYao2 as Boss } from './ComZongZuLieYao2';

type Chest = UIButton & Fields<typeof BossChest, UIButton>;

/**
 * Edges of a grid of two by two caves. A cave is 344 wide, so the left column ends at 16 + 344 =
 * 360, where the right one begins, and that one ends at 704, leaving 16 on the right too. The rows
 * overlap by 6, as 180 + 394 = 574.
 */
const [LEFT, RIGHT, UPPER, LOWER] = [16, 360, 180, 568];

/** A cave keeps its place among four; fewer ones stand in the middle, and two face each other. */
const cave = (index: number, at: Pair, among: Readonly<Record<string, { at: Pair; scale?: number }>> = {}) =>
  use<Boss>('ZongZuLieYao/ComZongZuLieYao2', {
    at,
    icon: `places/den${index + 1}`,
    show: { bosses: ['one', 'two', 'three', 'four'].slice(index) },
    when: { bosses: among },
  });

/** In the places that two bosses leave free nobody has a fire burning. */
const deserted = (x: number, y: number) =>
  image('places/den2', {
    at: [x - 30, y - 12],
    size: [404, 390],
    tint: '#4f8475',
    alpha: 0.6,
    show: { bosses: 'two' },
  });

/**
 * Drawn twice to part the three ranking rows. The list starts at 1006 and its rows are 56 high, so
 * they meet at 1062 and 1118, and each line starts one unit above such an edge. Changing the row
 * height means moving both lines.
 */
const rule = { size: [336, 2], shape: 'rectangle', color: '#d9c79b' } as const;

/**
 * Page `none` is named by no cave, so it shows none of them. A cave shows from the page of its own
 * number on: `cave(2, ...)` keeps `three` and `four`. A lone boss is enlarged to 344 * 1.5 = 516
 * and stands at 102, which leaves 102 on either side; the third of three stands at 188 for the
 * same reason. With two, the second moves to the lower right, and the deserted dens fill the upper
 * right and lower left.
 */
export const ZongZuLieYaoView = layout({
  size: [720, 1280],
  controllers: { bosses: ['none', 'one', 'two', 'three', 'four'] },
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', {
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      title: '洞天猎妖',
    }),
    ...foot({ spikes: image('places/spikes', { at: [0, 790] }) }),
    help_btn: use<UIButton>('Common/HelpBtn', { at: [16, 28] }),
    ...middle({
      txt_guankaName: text({ ...look.sign, fontSize: 36, color: CREAM, at: [0, 116], size: [720, 56] }),
      deserted0: deserted(RIGHT, UPPER),
      deserted1: deserted(LEFT, LOWER),
      com_guai0: cave(0, [LEFT, UPPER], {
        one: { at: [102, 270], scale: 1.5 },
      }),
      com_guai1: cave(1, [RIGHT, UPPER], { two: { at: [RIGHT, LOWER] } }),
      com_guai2: cave(2, [LEFT, LOWER], { three: { at: [188, LOWER] } }),
      com_guai3: cave(3, [RIGHT, LOWER]),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 974], size: [704, 290] }),
      well: image('well', { at: [32, 998], size: [384, 184] }),
      rule0: drawing({ ...rule, at: [56, 1061] }),
      rule1: drawing({ ...rule, at: [56, 1117] }),
      list_rank: list<Place>('ZongZuLieYao/ComZongZuLieYao1', {
        at: [32, 1006],
        size: [384, 168],
        rows: 'down',
        selection: 'none',
      }),
      txt_myRank: text({ ...look.section, at: [56, 1194] }),
      btn_openRank: use<IconBtn1>('Common/IconBtn1', {
        at: [452, 1024],
        title: '伤害排行',
        icon: 'function-ranking',
      }),
      btn_jlyl: use<ThingBtn>('Common/ThingBtn', {
        at: [576, 1020],
        title: '阶段奖励',
        icon: 'items/chest-gold',
      }),
      plate: image('plate', { at: [440, 1188], size: [232, 44] }),
      txt_tiaozhanNum: text({ ...look.cream, bold: true, text: '可挑战次数：', at: [460, 1193] }),
      btn_add: use<UIButton>('Common/PlusBtn', { at: [636, 1182] }),
    }),
  },
});

/** One of the three who hurt the bosses most. */
export const ComZongZuLieYao1 = layout({
  size: [384, 56],
  children: { txt_rank: text({ ...look.section, fontSize: 26, at: [24, 12], size: [336, 32] }) },
});

/**
 * Spread into the parts that turn grey with the boss: its picture, the paper, the bar and the
 * button. The cave and both texts keep their colours, and so does the chest, which shows on the
 * same page.
 */
const defeated = { when: { c1: { defeated: { greyed: true } } } } as const;

/** A boss in its cave, which is the icon. */
export const ComZongZuLieYao2 = layout({
  kind: 'label',
  size: [344, 394],
  opaque: false,
  controllers: { c1: ['alive', 'defeated'] },
  children: {
    icon: loader({ at: [-30, -48], size: [404, 390] }),
    img_guai: loader({ at: [22, 38], size: [300, 236], ...defeated }),
    btn_box: use<Chest>('ZongZuLieYao/BossChest', { at: [116, 168], show: { c1: 'defeated' } }),
    paper: image('row', { at: [4, 278], size: [336, 116], ...defeated }),
    txt_guaiName: text({ ...look.itemName, fontSize: 28, at: [24, 286], size: [180, 38] }),
    txt_desc: text({ ...look.small, at: [24, 322], size: [184, 28] }),
    bar_jindu: use<UIBar>('Common/PlainBar', { at: [20, 354], size: [180, 26], ...defeated }),
    btn_tiaozhan: use<ComBtn1>('Common/ComBtn1', {
      at: [208, 300],
      size: [120, 72],
      title: '挑战',
      ...defeated,
    }),
  },
});

/** What a defeated boss has left. */
export const BossChest = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  children: { chest: image('items/chest-gold', { fill: 0 }), redImg: image('dot', { right: 2, top: -2 }) },
});
