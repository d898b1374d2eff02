/*
 * Plays the server's part of the daily trials: fights, sweeps, further rewards and the best
 * battles. Lasting progress and the day's sweeps are kept apart, and lineOf joins them into the
 * struct that the client knows. Handlers read that struct, change the two states behind it and
 * then build it again for the answer, so an answer sent before the change would carry old counts.
 * Single sweeps and the sweep of all lines both go through sweepOnce, which does the counting and
 * charging.
 */
import { type Goods, gather, ITEM, structsOf } from '@zone/goods';
import { claimOnce } from '@zone/kit/claimOnce';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { dailyState, playerState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { madeUpName } from '@/battle/BuZhen/madeUpTeam';
import { enemyTeam, ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { bestClears } from '@/battle/VideoView/VideoView.zone';
import { award, awardUnseen } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  CS_30403,
  CS_30405,
  CS_30407,
  CS_30409,
  type DailyTrialStruct,
  SC_30402,
  SC_30404,
  SC_30406,
  SC_30408,
  SC_30410,
  SC_30412,
} from './DailyTrial.messages';
import type { TrialType } from './DailyTrialConst';
import { foeLevelAt } from './difficulties';
import { LINES } from './lines';

/**
 * For each line separately, not for all together.
 */
const FREE_SWEEPS = 2;

/** How far a player has come on each line. */
const progress = playerState(
  () => new Map(LINES.map(({ type }) => [type, { level: 0, getNodeList: [] as number[] }])),
);
const today = dailyState(() => new Map(LINES.map(({ type }) => [type, { free: FREE_SWEEPS, paid: 0 }])));

export default (zone: Zone): void => {
  // Tells the lines again on a new day, so that an open page gets its new counts unasked.
  zone.onDay(tellLines);
  zone.on(NProtoNum.CS_30401, tellLines);
  zone.on(CS_30403, fight);
  zone.on(CS_30405, sweep);
  zone.on(NProtoNum.CS_30411, sweepAll);
  zone.on(CS_30407, takeNode);
  zone.on(CS_30409, (player, { type, pass }) => {
    player.send(SC_30410, bestClears(zone, UIConstEnum.daily_trial, stageOf(type, pass)));
  });
  // The foe is that of the next difficulty, level + 1, just as in fight. The stage also serves as
  // seed, so the same difficulty has the same opponent every time.
  setFoe(zone, BuzhenType.DailyTrial, (player, type) => {
    const pass = lineOf(player, type).level + 1;
    return { name: madeUpName(stageOf(type, pass)), seed: stageOf(type, pass), level: foeLevelAt(pass) };
  });
};

/**
 * The same number as the row's id in MRSLjc_111: type 4 and pass 12 give 412.
 */
const stageOf = (type: number, pass: number) => 100 * type + pass;
const prices = () => allRows('mrgmxh_113').map(({ cost }) => cost);

/**
 * Undefined for pass 0 and beyond the last difficulty; callers use this to tell that there is
 * nothing to sweep or to fight.
 */
function difficultyOf(type: number, pass: number): Row<'MRSLjc_111'> | undefined {
  return allRows('MRSLjc_111').find((row) => row.type === type && row.pass === pass);
}

/**
 * A snapshot, except that getNodeList is the stored array itself. An unknown type yields level 0
 * and no free sweeps. With three prices and one paid sweep, residueBuyNum is 2.
 */
function lineOf(player: Player, type: TrialType): DailyTrialStruct {
  const { level, getNodeList } = progress(player).get(type) ?? { level: 0, getNodeList: [] };
  const { free, paid } = today(player).get(type) ?? { free: 0, paid: 0 };
  const residueBuyNum = prices().length - paid;
  return { type, level, getNodeList, residueFreeNum: free, residueBuyNum, useBuyNum: paid };
}

const linesOf = (player: Player) => LINES.map(({ type }) => lineOf(player, type));

function tellLines(player: Player): void {
  player.send(SC_30402, { dailyTrialData: linesOf(player) });
}

/** The details tell how far the player has come with this battle, also when he has lost it. */
function fight(player: Player, { type }: Of<typeof CS_30403>): void {
  const { level } = lineOf(player, type);
  const next = difficultyOf(type, level + 1);
  if (!next) return;
  if (player.role.level < next.kqdj) {
    player.refuse(Refusal.LevelTooLow, next.kqdj);
    return;
  }
  const isWon = startBattle(
    player,
    ownTeam(player, BuzhenType.DailyTrial),
    enemyTeam(player, BuzhenType.DailyTrial, type),
    {
      system: UIConstEnum.daily_trial,
      stage: stageOf(type, next.pass),
      // This isWon is the callback's own, not the constant being assigned. The client takes its
      // new level from lv, hence the old level after a defeat.
      details: (isWon) => ({ type, lv: isWon ? next.pass : level }),
      rewards: structsOf(next.award),
    },
  );
  // Progress is written only after a victory and before the answer below is built.
  if (isWon) {
    player.grant(next.award);
    Object.assign(progress(player).get(type) ?? {}, { level: next.pass });
  }
  // SC_30404 has fields for the type and the counts alone; the level has gone out with the
  // battle's details.
  player.send(SC_30404, lineOf(player, type));
}

/** What sweeping the line once brings, free or paid; nothing when that is not possible. */
function sweepOnce(player: Player, type: TrialType): readonly Goods[] {
  const { level, residueFreeNum, useBuyNum } = lineOf(player, type);
  const counts = today(player).get(type);
  // A line not yet cleared has level 0, for which there is no row, so it brings nothing.
  const goods = difficultyOf(type, level)?.sd_award;
  if (!counts || !goods) return [];
  if (residueFreeNum) counts.free--;
  else {
    // The number already paid is the index of the next price: after one payment it is 40. After
    // the last price it is undefined, and the sweep ends without a charge.
    const price = prices()[useBuyNum];
    if (!price || !player.charge(price)) return [];
    counts.paid++;
  }
  // Reached only when a free sweep was used or a price was paid, so failed attempts do not count
  // for the task.
  report(player, TaskKind.SweepTrial);
  return goods;
}

/** The client shows currencies and equipment by itself, and asks for the items. */
function sweep(player: Player, { type }: Of<typeof CS_30405>): void {
  const goods = sweepOnce(player, type);
  // No answer goes out when the sweep brought nothing.
  if (!goods.length) return;
  const items = goods.filter(([kind]) => kind === ITEM);
  const others = goods.filter(([kind]) => kind !== ITEM);
  player.grant(others);
  if (items.length) awardUnseen(player, UIConstEnum.daily_trial_equip, items, !others.length);
  // The line is read again here, since sweepOnce has changed its counts. The list names all goods,
  // items included, because the client sorts them itself.
  player.send(SC_30406, { ...lineOf(player, type), itemList: structsOf(goods) });
}

/** All free sweeps of the day; once they are used, all that can be paid. */
function sweepAll(player: Player): void {
  const cleared = linesOf(player).filter(({ level }) => level);
  // One line with a free sweep is enough to make the whole round free; lines that have none left
  // then sit it out and pay nothing.
  const isFree = cleared.some(({ residueFreeNum }) => residueFreeNum);
  // The remaining prices of all cleared lines together: a line with one paid sweep adds 40 and 60.
  const cost = isFree ? [] : cleared.flatMap(({ useBuyNum }) => prices().slice(useBuyNum).flat());
  // The whole sum is checked first, because sweepOnce charges price by price and could otherwise
  // stop halfway.
  if (!player.canPay(cost)) {
    player.refuse(Refusal.NotEnough);
    return;
  }
  // The counts come from the snapshot taken above, while sweepOnce reads the current state each
  // time and so moves on to the next price.
  const gains = cleared.flatMap(({ type, residueFreeNum, residueBuyNum }) => {
    const count = isFree ? residueFreeNum : residueBuyNum;
    return Array.from({ length: count }, () => sweepOnce(player, type)).flat();
  });
  if (gains.length) award(player, gather(gains));
  // Sent even when no line is cleared and nothing was gained.
  player.send(SC_30412, { dailyTrialData: linesOf(player) });
}

function takeNode(player: Player, { type, node }: Of<typeof CS_30407>): void {
  const { level, getNodeList } = lineOf(player, type);
  const row = allRows('mrsljdjl_112').find((one) => one.type === type && one.jd === node);
  const isReached = row && row.jd <= level;
  // claimOnce gets the stored array, not a copy, and the same array is then sent; copying it in
  // lineOf would cut the claim off from the player's progress.
  if (isReached && claimOnce(player, getNodeList, node, row.award))
    player.send(SC_30408, { type, getNodeList });
}
