import { type Goods, structsOf } from '@zone/goods';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { madeUpName } from '@/battle/BuZhen/madeUpTeam';
import { enemyTeam, ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { MINUTE } from '@/core/time/duration';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { foeLevelAt } from './chapters';
import { Constant } from './constants';
import { CS_551, SC_550, SC_554, SC_556, SC_558, SC_562 } from './ZhuxianGuaji.messages';

const QUICK_MINUTES = 120;
/** So much has been gathered when a newcomer first looks, however fast he comes there. */
const FIRST_MINUTES = 10;
/** A row of the table of status texts. */
const NO_INCOME_YET = 55701;

const road = playerState(({ zone }) => ({
  /** The highest cleared stage; 0 before the first one. */
  cleared: 0,
  idleSince: 0,
  quickIdles: 0,
  /** The day on which they count. */
  day: zone.calendar.openDays,
  /** What the player's client takes for the time: an idle time ahead of it would look endless. */
  clientTime: 0,
}));

export default (zone: Zone): void => {
  zone.onEnter(tellRoad, Turn.First);
  zone.onBeat(passTime);
  zone.on(CS_551, challenge);
  zone.on(NProtoNum.CS_555, claim);
  zone.on(NProtoNum.CS_557, idleQuickly);
  zone.on(NProtoNum.CS_561, (player) => player.send(SC_562, { rewardList: structsOf(incomeOf(player)) }));
  setFoe(zone, BuzhenType.MainStory, (player) => foeOf(nextStage(player)));
};

/** Lets the player stand behind a stage, as if he had come there by himself. */
export function leadTo(player: Player, stage: number): void {
  const state = road(player);
  state.cleared = stage;
  state.idleSince ||= timeOf(player);
  player.role.guanqia = stage;
  tellRoad(player);
}

function tellRoad(player: Player): void {
  const { cleared, idleSince, quickIdles } = road(player);
  player.send(SC_550, {
    insId: cleared,
    rewardStartTime: idleSince,
    fastOnHookTimes: quickIdles,
    maxFastOnHookTimes: prices().length,
  });
}

/** The player's clock has just been set; quick idles begin anew with the day. */
function passTime(player: Player): void {
  const state = road(player);
  const { time, openDays } = player.zone.calendar;
  state.clientTime = time;
  if (state.day === openDays) return;
  state.day = openDays;
  if (!state.quickIdles) return;
  state.quickIdles = 0;
  tellRoad(player);
}

function timeOf(player: Player): number {
  return road(player).clientTime || player.zone.time;
}

type Stage = Row<'zhuxian_601'>;

/** The last one again when all are cleared, which brings nothing then. */
function nextStage(player: Player): Stage {
  const { cleared } = road(player);
  const stages = allRows('zhuxian_601');
  return stages.find(({ pre }) => pre === cleared) ?? (stages.at(-1) as Stage);
}

function foeOf({ xuhao, chapter, type }: Stage) {
  return { name: madeUpName(xuhao), seed: xuhao, level: foeLevelAt(chapter, type) };
}

function challenge(player: Player, { insId }: Of<typeof CS_551>): void {
  const stage = nextStage(player);
  if (insId !== stage.id) return;
  if (player.role.level < stage.level) player.refuse(Refusal.LevelTooLow, stage.level);
  else if (fight(player, stage)) clear(player, stage);
}

function fight(player: Player, stage: Stage): boolean {
  const { id, fightid } = stage;
  report(player, TaskKind.Battle);
  return startBattle(player, ownTeam(player), enemyTeam(player, BuzhenType.MainStory, 0), {
    system: UIConstEnum.MainLineChallenge,
    type: fightid,
    details: { insId: id },
    rewards: structsOf(rewardsOf(player, stage)),
  });
}

function clear(player: Player, stage: Stage): void {
  const { id } = stage;
  const isFirst = !road(player).cleared;
  player.grant(rewardsOf(player, stage));
  road(player).cleared = id;
  player.role.guanqia = id;
  player.send(SC_554, { insId: id });
  if (!isFirst) return;
  road(player).idleSince = timeOf(player) - MINUTE * FIRST_MINUTES;
  tellRoad(player);
}

/** Up to the second chapter's end they bring the levels that the road asks for. */
function rewardsOf(player: Player, { id, xuhao: count }: Stage): Goods[] {
  if (road(player).cleared === id) return [];
  return [
    [5, 0, 800 + 100 * count],
    [3, 0, 60 + 12 * count],
    [1, 1201, 10 + count],
    [4, 0, 5],
  ];
}

/** In whole minutes, up to the most that idling counts. */
function minutesOf(player: Player): number {
  const { idleSince } = road(player);
  const minutes = idleSince ? Math.floor((timeOf(player) - idleSince) / MINUTE) : 0;
  return Math.min(minutes, numberIn(Constant.MostMinutes));
}

function incomeOf(player: Player, minutes = minutesOf(player)): Goods[] {
  const income = table('zhuxian_601')[road(player).cleared]?.regular ?? [];
  return minutes ? income.map(([type, id, count]): Goods => [type, id, count * minutes]) : [];
}

function claim(player: Player): void {
  const minutes = minutesOf(player);
  const income = incomeOf(player);
  player.grant(income);
  if (minutes) {
    road(player).idleSince = timeOf(player);
    report(player, TaskKind.ClaimIdle);
  }
  player.send(SC_556, {
    rewardStartTime: road(player).idleSince,
    rewardList: structsOf(income),
    onHookRewardTime: minutes,
  });
}

const prices = () => allRows('zhuxiansaodang_601');

function idleQuickly(player: Player): void {
  const state = road(player);
  const price = prices()[state.quickIdles]?.loss;
  if (!state.cleared) player.refuse(NO_INCOME_YET);
  if (!state.cleared || !price || !player.charge(price)) return;
  state.quickIdles++;
  report(player, TaskKind.QuickIdle);
  const income = incomeOf(player, QUICK_MINUTES);
  player.grant(income);
  player.send(SC_558, { fastOnHookTimes: state.quickIdles, rewardList: structsOf(income) });
}
