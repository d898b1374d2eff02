import { startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31301, CS_31303, SC_31302, SC_31304 } from './ChongZhiPaiHang.messages';

const PAGE = 10;
const A_YEAR = 365;

interface Place {
  readonly rank: number;
  readonly value: number;
  readonly player: Player;
  readonly row: Row<'czph_237'>;
}

const privacy = playerState(() => ({ hide: 0 }));
/** What has been paid on a day that begins at 08:00. */
const payments = zoneState(({ calendar }) => ({
  day: calendar.openDays,
  amounts: new Map<Player, number>(),
}));

export default (zone: Zone): void => {
  startActivity(zone, UIConstEnum.ChongZhiPaiHang, tellPrivacy, { days: A_YEAR });
  zone.onDay(() => endDay(zone));
  zone.onPayment((player, { price }) => {
    endDay(zone);
    payments(zone).amounts.set(player, paidBy(player) + price);
  });
  zone.on(CS_31301, tellPage);
  zone.on(CS_31303, (player, { hide }) => {
    privacy(player).hide = hide;
    tellPrivacy(player);
  });
};

function tellPrivacy(player: Player): void {
  player.send(SC_31304, privacy(player));
}

function paidBy(player: Player): number {
  const { day, amounts } = payments(player.zone);
  return isNeighbour(player) ? madeUpAmount(player.id, day) : (amounts.get(player) ?? 0);
}

/** Only some of those who are made up pay. */
function madeUpAmount(id: number, day: number): number {
  return id % 3 ? 0 : 6 * ((id * 7 + day * 13) % 200);
}

/** Whoever has paid the most takes the first place that he has paid enough for. */
function ladderOf(zone: Zone): Place[] {
  const { day } = payments(zone);
  const rows = Object.values(table('czph_237')).filter(({ kfts }) => kfts[0] <= day && day <= kfts[1]);
  const payers = zone.players.map((player) => ({ player, value: paidBy(player) }));
  let rank = 0;
  return payers
    .sort((a, b) => b.value - a.value)
    .flatMap(({ player, value }) => {
      const row = rows.find(({ pmqj, sbje }) => pmqj[1] > rank && value >= sbje);
      if (!row) return [];
      rank = Math.max(rank + 1, row.pmqj[0]);
      return [{ rank, value, player, row }];
    });
}

function entryOf({ rank, value, player }: Place) {
  return { rank, value, playerInfo: player.card };
}

function tellPage(player: Player, { page }: Of<typeof CS_31301>): void {
  const ladder = ladderOf(player.zone);
  const own = ladder.find((place) => place.player === player);
  player.send(SC_31302, {
    page,
    myrank: own ? entryOf(own) : { rank: 0, value: paidBy(player) },
    rankList: ladder
      .filter(({ rank }) => Math.ceil(rank / PAGE) === page)
      .map((place) => ({ rank: entryOf(place), hide: privacy(place.player).hide })),
  });
}

/** The day's places are rewarded by mail, and the list begins anew. */
function endDay(zone: Zone): void {
  const state = payments(zone);
  const { openDays } = zone.calendar;
  if (state.day === openDays) return;
  for (const { player, rank, row } of ladderOf(zone)) {
    const content = `你在昨日的充值排行中位列第${rank}名，特此嘉奖。`;
    if (!isNeighbour(player)) sendMail(player, { title: '充值排行奖励', content }, row.reward);
  }
  Object.assign(state, { day: openDays, amounts: new Map() });
}
