/*
 * Keeps the merit that players earn in a pass period and hands out the pass rewards that it
 * unlocks. Merit comes in through earnForPass, the kit's Pass reads it back through meritForPass,
 * and a claim is answered with row ids split by track. The id of the running pass keys both the
 * period state and the paid track, so the two change together.
 */
import { FREE, Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { periodStates } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';
import { SC_10270, SC_10272 } from './SanHuang.messages';

/**
 * Serves as the id while no pass is running, so that the period state and the paid track have a
 * key then too.
 */
const NO_PASS = -1;

const steps = () => allRows('shwdzl_604');
const paidTrack = (zone: Zone) => passIn(zone)?.id ?? NO_PASS;
const state = periodStates(({ zone }) => paidTrack(zone));
const earned = state(() => ({ merit: 0 }));

const pass = new Pass({
  name: '问道战令',
  state,
  pointsOf: meritForPass,
  offersFor: ({ zone }) => [passIn(zone) ?? []].flat(),
  stepsFor: ({ zone }) => {
    const track = paidTrack(zone);
    // The kit knows a step by its merit threshold, not by its row, which is why claims have to go
    // through idsOf before they are sent.
    return steps().map(({ gd: at, reward: free, reward2 }) => ({ at, free, paid: { [track]: reward2 } }));
  },
});

export default (zone: Zone): void => {
  pass.serve(zone, (player) => player.send(SC_10272, { orderBuyState: purchaseOf(player) }));
  zone.on(NProtoNum.CS_10269, (player) => {
    const gifts = pass.claim(player);
    if (!gifts.length) return;
    const idsIn = (isFree: boolean) =>
      idsOf(gifts.filter(({ track }) => (track === FREE) === isFree).map(({ at }) => at));
    player.send(SC_10270, { rewardId: idsIn(true), highRewardId: idsIn(false) });
  });
};

/** The merit of this period. */
export function meritForPass(player: Player): number {
  return earned(player).merit;
}

export function earnForPass(player: Player, merit: number): void {
  earned(player).merit += merit;
}

export function passOf(player: Player) {
  return {
    orderMeritValue: meritForPass(player),
    orderBuyState: purchaseOf(player),
    orderRewardId: idsOf(pass.claimedOf(player)),
    orderHighRewardId: idsOf(pass.claimedOf(player, paidTrack(player.zone))),
  };
}

export function hasPass(player: Player): boolean {
  return pass.isOpen(player, paidTrack(player.zone));
}

const purchaseOf = (player: Player) => Number(hasPass(player));

const passIn = ({ calendar }: Zone) => passOn(calendar.openDays, PassKind.SanHuang, allRows('zl_010'));

/** The client knows the steps by their rows. */
function idsOf(claimed: readonly number[]): number[] {
  // Goes through the rows in table order and keeps those whose threshold was claimed: with id 1 at
  // 10 and id 2 at 20, [20] gives [2].
  return steps().flatMap(({ id, gd }) => (claimed.includes(gd) ? [id] : []));
}
