/*
 * Serves the first recharge as a pass whose points are the days of the event. Pass keeps the
 * purchase and the claims; the code here gives it the offer and the steps, and tells the player
 * after a change.
 */
import { activityState, dayOf, periodOf, startActivity } from '@zone/core/activities';
import { Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_23861, SC_23804 } from '../NorthFish.messages';
import { TERM } from '../term';

const { NorthFish_shouchong } = UIConstEnum;
/**
 * Must match the three reward columns of hdsc_264.
 */
const DAYS = 3;

/**
 * The event runs on after the last reward, so day 5 still counts as 3.
 */
const dayNow = ({ zone }: Player) => Math.min(DAYS, dayOf(zone, NorthFish_shouchong));
const offerFor = ({ zone }: Player) => table('hdsc_264')[periodOf(zone, NorthFish_shouchong)];

/** A pass without a free track. */
const pass = new Pass({
  name: '北冥首充',
  state: activityState(NorthFish_shouchong),
  pointsOf: dayNow,
  offersFor(player) {
    const offer = offerFor(player);
    return offer ? [{ ...offer, qs: offer.id }] : [];
  },
  stepsFor(player) {
    const { id = 0, reward1 = [], reward2 = [], reward3 = [] } = offerFor(player) ?? {};
    if (!id) return [];
    // The steps lie at 1, 2 and 3, and each reward hangs on the id of the offer, so it takes the
    // purchase to get it.
    return [reward1, reward2, reward3].map((reward, index) => {
      return { at: index + 1, free: [], paid: { [id]: reward } };
    });
  },
});

export default (zone: Zone): void => {
  startActivity(zone, NorthFish_shouchong, tell, TERM);
  pass.serve(zone, tell);
  zone.on(CS_23861, (player, { id }) => {
    // The free side of a day is empty, so a claim must also bring goods to count.
    if (pass.claim(player, ({ at, goods }) => at === id && goods.length > 0).length) tell(player);
  });
};

function tell(player: Player): void {
  const qs = periodOf(player.zone, NorthFish_shouchong);
  // A purchase can be paid late.
  if (!qs) return;
  const rewardList = pass.claimedOf(player, qs);
  player.send(SC_23804, { qs, buy: Number(pass.isOpen(player, qs)), actDay: dayNow(player), rewardList });
}
