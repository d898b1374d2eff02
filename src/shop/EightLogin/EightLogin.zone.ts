/*
 * Gives a player one gift for each day of login, up to eight. The count and the claimed days are
 * sent on each day, and every claim is answered with its result.
 */
import { loginDays } from '@zone/core/loginDays';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { periodStates } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { rowIn } from '@/tables/rowIn';
import { CS_10141, SC_10140, SC_10142 } from './EightLogin.messages';

const DAYS = [1, 2, 3, 4, 5, 6, 7, 8];

/**
 * The eighth day still counts; it is over from the ninth.
 */
const isOver = (player: Player) => loginDays(player).days > DAYS.length;

const gifts = new Rewards({
  name: '八日登录',
  state: periodStates((player) => Number(isOver(player))),
  // After three days of login, gifts 1 to 3 are reached.
  reachedBy(player) {
    const { days } = loginDays(player);
    return isOver(player) ? [] : DAYS.slice(0, days).map(giftOf);
  },
});

export default (zone: Zone): void => {
  zone.onDay((player) => {
    // Once it is over, all days are told as claimed, whether they were or not.
    const dayList = isOver(player) ? DAYS : gifts.claimedOf(player);
    player.send(SC_10140, { loginDays: loginDays(player).days, dayList });
  });
  zone.on(CS_10141, (player, { day }) => {
    player.send(SC_10142, { result: gifts.claim(player, day), rewardDay: day });
  });
};

/**
 * May stand below gifts, because reachedBy calls it only when asked about a player.
 */
const giftOf = (day: number) => ({ id: day, reward: rowIn(table('B_115'), day).gk });
