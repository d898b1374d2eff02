/*
 * Lays out the screen of the main road, along with the small buttons and the bar that it places by
 * name. The strings given to `use` match the names of the exported layouts, so a renamed export
 * has to be followed there. Pages and group names are the link to the code that fills the screen:
 * `showChapterReward` turns `c1` of the chapter button, `showExpeditions` hides or shows
 * `youliGro` as a whole, and `flyRewards` reads its start and end points from the empty
 * containers.
 */
import { container, foot, group, image, layout, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { JinHuaEnity } from '@/player/JinHua/JinHuaEnity';
import type { FirstRechargeTips as Bubble } from '@/shop/FirstRecharge/FirstRechargeTips';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { MainActIcon } from '../City/MainActIcon';
import type { Btn_baichou as OnlineGift } from './Btn_baichou';
import type { Btn_zhangjieRawerd as ChapterReward } from './Btn_zhangjieRawerd';
import type { ComMainLineRongren } from './ComMainLineRongren';

/**
 * Wider than the button it belongs to, so that longer words fit: from -16 to 104 under a button of
 * 88, it juts out 16 on both sides and stays centred.
 */
const caption = { ...look.onLight, fontSize: 20, at: [-16, 84], size: [120, 28], align: 'center' } as const;

/** An entry at the edge of the road: a gift, how many of it, and when it is due. */
const gift = {
  disc: image('disc', { at: [0, 0], size: [88, 88] }),
  loader_icon: loader({ at: [14, 13], size: [60, 60] }),
};
/**
 * Aligned right, so further digits grow to the left over the picture while the end stays at 92.
 */
const count = text({ ...look.onPicture, at: [8, 56], size: [84, 28], align: 'right' });
const redImg = image('dot', { right: -6, top: -6, hidden: true });
const button = { kind: 'button', size: [88, 116], pivot: [0.5, 0.5] } as const;

export const Btn_baichou = layout({
  ...button,
  children: { ...gift, lab_num: count, desc_txt: text(caption), redImg },
});

/**
 * The two captions share one place, and `c1` shows one of them: `ahead` has the text that is set
 * at run time, `due` the fixed one. `showChapterReward` selects these pages by name.
 */
export const Btn_zhangjieRawerd = layout({
  ...button,
  controllers: { c1: ['due', 'ahead'] },
  children: {
    ...gift,
    txt_num: count,
    txt_desc: text({ ...caption, show: { c1: 'ahead' } }),
    txt_kelingqu: text({ ...caption, text: '可领取', show: { c1: 'due' } }),
    redImg,
  },
});

/** A task of the player's evolution. */
export const MainLineJhBtn = layout({
  kind: 'button',
  size: [264, 104],
  pivot: [0.5, 0.5],
  children: {
    plate: image('name', { fill: 0 }),
    titleLb: text({ ...look.section, at: [24, 16] }),
    desLb: text({ ...look.small, at: [24, 52] }),
    redImg,
  },
});

/** How many expeditions are left. */
export const ComZhuxianGuajiItem3 = layout({
  kind: 'bar',
  size: [88, 32],
  tells: 'nothing',
  children: {
    track: image('bar', { fill: 0 }),
    bar: image('fill', { fill: 6 }),
    txt_jindu: text({ ...look.onBar, fill: 0 }),
  },
});

/** Where things start that fly to the pile: left of the hero, and right of him. */
const start = (at: Pair) => container({ at, size: [64, 64], untouchable: true });

/**
 * The two numbers of the expeditions meet 60 from the right edge: `youli1Lb` ends there, aligned
 * right, and `youliLb` begins there, being 40 wide at 20 from the edge. So "7" and "/20" read as
 * one. The starts 4 to 7 repeat 0 to 3 moved 320 to the right, and `flyRewards` picks a side by
 * these numbers. `target_node` has to stay over the pile, which lies at 812 + 144 = 956 and is 160
 * high; moving the figure means moving both.
 */
export const MainLineChalView = layout({
  size: [720, 1280],
  children: {
    btn_baichou: use<OnlineGift>('ZhuxianGuaji/Btn_baichou', { right: 16, top: 120 }),
    btn_zhangjiereward: use<ChapterReward>('ZhuxianGuaji/Btn_zhangjieRawerd', { right: 16, top: 256 }),
    youliGro: group(),
    youliDisc: image('disc', { right: 16, top: 392, size: [88, 88], group: 'youliGro' }),
    youliIcon: image('items/map', { right: 30, top: 405, size: [60, 60], group: 'youliGro' }),
    youliPro: use<UIBar>('ZhuxianGuaji/ComZhuxianGuajiItem3', { right: 16, top: 474, group: 'youliGro' }),
    youli1Lb: text({ ...look.onBar, right: 60, top: 475, size: [36, 30], align: 'right', group: 'youliGro' }),
    youliLb: text({ ...look.onBar, right: 20, top: 475, size: [40, 30], align: 'left', group: 'youliGro' }),
    youliRed: image('dot', { right: 10, top: 386, hidden: true, group: 'youliGro' }),
    ...middle({
      model_reward0: start([120, 520]),
      model_reward1: start([200, 560]),
      model_reward2: start([136, 640]),
      model_reward3: start([216, 680]),
      model_reward4: start([440, 520]),
      model_reward5: start([520, 560]),
      model_reward6: start([456, 640]),
      model_reward7: start([536, 680]),
    }),
    ...foot({
      btn_rongrenguaji: use<ComMainLineRongren>('ZhuxianGuaji/ComMainLineRongren', { at: [0, 812] }),
      target_node: start([84, 1000]),
      stagePlate: image('battle/skill', { at: [248, 908], size: [456, 88] }),
      txt_guankaName: text({ ...look.sign, fontSize: 34, at: [296, 924], size: [284, 56], align: 'left' }),
      txt_guankaNum: text({ ...look.itemName, fontSize: 28, at: [580, 934], size: [76, 38], align: 'right' }),
      btn_challenge: use<MainBtn>('Common/MainBtn', { at: [248, 1020], size: [456, 96], title: '挑 战' }),
    }),
    jinHuaBtn: use<JinHuaEnity>('Common/JinHuaEnity', { left: 12, top: 172 }),
    firstReChargeBtn: use<MainActIcon>('Common/MainActIcon', { left: 16, top: 300, hidden: true }),
    FirstRechargeTips: use<Bubble>('Common/FirstRechargeTips', { left: 122, top: 232, hidden: true }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
