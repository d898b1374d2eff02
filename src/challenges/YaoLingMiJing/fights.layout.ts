/*
 * Lays out two overlays of the realm fights: the mark that tells which pets are admitted, and the
 * result of a fight. Both are 720 wide and not opaque, and their parts are centred on x = 360. In
 * the mark, the disc (318 + 42) and the icon (330 + 30) share that centre, so they have to be
 * moved together.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** Between the two sides of the formation's field: which pets the realm admits. */
export const YaoLingMiJingBuZhenCom = layout({
  size: [720, 1280],
  opaque: false,
  children: foot({
    disc: image('disc-plain', { at: [318, 316], size: [84, 84] }),
    img_icon: loader({ at: [330, 328], size: [60, 60] }),
    txt_desc: text({
      ...look.onLight,
      fontSize: 20,
      lineHeight: 26,
      at: [290, 404],
      size: [140, 52],
      align: 'center',
    }),
  }),
});

/**
 * Shared by the label between the two rules. It spans 252 to 468, so its centred text falls on
 * 360.
 */
const heading = { ...look.section, at: [252, 776], size: [216, 32], align: 'center' } as const;

/**
 * The buttons are 200 and 320 wide with 16 between them: they run from 92 to 628 and are centred
 * as a pair, not singly. The scroll is centred on the height of the well, 674 + 24 = 656 + 42, so
 * the two move together.
 */
export const YaoLingMiJingJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    txt_desc: text({ ...look.sign, fontSize: 44, text: '妖灵秘境', at: [56, 582], size: [608, 56] }),
    well: image('well', { at: [104, 656], size: [512, 84] }),
    scroll: image('items/scroll', { at: [152, 674], size: [48, 48] }),
    txt_zhanlin: text({
      ...look.section,
      text: '战胜妖灵，可推进妖灵战令',
      at: [200, 656],
      size: [376, 84],
      align: 'center',
      verticalAlign: 'middle',
    }),
    rewardLeft: image('rule-l', { at: [56, 786] }),
    txt_desc1: text({ ...heading, text: '获得奖励' }),
    rewardRight: image('rule-r', { at: [452, 786] }),
    rewardList1: list<GridCom>('Common/GridCom', {
      at: [56, 836],
      size: [608, 120],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    txt_num: use<UILabel>('Common/TextPlate', { at: [220, 988], size: [280, 44] }),
    btn_sure: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], size: [200, 80], title: '确定' }),
    btn_next: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 80], title: '继续挑战' }),
  }),
});
