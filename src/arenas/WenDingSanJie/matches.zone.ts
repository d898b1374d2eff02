/*
 * Runs the matches of the ladder in the zone. A request for an opponent stores a rival in the
 * player's history and shows him; a later request fights that stored rival and clears him. The
 * fight moves both standings, is added to the player's reports and counts for his tasks, and ends
 * with his whole state being sent anew.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import { seasonOf } from '@zone/arenas/Season';
import { keepLatest } from '@zone/kit/keepLatest';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { hasWon, recordMatch } from '@/battle/Fight/Fight.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { entryOf, placesIn, rankOf, standingOf } from './ladder.zone';
import type { Outcome } from './ResultSide';
import { tell } from './tell.zone';
import { CS_23013, type SanJieReportStruct, SC_23004, SC_23010 } from './WenDingSanJie.messages';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const SYSTEM = UIConstEnum.WenDingSanJie_BaoMing;
const NO_MATCH = 23_003;
/** Opponents stand at most so many places away. */
const REACH = 4;
const GAIN = 24;
const LOSS = -15;
/**
 * Sent as the rank when there is none, since rankOf gives 0 in that case.
 */
const NO_PLACE = -1;

const history = playerState(() => ({
  rival: null as Player | null,
  reports: [] as Values<SanJieReportStruct>[],
}));

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_23003, findOpponent);
  zone.on(NProtoNum.CS_23009, (player) => player.send(SC_23010, { reportList: history(player).reports }));
  zone.on(CS_23013, (player) => {
    const { rival } = history(player);
    // Cleared before the fight, so one found opponent gives one battle and a repeated request does
    // nothing.
    history(player).rival = null;
    if (rival) fight(player, rival);
  });
};

function findOpponent(player: Player): void {
  // The zone counts stages from 0 and the enum from 1, so stage 2 is Matching.
  const isMatching = seasonOf(player.zone, SYSTEM).stage + 1 === WenDingSanjieEventStage.Matching;
  const rival = isMatching ? rivalOf(player) : undefined;
  if (!rival) {
    player.refuse(NO_MATCH);
    return;
  }
  // Kept on the server, so the fight request need not say whom it is against.
  history(player).rival = rival;
  player.send(SC_23004, { player: entryOf(rival) });
}

/** Somebody of the same tier with about the same score, another one each time. */
function rivalOf(player: Player): Player | undefined {
  const { tier, fights } = standingOf(player);
  const places = placesIn(player.zone, tier).map((place) => place.player);
  // Someone without a fight has no rank yet and is treated as standing last.
  const own = rankOf(player) || places.length;
  // Rank 7 gives slice(2, 11), the ranks 3 to 11: four on either side and the player, who is
  // filtered out below. The max keeps a high rank from turning into a negative start, which slice
  // would count from the end.
  const near = places.slice(Math.max(0, own - 1 - REACH), own + REACH);
  const rivals = near.filter((rival) => rival !== player && isMadeUp(rival));
  // The index moves on as battles are counted: with 8 rivals and 9 fights it is 1. Without rivals
  // the remainder is NaN, the result undefined, and findOpponent refuses.
  return rivals[fights % rivals.length];
}

function fight(player: Player, rival: Player): void {
  const { zone } = player;
  const battle = recordMatch(player, rival, BuzhenType.Wendingsanjie, {
    details: (isWon) => settle(player, rival, isWon),
  });
  const isWin = hasWon(battle);
  const players = { player: entryOf(player), bePlayer: entryOf(rival) };
  keepLatest(history(player).reports, { time: zone.time, isWin, ...players, reportId: battle.battleUid });
  report(player, TaskKind.Battle);
  report(player, TaskKind.LadderMatch);
  if (isWin) report(player, TaskKind.LadderVictory);
  player.send(SC_690, battle);
  tell(player);
}

/** Moves both on the ladder, and says how. */
function settle(player: Player, rival: Player, isWon: boolean): { myInfo: Outcome; beInfo: Outcome } {
  // Both ranks are read before either count, because a change to one score can also move the other
  // player.
  const before = [rankOf(player), rankOf(rival)];
  count(player, isWon);
  count(rival, !isWon);
  return { myInfo: outcomeOf(player, isWon, before[0]), beInfo: outcomeOf(rival, !isWon, before[1]) };
}

/**
 * Changes the standing in place, so standingOf must hand out the stored object. From 1000 a
 * victory leads to 1024 and a defeat to 985.
 */
function count(player: Player, isWon: boolean): void {
  const standing = standingOf(player);
  standing.fights++;
  standing.victories += Number(isWon);
  standing.score += isWon ? GAIN : LOSS;
}

function outcomeOf(player: Player, isWon: boolean, before = 0): Outcome {
  const { name, icon: headImg, frame: headFrame } = player.role;
  const { score: coin, fights, victories } = standingOf(player);
  const rank = rankOf(player) || NO_PLACE;
  // Positive means a rise: from 7 to 5 gives 2. Without an earlier rank it stays 0, so a first
  // battle shows no jump.
  const addRank = before && before - rank;
  // count has run before, so fights is at least 1 and the division holds. 12 of 21 gives 57.
  const winRate = Math.round((100 * victories) / fights);
  return { headImg, headFrame, name, coin, addCoin: isWon ? GAIN : LOSS, rank, addRank, winRate };
}
