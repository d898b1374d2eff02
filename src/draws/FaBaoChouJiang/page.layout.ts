/*
 * Lays out the draw page, the spot for the wish and the small showpiece. The page places the other
 * two by their names under FaBaoChouJiang, and takes its doors and draw buttons from the layouts
 * shared with other wishes. View classes reach the children by the keys used here, so a renamed
 * key must be renamed there too.
 */
import { foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import { drawButtons, hallDoors } from '../wishes/panel.layout';
import type { ComFaBaoChouJiangItem0 as Wish } from './ComFaBaoChouJiangItem0';
import type { ComFaBaoChouJiangItem6 as Showpiece } from './ComFaBaoChouJiangItem6';

/**
 * The four pieces are mirrored about the middle of the page. One at x 116 is 128 wide and ends at
 * 244; its partner runs from 476 to 604, which leaves the same 116 to the right edge of 720. The
 * wish fits between them, from 248 to 472. If the size of ComFaBaoChouJiangItem6 changes, these
 * places must follow.
 */
const showpiece = (x: number, y: number) =>
  use<Showpiece>('FaBaoChouJiang/ComFaBaoChouJiangItem6', { at: [x, y] });

/** The page lies in the summon hall. The wished artefact floats in the middle, others beside it. */
export const FaBaoChouJiangView = layout({
  size: [720, 1280],
  controllers: { c1: ['free', 'priced'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [100, 220], size: [520, 520] }),
      com_guang: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 480], untouchable: true }),
      img_fabao0: showpiece(116, 276),
      img_fabao1: showpiece(476, 276),
      img_fabao2: showpiece(116, 556),
      img_fabao3: showpiece(476, 556),
      btn_choose: use<Wish>('FaBaoChouJiang/ComFaBaoChouJiangItem0', { at: [248, 368] }),
    }),
    btn_help: use('Common/HelpBtn', { at: [16, 124] }),
    ...hallDoors,
    ...foot({
      panel: use('Common/Panel', { at: [8, 832], size: [704, 332] }),
      wishLb: text({ ...look.section, text: '心愿值', at: [40, 872] }),
      bar_jindu: use<UIBar>('Common/BarCom0', { at: [128, 872], size: [544, 32] }),
      ...drawButtons('铸宝'),
      noteLb: text({
        ...look.body,
        text: '心愿值满时必得心愿法宝的碎片',
        at: [40, 1096],
        size: [640, 34],
        align: 'center',
      }),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * The cell and the plus belong to the page 'empty', the picture to 'wished'. The touch area and
 * the button have no `show` and stay on both, so a wish can be made and changed alike. The touch
 * area ends at y 224, above the button at 240, and the two never overlap.
 */
export const ComFaBaoChouJiangItem0 = layout({
  size: [224, 308],
  controllers: { c1: ['empty', 'wished'] },
  children: {
    cell: image('cell-empty', { at: [32, 32], size: [160, 160], show: { c1: 'empty' } }),
    plus: image('plus', { at: [76, 76], size: [72, 72], show: { c1: 'empty' } }),
    img_fabao: loader({ at: [12, 0], size: [200, 224], fit: 'scale', show: { c1: 'wished' } }),
    img_touch: use<kongBtn>('Common/kongBtn', { at: [0, 0], size: [224, 224] }),
    btn_change: use<ComBtn1>('Common/ComBtn1', { at: [44, 240], size: [136, 64], title: '心愿' }),
  },
});

/**
 * The effect sits at [64, 64], the centre of the 128 square, and is untouchable so that it takes
 * no presses.
 */
export const ComFaBaoChouJiangItem6 = layout({
  size: [128, 128],
  children: {
    com_guang: use<SpineEffComp>('Common/SpineEffComp', { at: [64, 64], untouchable: true }),
    img_icon: loader({ fill: 8, fit: 'scale' }),
  },
});
