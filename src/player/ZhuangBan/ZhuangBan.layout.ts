/*
 * Describes the two kinds of cell and the window that lists them. The controller tabCtrl ties the
 * window together: a tab opens one of its five pages, and the lists, the previews and the stand
 * show themselves by page. Pages are numbered from 0 in the order of the controller's names, and
 * the tabs, the lists and the view's own code count on that order, so a new page has to fit all of
 * them.
 */
import { image, layout, list, loader, row, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { TabBtn3 } from '@/ui/widgets/tabs/TabBtn3';
import type { ChengHaoCom as WideLook } from './ChengHaoCom';
import type { HeadSettingCom as RoundLook } from './HeadSettingCom';

/**
 * The highlight of either cell is bound to the yes page of this controller.
 */
const cell = { kind: 'button', pivot: [0.5, 0.5], controllers: { selected: ['no', 'yes'] } } as const;

/** A figure, a portrait or a frame. */
export const HeadSettingCom = layout({
  ...cell,
  size: [120, 120],
  children: {
    head: use<HeadCom>('Common/HeadCom', { centerX: 0, centerY: 0 }),
    selImg: image('cell-on', { fill: -4, show: { selected: 'yes' } }),
    usedTipImage: image('battle/tick', { right: 4, bottom: 4, size: [32, 32] }),
  },
});

/** A title or a chat bubble, with its bonuses. */
export const ChengHaoCom = layout({
  ...cell,
  size: [608, 112],
  children: {
    ChengHaoCom: image('row', { fill: 0 }),
    chenghaoIcon: loader({ at: [24, 20], size: [220, 72], fit: 'stretch' }),
    propTitle: text({ ...look.label, at: [272, 12] }),
    propDesc: text({ ...look.small, at: [272, 42], size: [240, 60] }),
    sel: image('cell-on', { fill: -8, show: { selected: 'yes' } }),
    used: image('battle/tick', { right: 24, centerY: 0 }),
    redImg: image('dot', { right: -4, top: -4 }),
  },
});

/**
 * Page 0 starts out selected, the same tab that the view picks when it opens.
 */
const tab = (title: string, page: number) =>
  use<TabBtn3>('Common/TabBtn3', { title, opens: { tabCtrl: page }, selected: page === 0 });

/**
 * Shared by the five lists and the well behind them. It ends at 720 + 296 = 1016, which leaves 20
 * above the button, whose top is at 1144 - 36 - 72 = 1036.
 */
const shelf = { at: [32, 720], size: [640, 296], virtual: true } as const;

/**
 * Five cells fill the width exactly: 5 * 120, four gaps of 4 and 12 of padding on either side make
 * 640.
 */
const round = (page: number) =>
  list<RoundLook | WideLook>('Setting/HeadSettingCom', {
    ...shelf,
    rows: 'grid',
    perLine: 5,
    gap: [4, 8],
    padding: [12, 12],
    show: { tabCtrl: page },
  });

/**
 * A cell of 608 with 16 of padding on either side takes up the full 640.
 */
const wide = (page: number) =>
  list<RoundLook | WideLook>('Setting/ChengHaoCom', {
    ...shelf,
    rows: 'down',
    gap: 12,
    padding: [16, 16],
    show: { tabCtrl: page },
  });

/** How others see the player. */
export const ZhuangBan = layout({
  size: [704, 1144],
  controllers: { tabCtrl: ['model', 'head', 'frame', 'title', 'bubble'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '装扮' }),
    channel: image('track', { at: [24, 104], size: [656, 80] }),
    ...row(
      { at: [32, 104] },
      {
        xingXiangTabBtn: tab('形象', 0),
        touXiangTabBtn: tab('头像', 1),
        touxiangkuangTabBtn: tab('头像框', 2),
        chenghaoTabBtn: tab('称号', 3),
        liaotiankuangBtn: tab('聊天框', 4),
      },
    ),
    halo: image('halo', { centerX: 0, top: 196, size: [424, 424] }),
    stand: image('stand', { centerX: 0, top: 488, size: [320, 134], show: { tabCtrl: 'model' } }),
    roleSpine: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [352, 540],
      untouchable: true,
      show: { tabCtrl: 'model' },
    }),
    headTX: use<HeadCom>('Common/HeadCom', {
      at: [304, 360],
      scale: 1.75,
      show: { tabCtrl: ['head', 'frame'] },
    }),
    chengHaoHead: loader({
      centerX: 0,
      top: 359,
      size: [300, 98],
      fit: 'stretch',
      show: { tabCtrl: ['title', 'bubble'] },
    }),
    xingXiangTitle: text({ ...look.itemName, centerX: 0, top: 628 }),
    xingXiangTip: text({ ...look.small, centerX: 0, top: 672 }),
    chengHaoShiXiaoTip: text({ ...look.small, centerX: 0, top: 600, hidden: true }),
    well: image('well', { at: shelf.at, size: shelf.size }),
    xingXiangIconList: round(0),
    touXiangIconList: round(1),
    touXiangKuanIconList: round(2),
    chengHaoList: wide(3),
    liaoTianKuangIconList: wide(4),
    xingXiangGetBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 36, size: [248, 72] }),
  },
});
