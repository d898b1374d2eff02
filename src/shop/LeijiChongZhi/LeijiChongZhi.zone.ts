import { claimAll, mailUnclaimed } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { periodStates } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { CS_21601, SC_21600 } from './LeijiChongZhi.messages';

const DAYS = 30;

const recharged = periodStates(({ zone }) => Number(endOf(zone) > 0))(begin, (player, former) => {
  mailUnclaimed(player, '累计充值', former.getList, reachedIn(former));
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player, { price }) => {
    if (endOf(zone)) recharged(player).totalRecharge += price;
    tell(player);
  });
  zone.on(CS_21601, claim);
};

function begin() {
  return { totalRecharge: 0, getList: [] as number[] };
}

/** 0 once the server's first month is over. */
function endOf({ calendar, time }: Zone): number {
  const end = calendar.beginOf(DAYS + 1);
  return end > time ? end : 0;
}

function tell(player: Player): void {
  player.send(SC_21600, { ...recharged(player), endTime: endOf(player.zone) });
}

function claim(player: Player, { id }: Of<typeof CS_21601>): void {
  const state = recharged(player);
  const chosen = reachedIn(state).filter((row) => row.id === id);
  if (claimAll(player, state.getList, chosen)) tell(player);
}

function reachedIn({ totalRecharge }: ReturnType<typeof begin>) {
  const rows = Object.values(table('L_118')).filter(({ price }) => price <= totalRecharge);
  return rows.map(({ ID: id, jlnr: reward }) => ({ id, reward }));
}
