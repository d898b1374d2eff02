/*
 * Keeps for each player which packs are paid and which are claimed, and sends both lists on a new
 * day, after a payment and after a successful claim. A first payment only enters the pack in
 * buyList; its goods come with the claim.
 */
import { sell } from '@zone/core/payments';
import { claimOnce } from '@zone/kit/claimOnce';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { CS_31501, SC_31500 } from './ThemePurchase.messages';

const packs = playerState(() => ({ buyList: [] as number[], rewards: [] as number[] }));

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(CS_31501, claim);
  sell(zone, {
    rowsFor: () => allRows('ztzg_246'),
    product: 'cz',
    canBuy: (player, { ID }) => !packs(player).buyList.includes(ID),
    give(player, { ID, reward }) {
      const { buyList } = packs(player);
      // It can be claimed only once, but who has paid twice gets it twice.
      if (buyList.includes(ID)) award(player, reward);
      else buyList.push(ID);
      tell(player);
    },
  });
};

function tell(player: Player): void {
  player.send(SC_31500, packs(player));
}

function claim(player: Player, { rewardId }: Of<typeof CS_31501>): void {
  const { buyList, rewards } = packs(player);
  const pack = table('ztzg_246')[rewardId];
  // An id that isn't in the table gives no pack, so the claim ends here before its reward is read.
  const isBought = pack && buyList.includes(rewardId);
  if (isBought && claimOnce(player, rewards, rewardId, pack.reward)) tell(player);
}
