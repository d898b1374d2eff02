/*
 * Sets out the frame in which a pet's pages appear: backgrounds, the model between the buttons to
 * its neighbours, the name and stars above, and a panel with the tabs below. Which page is open is
 * the state of `tabCtrl`; the tabs change it by name. The button with the number of votes has its
 * layout here as well and is placed near the top left corner by its path.
 */
import { foot, image, layout, listOf, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import { stars } from '@/ui/widgets/parts';
import type { NamePlaque } from '@/ui/widgets/places/NamePlaque';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { ChildYiShouHeat as Heat } from './ChildYiShouHeat';

/**
 * `page` has to be one of the names listed in `tabCtrl` of `YiShouView`. The order of the tabs is
 * independent of the order of those names: `levelTab` comes first in the row, although 'level' is
 * the last of the three pages.
 */
const tab = (page: string) => use<SysTab>('Common/SysTab', { size: [320, 80], opens: { tabCtrl: page } });

/** One of the player's pets, with its neighbours to the left and right. Its pages lie over the panel. */
export const YiShouView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['spirits', 'star', 'level'] },
  children: {
    bg1: loader({ fill: 0, fit: 'cover' }),
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { at: [110, 160], size: [500, 456] }),
      txComp: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 370], untouchable: true }),
      roleSpine: use<SpineCom>('Common/SpineCom', { at: [360, 548], scale: 1.1, untouchable: true }),
      leftBt: use<UIButton>('Common/PrevBtn', { at: [12, 296] }),
      rightBt: use<UIButton>('Common/NextBtn', { at: [620, 296] }),
    }),
    nameLb: use<NamePlaque>('Common/NamePlaque', { centerX: 0, top: 20 }),
    starList: stars([180, 116], 360, 43),
    com_heat: use<Heat>('YiShou/ChildYiShouHeat', { at: [16, 48] }),
    btnCloseBase: use('Common/CloseBtn', { right: 8, top: 24 }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 620], size: [704, 652] }),
      channel: image('track', { at: [32, 644], size: [656, 80] }),
      tabList: listOf(
        { at: [40, 644], size: [640, 80], rows: 'across', selection: 'none' },
        { levelTab: tab('level'), starTab: tab('star'), spiritTab: tab('spirits') },
      ),
    }),
  },
});

/** How many players have voted for a kind of pet. */
export const ChildYiShouHeat = layout({
  kind: 'button',
  size: [136, 44],
  pivot: [0.5, 0.5],
  children: {
    plate: image('plate', { fill: 0 }),
    flame: image('pet-heat', { at: [10, 4] }),
    txt_heat: text({ ...look.cream, bold: true, at: [48, 5], size: [80, 34] }),
  },
});
