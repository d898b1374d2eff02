/*
 * Lays out the equipment screen, the tile used for its slots and the two buttons that lead to the
 * masters. The screen holds both pages at once: children marked with wear or strengthen are shown
 * by the page controller, and unmarked ones, such as the tiles and rlBt, stay on both. EquipView
 * and EquipSelGrid find the children by the names given here, so a renamed child must be renamed
 * there too.
 */
import { column, foot, image, layout, list, loader, middle, row, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { EquipAttrItem as Attribute } from './EquipAttrItem';
import type { EquipAttrItem3 as LevelStep } from './EquipAttrItem3';
import type { EquipAttrItem4 as AttributeStep } from './EquipAttrItem4';
import type { EquipSelGrid as Slot } from './EquipSelGrid';

/** A slot with what is worn in it. */
export const EquipSelGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { selectr: ['no', 'yes'], c1: ['empty', 'filled'] },
  children: {
    hollow: image('cell-empty', { fill: 0, show: { c1: 'empty' } }),
    iconImg: loader({ at: [26, 18], size: [60, 60], alpha: 0.7, show: { c1: 'empty' } }),
    grid: use<GridCom>('Common/GridCom', { fill: 0, show: { c1: 'filled' } }),
    ring: image('cell-on', { fill: -8, show: { selectr: 'yes' } }),
    txt_level: text({ ...look.onPicture, right: 12, bottom: 8, size: [88, 28], align: 'right' }),
    com_texiao: use<SpineEffComp>('Common/SpineEffComp', { fill: 0, untouchable: true }),
  },
});

/** Leads to a master, whose level is its title. */
const masterBtn = (name: string) =>
  layout({
    kind: 'button',
    size: [168, 72],
    pivot: [0.5, 0.5],
    children: {
      face: image('second', { fill: 0 }),
      name: text({ ...look.label, text: name, color: CREAM, left: 14, right: 14, top: 6, align: 'center' }),
      title: text({ ...look.label, color: CREAM, left: 14, right: 14, top: 32, align: 'center' }),
    },
  });

/**
 * The export names are referred to as strings, Equip/QualityBtn and Equip/StrengthBtn, in the
 * screen below, so a rename has to reach those as well.
 */
export const QualityBtn = masterBtn('品质大师');
export const StrengthBtn = masterBtn('强化大师');

/**
 * One description serves all twelve tiles; their places come from the columns and the row that
 * hold them.
 */
const slot = use<Slot>('Equip/EquipSelGrid');
/**
 * Spread into a child to tie it to one page. The page names must be among those of the page
 * controller.
 */
const wear = { show: { page: 'wear' } } as const;
const strengthen = { show: { page: 'strengthen' } } as const;
/**
 * Shared by btn_yjzb and btn_yjqh, which may overlap since they belong to different pages. The
 * same goes for master and its two buttons.
 */
const main = { centerX: 0, top: 1060, size: [248, 72] } as const;
const master = { left: 40, top: 1060 } as const;

/**
 * The page names stand in the order of the Page enum, as EquipView selects them by index. Five
 * tiles of 112 with gaps of 12 take 608, so the columns run from 228 to 836, where the lower pair,
 * 724 plus 112, ends too. That pair is 240 wide and starts at 240, the middle of 720. In attrList
 * two rows of 304 and a gap of 32 fill the width of 640, and two lines take 96 of its 100.
 */
export const EquipView = layout({
  size: [720, 1280],
  controllers: { page: ['strengthen', 'wear'] },
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 96, bottom: 0, title: '装备' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 232 }),
      pet: use<SpineCom>('Common/SpineCom', { at: [360, 584], scale: 0.8, untouchable: true }),
      ...column(
        { at: [24, 228], gap: 12 },
        { com_equip1: slot, com_equip2: slot, com_equip3: slot, com_equip4: slot, com_equip5: slot },
      ),
      ...column(
        { at: [584, 228], gap: 12 },
        { com_equip6: slot, com_equip7: slot, com_equip8: slot, com_equip9: slot, com_equip10: slot },
      ),
      ...row({ at: [240, 724], gap: 16 }, { com_equip11: slot, com_equip12: slot }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 864], size: [704, 300] }),
      attrList: list<Attribute>('Equip/EquipAttrItem', {
        at: [40, 916],
        size: [640, 100],
        rows: 'grid',
        perLine: 2,
        gap: [32, 8],
        selection: 'none',
        ...wear,
      }),
      btn_pzds: use<UIButton>('Equip/QualityBtn', { ...master, ...wear }),
      btn_yjzb: use<ComBtn0>('Common/ComBtn0', { ...main, title: '一键装备', ...wear }),
      com_qianghuaLV: use<LevelStep>('Equip/EquipAttrItem3', { at: [120, 892], ...strengthen }),
      com_qianghuaAttr: use<AttributeStep>('Equip/EquipAttrItem4', { at: [120, 940], ...strengthen }),
      cost_0: use<CostLb>('Common/CostLb', { at: [136, 998], ...strengthen }),
      cost_1: use<CostLb>('Common/CostLb', { at: [376, 998], ...strengthen }),
      btn_qhds: use<UIButton>('Equip/StrengthBtn', { ...master, ...strengthen }),
      btn_yjqh: use<ComBtn0>('Common/ComBtn0', { ...main, title: '一键强化', ...strengthen }),
      rlBt: use<UIButton>('Common/ComBtn1', { right: 40, top: 1060, size: [168, 72], title: '熔炼' }),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
