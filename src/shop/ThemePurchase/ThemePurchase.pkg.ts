/*
 * Lays out the theme page, the head of a pack and the tab of a period. Two controllers decide what
 * the page shows: c1 tells portraits from a picture, and themesCtrl adds the row of tabs when
 * several periods are offered. With one period the tabs are gone and the dialog shrinks from 1080
 * to 968. buyBtn and openTimeLb share a spot under the goods, so the view has to show just one of
 * them at a time.
 */
import { drawing, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import { starList } from '@/ui/widgets/heads/starList.layout';
import type { ItemPao } from '@/ui/widgets/items/ItemPao';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { ThemePurchaseTab as Tab } from './ThemePurchaseTab';
import type { ThiemePurchaseHead as Head } from './ThiemePurchaseHead';

/**
 * Both portraits take the same place, since they fade into each other there. They let touches
 * through, as they lie over other parts of the page.
 */
const portrait = { at: [352, 500], untouchable: true } as const;
/**
 * The four items start hidden and without a place, because they belong to the picture page alone.
 * The view hands them to its orbits, together with the centres they circle round.
 */
const bubble = { hidden: true } as const;

/** What a theme promises stands in its scene, above its seven packs. */
export const ThemePurchaseView = layout({
  size: [704, 1080],
  controllers: { c1: ['carousel', 'picture', 'portrait'], themesCtrl: ['one', 'several'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', {
      at: [0, 0],
      size: [704, 1080],
      title: '主题礼包',
      when: { themesCtrl: { one: { size: [704, 968] } } },
    }),
    fontBg: loader({ at: [24, 92], size: [656, 440] }),
    sun: use('Common/Sun', { at: [142, 108], untouchable: true }),
    ellipse: drawing({ at: [152, 150], size: [400, 372], shape: 'ellipse', alpha: 0 }),
    spineEff2: use<SpineEffComp>('Common/SpineEffComp', { at: [352, 340], untouchable: true }),
    bg: loader({ at: [142, 200], size: [420, 300], fit: 'scale', show: { c1: 'picture' } }),
    spineComp1: use<SpineCom>('Common/SpineCom', portrait),
    spineComp2: use<SpineCom>('Common/SpineCom', portrait),
    item1: use<ItemPao>('Common/ItemPao', bubble),
    item2: use<ItemPao>('Common/ItemPao', bubble),
    item3: use<ItemPao>('Common/ItemPao', bubble),
    item4: use<ItemPao>('Common/ItemPao', bubble),
    titleIcon: loader({ at: [206, 100], size: [292, 84], fit: 'scale' }),
    timeLb: use<UILabel>('Common/TextPlate', { at: [352, 476] }),
    heads: list<Head>('ThemePurchase/ThiemePurchaseHead', {
      at: [24, 548],
      size: [820, 140],
      scale: 0.8,
      rows: 'across',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    well: image('well', { at: [104, 684], size: [496, 116] }),
    list: { ...goods([175, 700], 4, 84), align: 'middle' },
    leftBtn: use<UIButton>('Common/PrevBtn', { at: [16, 698] }),
    rightBtn: use<UIButton>('Common/NextBtn', { at: [600, 698] }),
    buyBtn: use<ComBtn2>('Common/ComBtn2', { at: [212, 824], size: [280, 80] }),
    openTimeLb: text({ ...look.itemName, at: [152, 844], size: [400, 38], align: 'center' }),
    tabList: list<Tab>('ThemePurchase/ThemePurchaseTab', {
      at: [152, 932],
      size: [400, 112],
      rows: 'across',
      gap: 24,
      align: 'middle',
      show: { themesCtrl: 'several' },
    }),
  },
});

/** The head of a pack, the last one golden. */
export const ThiemePurchaseHead = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { c1: ['plain', 'golden'] },
  children: {
    paper: image('row', { fill: 0, when: { c1: { golden: { sprite: 'track' } } } }),
    iconImg: loader({ at: [20, 12], size: [72, 72] }),
    starList,
    selectImg: image('cell-on', { fill: -4, hidden: true }),
  },
});

/**
 * Being a radio button, a tab stays selected when it is tapped again. The slip behind the disc
 * marks the selected one, while the icon is filled in by the tab's class.
 */
export const ThemePurchaseTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [100, 100],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 0, show: { selected: 'yes' } }),
    disc: image('disc', { fill: 6 }),
    iconImg: loader({ fill: 22 }),
  },
});
