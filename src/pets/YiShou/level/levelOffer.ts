import { hundun_realm } from '@/core/enums/ComConst';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from '../constants';
import { isHeldBack } from '../isHeldBack';
import { levelsAhead } from '../levelsAhead';
import { YiShouCtrl } from '../YiShouCtrl';
import { TOP, type YiShouVo } from '../YiShouVo';

/** What the button of a pet's level page does. */
export interface LevelOffer {
  /** The step that has to come before the next level. */
  readonly isStep: boolean;
  /** How many levels there are at once. */
  readonly count: number;
  /** Of all of them together. */
  readonly cost: GoodsList;
  /** The pet waits until others have come after. */
  readonly isHeld: boolean;
  readonly isReady: boolean;
}

/** Nothing for a pet at the highest level. */
export function levelOffer(pet: YiShouVo): LevelOffer | null {
  const { lev, levCfg, stageCfg, starCfg } = pet;
  if (!levCfg || !stageCfg || !starCfg) return null;
  const isStep = stageCfg.level > 0 && lev >= stageCfg.level;
  const next = isStep ? stageCfg.loss : levCfg.loss;
  if (next === TOP) return null;
  const growing = { level: lev, step: stageCfg, star: starCfg };
  const slow = CommonUtils.getConstNum(Constant.FirstSlowLevel);
  const { count, cost } = isStep
    ? { count: 0, cost: next }
    : levelsAhead(growing, Config.yssj_209, slow, CommonUtils.canPay);
  const isHeld = !isStep && isHeldBack(lev, levelsOfOthers(), Config.ysdjxz_209);
  const isReady = lev < starCfg.level_max && !isHeld && CommonUtils.canPay(cost);
  return { isStep, count, cost, isHeld, isReady };
}

/** Chaos pets don't rise by levels. */
function levelsOfOthers(): number[] {
  const pets = [...YiShouCtrl.gInst().yiShouData.values()];
  return pets.filter(({ realm }) => realm < hundun_realm).map(({ lev }) => lev);
}
