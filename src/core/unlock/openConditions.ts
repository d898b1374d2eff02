import { MsgType } from '@/core/events/MsgType';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ServerTime } from '@/core/time/ServerTime';

/** What has to be reached, and how far. */
export type OpenCondition = readonly [type: number, value: number];

interface Measure {
  reached(): number;
  tip(value: number): string;
}

/** Levels from here on are not in the game yet. */
const LEVEL_OF_THE_FUTURE = 300;

const role = () => RoleCtrl.gInst().getRoleInfo();

const MEASURES: Readonly<Record<number, Measure>> = {
  1: {
    reached: () => (MainLineGuajiVo.gInst().guajiinfo.insId ? MainLineGuajiVo.gInst().getCurGuankaId() : 0),
    tip: (stage) => `关卡第${Math.floor(stage / 1000)}章第${stage % 1000}关开启`,
  },
  3: {
    reached: () => role()?.level ?? 0,
    tip: (level) => (level < LEVEL_OF_THE_FUTURE ? `角色等级${level}级开启` : '功能开发中，敬请期待！'),
  },
  4: { reached: () => ServerTime.gInst().openDays, tip: (days) => `开服第${days}天开启` },
  5: { reached: () => role()?.totalRecharge ?? 0, tip: (yuan) => `累计充值${yuan}元开启` },
  6: { reached: () => role()?.vipLevel ?? 0, tip: (level) => `VIP${level}开启` },
};

/** After these a condition that was not met may be. */
export const PROGRESS_EVENTS = [
  MsgType.role_level_update,
  MsgType.guanqia_update,
  MsgType.mainlineGuajiguanka_update,
  MsgType.open_day_change,
  MsgType.chongzhi_update,
  MsgType.recharge_update,
  MsgType.vip_level_update,
];

/** The tip of the first condition that is not met, or null when all are. */
export function failedCondition(conditions: readonly OpenCondition[] | undefined): string | null {
  for (const [type, value] of conditions ?? []) {
    const measure = MEASURES[type];
    if (measure && measure.reached() < value) return measure.tip(value);
  }
  return null;
}
