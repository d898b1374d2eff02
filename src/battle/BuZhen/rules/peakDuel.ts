/*
 * Gives each team its own limit and locks the pets that sit in another team than the current one.
 */
import { TEAM_LIMITS } from '@/arenas/DianFengDuiJue/teamLimits';
import { BuzhenVo } from '../BuzhenVo';
import { chooseType } from '../chooseType';
import type { SeatRules } from './SeatRules';

/** Three teams of different sizes. */
export const peakDuel: Partial<SeatRules> = {
  limit: () => TEAM_LIMITS[BuzhenVo.gInst().getCurTeamID()] ?? 0,
  bars: ({ id }) => {
    const current = BuzhenVo.gInst().getCurTeamID();
    const [state, team] = BuzhenVo.gInst().isChoose(id, current);
    // A pet of the current team isn't barred, so it can still be taken off.
    return state !== chooseType.noshengzhen && team !== current ? '当前不可取消上阵' : undefined;
  },
  fillsByLevel: false,
  hasTeams: true,
};
