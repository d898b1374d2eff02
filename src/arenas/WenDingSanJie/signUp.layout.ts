/*
 * Lays out signing up: a screen with the three tiers as large buttons, and a dialog with the
 * rewards and the fitting pets of one tier. The tier buttons all come from world, which takes the
 * name from WORLDS and the pictures by the same index, so index, picture names and component names
 * must stay in step. In the dialog the pet list is scaled: 690 by 270 at 0.86 takes about 593 by
 * 232, which is why it fits the well of 624 by 264.
 */
import { foot, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import { dialog } from '../Ladder/ladderLists';
import type { ComWenDingSanJieItem0 as Tier } from './ComWenDingSanJieItem0';
import { WORLDS } from './worlds';

/**
 * The place is part of the component's name, so 0 to 2 are the values that exist here. One type
 * serves all three because they share the structure of world. The tops lie 304 apart and a card is
 * 272 high, which leaves 32 between cards; the lowest ends at 1096, just above the reward at 1106.
 */
const tier = (place: number, top: number) =>
  use<Tier>(`WenDingSanJie/ComWenDingSanJieItem${place}`, { at: [8, top] });

/** The three tiers, the highest above; below them stands what signing up brings. */
export const WenDingSanJieBaoMingView = layout({
  size: [720, 1280],
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    plaque: image('title', { centerX: 0, top: 32, size: [340, 76] }),
    titleLb: text({ ...look.title, text: '问鼎三界', centerX: 0, top: 32, size: [300, 76] }),
    txt_time: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116, size: [260, 44] }),
    ...middle({
      com_2: tier(2, 216),
      com_1: tier(1, 520),
      com_0: tier(0, 824),
    }),
    ...foot({
      stand: image('stand', { at: [240, 1170], size: [240, 101] }),
      com_reward: use<GridComStatue>('Common/GridComStatue', { at: [308, 1106], pivot: [0, 0], scale: 0.93 }),
      rewardLb: use<UILabel>('Common/TextPlate', {
        centerX: 0,
        top: 1222,
        size: [148, 44],
        title: '报名奖励',
      }),
    }),
    btnCloseBase: use('Common/CloseBtn', { right: 8, top: 24 }),
  },
});

/** A tier that can be signed up for: its beast steps out over the upper edge. */
const world = (place: number, beastAt: Pair, isBright = false) =>
  ({
    kind: 'button',
    size: [704, 272],
    pivot: [0.5, 0.5],
    controllers: { c1: ['open', 'signed'] },
    children: {
      card: image('row', { fill: 0 }),
      sky: image(`world-sky${place}`, { at: [10, 10] }),
      beast: image(`world-beast${place}`, { at: beastAt }),
      nameLb: text({
        ...look.title,
        text: WORLDS[place]?.name ?? '',
        fontSize: 68,
        color: isBright ? INK : CREAM,
        align: 'left',
        at: [40, 20],
        size: [240, 84],
      }),
      txt_limit: text({ ...look.onPicture, fontSize: 24, markup: true, at: [42, 114], size: [320, 32] }),
      btn_dianjibaoming: use<ComBtn0>('Common/PickBtn', {
        at: [36, 172],
        size: [208, 72],
        title: '报名',
        untouchable: true,
      }),
      img_yibaoming: use('Common/Flag', {
        at: [40, 182],
        size: [144, 44],
        title: '已报名',
        show: { c1: 'signed' },
      }),
    },
  }) as const;

/**
 * The negative second number lifts the beast above the card's edge. Lifts of more than 32 reach
 * past the gap into the card above, here by 8.
 */
export const ComWenDingSanJieItem0 = layout(world(0, [330, -40]));
/**
 * Starts 44 above its card, so it reaches 12 into the area of the highest tier.
 */
export const ComWenDingSanJieItem1 = layout(world(1, [330, -44]));
/**
 * The highest tier has a bright picture, so its name is in INK instead of CREAM. Its beast starts
 * at 216 - 52 = 164, just below the time plate, which ends at 160; a greater lift would run into
 * the plate.
 */
export const ComWenDingSanJieItem2 = layout(world(2, [300, -52], true));

/** What a tier brings, and the pets that count for it. */
export const WenDingSanJieBaoMingSecondView = layout({
  size: [720, 1040],
  children: {
    baseBg: dialog('报名'),
    frame: image('row', { at: [48, 84], size: [624, 320] }),
    img_bg: loader({ at: [58, 94], size: [604, 300] }),
    rewardLb: text({ ...look.section, text: '奖励预览', centerX: 0, top: 424 }),
    list_reward: goods([88, 468], 5, 104),
    petsLb: text({ ...look.section, text: '符合条件的异兽', centerX: 0, top: 596 }),
    well: image('well', { at: [48, 640], size: [624, 264] }),
    emptyLb: text({ ...look.body, text: '暂无符合条件的异兽', centerX: 0, top: 754, hidden: true }),
    list_yishou: list<YiShouCom>('Common/YiShouCom', {
      at: [64, 656],
      size: [690, 270],
      scale: 0.86,
      rows: 'grid',
      perLine: 6,
      gap: [2, 10],
      virtual: true,
      selection: 'none',
    }),
    btn_baoming: use<ComBtn0>('Common/ComBtn0', { at: [200, 924], size: [320, 76], title: '报名' }),
  },
});
