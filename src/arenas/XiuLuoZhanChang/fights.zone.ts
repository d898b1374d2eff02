/*
 * Runs the arena's battles on the server: challenges from the list of opponents, sweeps, revenge,
 * and attacks by made-up contestants. Whoever starts it, a fought battle ends in settle, which
 * swaps the places after a victory and files a report for both sides. A sweep fights no battle and
 * leaves no report. After a fight or sweep of his own the player gets new opponents, chosen only
 * once the places have settled.
 */
import { crossCard, isMadeUp } from '@zone/arenas/contestants';
import { seasonOf } from '@zone/arenas/Season';
import { structsOf, times } from '@zone/goods';
import { keepLatest } from '@zone/kit/keepLatest';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import {
  behind,
  chooseOpponents,
  holderOf,
  rankOf,
  standing,
  standOf,
  swap,
  tellOpponents,
  tellPlace,
} from './places.zone';
import { tickets } from './tickets.zone';
import { CS_31743, CS_31745, CS_31759, SC_31746, type XiuLuoReport } from './XiuLuoZhanChang.messages';

const SYSTEM = UIConstEnum.xiuLuoZhanchang_Main;
const MOST_SWEPT = 5;
/** Somebody attacks a player who has a place, so many seconds after the last time. */
const PEACE = 600;
const FIGHTS = 0;
/** Rows of the table of status texts. */
const [NOT_OFFERED, SEASON_OVER] = [31_743, 31_744];

/**
 * The values 0 and 1 are also the types by which the client asks for reports.
 */
enum Side {
  Attack,
  Defence,
}

const history = playerState(({ zone }) => ({
  reports: { [Side.Attack]: [], [Side.Defence]: [] } as Record<Side, Values<XiuLuoReport>[]>,
  attackedAt: zone.time,
}));

export default (zone: Zone): void => {
  zone.on(CS_31743, challenge);
  zone.on(CS_31745, (player, { type }) => {
    player.send(SC_31746, { type, reports: history(player).reports[type as Side] });
  });
  zone.on(CS_31759, avenge);
  zone.onBeat(attackNowAndThen);
};

const isRunning = ({ zone }: Player) => seasonOf(zone, SYSTEM).stage === FIGHTS;
const teamOf = (player: Player) => ownTeam(player, BuzhenType.xiuluozhanchang);

function challenge(player: Player, { rank, sweep }: Of<typeof CS_31743>): void {
  const rival = holderOf(player.zone, rank);
  if (!isRunning(player)) player.refuse(SEASON_OVER);
  else if (!rival || !standing(player).offered.includes(rival)) {
    player.refuse(NOT_OFFERED);
    tellOpponents(player);
  } else if (sweep) sweepPast(player, rival);
  else fight(player, rival);
}

/** Several victories at once over somebody behind the player, as long as his tickets last. */
function sweepPast(player: Player, rival: Player): void {
  let count = MOST_SWEPT;
  // With tickets for three fights the count goes from 5 to 4 to 3 and stops. It never falls below
  // 1, so a player without tickets is turned away by the charge on the next line.
  while (count > 1 && !player.canPay(tickets.for(count))) count--;
  // The places are compared first, so nothing is charged when the rival stands ahead: from place
  // 10 one cannot sweep place 8.
  if (standOf(player) > rankOf(rival) || !player.charge(tickets.for(count))) return;
  standing(player).totalTime += count;
  award(player, times(goodsIn(Constant.Rewards), count));
  goOn(player, rival);
}

function fight(player: Player, rival: Player): void {
  if (!tickets.payFight(player)) return;
  const { name, icon, frame } = rival.role;
  // Read before the battle is settled, because the swap changes who holds this place.
  const rank = rankOf(rival);
  const isBetter = rank < standOf(player);
  const rewards = structsOf(goodsIn(Constant.Rewards));
  standing(player).totalTime++;
  report(player, TaskKind.Battle);
  const battle = recordBattle(player.zone, teamOf(player), teamOf(rival), {
    system: SYSTEM,
    // At place 50, beating the holder of 30 sends rank 30. After a defeat, or against somebody
    // behind, the rank is left out and the result view reports no change.
    details: (isWon) => ({ enemy: { name, icon, frame }, ...(isWon && isBetter && { rank }) }),
    rewards,
    consolation: rewards,
  });
  // Has to come before goOn, so that the new opponents and the place told to the player reflect
  // the swap.
  settle(player, rival, battle);
  player.grant(goodsIn(Constant.Rewards));
  player.send(SC_690, battle);
  goOn(player, rival);
}

/** With other opponents. */
function goOn(player: Player, latest: Player): void {
  chooseOpponents(player, latest);
  tellPlace(player);
  tellOpponents(player);
}

function settle(attacker: Player, defender: Player, battle: Values<SC_690>): void {
  const isWon = hasWon(battle);
  if (isWon) swap(attacker, defender);
  const { time } = attacker.zone;
  const players = { playerData: crossCard(attacker), enemyData: crossCard(defender) };
  const record = { time, report: battle.battleUid, ...players };
  keepLatest(history(attacker).reports[Side.Attack], { ...record, result: Number(isWon) });
  // The same battle seen from the other side: an attack won is 1 for the attacker and 0 for the
  // defender. In both reports playerData is the attacker, which is what avenge relies on.
  keepLatest(history(defender).reports[Side.Defence], { ...record, result: Number(!isWon) });
  defender.send(NProtoNum.SC_31790);
  // The defender did not start this, so he is told his place without having asked.
  tellPlace(defender);
}

/** Only on who has beaten the player. */
function avenge(player: Player, { hid }: Of<typeof CS_31759>): void {
  // A result of 0 among the defences marks an attack that beat the player.
  const defeats = history(player).reports[Side.Defence].filter(({ result }) => !result);
  const rival = defeats.some(({ playerData }) => playerData?.rid === hid) && player.zone.find(hid);
  // Revenge passes over the list of offered opponents but still costs tickets, which fight takes.
  // A request that does not qualify is dropped without an answer.
  if (rival && isRunning(player)) fight(player, rival);
}

/** The next one behind a player wants his place. */
function attackNowAndThen(player: Player): void {
  const { zone } = player;
  const state = history(player);
  // Players without a place are left in peace. After an attack at 1000 the next can come from 1600
  // on.
  if (!rankOf(player) || !isRunning(player) || zone.time < state.attackedAt + PEACE) return;
  // Set before a rival is looked for, so the full wait begins again even when nobody is found.
  state.attackedAt = zone.time;
  // Only made-up contestants attack this way, and the first one found behind the player is taken.
  const rival = behind(player).find(isMadeUp);
  if (rival) settle(rival, player, recordBattle(zone, teamOf(rival), teamOf(player), { system: SYSTEM }));
}
