/*
 * Lays out the lineup page, a seat on its field and a tab of its list. The page has six fixed
 * seats, item0 to item5, and their order is that of the pets in a lineup's array. Parts that come
 * and go together share a group, so the code hides them with one switch: rewGroup for the reward
 * with its texts, msgGroup for a pet's camp and name. Everything that differs between lineups is
 * filled in at run time; only headings and button titles are fixed here.
 */
import { foot, group, image, layout, list, loader, row, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { EmbattleItem as Seat } from './EmbattleItem';
import type { GongLueTab as LineupTab } from './GongLueTab';

/**
 * The six seats share this one description and get their places from the row. Three seats of 220
 * with two gaps of 16 take 692 of the page's 720, so a wider seat or gap has little room.
 */
const seat = use<Seat>('GongLue/EmbattleItem');
/**
 * Three tags of 88 with two gaps of 12 take 288. Starting at 392 they end at 680, flush with the
 * right edge of the texts below, which start at 40 and are 640 wide.
 */
const tag = use<UILabel>('Common/Flag', { size: [88, 36] });

/** Recommended lineups, each on the field with what is said of it below. */
export const GongLueView = layout({
  size: [720, 1280],
  children: {
    ...foot({
      bg: loader({ at: [-20, -446], size: [760, 1726], endless: true }),
      ...row(
        { at: [12, 352], gap: [16, 24], perLine: 3 },
        { item0: seat, item1: seat, item2: seat, item3: seat, item4: seat, item5: seat },
      ),
      panel: use('Common/Panel', { at: [8, 856], size: [704, 416] }),
      labTitle: text({ ...look.itemName, at: [40, 880] }),
      ...row({ at: [392, 884], gap: 12 }, { labPos0: tag, labPos1: tag, labPos2: tag }),
      labName: text({ ...look.section, at: [40, 928], size: [640, 32] }),
      labDesc: text({ ...look.body, at: [40, 972], size: [640, 104] }),
      rewGroup: group(),
      grid: use<GridCom>('Common/GridCom', { at: [40, 1104], group: 'rewGroup' }),
      rewTitle: text({ ...look.section, at: [168, 1124], text: '收集奖励', group: 'rewGroup' }),
      rewLb: text({ ...look.body, at: [168, 1160], size: [280, 34], group: 'rewGroup' }),
      btnVideo: use<ComBtn1>('Common/ComBtn1', { at: [472, 1124], size: [208, 72], title: '观看录像' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 96, bottom: 0, title: '阵容攻略' }),
    channel: image('track', { at: [32, 216], size: [656, 96] }),
    list: list<LineupTab>('GongLue/GongLueTab', { at: [40, 216], size: [640, 96], rows: 'across' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** A pet of a lineup, as it stands on the field. */
export const EmbattleItem = layout({
  kind: 'button',
  size: [220, 220],
  children: {
    seat: image('battle/seat', { at: [34, 134] }),
    roleSp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [110, 170] }),
    coreImg: image('pet-core', { at: [10, 164], size: [40, 40], hidden: true }),
    msgGroup: group(),
    campImg: loader({ at: [44, 164], size: [40, 40], group: 'msgGroup' }),
    labName: text({ ...look.onPicture, at: [88, 170], group: 'msgGroup' }),
  },
});

/** A lineup as a tab, with how many of its kinds the player has ever had. */
export const GongLueTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [160, 96],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    title: text({
      ...look.tab,
      color: CREAM,
      at: [8, 14],
      size: [144, 36],
      align: 'center',
      when: { selected: { yes: { color: INK } } },
    }),
    labNum: text({ ...look.onBar, at: [8, 50], size: [144, 30] }),
    redImg: image('dot', { right: 4, top: 0, hidden: true }),
  },
});
