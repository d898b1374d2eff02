/*
 * Lays out the page for drawing units, the tabs of its two pools, and the dialog with the packs.
 * tabCtrl ties the page together: a tab opens its page by index, 0 for guji and 1 for tianshu,
 * while the view asks for it by name, so the order of the names must match the numbers in opens.
 * The wish and its counter belong to tianshu, the four featured units to guji. Within the wish
 * group the view also toggles the plus button, icon and change button one by one.
 */
import { foot, group, image, layout, list, loader, middle, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { PackRow } from '@/ui/widgets/packs/PackRow';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { PoolTab as Pool } from './PoolTab';
import type { ShenTongPao as Unit } from './ShenTongPao';

/**
 * The wish parts get this through their group, while countLb takes it directly, since it lies in
 * the foot and not in that group.
 */
const onTianshu = { show: { tabCtrl: 'tianshu' } } as const;
const onGuji = { show: { tabCtrl: 'guji' } } as const;
/**
 * Each price is centred over its button: 40 + (312 - 152) / 2 = 120 and 368 + (312 - 152) / 2 =
 * 448. A change to either width has to move both prices.
 */
const price = { size: [152, 44] } as const;
/**
 * Two buttons with a gap of 16 span 40 to 680, which leaves 40 on both sides of the page.
 */
const button = { size: [312, 80] } as const;
/**
 * The callers pass x 20 or 560, so the badges, 140 wide, keep 20 from either edge and leave the
 * middle to the figure.
 */
const unit = (x: number, y: number) => use<Unit>('ShenTong/ShenTongPao', { at: [x, y], ...onGuji });

/** The page lies in the summon hall. */
export const ShenYanxiView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['guji', 'tianshu'], c1: ['open', 'wished'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stand: image('stand', { at: [130, 724], size: [460, 194] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 800], scale: 1.5, untouchable: true }),
      pao1: unit(20, 480),
      pao2: unit(560, 480),
      pao3: unit(20, 652),
      pao4: unit(560, 652),
      wishGro: group({ ...onTianshu }),
      halo: image('halo', { at: [502, 342], size: [228, 228], group: 'wishGro' }),
      wishLb: text({
        ...look.onPicture,
        text: '心愿',
        at: [560, 366],
        size: [112, 28],
        align: 'center',
        group: 'wishGro',
      }),
      wishCell: image('cell-empty', { at: [560, 400], size: [112, 112], group: 'wishGro' }),
      addBtn: use<UIButton>('Common/PlusBtn', { at: [588, 428], group: 'wishGro' }),
      wishIcon: loader({ at: [572, 412], size: [88, 88], group: 'wishGro' }),
      changeBtn: use<ComBtn1>('Common/ComBtn1', {
        at: [548, 524],
        size: [136, 64],
        title: '更换',
        group: 'wishGro',
      }),
    }),
    helpBtn: use('Common/HelpBtn', { at: [16, 124] }),
    giftBtn: use<ThingBtn>('Common/ThingBtn', { at: [16, 236], title: '礼包', icon: 'items/giftbox' }),
    buyBtn: use<ThingBtn>('Common/ThingBtn', { at: [16, 352], title: '购买', icon: 'items/book-skill' }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 832], size: [704, 332] }),
      track: image('track', { at: [32, 852], size: [656, 80] }),
      ...row(
        { at: [40, 852] },
        {
          gujiTab: use<Pool>('ShenTong/PoolTab', {
            title: '古籍',
            icon: 'items/book-skill',
            opens: { tabCtrl: 0 },
          }),
          tianshuTab: use<Pool>('ShenTong/PoolTab', {
            title: '天书',
            icon: 'items/book-sutra',
            opens: { tabCtrl: 1 },
          }),
        },
      ),
      costLb1: use<CostLb>('Common/CostLb', { ...price, at: [120, 946] }),
      costLb10: use<CostLb>('Common/CostLb', { ...price, at: [448, 946] }),
      drawBtn1: use<ComBtn1>('Common/ComBtn1', { ...button, at: [40, 1000], title: '研习一次' }),
      drawBtn10: use<ComBtn0>('Common/ComBtn0', { ...button, at: [368, 1000], title: '研习十次' }),
      countLb: text({ ...look.section, at: [40, 1096], size: [640, 32], align: 'center', ...onTianshu }),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** One of the two pools, with what it takes. */
export const PoolTab = layout({
  kind: 'button',
  size: [320, 80],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    icon: loader({ at: [72, 14], size: [52, 52] }),
    title: text({
      ...look.tab,
      at: [136, 22],
      color: ColorUtil.TEXT1,
      when: { selected: { yes: { color: look.body.color } } },
    }),
    redImg: image('dot', { right: 28, top: 0, hidden: true }),
  },
});

/**
 * The list is 624 wide at 24, which leaves 24 on the right of 672, and ends at 884, 36 above the
 * lower edge. Rows cannot be selected; a purchase starts from within a row.
 */
export const ShenYanxiGiftView = layout({
  size: [672, 920],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '研习礼包' }),
    list: list<PackRow>('Common/PackRow', {
      at: [24, 100],
      size: [624, 784],
      rows: 'down',
      gap: 10,
      padding: 6,
      selection: 'none',
    }),
  },
});
