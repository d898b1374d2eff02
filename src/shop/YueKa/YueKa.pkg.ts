/*
 * Lays out the view of the two monthly cards. One function builds the parts of a card and puts the
 * card's place, 0 or 1, at the end of every key, so that both sets fit into one flat list of
 * children. Each place has its own controller, whose page decides which of the parts are seen.
 */
import { foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

/**
 * The view picks these pages by name, and CardState is derived from them, so a renamed page has to
 * be renamed there too.
 */
const STATES = ['inactive', 'ready', 'claimed'] as const;
export type CardState = (typeof STATES)[number];

/**
 * With cards 344 wide the edges are 8 to 352 and 368 to 712, which leaves 8 on both sides of the
 * 720 and 16 between.
 */
const LEFT = [8, 368] as const;
const TOP = 560;
const wide = { size: [344, 40], align: 'center' } as const;

/** The parts of a card, whose names end with its place. */
function card<const Place extends 0 | 1>(place: Place, name: string) {
  // Turns a position within the card into one in the layout: (48, 440) on card 1 becomes [416,
  // 1000].
  const at = (x: number, y: number): [number, number] => [LEFT[place] + x, TOP + y];
  // Ties a part to the controller of its own card, so that one card's state leaves the other
  // alone.
  const when = (...pages: CardState[]) => ({ show: { [`stateCtrl${place}`]: pages } });
  // Shared by the claim and go buttons, which may overlap because they show on different pages.
  const button = { at: at(48, 440), size: [248, 88] } as const;
  const parts = {
    panel: image('pop', { at: at(0, 0), size: [344, 584] }),
    name: text({ ...look.sign, fontSize: 48, lineHeight: 60, text: name, at: at(0, 44), size: [344, 60] }),
    dailyGrid: use<GridCom>('Common/GridCom', { at: at(48, 128) }),
    dailyWord: text({ ...look.label, text: '每日可领', at: at(34, 242), size: [140, 32], align: 'center' }),
    onceGrid: use<GridCom>('Common/GridCom', { at: at(184, 128) }),
    onceWord: text({ ...look.label, text: '激活即得', at: at(170, 242), size: [140, 32], align: 'center' }),
    daysLb: text({ ...look.section, ...wide, ...when('ready', 'claimed'), fontSize: 26, at: at(0, 344) }),
    activateImg: text({
      ...look.sign,
      ...wide,
      ...when('inactive'),
      fontSize: 32,
      text: '累计充值激活',
      at: at(0, 310),
    }),
    bar: use<UIBar>('Common/BarCom0', { at: at(48, 368), size: [248, 32], ...when('inactive') }),
    claimBtn: use<ComBtn0>('Common/ComBtn0', { ...button, ...when('ready'), title: '领取' }),
    claimedImg: use('Common/TextPlate', {
      at: at(72, 462),
      size: [200, 44],
      title: '今日已领取',
      ...when('claimed'),
    }),
    goBtn: use<ComBtn1>('Common/ComBtn1', { ...button, ...when('inactive'), title: '前往' }),
  };
  type Parts = typeof parts;
  // Object.fromEntries loses the exact keys; the cast restores them, so that bar with place 0 is
  // known as bar0.
  return Object.fromEntries(Object.entries(parts).map(([key, part]) => [`${key}${place}`, part])) as {
    [Name in keyof Parts as `${Name}${Place}`]: Parts[Name];
  };
}

export const YueKaView = layout({
  size: [720, 1280],
  controllers: { stateCtrl0: STATES, stateCtrl1: STATES },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({ moon: image('battle/moon', { at: [80, 150], size: [560, 560] }) }),
    ...foot({
      ...card(0, '玉兔月卡'),
      ...card(1, '金蟾月卡'),
      rabbit: use<SpineCom>('Common/SpineCom', { at: [180, 572], scale: 0.9, untouchable: true }),
      toad: use<SpineCom>('Common/SpineCom', { at: [540, 572], untouchable: true }),
    }),
  },
});
