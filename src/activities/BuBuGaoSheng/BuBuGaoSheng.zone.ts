import { periodOf, startActivity } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31713, CS_31715, SC_31712 } from './BuBuGaoSheng.messages';

const { bubugaosheng } = UIConstEnum;
const PERIOD = 1;
/** How far a free step brings the great reward; a bought one as far as its price. */
const GAIN = 5;

const climb = playerState(() => ({ rewardIds: [] as number[], process: 0, rewardProcess: false }));

export default (zone: Zone): void => {
  startActivity(zone, bubugaosheng, tell, { period: PERIOD, from: 3 });
  zone.on(CS_31713, (player, { rewardId }) => {
    const step = nextStep(player);
    if (step?.free && step.key === rewardId) take(player, step, GAIN);
  });
  sell(zone, {
    rowsFor: () => Object.values(table('bbgs_613')),
    product: 'charge',
    canBuy: (player, step) => step === nextStep(player) && periodOf(zone, bubugaosheng) > 0,
    give: (player, step) => take(player, step, table('chongzhi_602')[step.charge].price),
  });
  zone.on(CS_31715, (player) => {
    const state = climb(player);
    const [reward] = Object.values(table('bbgsjl_613'));
    if (!reward || state.rewardProcess || state.process < reward.ds) return;
    state.rewardProcess = true;
    award(player, reward.item);
    tell(player);
  });
};

function tell(player: Player): void {
  player.send(SC_31712, { actId: bubugaosheng, qs: PERIOD, ...climb(player) });
}

function nextStep(player: Player): Row<'bbgs_613'> | undefined {
  return Object.values(table('bbgs_613'))[climb(player).rewardIds.length];
}

function take(player: Player, { key, item }: Row<'bbgs_613'>, gain: number): void {
  const { rewardIds } = climb(player);
  if (!rewardIds.includes(key)) rewardIds.push(key);
  climb(player).process += gain;
  award(player, item);
  tell(player);
}
