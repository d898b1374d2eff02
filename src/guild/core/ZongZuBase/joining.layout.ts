/*
 * Describes the screens for a player who joins or founds a guild: the list of guilds, the dialog
 * to create one and the dialog to choose an emblem, with the rows and cells of their lists. The
 * sizes depend on each other, as rows have to fill their list and cells their grid. Texts and
 * pictures that vary are left open here for the component classes to fill.
 */
import { image, input, layout, list, listOf, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import type { ZongZuJoinItem as Guild } from './ZongZuJoinItem';
import type { ZuHuiSelItem as Emblem } from './ZuHuiSelItem';

/**
 * The herald reaches down to 448 but the panel starts at 408; listed first, he is drawn behind it.
 * The two buttons run from 56 to 664 with 24 between them, so the margins on both sides are equal.
 */
export const ZongZuJoin = layout({
  size: [720, 1280],
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 0, bottom: 0, title: '加入宗族' }),
    herald: image('people/herald', { at: [6, 80], size: [276, 368] }),
    panel: use('Common/Panel', { left: 8, right: 8, top: 408, bottom: 8 }),
    list: list<Guild>('ZongZuBase/ZongZuJoinItem', {
      left: 32,
      right: 32,
      top: 434,
      bottom: 158,
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 640, title: '暂无宗族' }),
    createBt: use<ComBtn1>('Common/ComBtn1', { left: 56, bottom: 52, size: [248, 80], title: '创建宗族' }),
    quickBt: use<ComBtn0>('Common/ComBtn0', { left: 328, bottom: 52, size: [336, 80], title: '快速加入' }),
  },
});

/**
 * The button and the label for a sent application share one place, and applyCtrl shows one of them
 * at a time. Names may reach 148 + 340 = 488, just short of the button at 500.
 */
export const ZongZuJoinItem = layout({
  size: [656, 130],
  controllers: { applyCtrl: ['open', 'applied'] },
  children: {
    card: image('row', { fill: 0 }),
    emblem: loader({ at: [16, 9], size: [112, 112] }),
    names: listOf(
      { at: [148, 24], size: [340, 40], rows: 'line', gap: 8 },
      {
        nameLb: text({ ...look.itemName }),
        countLb: text({ ...look.body, lineHeight: 42 }),
      },
    ),
    levelLb: text({ ...look.body, at: [148, 70] }),
    powerImg: image('power', { at: [240, 73] }),
    powerLb: text({ ...look.body, at: [276, 70] }),
    applyBt: use<ComBtn1>('Common/ComBtn1', {
      right: 20,
      top: 29,
      size: [136, 72],
      title: '申请',
      show: { applyCtrl: 'open' },
    }),
    appliedLb: text({ ...look.section, text: '已申请', right: 48, top: 49, show: { applyCtrl: 'applied' } }),
  },
});

/**
 * The size of the two small banners in the create dialog; the child named emblem there is the
 * large one and has its own.
 */
const emblem = { size: [32, 32] } as const;
/**
 * Spans 616 to 696 and so has its middle at 656, the same as the input line, which spans 632 to
 * 680. Moving one means moving the other.
 */
const well = { at: [56, 616], size: [544, 80] } as const;
/** As high as a line, which is then also typed in its middle. */
const line = { at: [56, 632], size: [544, 48] } as const;

/**
 * Emblem and banners are placed around the middle at 328: the emblem spans 230 to 426, and the
 * banners have their centres at 190 and 466, each 138 away. The {num} in the recharge text is a
 * placeholder that has to be filled before the text makes sense to a player.
 */
export const ZongZuCreate = layout({
  size: [656, 952],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '创建宗族' }),
    bg: loader({ at: [24, 64], size: [608, 296] }),
    flag0: loader({ ...emblem, at: [174, 310] }),
    flag1: loader({ ...emblem, at: [450, 310] }),
    emblem: loader({ at: [230, 248], size: [196, 196] }),
    changeBt: use<ComBtn1>('Common/ComBtn1', { centerX: 0, top: 452, size: [176, 56], title: '更换徽记' }),
    descLb: text({ ...look.body, at: [56, 528], size: [544, 68], align: 'center' }),
    well: image('well', well),
    nameInput: input({
      ...look.itemName,
      ...line,
      align: 'center',
      verticalAlign: 'middle',
      hint: '请输入宗族名称',
      hintColor: '#a08f6a',
    }),
    costLb: use<CostLb>('Common/CostLb', { centerX: 0, top: 708 }),
    rechargeLb: text({
      ...look.section,
      text: '需累计充值 {num}',
      color: ColorUtil.ORANGE,
      centerX: 0,
      top: 764,
    }),
    createBt: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 808, title: '创建' }),
  },
});

/**
 * Four cells of 148 fill the width of 592 exactly, so there is no gap between columns. Three rows
 * take 3 * 156 + 2 * 56 = 580 of the 632, which shows twelve emblems at once.
 */
export const ZongZuChangeFlag = layout({
  size: [656, 952],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '宗族徽记' }),
    list: list<Emblem>('ZongZuBase/ZuHuiSelItem', {
      at: [32, 144],
      size: [592, 632],
      rows: 'grid',
      perLine: 4,
      gap: [0, 56],
    }),
    okBt: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 808, title: '确定' }),
  },
});

/**
 * The ring is 156 wide and starts at -4, so it stands out by 4 on both sides of the cell. As the
 * columns touch, it reaches that far into the cells beside it. The radio toggle and the pages no
 * and yes go together: the ring shows on yes.
 */
export const ZuHuiSelItem = layout({
  kind: 'button',
  toggle: 'radio',
  size: [148, 156],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    emblem: loader({ at: [4, 8], size: [140, 140] }),
    ring: image('cell-on', { at: [-4, 0], size: [156, 156], show: { selected: 'yes' } }),
  },
});
