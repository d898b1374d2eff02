/*
 * Runs the tower for the server: it holds how far a player has climbed, fights the next floor for
 * him and pays out floor rewards, the daily reward and the pass. Nearly everything hangs on
 * `climb(player).floor`, which a won fight raises by one and which then decides the next keeper,
 * the rank, the looks, the points of the pass and the floor rewards within reach. The daily reward
 * goes by the separate `day` state instead. `tell` sends the whole picture at once, while the
 * single claims answer with short messages of their own.
 */
import { isNeighbour } from '@zone/core/neighbours';
import { type Goods, structsOf } from '@zone/goods';
import { Pass } from '@zone/kit/Pass';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam, ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { award } from '@/player/Bag/Bag.zone';
import { rankBy } from '@/player/Rank/Rank.zone';
import { rankType } from '@/player/Rank/RankConst';
import { giveLooks } from '@/player/Setting/Setting.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_901, SC_900, SC_904, SC_908 } from './DemonTower.messages';
import { dailyTierOf } from './dailyTier';
import { FIELD, FLOORS, keeperOf } from './floors';

const DAILY = 1;
const FLOORS_A_LEVEL = 2;
const TITLE_AT_TOP = 4003;

const climb = playerState(() => ({
  floor: 0,
  /** The highest floor whose own rewards are claimed. */
  nodes: 0,
  /** Levels of the pass that were claimed since they are bought. */
  claimed: [] as number[],
}));
/** The day's reward goes by the floor that it began with. */
const day = dailyState((player) => ({ floor: climb(player).floor }));
/**
 * There is one reward id for the day whatever the tier, so climbing into a better tier after a
 * claim opens no second one.
 */
const daily = new Rewards({
  name: '九层妖塔每日奖励',
  state: dailyState,
  reachedBy(player) {
    const isAtTop = climb(player).floor === FLOORS;
    const tier = dailyTierOf(allRows('jcmeiri_213'), day(player).floor, isAtTop);
    return tier ? [{ id: DAILY, reward: tier.award }] : [];
  },
});

/**
 * The order of these rows matters, since `pass` finds a level by its position among them.
 */
const levels = () => allRows('zl_010').filter(({ lx }) => lx === PassKind.DemonTower);
const pass = new Pass({
  name: '妖塔战令',
  state: playerState,
  pointsOf: (player) => climb(player).floor,
  offersFor: levels,
  stepsFor: () =>
    allRows('jcytzl_213').map(({ tongguan: at, qs, mianfei: free, fufei }) => {
      // `qs` counts levels from 1, so a step with `qs` 2 takes the second level and files `fufei`
      // under the id of that level.
      const level = levels()[qs - 1];
      return { at, free, paid: { [level?.id ?? 0]: fufei } };
    }),
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  // The foe is the keeper of the floor above: a player on floor 0 meets the keeper of floor 1.
  setFoe(zone, BuzhenType.TowerOfNine, (player) => keeperOf(climb(player).floor + 1));
  rankBy(zone, rankType.demonTower, (player) => {
    // Neighbours have no climb of their own to go by, so they rank by role level: level 30 counts
    // as floor 60. A value of 0 gives no entry.
    const floor = isNeighbour(player) ? FLOORS_A_LEVEL * player.role.level : climb(player).floor;
    return floor ? { value: floor } : null;
  });
  giveLooks(zone, [TITLE_AT_TOP], (player) => climb(player).floor === FLOORS);
  zone.on(CS_901, fight);
  zone.on(NProtoNum.CS_903, claimNodes);
  zone.on(NProtoNum.CS_905, (player) => {
    if (daily.claimAll(player)) player.send(NProtoNum.SC_906);
  });
  zone.on(NProtoNum.CS_907, claimPass);
  pass.serve(zone, tell);
};

/** Lets the player stand on a floor, as if he had come there by himself. */
export function climbTo(player: Player, floor: number): void {
  // Floors past the top end at `FLOORS`. What was claimed before stays as it is.
  climb(player).floor = Math.min(FLOORS, floor);
  tell(player);
}

function tell(player: Player): void {
  const { floor, nodes, claimed } = climb(player);
  player.send(SC_900, {
    towerId: floor,
    dailyReceive: daily.claimedOf(player).length,
    dailyReceiveId: day(player).floor,
    nodeReceiveId: nodes,
    buyWarOrderAdv: levelsOf(player),
    warOrderReceiveId: pass.claimedUpTo(player),
    warOrderAdvFirst: claimed,
  });
}

/** The levels of the pass that the player has bought. */
function levelsOf(player: Player): number[] {
  return levels().flatMap(({ id, qs }) => (pass.isOpen(player, id) ? qs : []));
}

function fight(player: Player, { towerId, auto }: Of<typeof CS_901>): void {
  const state = climb(player);
  // Only the floor right above counts: from floor 7 a request for 8 passes, while 7 or 9 is
  // dropped without an answer. Climbing by itself also needs at least one bought level of the
  // pass.
  if (towerId !== state.floor + 1 || towerId > FLOORS || (auto && !levelsOf(player).length)) return;
  // Floor 8 brings 1800 stones and 5 jade. The same list goes into the battle report and into the
  // grant below, so what is shown is what is given.
  const rewards: Goods[] = [
    [STONES, 0, 1000 + 100 * towerId],
    [JADE, 0, 5],
  ];
  const own = ownTeam(player, BuzhenType.TowerOfNine);
  const hasWon = startBattle(player, own, enemyTeam(player, BuzhenType.TowerOfNine, 0), {
    system: UIConstEnum.demon_tower,
    type: FIELD,
    stage: towerId,
    details: { id: towerId },
    rewards: structsOf(rewards),
  });
  // A lost battle changes nothing here, so the same floor can be tried again.
  if (!hasWon) return;
  player.grant(rewards);
  state.floor = towerId;
}

function claimNodes(player: Player): void {
  const state = climb(player);
  // With `nodes` at 10 and the floor at 25, rows for 10, 20 and 30 leave just 20: the lower bound
  // is already claimed, the upper one is included.
  const reached = allRows('jcmb_213').filter(
    ({ cengshu }) => state.nodes < cengshu && cengshu <= state.floor,
  );
  // The last row becomes the new mark, which relies on the table rising by `cengshu`. With nothing
  // to claim the request ends without an answer.
  const last = reached.at(-1);
  if (!last) return;
  award(
    player,
    reached.flatMap((row) => row.award),
  );
  // Moving the mark is what keeps these rows from being paid again.
  state.nodes = last.cengshu;
  player.send(SC_904, { nodeReceiveId: state.nodes });
}

function claimPass(player: Player): void {
  pass.claim(player);
  // Remembers which levels were bought at the time of the claim. The client compares their number
  // with that of the bought levels to see whether a new paid track still owes its steps.
  climb(player).claimed = levelsOf(player);
  player.send(SC_908, { warOrderAdvFirst: climb(player).claimed });
}
