/*
 * Lays out the trial hub: five touch areas over a picture, each with a sign below it. The picture
 * reaches 140 beyond the top and bottom of the window.
 */
import { layout, loader, middle, type Pair, use } from '@/layer/layout';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { MainBuildBtn } from '../City/MainBuildBtn';

const SIDE = 180;

/** Around its middle. */
const area = ([x, y]: Pair) =>
  use<kongBtn>('Common/kongBtn', { at: [x - SIDE / 2, y - SIDE / 2], size: [SIDE, SIDE] });
/**
 * Unlike an area, a sign is placed by its corner.
 */
const sign = (title: string, at: Pair) =>
  use<MainBuildBtn>('Common/MainBuildBtn', { title, at, size: [200, 64] });

/**
 * A sign is named after its area with a 1 added; TrialMainView builds the names that way.
 */
export const TrialMainView = layout({
  size: [720, 1280],
  children: {
    ...middle({
      bg: loader({ at: [0, -140], size: [720, 1560], endless: true }),
      spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 606], untouchable: true }),
      btn_xixingzhilu: area([180, 380]),
      btn_zhuolu: area([546, 410]),
      zhuxianBtn: area([360, 645]),
      dailyTrialBtn: area([170, 910]),
      btn_fensheng: area([548, 930]),
      btn_xixingzhilu1: sign('西行之路', [70, 472]),
      btn_zhuolu1: sign('涿鹿之战', [446, 502]),
      zhuxianBtn1: sign('诛仙剑阵', [260, 736]),
      dailyTrialBtn1: sign('每日试炼', [70, 990]),
      btn_fensheng1: sign('垂钓诸天', [448, 992]),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
