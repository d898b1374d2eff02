/*
 * Lays out the two dialogs that hold lists, the preview of prizes and the record of battles, with
 * the rows each of them repeats. The row of prizes is used twice, in the list and as the player's
 * own line, and its own controller changes the look for the second use. Its progress and taken
 * texts share one place, so the row's class has to show no more than one at a time.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CREAM, look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { dialog, dialogTabs, rows } from '../Ladder/ladderLists';
import type { TiandiBangPreItem as Prize } from './TiandiBangPreItem';
import type { TiandiBangRecordRender as Entry } from './TiandiBangRecordRender';

/**
 * The pages of ranges shorten the list to make room for the player's own line. There it ends at
 * 200 + 576 = 776, the line follows at 788 and ends at 900, which is also where the full list of
 * the tiers ends. The page names are compared and looked up in the view's class, so they must be
 * changed in both places.
 */
export const TiandiBangPreView = layout({
  size: [720, 940],
  controllers: { tab: ['tiers', 'daily', 'season'] },
  children: {
    baseBg: dialog('奖励'),
    ...dialogTabs('tab', { tierTab: '段位', dailyTab: '每日排名', seasonTab: '赛季排名' }),
    list: list<Prize>('TiandiBang/TiandiBangPreItem', {
      ...rows,
      at: [48, 200],
      size: [624, 700],
      when: { tab: { daily: { size: [624, 576] }, season: { size: [624, 576] } } },
    }),
    myItem: use<Prize>('TiandiBang/TiandiBangPreItem', { at: [48, 788], show: { tab: ['daily', 'season'] } }),
  },
});

/**
 * The size of a reward cell before scaling. The list in the row is measured in these units, with
 * room for three cells and their gaps.
 */
const CELL = 112;
/**
 * Brings a cell from 112 down to 76. With the list 18 from the top of a row 112 high, the same 18
 * remains below it.
 */
const SMALL = 76 / CELL;

/** What a tier or a range of places brings; also the player's own place. */
export const TiandiBangPreItem = layout({
  size: [624, 112],
  controllers: { own: ['no', 'yes'], mark: ['picture', 'label'] },
  children: {
    paper: image('row', { fill: 0, when: { own: { yes: { sprite: 'track' } } } }),
    iconImg: loader({ at: [20, 14], size: [84, 84], show: { mark: 'picture' } }),
    indexLb: text({
      ...look.itemName,
      fontSize: 26,
      at: [12, 37],
      size: [124, 38],
      align: 'center',
      show: { mark: 'label' },
      when: { own: { yes: { color: CREAM } } },
    }),
    myImg: use('Common/Flag', { title: '我', at: [8, 4], size: [44, 32], show: { own: 'yes' } }),
    progressLb: text({ ...look.section, at: [120, 40], size: [220, 32] }),
    takenLb: text({
      ...look.section,
      text: '已领取',
      color: ColorUtil.GREEN,
      at: [120, 40],
      size: [220, 32],
    }),
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [348, 18],
      size: [3 * (CELL + 10), CELL],
      scale: SMALL,
      rows: 'across',
      gap: 10,
      selection: 'none',
      opaque: false,
    }),
  },
});

/**
 * The tip starts hidden and the view shows it only when there are no reports, so it does not flash
 * up before the list is filled.
 */
export const TiandiBangRecordView = layout({
  size: [720, 940],
  children: {
    baseBg: dialog('战报'),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 380, title: '还没有斗过法', hidden: true }),
    list: list<Entry>('TiandiBang/TiandiBangRecordRender', {
      ...rows,
      at: [48, 104],
      size: [624, 800],
    }),
  },
});

/**
 * The result page changes only the arrow, from loss to gain; the words and the large picture are
 * set by the row's class. The parts fit closely: the score ends at 284, where the arrow begins,
 * and the picture ends at 460, 12 before the button, which starts at 624 - 20 - 132 = 472.
 */
export const TiandiBangRecordRender = layout({
  size: [624, 112],
  controllers: { result: ['lost', 'won'] },
  children: {
    paper: image('row', { fill: 0 }),
    headCom: use<HeadCom>('Common/HeadCom', { at: [16, 10], size: [88, 88] }),
    nameLb: text({ ...look.section, fontSize: 26, at: [124, 18], size: [200, 34] }),
    scoreLb: text({ ...look.body, at: [124, 58], size: [160, 34] }),
    arrowImg: image('loss', { at: [284, 62], when: { result: { won: { sprite: 'gain' } } } }),
    resultImg: loader({ at: [336, 20], size: [124, 72] }),
    replayBtn: use<ComBtn1>('Common/ComBtn1', { right: 20, centerY: 0, size: [132, 68], title: '回放' }),
  },
});
