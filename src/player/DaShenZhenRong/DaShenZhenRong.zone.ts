/*
 * Keeps a zone's votes for the kinds of pets and tells the clients about them, along with the
 * teams of the strongest players. The tally belongs to the zone, the cast vote to the player, and
 * the note that the client has been told to the login. Entering and a request send the full
 * showcase; a beat and a vote send the votes alone, and a vote is told to the voter only.
 */
import type { Player } from '@zone/Player';
import { loginState, playerState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { KINDS } from '@/pets/YiShou/kinds';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { placesOn } from '../Rank/Rank.zone';
import { rankType } from '../Rank/RankConst';
import { CS_23403, SC_23400, SC_23404 } from './DaShenZhenRong.messages';

const SHOWN = 3;
const VOTES_A_GRADE = 40;

/** Votes by kind. Everybody made up has voted already. */
const votes = zoneState(
  () => new Map(KINDS.map(({ id, grade }, index) => [id, grade * VOTES_A_GRADE + ((index * 17) % 37)])),
);
const vote = playerState(() => ({ isCast: false }));
/** Whether the client knows the votes. */
const news = loginState(() => ({ isTold: false }));

export default (zone: Zone): void => {
  // The showcase opens by itself, so who is in the middle of his play gets the votes alone.
  zone.onEnter((player) => {
    if (isNews(player)) tell(player);
  }, Turn.Last);
  // Catches those who reach the level after they have entered.
  zone.onBeat((player) => {
    if (isNews(player)) tellVotes(player);
  });
  zone.on(NProtoNum.CS_23401, tell);
  zone.on(CS_23403, castVote);
};

/** Once for each client. Those who can't open it yet would only be told so. */
function isNews(player: Player): boolean {
  // The level stands in the first opening condition of the view's row. Without a row or a
  // condition it is 0, which holds nobody back.
  const level = table('xitong_204')[UIConstEnum.DaShenZhenRong_Main]?.open[0]?.[1] ?? 0;
  if (news(player).isTold || player.role.level < level) return false;
  // Set with the first yes, so a caller that gets true has to send: neither entering nor a beat
  // will do so again.
  news(player).isTold = true;
  return true;
}

function tell(player: Player): void {
  const { zone } = player;
  const strongest = placesOn(zone, rankType.zhanli).slice(0, SHOWN);
  player.send(SC_23400, {
    rankList: heatOf(zone),
    strengthRankList: strongest.map((rank) => ({
      rank,
      positionList: teamOf(zone.find(rank.playerInfo.rid) ?? player),
    })),
    like: Number(vote(player).isCast),
  });
}

function tellVotes(player: Player): void {
  player.send(SC_23404, { like: Number(vote(player).isCast), rankList: heatOf(player.zone) });
}

function teamOf(player: Player) {
  return formationOf(player, BuzhenType.MainStory).teamList[0]?.pointData ?? [];
}

function heatOf(zone: Zone) {
  // The spread makes a new array, so sorting leaves the order of the map alone.
  return [...votes(zone)].map(([gid, heat]) => ({ gid, heat })).sort((a, b) => b.heat - a.heat);
}

function castVote(player: Player, { gid }: Of<typeof CS_23403>): void {
  const { zone } = player;
  const heat = votes(zone).get(gid);
  // An unknown kind or a second vote gets no answer. The tally thus never gains a kind through a
  // vote.
  if (heat === undefined || vote(player).isCast) return;
  vote(player).isCast = true;
  votes(zone).set(gid, heat + 1);
  tellVotes(player);
}
