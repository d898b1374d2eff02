/*
 * Lays out the dialog in which points are spent and the preview of pets, as plain data without
 * behaviour. The preview nests two lists: list_zhenyin is filled with comfuhuayulanItem rows, and
 * list_hero in a row with comfuhuyulanIcardtem cells. Lists name their items by string, so
 * renaming one of these exports means changing that string as well. In the points dialog, the
 * controller c1 shows the limit and its slate together, on the page 'locked'.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { comfuhuayulanItem as CampRow } from './comfuhuayulanItem';
import type { comfuhuyulanIcardtem as PetCell } from './comfuhuyulanIcardtem';

/** What points are good for. */
export const FuHuaJifenView = layout({
  size: [640, 500],
  controllers: { c1: ['open', 'locked'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '积分召唤' }),
    medal: image('items/medal', { at: [40, 118], size: [64, 64] }),
    bar_jindu: use<UIBar>('Common/BarCom0', { at: [116, 134], size: [484, 32] }),
    slate: image('plate', { at: [40, 204], size: [560, 52] }),
    txt_costdesc: text({ ...look.cream, markup: true, at: [40, 212], size: [560, 34], align: 'center' }),
    limitSlate: image('plate', { at: [40, 272], size: [560, 52], show: { c1: 'locked' } }),
    txt_limit: text({
      ...look.cream,
      markup: true,
      at: [40, 280],
      size: [560, 34],
      align: 'center',
      show: { c1: 'locked' },
    }),
    btn_yulan: use<ComBtn1>('Common/ComBtn1', { at: [56, 376], size: [240, 80], title: '预览' }),
    btn_zhaohuan: use<ComBtn0>('Common/ComBtn0', { at: [344, 376], size: [240, 80], title: '召唤' }),
  },
});

/** The best pets of all camps. */
export const FuHuaYuLanView = layout({
  size: [640, 1016],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '召唤预览' }),
    list_zhenyin: list<CampRow>('FuHua/comfuhuayulanItem', {
      left: 32,
      right: 32,
      top: 116,
      bottom: 36,
      virtual: true,
      selection: 'none',
      gap: 8,
    }),
  },
});

/**
 * Its width is what the list leaves it: 640 less 32 on both sides is 576. Four cells of 112 with
 * three gaps of 20 take 508 of the 536 in list_hero; a fifth would need 640.
 */
export const comfuhuayulanItem = layout({
  size: [576, 208],
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [20, 12] }),
    list_hero: list<PetCell>('FuHua/comfuhuyulanIcardtem', {
      at: [20, 50],
      size: [536, 152],
      rows: 'across',
      gap: 20,
      selection: 'none',
    }),
  },
});

/**
 * The name is wider than the cell and hangs over by 8 on both sides. With the gap of 20 in
 * list_hero, neighbouring names still keep 4 between them.
 */
export const comfuhuyulanIcardtem = layout({
  size: [112, 152],
  children: {
    com_yishou: use<YiShouCom>('Common/YiShouCom'),
    nameLabel: text({ ...look.label, at: [-8, 118], size: [128, 28], align: 'center' }),
  },
});
