import { claimAll, mailUnclaimed } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { CS_22401, SC_22400 } from './MeireShouChong.messages';

const today = dailyState(begin, (player, former) => {
  mailUnclaimed(player, '每日首充', former.getList, reachedIn(former));
});

function begin({ zone }: Player) {
  return { day: zone.calendar.openDays, rechargeNum: 0, getList: [] as number[] };
}

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player, { price }) => {
    today(player).rechargeNum += price;
    tell(player);
  });
  zone.on(CS_22401, claim);
};

function tell(player: Player): void {
  player.send(SC_22400, today(player));
}

function claim(player: Player, { cfgId }: Of<typeof CS_22401>): void {
  const state = today(player);
  const chosen = reachedIn(state).filter(({ id }) => id === cfgId);
  if (claimAll(player, state.getList, chosen)) tell(player);
}

/** The offers of a day for which enough was paid. */
function reachedIn({ day, rechargeNum }: ReturnType<typeof begin>) {
  return Object.values(table('mrsc_234')).filter(
    ({ kfts: [first, last], lced }) => first <= day && day <= last && lced <= rechargeNum,
  );
}
