/*
 * Lays out the ladder's dialogs for battle records, rankings with prizes, and tasks, together with
 * the rows their lists are made of. Frames, tabs and row contents come from the shared
 * ladderLists, so a change there reaches these dialogs too. The ranking and task dialogs each hold
 * two lists in one place and let the controller c1 decide which of them is seen.
 */
import { layout, list, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import {
  dialog,
  dialogTabs,
  onOwn,
  pastBattle,
  place,
  placeRow,
  prizes,
  rows,
  taskRow,
} from '../Ladder/ladderLists';
import type { ComWenDingSanJieItem3 as Place } from './ComWenDingSanJieItem3';
import type { ComWenDingSanJieItem4 as Battle } from './ComWenDingSanJieItem4';
import type { ComWenDingSanJieItem5 as Task } from './ComWenDingSanJieItem5';
import type { ComWenDingSanJieItem7 as Prize } from './ComWenDingSanJieItem7';

/**
 * The list is centred: 48 on the left plus 624 leaves 48 of the 720 on the right. It ends at 964,
 * inside the height of 1000.
 */
export const WenDingSanJieDiRecordView = layout({
  size: [720, 1000],
  children: {
    baseBg: dialog('战报'),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 400, title: '暂无战报', hidden: true }),
    list_record: list<Battle>('WenDingSanJie/ComWenDingSanJieItem4', {
      ...rows,
      at: [48, 104],
      size: [624, 860],
    }),
  },
});

export const ComWenDingSanJieItem4 = layout(pastBattle);

/**
 * The page names here must match those in c1 of the ranking view, or the parts would follow a page
 * that does not exist.
 */
const ranks = { show: { c1: 'ranks' } } as const;
const preview = { show: { c1: 'prizes' } } as const;
/**
 * Shared by both lists of the ranking view. It ends at 876, which leaves 12 above the player's own
 * row at 888.
 */
const room = { ...rows, at: [48, 200], size: [624, 676] } as const;

export const WenDingSanJieRankView = layout({
  size: [720, 1040],
  controllers: { c1: ['ranks', 'prizes'] },
  children: {
    baseBg: dialog('排行'),
    ...dialogTabs('c1', { btn_rank: '排行', btn_yulan: '奖励预览' }),
    list_rank: list<Place>('WenDingSanJie/ComWenDingSanJieItem3', { ...room, ...ranks }),
    com_self: use<Place>('WenDingSanJie/ComWenDingSanJieItem3', { ...ranks, at: [48, 888] }),
    list_rewardrank: list<Prize>('WenDingSanJie/ComWenDingSanJieItem7', { ...room, ...preview }),
    com_rewardself: use<Prize>('WenDingSanJie/ComWenDingSanJieItem7', { ...preview, at: [48, 888] }),
  },
});

/**
 * The children stand after the spread of placeRow and so replace any it has. Within them, the
 * three parts named here win over parts of the same name in place.
 */
export const ComWenDingSanJieItem3 = layout({
  ...placeRow,
  children: {
    ...place,
    head: use<HeadCom>('Common/HeadCom', { at: [120, 12], size: [88, 88] }),
    txt_name: text({ ...look.section, ...onOwn, fontSize: 26, at: [224, 39], size: [220, 34] }),
    txt_num: text({ ...look.section, ...onOwn, at: [460, 40], size: [140, 32], align: 'right' }),
  },
});

export const ComWenDingSanJieItem7 = layout({ ...placeRow, children: prizes });

/**
 * Both task lists fill the same area and differ only in the page that shows them, so a third page
 * would need just one more call.
 */
const tasks = (page: string) =>
  list<Task>('WenDingSanJie/ComWenDingSanJieItem5', {
    ...rows,
    at: [48, 200],
    size: [624, 600],
    show: { c1: page },
  });

export const WenDingSanJieTaskRawardView = layout({
  size: [720, 840],
  controllers: { c1: ['daily', 'season'] },
  children: {
    baseBg: dialog('任务'),
    ...dialogTabs('c1', { btn_meireTask: '每日任务', btn_chengjiuTask: '赛季任务' }),
    list_meire: tasks('daily'),
    list_chengjiu: tasks('season'),
  },
});

export const ComWenDingSanJieItem5 = layout(taskRow);
