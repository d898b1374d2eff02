import { seasonOf } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import { Turn, type Zone } from '@zone/Zone';
import { SC_770 } from '@/battle/BuZhen/BuZhen.messages';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31760 } from './DianFengDuiJue.messages';
import { leadersOf, rankOf, standingOf } from './ladder.zone';
import { today } from './matches.zone';

const SYSTEM = UIConstEnum.DianFengDuiJue_Main;
const MATCHES = 0;
export const PASS = 9001;

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onEnter(tellTeams, Turn.Complete);
  zone.on(NProtoNum.CS_31781, (player) => {
    tell(player);
    tellTeams(player);
  });
};

/** A dot says whether one is still without pets. */
function tellTeams(player: Player): void {
  player.send(SC_770, formationOf(player, BuzhenType.dianFengDuiJue));
}

/** Sends a player his whole state. */
export function tell(player: Player): void {
  const { score, best, challenges, rewardIds } = standingOf(player);
  const season = seasonOf(player.zone, SYSTEM);
  player.send(SC_31760, {
    ...today(player),
    score,
    historyScore: best,
    myRank: rankOf(player),
    challengeTime: challenges,
    rank: leadersOf(player.zone),
    season: { beginTime: season.begin, endTime: season.endOf(MATCHES) },
    rewardIds,
    topOderData: passOf(player),
  });
}

export function passOf(player: Player) {
  const { freeFloor, pubFloor, isPassBought } = standingOf(player);
  const endTime = seasonOf(player.zone, SYSTEM).endOf(MATCHES);
  return { qs: PASS, buy: Number(isPassBought), freeFloor, pubFloor, endTime };
}
