/*
 * Keeps the ladder on the server: which steps a player has taken, how far they bring the bar, and
 * whether the great reward is claimed. Steps are sold or given by a pack shop, whose callback
 * moves the bar on. Each change ends in the same message, which carries the whole state to the
 * client.
 */
import { activityState, beginOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { mailRest } from '@zone/kit/mailRest';
import { PackShop } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31713, CS_31715, SC_31712 } from './BuBuGaoSheng.messages';

const { bubugaosheng } = UIConstEnum;
/** How far a free step brings the great reward; a bought one as far as its price. */
const GAIN = 5;

/**
 * A great reward reached but not claimed is mailed from the former state; takeGreatReward yields
 * nothing if it was claimed already.
 */
const climb = activityState(bubugaosheng)(
  () => ({ process: 0, rewardProcess: false }),
  (player, former) => mailRest(player, '步步高升', takeGreatReward(former)),
);

const steps = new PackShop(
  ({ zone }) => {
    const period = beginOf(zone, bubugaosheng);
    const rows = rowsNow(zone, bubugaosheng, allRows('bbgs_613'));
    return rows.map(({ key: id, time: limit, charge: product, item: reward }, index) => {
      // Each step names the one before it as its condition; the first has none.
      return { id, after: rows[index - 1]?.key, limit, period, product, reward };
    });
  },
  (player, { product }) => {
    climb(player).process += table('chongzhi_602')[product]?.price ?? GAIN;
    tell(player);
  },
);

export default (zone: Zone): void => {
  startActivity(zone, bubugaosheng, tell, { from: 15 });
  steps.serve(zone);
  zone.on(CS_31713, (player, { rewardId }) => steps.take(player, rewardId));
  zone.on(CS_31715, (player) => {
    // The claim is marked before the goods are given, so a second request finds an empty list and
    // gets no answer.
    const goods = takeGreatReward(climb(player));
    if (!goods.length) return;
    award(player, goods);
    tell(player);
  });
};

/** Once the climb has come so far. */
function takeGreatReward(state: { process: number; rewardProcess: boolean }): GoodsList {
  const [reward] = allRows('bbgsjl_613');
  if (!reward || state.rewardProcess || state.process < reward.ds) return [];
  state.rewardProcess = true;
  return reward.item;
}

function tell(player: Player): void {
  const qs = periodOf(player.zone, bubugaosheng);
  player.send(SC_31712, { actId: bubugaosheng, qs, rewardIds: steps.takenBy(player), ...climb(player) });
}
