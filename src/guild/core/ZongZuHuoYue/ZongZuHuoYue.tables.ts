/*
 * Supplies the rows for the tasks and the milestone rewards of guild activity. Short tuples are
 * spread out into the columns that the game reads, and row ids come from the position, so
 * inserting a task in the middle renumbers those after it. Milestone rewards grow by 50 a step,
 * from 50 at 100 points to 250 at 700.
 */
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface zzhy_217 {
    readonly type: TaskKind;
  }
}

const DAILY = 2;
const { zongzu_jisi, ZongzuYuanzhuList, MainLineChallenge, MainLineGuaji, youli, daily_trial } = UIConstEnum;

/**
 * Everything after the screen is the reward, so a task can list several goods.
 */
type Task = readonly [title: string, tips: string, TaskKind, goal: number, screen: number, ...GoodsList];

const TASKS: readonly Task[] = [
  ['共祭天地', '参与宗族祭祀', TaskKind.GuildWorship, 1, zongzu_jisi, [JADE, 0, 20]],
  ['守望相助', '援助族人', TaskKind.GuildAid, 2, ZongzuYuanzhuList, [ITEM, 1121, 1]],
  ['降妖伏魔', '挑战主线妖兽', TaskKind.Battle, 5, MainLineChallenge, [ITEM, 1201, 20]],
  ['勤修不辍', '领取挂机收益', TaskKind.ClaimIdle, 2, MainLineGuaji, [STONES, 0, 5_000]],
  ['云游四方', '派遣异兽游历', TaskKind.SendPets, 2, youli, [ITEM, 1115, 1]],
  ['千锤百炼', '扫荡每日试炼', TaskKind.SweepTrial, 2, daily_trial, [ITEM, 1202, 10]],
];

export default {
  zzhy_217: TASKS.map(([bt, tips, type, goal, tz, ...reward], index) => ({
    id: index + 1,
    bt,
    tips,
    type,
    cs: [goal],
    dl: DAILY,
    tz,
    reward,
  })),
  zzhyjl_217: [100, 250, 400, 550, 700].map((zhyz, index) => ({
    id: index + 1,
    zhyz,
    reward: [[JADE, 0, 50 * (index + 1)]],
  })),
} satisfies TableRows;
