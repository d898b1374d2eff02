/*
 * Decides which red dots of the guild are lit. GUILD_DOTS pairs a dot with a test that gets the
 * guild's data and answers yes or no without changing anything. The tests compare tables of
 * rewards with what the member has already taken; the one for activity also asks the task
 * controller.
 */
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { GuildData } from './ZongZuBaseCtrl';
import { leads } from './ZongZuConst';

/**
 * Key of the row in zzjs_217 whose cs is the number of free worships. Without that row the number
 * is 0, and this part lights no dot.
 */
const FREE_WORSHIP = 1;

/** What a member can do or take, by the dot that tells it. */
export const GUILD_DOTS: readonly (readonly [UIConstEnum, (guild: GuildData) => boolean])[] = [
  [UIConstEnum.zongzu_level_reward, isLevelRewardWaiting],
  [UIConstEnum.zongzu_shenhe, isSomebodyApplying],
  [UIConstEnum.zongzu_jisi, isWorshipWaiting],
  [UIConstEnum.zongzu_huoyue, isActivityWaiting],
];

function isLevelRewardWaiting({ union, personData }: GuildData): boolean {
  const levels = Object.values(Config.zzlv_217);
  // At guild level 3 with levels 1 and 2 taken, level 3 lights the dot; level 4 is not looked at
  // until it is reached.
  return levels.some(({ lv }) => lv <= union.level && !personData.rewardLevels.includes(lv));
}

function isSomebodyApplying({ personData, applyList }: GuildData): boolean {
  return leads(personData.job) && applyList.length > 0;
}

function isWorshipWaiting({ godTime, personData }: GuildData): boolean {
  const free = Config.zzjs_217[FREE_WORSHIP]?.cs ?? 0;
  const boxes = Object.values(Config.zzljjs_217);
  return (
    free > personData.freeGodTime ||
    boxes.some(({ id, cs }) => cs <= godTime && !personData.rewards.includes(id))
  );
}

function isActivityWaiting({ active, personData }: GuildData): boolean {
  const rewards = Object.values(Config.zzhyjl_217);
  if (rewards.some(({ zhyz }) => zhyz <= active && !personData.activeReward.includes(zhyz))) return true;
  const tasks = TaskCtrl.gInst().getTaskDataByID(UIConstEnum.zongzu_huoyue);
  // The tasks may be missing, which counts as none. Done is the state that lights the dot.
  return [...(tasks?.values() ?? [])].some(({ state }) => state === TaskState.Done);
}
