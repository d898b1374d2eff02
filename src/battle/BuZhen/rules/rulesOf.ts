/*
 * Puts together the full rules of a mode from the common ones and the few that it sets itself.
 */
import { BuzhenType } from '../BuzhenType';
import { commonRules } from './commonRules';
import { peakDuel } from './peakDuel';
import type { SeatRules } from './SeatRules';
import { spiritRealm } from './spiritRealm';
import { starCampaign } from './starCampaign';
import { swordFormation } from './swordFormation';
import { westwardRoad } from './westwardRoad';

const OWN_RULES: { readonly [Type in BuzhenType]?: Partial<SeatRules> } = {
  [BuzhenType.XiXingzhilu]: westwardRoad,
  [BuzhenType.zhuXianJian]: swordFormation,
  [BuzhenType.dianFengDuiJue]: peakDuel,
  [BuzhenType.yaolingMijing]: spiritRealm,
  [BuzhenType.zhuoluzhizhan]: starCampaign,
};

export function rulesOf(type: BuzhenType): SeatRules {
  // The later spread wins, so the order matters. A mode without an entry spreads undefined, which
  // adds nothing and leaves the common rules.
  return { ...commonRules, ...OWN_RULES[type] };
}
