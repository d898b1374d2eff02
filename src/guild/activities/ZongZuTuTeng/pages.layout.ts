/*
 * Lays out the three pages at the foot of the totem screen: level, awakening and jades. The first
 * two share a pattern: what the next step costs sits in a group that shows while stateCtrl is
 * 'open', and at 'top' a plate takes its place. The jade page has no such end and needs no
 * controller.
 */
import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { attributes, price } from '@/ui/widgets/parts';
import type { TuTengByGrid as Slot } from './TuTengByGrid';

/**
 * Same size as the place that the main screen gives to each page.
 */
const page = { size: [720, 360], opaque: false } as const;
/**
 * Works only in a layout whose stateCtrl has a page 'top', since the condition is built in here.
 */
const top = (title: string) =>
  use<UILabel>('Common/TextPlate', {
    centerX: 0,
    top: 228,
    size: [320, 48],
    title,
    show: { stateCtrl: 'top' },
  });

/**
 * The first cost is taken out of the parts because it alone gets a second position below; the rest
 * are used through step.
 */
const { costLb0, ...step } = price(206, ['costLb0', 'costLb1'], { upBtn: '升 级' });

/**
 * With a single cost the first line moves to 228, as the second one is hidden then. The second
 * line depends on costCtrl itself and on stateCtrl through its group.
 */
export const TotemLevelPage = layout({
  ...page,
  controllers: { stateCtrl: ['open', 'top'], costCtrl: ['one', 'two'] },
  children: {
    blessingLb: text({ ...look.section, at: [40, 30], size: [640, 32], align: 'center' }),
    ...attributes(
      { at: [40, 76], width: 640 },
      { lifeLb: 'life', attackLb: 'attack', armourLb: 'armour', wardLb: 'ward' },
    ),
    costGroup: group({ show: { stateCtrl: 'open' } }),
    costLb0: { ...costLb0, group: 'costGroup', when: { costCtrl: { one: { at: [40, 228] } } } },
    costLb1: { ...step.costLb1, group: 'costGroup', show: { costCtrl: 'two' } },
    upBtn: { ...step.upBtn, group: 'costGroup' },
    topLb: top('图腾已至顶级'),
  },
});

/**
 * Takes the left edge. The middle is at height 256, the same as that of the arrow between the two
 * badges.
 */
const badge = (x: number) => loader({ at: [x, 216], size: [80, 80] });
const dormant = { show: { badgeCtrl: 'dormant' } } as const;
/**
 * Shares its middle with the current badge: 32 + 48 and 40 + 40 both give 80.
 */
const asleep = text({
  ...look.section,
  text: '未觉醒',
  at: [32, 240],
  size: [96, 32],
  align: 'center',
  ...dormant,
});

/**
 * The two controllers are independent. The current badge and the text for a dormant totem stay
 * outside upGroup, so they remain when the top is reached and the next badge, cost and button go.
 */
export const TotemAwakeningPage = layout({
  ...page,
  controllers: { stateCtrl: ['open', 'top'], badgeCtrl: ['dormant', 'awake'] },
  children: {
    disc: image('disc-dark', { at: [40, 36], size: [96, 96] }),
    effectImg: loader({ at: [62, 58], size: [52, 52] }),
    effectLb: text({ ...look.itemName, at: [156, 38], size: [524, 40] }),
    describeLb: text({ ...look.body, at: [156, 84], size: [524, 68] }),
    asleepLb: asleep,
    badgeImg: badge(40),
    upGroup: group({ show: { stateCtrl: 'open' } }),
    go: image('go', { at: [136, 236], size: [32, 40], group: 'upGroup' }),
    nextImg: { ...badge(180), group: 'upGroup' },
    grid: use<GridCom>('Common/GridCom', { at: [288, 184], group: 'upGroup' }),
    countLb: text({
      ...look.onPicture,
      markup: true,
      at: [272, 300],
      size: [144, 32],
      align: 'center',
      group: 'upGroup',
    }),
    wakeBtn: use<MainBtn>('Common/MainBtn', {
      at: [424, 212],
      size: [256, 88],
      title: '觉 醒',
      group: 'upGroup',
    }),
    topLb: top('图腾已完全觉醒'),
  },
});

/**
 * The book button overrides the size, which works only because it does so after the spread. The
 * three then run from 40 to 216, 232 to 448 and 464 to 680, with gaps of 16.
 */
const key = { top: 232, size: [216, 80] } as const;

/**
 * Five slots fill the list exactly: 5 * 128 plus 4 gaps of 4 is 656. Fewer are centred.
 */
export const TotemJadePage = layout({
  ...page,
  children: {
    slotList: list<Slot>('ZongZuTuTeng/TuTengByGrid', {
      at: [32, 36],
      size: [656, 164],
      rows: 'across',
      gap: 4,
      align: 'middle',
      selection: 'none',
      opaque: false,
    }),
    bookBtn: use<ComBtn1>('Common/ComBtn1', { ...key, left: 40, size: [176, 80], title: '图鉴' }),
    composeBtn: use<ComBtn1>('Common/ComBtn1', { ...key, left: 232, title: '一键合成' }),
    wearBtn: use<ComBtn0>('Common/ComBtn0', { ...key, left: 464, title: '一键穿戴' }),
  },
});
