import { claimOnce } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { CS_22401, SC_22400 } from './MeireShouChong.messages';

const today = dailyState(() => ({ rechargeNum: 0, getList: [] as number[] }));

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
  const { rechargeNum, getList } = today(player);
  const row = table('mrsc_234')[cfgId];
  const { openDays } = player.zone.calendar;
  if (!row || openDays < row.kfts[0] || openDays > row.kfts[1]) return;
  if (rechargeNum >= row.lced && claimOnce(player, getList, cfgId, row.reward)) tell(player);
}
