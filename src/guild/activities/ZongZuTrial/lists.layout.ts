/*
 * Describes the ranking window of the trial, the rows of its two lists, and the window of past
 * trials. The controller c1 of the ranking window switches between damage and prizes: the tab
 * buttons are bound to it, and each list names the page on which it shows. The damage list is
 * filled with ZongZuTrialRankItem and the prize list with ZongZuTrialPre, both laid out below. The
 * player's own place is a separate strip under the lists and is tied to neither page, so it stays
 * in view on both tabs.
 */
import { dialogTabs } from '@/arenas/Ladder/ladderLists';
import { trialRecords } from '@/battle/JieSuan/trialRecords.layout';
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { ZongZuTrialPre as Prize } from './ZongZuTrialPre';
import type { ZongZuTrialRankItem as Place } from './ZongZuTrialRankItem';

/**
 * Both lists scroll downwards and select nothing on a tap. The `as const` keeps words such as
 * 'down' as literal types instead of plain strings.
 */
const rows = { rows: 'down', gap: 8, padding: [0, 4], virtual: true, selection: 'none' } as const;
/**
 * The two lists can share one rectangle because c1 shows one of them at a time. It ends at 200 +
 * 664 = 864, which leaves 16 before the player's own strip at 880.
 */
const page = { ...rows, at: [48, 200], size: [624, 664] } as const;

/**
 * The tab keys rankBtn and winBtn stand in the same order as the pages of c1, damage first. Change
 * the two together.
 */
export const ZongZuTrialRankView = layout({
  size: [720, 1040],
  controllers: { c1: ['damage', 'prizes'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 24, right: 24, top: 0, bottom: 0 }),
    ...dialogTabs('c1', { rankBtn: '伤害排行', winBtn: '奖励预览' }),
    rankList: list<Place>('ZongZuTrial/ZongZuTrialRankItem', { ...page, show: { c1: 'damage' } }),
    winList: list<Prize>('ZongZuTrial/ZongZuTrialPre', { ...page, show: { c1: 'prizes' } }),
    ...foot({
      own: image('track', { at: [48, 880], size: [624, 112] }),
      rankLb: text({ ...look.cream, bold: true, at: [48, 919], size: [112, 34], align: 'center' }),
      head: use<HeadCom>('Common/HeadCom', { at: [168, 892], size: [88, 88] }),
      nameLb: text({ ...look.cream, bold: true, at: [272, 919], size: [200, 34] }),
      damageLb: text({ ...look.cream, bold: true, at: [472, 919], size: [176, 34], align: 'right' }),
    }),
  },
});

/** A player's place by his damage. */
export const ZongZuTrialRankItem = layout({
  size: [624, 112],
  controllers: { c1: ['medal', 'number'], guild: ['no', 'yes'] },
  children: {
    paper: image('row', { fill: 0 }),
    rankImg: loader({ at: [20, 20], size: [72, 72], show: { c1: 'medal' } }),
    rankLb: text({
      ...look.itemName,
      at: [6, 37],
      size: [100, 38],
      align: 'center',
      show: { c1: 'number' },
    }),
    head: use<HeadCom>('Common/HeadCom', { at: [120, 12], size: [88, 88] }),
    nameLb: text({
      ...look.section,
      fontSize: 26,
      lineHeight: 34,
      at: [224, 39],
      size: [220, 34],
      when: { guild: { yes: { at: [224, 20] } } },
    }),
    zongzuNameLb: text({ ...look.small, at: [224, 60], size: [220, 28] }),
    damageLb: text({ ...look.section, at: [440, 40], size: [160, 32], align: 'right' }),
  },
});

/** What the guild in this place gets. */
export const ZongZuTrialPre = layout({
  size: [624, 136],
  children: {
    paper: image('row', { fill: 0 }),
    typeIcon: loader({ at: [12, 32], size: [124, 72] }),
    nameLb: text({ ...look.section, at: [148, 32], size: [220, 32] }),
    damageLb: text({ ...look.body, at: [148, 70], size: [220, 34] }),
    rewardList: goods([360, 30], 3),
  },
});

/**
 * The second text is for a player without any record in this trial.
 */
export const ZongZuTrialRecordView = trialRecords('试炼记录', '本场还没有挑战过');
