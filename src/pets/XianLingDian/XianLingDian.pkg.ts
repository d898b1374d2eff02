/*
 * Lays out the hall, the window of one element, the window of what pets brought, and the cells
 * these use. The view classes take their types from these layouts and reach the parts by the keys
 * of children, so renaming a key such as upBt or attrLb0 means changing the class too. The order
 * of a controller's pages counts as well, since the hall's view selects 'rising' and 'top' by the
 * indexes 0 and 1.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { growthRow } from '@/pets/YiShou/growthRow.layout';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { price } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { XainYuanUpLvItem as Gain } from './XainYuanUpLvItem';
import type { XianLingDianGrid as Yield } from './XianLingDianGrid';
import type { XianLingDianItem as Element } from './XianLingDianItem';

/**
 * The number picks the picture and runs from 1 to 5, while the keys item0 to item4 count from 0.
 * The places mirror each other about the middle of the 720 wide screen: item1 leaves 44 on the
 * left, and item2 ends at 500 + 176 = 676, which leaves 44 on the right.
 */
const element = (number: number, title: string, x: number, y: number) =>
  use<Element>('XianLingDian/XianLingDianItem', { at: [x, y], title, icon: `XianLingDian/${number}` });

/**
 * Markup is needed because the view adds the gain as coloured rich text. Two columns fit side by
 * side: the first runs from 56 to 360, the second from 376 to 680.
 */
const attribute = (x: number, y: number) =>
  text({ ...look.body, markup: true, at: [x, y], size: [304, 48], verticalAlign: 'middle' });

/**
 * For the notice that the highest level is reached, which takes the place of price and button.
 */
const top = { show: { stateCtrl: 'top' } } as const;
/**
 * Used in the window of one element. In the hall the price and the button carry no such condition;
 * its view switches their visibility in code, together with the controller.
 */
const rising = { show: { stateCtrl: 'rising' } } as const;

/** The five elements round the hall's own level. */
export const ViewXianLingDian = layout({
  size: [720, 1280],
  controllers: { stateCtrl: ['rising', 'top'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [130, 284], size: [460, 460] }),
      levelTitle: text({ ...look.sign, text: '聚灵等级', at: [260, 452], size: [200, 56] }),
      levelLb: text({
        ...look.itemName,
        fontSize: 56,
        lineHeight: 72,
        at: [260, 508],
        size: [200, 72],
        align: 'center',
      }),
      item0: element(1, '庚金', 272, 224),
      item1: element(2, '乙木', 44, 360),
      item2: element(3, '癸水', 500, 360),
      item3: element(4, '离火', 132, 592),
      item4: element(5, '戊土', 412, 592),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 832], size: [704, 332] }),
      rows: image('row', { at: [32, 864], size: [656, 136] }),
      attrLb0: attribute(56, 882),
      attrLb1: attribute(376, 882),
      attrLb2: attribute(56, 934),
      attrLb3: attribute(376, 934),
      ...price(1036, ['costLb'], { upBt: '聚 灵' }),
      fullLb: text({
        ...look.section,
        text: '已达到最高等级',
        at: [40, 1036],
        size: [640, 92],
        align: 'center',
        verticalAlign: 'middle',
        ...top,
      }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '仙灵殿' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * One element as a button, with title and icon supplied by element above. Title and level share
 * the plate: the title takes 28 to 92 and the level, set to the right, 92 to 148. The line below
 * may be wider than the button, 176 + 12 + 12 = 200, and the red dot starts hidden.
 */
export const XianLingDianItem = layout({
  kind: 'button',
  size: [176, 176],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc', { at: [36, 0], size: [104, 104] }),
    icon: loader({ at: [52, 14], size: [72, 72] }),
    plate: image('plate', { at: [8, 96], size: [160, 40] }),
    title: text({ ...look.cream, bold: true, at: [28, 96], size: [64, 38], verticalAlign: 'middle' }),
    levelLb: text({
      ...look.cream,
      bold: true,
      at: [92, 96],
      size: [56, 38],
      align: 'right',
      verticalAlign: 'middle',
    }),
    attrLb: text({
      ...look.onPicture,
      color: CREAM,
      left: -12,
      right: -12,
      top: 142,
      size: [200, 28],
      align: 'center',
    }),
    redImg: image('dot', { right: 28, top: -4, hidden: true }),
  },
});

/** One element, and what its next level gives. */
export const XianYuanUpLv = layout({
  size: [640, 552],
  controllers: { stateCtrl: ['rising', 'top'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    disc: image('disc', { at: [48, 104], size: [128, 128] }),
    iconImg: loader({ at: [68, 120], size: [88, 88] }),
    levelLb: text({ ...look.itemName, at: [200, 112], size: [392, 40] }),
    desLb: text({ ...look.body, at: [200, 156], size: [392, 72] }),
    list: list<Gain>('XianLingDian/XainYuanUpLvItem', {
      at: [40, 256],
      size: [560, 64],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
    costLb: use<CostLb>('Common/CostLb', { centerX: 0, top: 340, size: [264, 48], ...rising }),
    upBt: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 40, title: '提 升', ...rising }),
    fullLb: text({
      ...look.section,
      text: '已达到最高等级',
      at: [40, 380],
      size: [560, 92],
      align: 'center',
      verticalAlign: 'middle',
      ...top,
    }),
  },
});

/**
 * The class of the same name adds nothing to GrowthRow, so the parts have to be the ones GrowthRow
 * works with.
 */
export const XainYuanUpLvItem = growthRow;

/** What pets have brought. */
export const ViewXianYuanGet = layout({
  size: [640, 800],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '异兽献灵' }),
    shelf: image('track', { at: [32, 96], size: [576, 568] }),
    list: list<Yield>('XianLingDian/XianLingDianGrid', {
      at: [40, 104],
      size: [560, 552],
      virtual: true,
      rows: 'grid',
      perLine: 3,
      gap: [16, 12],
      padding: [16, 12],
      selection: 'none',
    }),
    okBt: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 40, title: '收下' }),
  },
});

/**
 * A pet above the goods it brought. Three cells go on a line of the 560 wide list: even with 16
 * between them and at both sides they need 480 + 32 + 32 = 544, so a wider cell soon breaks the
 * line.
 */
export const XianLingDianGrid = layout({
  size: [160, 164],
  children: {
    grid: use<YiShouCom>('Common/YiShouCom', { at: [24, 0] }),
    costLb: use<CostLb>('Common/CostLb', { at: [4, 118], size: [152, 44] }),
  },
});
