import { claimOnce } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { CS_21601, SC_21600 } from './LeijiChongZhi.messages';

const DAYS = 30;

const recharged = playerState(() => ({ totalRecharge: 0, getList: [] as number[] }));

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.onPayment((player, { price }) => {
    if (endOf(zone)) recharged(player).totalRecharge += price;
    tell(player);
  });
  zone.on(CS_21601, claim);
};

/** 0 once the server's first month is over. */
function endOf({ calendar, time }: Zone): number {
  const end = calendar.beginOf(DAYS + 1);
  return end > time ? end : 0;
}

function tell(player: Player): void {
  player.send(SC_21600, { ...recharged(player), endTime: endOf(player.zone) });
}

function claim(player: Player, { id }: Of<typeof CS_21601>): void {
  const { totalRecharge, getList } = recharged(player);
  const row = table('L_118')[id];
  const isReached = row && endOf(player.zone) && totalRecharge >= row.price;
  if (isReached && claimOnce(player, getList, id, row.jlnr)) tell(player);
}
