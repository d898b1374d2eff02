/*
 * Runs the server side of the capsule machine and of the voucher packs that feed it. Greeting a
 * player grants the day's charms and sends the full info; a draw takes the cost, gives vouchers
 * back, and moves the draw count and the progress, which opens steps that pay charms. The counters
 * belong to the player's state in the main activity, the charm flag to the day, and the news to
 * the zone as a whole.
 */
import { activityState, periodOf, startActivity } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import { type Goods, ITEM } from '@zone/goods';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { dailyState, zoneState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BALLS, CHARM, PACKS, productOf, VOUCHER } from './capsules';
import { CS_31971, CS_31973, CS_31975, SC_31970, SC_31972, SC_31974, SC_31976 } from './NiuDan.messages';

const { NiuDang_Main, NiuDang_DaiJingQuan } = UIConstEnum;
const TERM = { days: 5, from: 9 };
const ONCE = 10_000;
const PROGRESS_OF_A_DRAW = 5;
const CHARMS_OF_A_DAY = 3;
const CHARMS_OF_A_STEP = 2;
const MOST_RECORDS = 10;

const state = activityState(NiuDang_Main);
const machine = state(() => ({ lottyCount: 0, progress: 0, skin: 0 }));
/**
 * A step's id is its `lc`, so `progressOf` can read the highest claimed step straight from the
 * ids. With steps at 10 and 20, three draws make a progress of 15 and reach just the first. Rows
 * without `lc` bring no step.
 */
const steps = new Rewards({
  name: '扭蛋进度奖励',
  state,
  reachedBy: (player) =>
    allRows('xynd_626')
      .filter(({ lc }) => lc && lc <= machine(player).progress)
      .map(({ lc: id }) => ({ id, reward: [[ITEM, CHARM, CHARMS_OF_A_STEP]] })),
});
const progressOf = (player: Player) => Math.max(0, ...steps.claimedOf(player));
const today = dailyState(() => ({ hasCharms: false }));
const news = zoneState(() => ({ records: ['青鸾_3', '墨尘_1.5', '赤霄_10'] }));

export default (zone: Zone): void => {
  startActivity(zone, NiuDang_Main, greet, TERM);
  startActivity(zone, NiuDang_DaiJingQuan, () => {}, TERM);
  zone.on(CS_31971, draw);
  zone.on(CS_31973, (player, { skin }) => {
    machine(player).skin = skin;
    tell(player);
  });
  zone.on(CS_31975, (player, { actId }) => {
    if (steps.claimAll(player)) player.send(SC_31976, { actId, rewardProgress: progressOf(player) });
  });
  sell(zone, {
    // The product follows from the pack's place in `PACKS`: index 0 is 58_001, index 5 is 58_006.
    // Reordering the packs would change what each product sells.
    rowsFor: () => PACKS.map(({ price }, index) => ({ price, product: productOf(index) })),
    product: 'product',
    canBuy: () => periodOf(zone, NiuDang_DaiJingQuan) > 0,
    give: (player, { price }) => award(player, [[ITEM, VOUCHER, price]]),
  });
};

function greet(player: Player): void {
  // The flag is set right after the grant, so a second greeting on the same day only sends the
  // info.
  if (!today(player).hasCharms) player.grant([[ITEM, CHARM, CHARMS_OF_A_DAY]]);
  today(player).hasCharms = true;
  tell(player);
}

function tell(player: Player): void {
  player.send(SC_31970, {
    actId: NiuDang_Main,
    ...machine(player),
    ...news(player.zone),
    rewardProgress: progressOf(player),
  });
}

/** The price in vouchers comes back, as many times as the ball says. */
function draw(player: Player, { actId }: Of<typeof CS_31971>): void {
  const state = machine(player);
  const rows = allRows('xynd_626');
  const { cost = [] } = rows[state.lottyCount] ?? rows.at(-1) ?? {};
  const [price] = cost;
  // The charge stands last because it takes the goods: a missing price or a closed activity must
  // end the draw before anything is paid.
  if (!price || !periodOf(player.zone, actId) || !player.charge(cost)) return;
  const [, times] = Random.gInst().pick(BALLS);
  // Only the first cost comes back, rounded down: a price of 7 at 15_000 makes 10.5 and gives 10.
  const back: Goods = [ITEM, VOUCHER, Math.floor((price[2] * times) / ONCE)];
  player.grant([back]);
  state.lottyCount++;
  state.progress += PROGRESS_OF_A_DRAW;
  const [type, configId, num] = back;
  // The result goes out before the news and the full info, so the player's view can start the ball
  // before it hears what was in it.
  player.send(SC_31974, {
    lottyCount: state.lottyCount,
    beishu: times,
    itemList: [{ type, configId, num }],
  });
  report(player, times / ONCE);
  tell(player);
}

function report({ zone, role }: Player, times: number): void {
  const record = `${role.name}_${times}`;
  const { records } = news(zone);
  zone.tellAll(SC_31972, { record });
  // Keeps the newest ten; an eleventh record pushes out the oldest.
  news(zone).records = [...records, record].slice(-MOST_RECORDS);
}
