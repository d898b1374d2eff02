/*
 * Turns the ids of claimable tasks into red dots: TASK_DOTS picks a function by system, and it
 * answers with pairs of a dot's key and whether it is lit. These functions light nothing
 * themselves; they only read tables and the state of their systems. An empty answer names no dot
 * at all, whereas a pair with false says that the dot is out, so the two must not be exchanged.
 */
import { WenDingSanjieEventStage } from '@/arenas/WenDingSanJie/WenDingSanjieEventStage';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { LAST_DAY_OF_FIVE_DRAWS } from '@/core/activity/constants';
import { ServerTime } from '@/core/time/ServerTime';
import { findInstance } from '@/layer/classes';
import { SPIRIT_ACTIVITY } from '@/shop/XianDingYuanShen/spiritActivity';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TaskKind } from './TaskKind';

/** Dots, and whether they are lit. */
type Dots = readonly (readonly [ReddotKey, boolean])[];
/** What a system's tasks light, by the ids of those that wait to be claimed. */
type Light = (waiting: readonly number[]) => Dots;

/** By system. One whose own classes don't exist yet leaves its dots as they are. */
export const TASK_DOTS: Readonly<Record<number, Light>> = {
  [UIConstEnum.task]: (waiting) => [[ReddotEnum.task_daily_yijian, waiting.length > 0]],
  [UIConstEnum.task_cj]: achievementDots,
  [UIConstEnum.ZongZuLinDi_Main]: territoryDots,
  [UIConstEnum.WenDingSanJie_BaoMing]: ladderDots,
  [UIConstEnum.XianDingYuanShen]: spiritDots,
  [UIConstEnum.FiveQianChou]: drawDots,
  [UIConstEnum.TianMingQianChou]: (waiting) => [
    [ReddotEnum.TianMingqianchou_renwulingqu, waiting.length > 0],
  ],
  [UIConstEnum.FuYunQianChou]: (waiting) => [[ReddotEnum.Fuyunqianchou_renwulingqu, waiting.length > 0]],
  // One list of waiting ids feeds two dots: each is lit by the ids that have a row in its own
  // table, and an id found in neither lights nothing.
  [UIConstEnum.game_club]: (waiting) => [
    [UIConstEnum.game_club_share, waiting.some((id) => Config.yxqfx_604[id])],
    [UIConstEnum.game_club_circle, waiting.some((id) => Config.pyqfx_604[id])],
  ],
};

function achievementDots(waiting: readonly number[]): Dots {
  const keys = [ReddotEnum.task_cj_yq1, ReddotEnum.task_cj_yq2, ReddotEnum.task_cj_yq3];
  // The order of the keys matters, since yqfl counts from 1 and the index from 0: a waiting row
  // with yqfl 2 lights task_cj_yq2, at index 1. An id without a row matches no key.
  return keys.map((key, index) => [key, waiting.some((id) => Config.rccj_218[id]?.yqfl === index + 1)]);
}

function territoryDots(waiting: readonly number[]): Dots {
  const territory = findInstance('ZongZuLinDiVo');
  if (!territory) return [];
  // Outside an open season both kinds come out false, so the dots are reported as out even while
  // tasks wait.
  const isWaiting = (kind: number) =>
    territory.saiJiIsOpen() && waiting.some((id) => Config.zzldrw_217[id]?.dlx === kind);
  return [
    [ReddotEnum.zzldmeireTaskLingquRed, isWaiting(1)],
    [ReddotEnum.zzldSaijiTaskLingquRed, isWaiting(2)],
  ];
}

/** Only who has signed up sees them, while the ladder's fights go on. */
function ladderDots(waiting: readonly number[]): Dots {
  const ladder = findInstance('WenDingSanJieVo');
  if (!ladder) return [];
  // Tier 0 stands for nothing to show: it is used in every stage but Matching, whatever the
  // player's own position is.
  const tier =
    ladder.getWenDingSanJieOpenState() === WenDingSanjieEventStage.Matching ? ladder.getBaoMingPos() : 0;
  // Ids without a row drop out here, and so do tasks of other tiers: with tier 2, only rows whose
  // fz is 2 can light a dot.
  const tasks = tier
    ? waiting.flatMap((id) => Config.wdrw_254[id] ?? []).filter(({ fz }) => fz === tier)
    : [];
  return [
    [ReddotEnum.wdsjmeireTaskLingquRed, tasks.some(({ rcsj }) => rcsj === 1)],
    [ReddotEnum.wdsjchengjiuTaskLingquRed, tasks.some(({ rcsj }) => rcsj === 2)],
  ];
}

/** Each period has a dot of its own. */
function spiritDots(waiting: readonly number[]): Dots {
  // The period becomes part of the key, so qishu 3 gives a key ending in _3. Without a running
  // activity object it falls back to 1.
  const period = CustomActCtrl.gInst().getActVoByUid(SPIRIT_ACTIVITY)?.qishu ?? 1;
  const isWaiting = waiting.some((id) => Config.xdys_248[id]?.rwlx === TaskKind.DrawSpirit);
  return [[`${UIConstEnum.XianDingYuanShen}_${period}`, isWaiting]];
}

function drawDots(waiting: readonly number[]): Dots {
  const draws = findInstance('FiveQianChouVo');
  if (!draws) return [];
  // The last day still counts: the dot can be lit while openDays equals the constant, and goes out
  // the day after.
  const isOpen =
    draws.isJieSuo() === 1 && ServerTime.gInst().openDays <= CommonUtils.getConstNum(LAST_DAY_OF_FIVE_DRAWS);
  return [[ReddotEnum.FiveQianChou_renwulingqu, isOpen && waiting.length > 0]];
}
