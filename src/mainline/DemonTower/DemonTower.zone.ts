import { isNeighbour } from '@zone/core/neighbours';
import { type Goods, structsOf } from '@zone/goods';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam, ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { award } from '@/player/Bag/Bag.zone';
import { rankBy } from '@/player/Rank/Rank.zone';
import { rankType } from '@/player/Rank/RankConst';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { JADE, STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_901, SC_900, SC_904, SC_908 } from './DemonTower.messages';
import { dailyTierOf } from './dailyTier';
import { FIELD, FLOORS, keeperOf } from './floors';

const PASS = 1;
const FLOORS_A_LEVEL = 2;

const climb = playerState(() => ({
  floor: 0,
  /** The highest floors whose own rewards, and whose steps of the pass, are claimed. */
  nodes: 0,
  steps: 0,
  /** Levels of the pass that are bought, and those claimed since. */
  bought: [] as number[],
  claimed: [] as number[],
}));
const day = dailyState((player) => ({ floor: climb(player).floor, isClaimed: false }));

export default (zone: Zone): void => {
  zone.onDay(tell);
  setFoe(zone, BuzhenType.TowerOfNine, (player) => keeperOf(climb(player).floor + 1));
  rankBy(zone, rankType.demonTower, (player) => {
    const floor = isNeighbour(player) ? FLOORS_A_LEVEL * player.role.level : climb(player).floor;
    return floor ? { value: floor } : null;
  });
  zone.on(CS_901, fight);
  zone.on(NProtoNum.CS_903, claimNodes);
  zone.on(NProtoNum.CS_905, claimDay);
  zone.on(NProtoNum.CS_907, claimPass);
  zone.onPurchase((player, chargeId) => {
    const level = Object.values(table('zl_010')).find(({ lx, cz }) => lx === PASS && cz === chargeId);
    if (!level || climb(player).bought.includes(level.qs)) return;
    climb(player).bought.push(level.qs);
    tell(player);
  });
};

/** Lets the player stand on a floor, as if he had come there by himself. */
export function climbTo(player: Player, floor: number): void {
  climb(player).floor = Math.min(FLOORS, floor);
  tell(player);
}

function tell(player: Player): void {
  const { floor, nodes, steps, bought, claimed } = climb(player);
  player.send(SC_900, {
    towerId: floor,
    dailyReceive: Number(day(player).isClaimed),
    dailyReceiveId: day(player).floor,
    nodeReceiveId: nodes,
    buyWarOrderAdv: bought,
    warOrderReceiveId: steps,
    warOrderAdvFirst: claimed,
  });
}

function fight(player: Player, { towerId, auto }: Of<typeof CS_901>): void {
  const state = climb(player);
  if (towerId !== state.floor + 1 || towerId > FLOORS || (auto && !state.bought.length)) return;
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
  if (!hasWon) return;
  player.grant(rewards);
  state.floor = towerId;
}

function claimNodes(player: Player): void {
  const state = climb(player);
  const reached = Object.values(table('jcmb_213')).filter(
    ({ cengshu }) => state.nodes < cengshu && cengshu <= state.floor,
  );
  const last = reached.at(-1);
  if (!last) return;
  award(
    player,
    reached.flatMap((row) => row.award),
  );
  state.nodes = last.cengshu;
  player.send(SC_904, { nodeReceiveId: state.nodes });
}

function claimDay(player: Player): void {
  const today = day(player);
  const isAtTop = climb(player).floor === FLOORS;
  const tier = dailyTierOf(Object.values(table('jcmeiri_213')), today.floor, isAtTop);
  if (!tier || today.isClaimed) return;
  today.isClaimed = true;
  award(player, tier.award);
  player.send(NProtoNum.SC_906);
}

/** All levels at once; a paid track brings with its first claim what its level has reached before. */
function claimPass(player: Player): void {
  const state = climb(player);
  const reached = Object.values(table('jcytzl_213')).filter(({ tongguan }) => tongguan <= state.floor);
  const isNew = ({ tongguan }: { tongguan: number }) => tongguan > state.steps;
  const free = reached.filter(isNew).flatMap(({ mianfei }) => mianfei);
  const paid = reached
    .filter((row) => state.bought.includes(row.qs) && (isNew(row) || !state.claimed.includes(row.qs)))
    .flatMap(({ fufei }) => fufei);
  if (free.length || paid.length) award(player, [...free, ...paid]);
  state.steps = state.floor;
  state.claimed = [...state.bought];
  player.send(SC_908, { warOrderAdvFirst: state.claimed });
}
