/*
 * Plays the server's part for both gifts. What a player has claimed is kept in `gifts`, and every
 * accepted step is answered with the full state, from which the client redraws. The rebate is told
 * on each day and payment, the review on each day; both hold back until their first day has come.
 */
import { ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { goodsIn, numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Constant } from './constants';
import { ReviewState } from './ReviewState';
import { CS_23703, SC_23700, SC_31800 } from './ShanCeHuoDong.messages';

const REVIEW_PAGE = 'https://example.com/review?game=jade';

const FIRST_DAY_OF_REVIEW = 22;
const FIRST_DAY_OF_REBATE = 43;

/**
 * Each player starts with nothing claimed and no visit.
 */
const gifts = playerState(() => ({ hasRebate: false, review: ReviewState.Waiting }));

export default (zone: Zone): void => {
  zone.onDay((player) => {
    tellRebate(player);
    if (hasCome(player, FIRST_DAY_OF_REVIEW)) tellReview(player);
  });
  zone.onPayment(tellRebate);
  zone.on(NProtoNum.CS_31801, giveRebate);
  zone.on(CS_23703, (player) => {
    // A report counts only from the waiting step, so a repeated one cannot turn a claimed gift
    // back into a visited one.
    if (gifts(player).review !== ReviewState.Waiting || !hasCome(player, FIRST_DAY_OF_REVIEW)) return;
    gifts(player).review = ReviewState.Visited;
    tellReview(player);
  });
  zone.on(NProtoNum.CS_23701, (player) => {
    if (gifts(player).review !== ReviewState.Visited) return;
    // Changed before the award, so that a second request no longer finds the visited step.
    gifts(player).review = ReviewState.Claimed;
    award(player, goodsIn(Constant.ReviewGift));
    tellReview(player);
  });
};

/**
 * The first day itself counts: with 22 open days the review is on.
 */
const hasCome = ({ zone }: Player, day: number) => zone.calendar.openDays >= day;

/** The test still runs here: a voucher for each yuan. */
function tellRebate(player: Player): void {
  if (!hasCome(player, FIRST_DAY_OF_REBATE)) return;
  const recharge = player.role.totalRecharge;
  // `stage` is left out and arrives as 0, which the client takes for the running test.
  player.send(SC_31800, { recharge, rebateNum: recharge, reward: Number(gifts(player).hasRebate) });
}

function giveRebate(player: Player): void {
  const { totalRecharge } = player.role;
  // Claimed before, nothing paid or too early: all three get the same refusal.
  if (gifts(player).hasRebate || !totalRecharge || !hasCome(player, FIRST_DAY_OF_REBATE)) {
    player.refuse(Refusal.NothingReady);
    return;
  }
  gifts(player).hasRebate = true;
  // The amount is the whole recharge, so 6 yuan bring 6 vouchers.
  award(player, [[ITEM, numberIn(Constant.Voucher), totalRecharge]]);
  tellRebate(player);
}

function tellReview(player: Player): void {
  // A `popNum` of 1 stays below the client's limit, so the icon remains until the claim.
  player.send(SC_23700, { reward: gifts(player).review, popNum: 1, url: REVIEW_PAGE });
}
