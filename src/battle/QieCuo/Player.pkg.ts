/*
 * Lays out the two pages on which a battle between two players ends. Both spread the same blocks
 * of players and buttons into their children, so a change to a block reaches both pages. They
 * differ in the height of the players and in the list of ways to grow, which only the defeat has.
 */
import { group, image, layout, list, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { WayDisc } from '../JieSuan/WayDisc';

const head = { scale: 1.75 } as const;
const name = { ...look.itemName, size: [256, 40], align: 'center' } as const;
/**
 * Both channel buttons and the balloon behind them belong to `group_chanel`, which starts hidden,
 * so showing the group brings up all three at once.
 */
const channel = { group: 'group_chanel', size: [240, 72] } as const;

/** Both players face each other, at this height of the paper. */
const players = (top: number) => ({
  headLeft: use<HeadCom>('Common/HeadCom', { ...head, at: [128, top + 36] }),
  headRight: use<HeadCom>('Common/HeadCom', { ...head, at: [496, top + 36] }),
  versus: use('JieSuan/Versus', { at: [316, top + 40] }),
  nameLeftLb: text({ ...name, at: [48, top + 188] }),
  nameRightLb: text({ ...name, at: [416, top + 188] }),
});

/** To leave, and to share the battle in one of two channels. */
const buttons = {
  btn_close: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], title: '确定' }),
  btn_next: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 72], title: '分享战斗' }),
  group_chanel: group({ hidden: true }),
  balloon: image('tips', { at: [88, 1000], size: [544, 112], group: 'group_chanel' }),
  btn_world: use<UIButton>('Common/ComBtn1', { ...channel, at: [108, 1020], title: '世界频道' }),
  btn_kuafu: use<UIButton>('Common/ComBtn1', { ...channel, at: [372, 1020], title: '跨服频道' }),
};

/**
 * Not opaque, so that clicks between the children can reach what lies beneath the page.
 */
const page = { size: [720, 1280], opaque: false } as const;

/** Both stand on the paper of the result. */
export const QieCuoBattleView = layout({ ...page, children: middle({ ...players(712), ...buttons }) });

/**
 * The players stand 124 higher than on the other page to make room for the list. Their names end
 * at 588 + 188 + 40 = 816, the list runs from 864 to 1012, and the buttons follow at 1124.
 */
export const QieCuoFailView = layout({
  ...page,
  children: middle({
    ...players(588),
    list_wayBtn: list<WayDisc>('JieSuan/WayDisc', {
      at: [56, 864],
      size: [608, 148],
      rows: 'across',
      gap: 12,
      selection: 'none',
      opaque: false,
    }),
    ...buttons,
  }),
});
