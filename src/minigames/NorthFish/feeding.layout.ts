/*
 * Lays out the view for feeding and the small pieces used in it. The upper part shows the first
 * place and the present stage, the foot the next reward, the bar of growth and two cards for the
 * normal and the fine food. The controller c1 is read by the pieces that firstPlace brings, so its
 * pages must keep their names; c2 shows the head of the next stage only while the creature is
 * growing. Foods and that head are layouts of their own, and the notice of a critical feeding is
 * placed by its middle.
 */
import { foot, group, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { firstPlace } from './firstPlace.layout';
import type { NorthFishFood as Food } from './NorthFishFood';
import type { NorthFishNextHead as NextHead } from './NorthFishNextHead';

/**
 * Ties the picture, the button, the text and the goods of the next reward to one group. A piece
 * added there needs it as well, or it won't belong to the group.
 */
const toNextReward = { group: 'rewardGro' } as const;

/**
 * The cards begin at 32 and 368 and are 320 wide, which leaves 16 between them and 32 at either
 * edge of the 720. The helpers below count from the same x, so a card moves with all that lies on
 * it.
 */
const card = (x: number) => image('name', { at: [x, 964], size: [320, 156] });
/**
 * The food is 112 wide and ends at x + 128, 8 before the checkbox and the button, which begin at x
 * + 136.
 */
const food = (x: number) => use<Food>('NorthFish/NorthFishFood', { at: [x + 16, 986] });
const all = (x: number) => use<UIButton>('Common/CheckBox', { title: '全部喂养', at: [x + 136, 970] });
/**
 * Gives only the options, since the two buttons are of different kinds. With 168 of width a button
 * ends 16 before the edge of its card.
 */
const feed = (title: string, x: number) => ({ title, at: [x + 136, 1030], size: [168, 72] }) as const;

/** The great fish in its sea, and what it eats. */
export const NorthFishFeedView = layout({
  size: [720, 1280],
  controllers: { c1: ['ranked', 'empty'], c2: ['growing', 'grown'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 742], scale: 1.34, untouchable: true }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204 }),
    helpBtn: use('Common/HelpBtn', { at: [16, 124] }),
    ...firstPlace(264),
    titleIcon: loader({ at: [300, 256], size: [150, 86] }),
    step: image('disc-plain', { at: [456, 260], size: [72, 72] }),
    jielb: text({ ...look.section, fontSize: 26, at: [464, 280], size: [28, 32], align: 'right' }),
    stepLb: text({ ...look.label, text: '阶', at: [494, 284] }),
    rankBtn: use<IconBtn1>('Common/IconBtn1', { at: [624, 264], title: '排行', icon: 'function-ranking' }),
    giftBtn: use<IconBtn1>('Common/IconBtn1', { at: [624, 384], title: '礼包', icon: 'function-gifts' }),
    stageBtn: use<IconBtn1>('Common/IconBtn1', {
      at: [624, 504],
      title: '进阶奖励',
      icon: 'function-rewards',
    }),
    ...foot({
      rewardGro: group(),
      next: image('name', { ...toNextReward, at: [12, 680], size: [268, 132] }),
      rewardBtn: use<kongBtn>('Common/kongBtn', { ...toNextReward, at: [12, 680], size: [268, 132] }),
      contentLb: text({ ...look.label, ...toNextReward, at: [12, 690], size: [268, 28], align: 'center' }),
      rewardList: { ...goods([24, 724], 3), ...toNextReward },
      band: image('ink', { at: [0, 820], size: [720, 44] }),
      weekLb: text({
        ...look.cream,
        markup: true,
        fontSize: 22,
        at: [20, 825],
        size: [680, 34],
        align: 'center',
      }),
      panel: use('Common/Panel', { at: [8, 872], size: [704, 272] }),
      bar: use<UIBar>('Common/PlainBar', { at: [40, 908], size: [544, 32] }),
      growthLb: text({ ...look.onBar, at: [40, 909], size: [544, 30] }),
      nextHead: use<NextHead>('NorthFish/NorthFishNextHead', { at: [598, 852], show: { c2: 'growing' } }),
      lowCard: card(32),
      cost1: food(32),
      checkBox1: all(32),
      lowBtn: use<ComBtn1>('Common/ComBtn1', feed('普通喂养', 32)),
      highCard: card(368),
      cost2: food(368),
      checkBox2: all(368),
      highBtn: use<ComBtn0>('Common/ComBtn0', feed('高级喂养', 368)),
    }),
  },
});

/** The head of the next stage bobs. */
export const NorthFishNextHead = layout({
  size: [96, 96],
  children: { head: use<HeadCom>('Common/HeadCom') },
  transitions: {
    bob: {
      auto: true,
      moves: {
        head: [
          { to: { y: -5 }, seconds: 1 },
          { from: { y: -5 }, seconds: 1 },
        ],
      },
    },
  },
});

/** What the creature eats, with how much of it the player has. */
export const NorthFishFood = layout({
  kind: 'label',
  size: [112, 112],
  children: {
    grid: use<GridCom>('Common/GridCom', { at: [0, 0] }),
    title: text({ ...look.onPicture, right: 10, bottom: 4, align: 'right' }),
  },
});

/** Floats up when a feeding has been critical. */
export const NorthFishBaoji = layout({
  size: [252, 62],
  pivot: [0.5, 0.5],
  anchor: true,
  children: { baojiImg: loader({ fill: 0 }) },
});
