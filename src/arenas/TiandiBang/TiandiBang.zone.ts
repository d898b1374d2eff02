/*
 * Runs the arena on the zone's side: it answers the client's requests, settles fights and pays for
 * days and seasons. A player's score, fights, offered opponents and reports all live in
 * `standing(player)`, which the handlers change in place. Tickets, the daily payment and the tiers
 * keep their own state beside it. A challenge passes from `challenge` through the ticket to
 * `fight`, which moves both scores and only then sends the arena and the battle. `tell` sends the
 * player's own state, `tellArena` what the arena shows.
 */
import { keepSeasons, seasonOf } from '@zone/arenas/Season';
import { type Goods, ITEM, structsOf } from '@zone/goods';
import { claimOnce } from '@zone/kit/claimOnce';
import { keepLatest } from '@zone/kit/keepLatest';
import { keepTold } from '@zone/kit/keepTold';
import { type Prize, payPlaces, placesOf } from '@zone/kit/ladder';
import { Rewards } from '@zone/kit/Rewards';
import { Tickets } from '@zone/kit/Tickets';
import type { Player } from '@zone/Player';
import { dailyState, periodStates } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { hasWon, recordMatch } from '@/battle/Fight/Fight.zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { TeQuanType } from '@/core/enums/ComConst';
import { DAY } from '@/core/time/duration';
import { giveLooks } from '@/player/Setting/Setting.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { privilegeOf } from '@/player/Vip/Vip.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { STONES } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { gainOf, ladderOf, offersTo, offerTo, podiumOf, rankOf, standing } from './ladder.zone';
import {
  type ArenaEnemyStrut,
  CS_20203,
  CS_20207,
  CS_20211,
  CS_20213,
  SC_20200,
  SC_20202,
  SC_20204,
  SC_20206,
  SC_20208,
  SC_20210,
  SC_20212,
  SC_20214,
  SC_20216,
} from './TiandiBang.messages';

const SEASON = 3 * DAY;
const MERIT = AttrNameConst.zhan_gong;
/** A row of the table of status texts. */
const NOT_OFFERED = 20_203;
const WON: readonly Goods[] = [
  [MERIT, 0, 10],
  [STONES, 0, 2_000],
];
const LOST: readonly Goods[] = [[STONES, 0, 500]];
/** A portrait and a title for the first three, and a portrait for the first ten. */
const LOOKS = [
  { looks: [2003, 4001], place: 3 },
  { looks: [2004], place: 10 },
];

/**
 * The allowances are functions, so the number for sale can differ from player to player: the daily
 * 5 of the table plus what a privilege adds.
 */
const tickets = new Tickets({
  ticket: () => [[ITEM, numberIn(Constant.Ticket), 1]],
  price: () => numberIn(Constant.TicketPrice),
  forSale: (player) => numberIn(Constant.TicketsADay) + privilegeOf(player, TeQuanType.tiandibang),
  free: () => 3,
});
const today = dailyState(() => ({ isPaid: false }));
/** For the tiers of the season. */
const tiers = new Rewards({
  name: '万妖斗法段位奖励',
  state: periodStates(({ zone }) => seasonOf(zone, UIConstEnum.tiandibang).number),
  // Goes by the score at the moment of asking: 1280 reaches the tiers at 1050 and 1200. The id is
  // `dw`, which the client also compares with its list of taken tiers.
  reachedBy: (player) =>
    allRows('T_107')
      .filter(({ dcjf }) => Number(dcjf) <= standing(player).score)
      .map(({ dw, reward }) => ({ id: Number(dw), reward })),
});

export default (zone: Zone): void => {
  keepSeasons(zone, UIConstEnum.tiandibang, [SEASON], tell, () => endSeason(zone));
  zone.onDay((player) => {
    payForDay(player);
    tell(player);
  });
  // Sends the opponents already on offer. Drawing new ones here would change them under the
  // player's eyes whenever somebody else's fight moves his score or place.
  keepTold(
    zone,
    (player) => [standing(player).score, rankOf(player)],
    (player) => tellArena(player, offersTo(player)),
  );
  keepTold(
    zone,
    () => podiumOf(zone),
    (player, rankInfo) => player.send(SC_20216, { rankInfo }),
  );
  // Place 0 means no place, so without the first condition everybody off the ladder would count as
  // one of the best.
  for (const { looks, place } of LOOKS)
    giveLooks(zone, looks, (player) => rankOf(player) > 0 && rankOf(player) <= place);
  zone.on(NProtoNum.CS_20201, (player) => {
    // Draws opponents only if there are none yet, so opening the arena again shows the same ones.
    if (!standing(player).offered.length) offerTo(player);
    tellArena(player, offersTo(player));
  });
  zone.on(CS_20203, challenge);
  zone.on(NProtoNum.CS_20205, (player) => player.send(SC_20206, { fightInfo: offerTo(player) }));
  zone.on(CS_20207, buyTickets);
  zone.on(NProtoNum.CS_20209, (player) => player.send(SC_20210, { reportList: standing(player).reports }));
  zone.on(CS_20211, claimMilestone);
  zone.on(CS_20213, (player, { id }) => {
    if (tiers.claim(player, id)) player.send(SC_20214, { id });
  });
};

const seasonEndIn = (zone: Zone) => seasonOf(zone, UIConstEnum.tiandibang).endOf();

/**
 * `standing` supplies the score, the fights and the rewards taken for them; the tickets, tiers and
 * season end come from elsewhere and are laid over it.
 */
function tell(player: Player): void {
  const seasonEndTime = seasonEndIn(player.zone);
  const ownTickets = { freeTimes: tickets.freeOf(player), buyTimes: tickets.boughtBy(player) };
  const levelReceive = tiers.claimedOf(player);
  player.send(SC_20200, { ...standing(player), ...ownTickets, levelReceive, seasonEndTime });
}

function tellArena(player: Player, fightInfo: Values<ArenaEnemyStrut>[]): void {
  const { zone } = player;
  player.send(SC_20202, {
    myScore: standing(player).score,
    myRank: rankOf(player),
    seasonEndTime: seasonEndIn(zone),
    rankInfo: podiumOf(zone),
    fightInfo,
  });
}

function challenge(player: Player, { rid }: Of<typeof CS_20203>): void {
  // Only somebody on offer to this player can be fought. A list that has changed since the client
  // saw it ends in the refusal, and as the ticket is paid after this check, a refused challenge
  // costs nothing.
  const rival = standing(player).offered.find(({ id }) => id === rid);
  if (!rival) player.refuse(NOT_OFFERED);
  else if (tickets.payFight(player)) fight(player, rival);
}

/** The client hears of the new scores before it shows the battle. */
function fight(player: Player, rival: Player): void {
  const { zone } = player;
  const own = standing(player);
  // Counted before the battle is recorded, because `details` passes this number on to the client.
  // The ticket is paid by then too, so `freeTimes` is what remains.
  own.fightTimes++;
  own.lastFightTime = zone.time;
  report(player, TaskKind.Battle);
  // Worked out once, before either score moves, so that the details, both scores and both reports
  // agree on one number.
  const stake = gainOf(player, rival);
  const battle = recordMatch(player, rival, BuzhenType.Arena, {
    details: (isWon) => ({
      fightTimes: own.fightTimes,
      freeTimes: tickets.freeOf(player),
      myScoreChange: isWon ? stake : 0,
      enemyScoreChange: isWon ? -stake : 0,
    }),
    rewards: structsOf(WON),
    consolation: structsOf(LOST),
  });
  const isWon = hasWon(battle);
  // With a stake of 21, a victory takes scores of 1000 and 1310 to 1021 and 1289. A defeat leaves
  // both as they are.
  const changeScore = isWon ? stake : 0;
  own.score += changeScore;
  standing(rival).score -= changeScore;
  const result = { reportId: battle.battleUid, changeScore };
  keepReport(player, rival, { ...result, result: Number(isWon) });
  // The rival gets the same battle with the result turned round; the change has no sign in either
  // report.
  keepReport(rival, player, { ...result, result: Number(!isWon) });
  player.grant(isWon ? WON : LOST);
  player.send(SC_20204, {});
  // Brings new opponents after every fight, won or lost.
  tellArena(player, offerTo(player, rival));
  player.send(SC_690, battle);
}

/**
 * The report belongs to `player` but carries the name, looks and level of the other, as they are
 * at the time of the battle.
 */
function keepReport(player: Player, { role }: Player, result: object): void {
  const { name, icon: head, frame: headFrame, level } = role;
  const report = { ...result, name, head, headFrame, level, time: player.zone.time };
  keepLatest(standing(player).reports, report);
}

/**
 * Answers only when the purchase succeeds, and with the total bought, not with the number just
 * asked for.
 */
function buyTickets(player: Player, { num }: Of<typeof CS_20207>): void {
  if (tickets.buy(player, num)) player.send(SC_20208, { buyTimes: tickets.boughtBy(player) });
}

function claimMilestone(player: Player, { id }: Of<typeof CS_20211>): void {
  const row = table('T_106')[id];
  const { fightTimes, fightTimesReceive } = standing(player);
  // An id without a row counts as not reached. With 12 fights, row 2 at 10 can be taken and row 3
  // at 15 cannot.
  const isReached = row && fightTimes >= row.tzcs;
  if (isReached && claimOnce(player, fightTimesReceive, id, row.reward)) player.send(SC_20212, { id });
}

/**
 * Turns rows into ranges with both ends included: the fourth row covers places 4 to 10.
 */
const prizesIn = (rows: Readonly<Record<string, Row<'T_104'>>>) =>
  Object.values(rows).map(({ zxpm, zgpm, reward }): Prize => ({ places: [zxpm, zgpm], reward }));

/** Yesterday's place is paid on the first visit of a day. */
function payForDay(player: Player): void {
  const state = today(player);
  const letter = { title: '万妖斗法每日奖励', ladder: '万妖斗法' };
  if (!state.isPaid) payPlaces([{ player, rank: rankOf(player) }], prizesIn(table('T_105')), letter);
  // Set even if the place has brought nothing, so a place won later in the day is not paid until
  // the next one.
  state.isPaid = true;
}

function endSeason(zone: Zone): void {
  // The places must be paid before the scores are reset below, since the ladder is built from
  // those scores.
  payPlaces(placesOf(ladderOf(zone)), prizesIn(table('T_104')), {
    title: '万妖斗法赛季奖励',
    ladder: '万妖斗法',
  });
  // Only the score goes back. The count of fights and the rewards taken for it run on across
  // seasons.
  for (const own of zone.players.map(standing)) own.score = own.firstScore;
}
