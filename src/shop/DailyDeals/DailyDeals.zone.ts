import { startActivity } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import { claimAll } from '@zone/kit/claims';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_21801, SC_21800 } from './DailyDeals.messages';

const { daily_deals } = UIConstEnum;
const BUNDLE = 203_001;
const ALL = 0;
/** They never end. */
const DAYS = 36_500;

/** What was paid the day before and not claimed comes by mail. */
const deals = dailyState(
  () => ({ getList: [] as number[], buyList: [] as number[] }),
  (player, { getList, buyList }) => {
    const forgotten = buyList
      .filter((id) => !getList.includes(id))
      .flatMap((id) => rowIn(table('M_117'), id).gmnr);
    const letter = { title: '每日特惠', content: '昨日购得的礼包尚未领取，随信奉上。' };
    if (forgotten.length) sendMail(player, letter, forgotten);
  },
);

export default (zone: Zone): void => {
  startActivity(zone, daily_deals, tell, { days: DAYS });
  sell(zone, {
    rowsFor: dealsFor,
    product: 'product',
    canBuy: (player, { gifts }) => !gifts.some(({ id }) => deals(player).buyList.includes(id)),
    give(player, { gifts }) {
      for (const gift of gifts) keep(player, gift);
      tell(player);
    },
  });
  zone.on(CS_21801, claim);
};

function tell(player: Player): void {
  const { getList, buyList } = deals(player);
  player.send(SC_21800, { actId: daily_deals, getList, buyList });
}

/** Today's gifts, one by one and all together. */
function dealsFor(player: Player) {
  const gifts = offeredTo(player).filter(({ spid }) => spid);
  return [
    ...gifts.map((gift) => ({ product: gift.spid, gifts: [gift] })),
    { product: numberIn(BUNDLE), gifts },
  ];
}

/** What can't be claimed today is given at once: a gift of yesterday, and one that was paid twice. */
function keep(player: Player, gift: Row<'M_117'>): void {
  const { buyList } = deals(player);
  const isWaiting = offeredTo(player).includes(gift) && !buyList.includes(gift.id);
  if (isWaiting) buyList.push(gift.id);
  else award(player, gift.gmnr);
}

function offeredTo({ zone }: Player): Row<'M_117'>[] {
  const { openDays } = zone.calendar;
  return Object.values(table('M_117')).filter(({ kfts: [[first = 0, last = 0] = []] }) => {
    return first <= openDays && openDays <= last;
  });
}

function claim(player: Player, { cfgId }: Of<typeof CS_21801>): void {
  const { getList, buyList } = deals(player);
  const gifts = Object.values(table('M_117')).filter(({ id, spid, lbid }) => {
    return (cfgId === ALL || lbid === cfgId) && (!spid || buyList.includes(id));
  });
  const isAny = claimAll(
    player,
    getList,
    gifts.map(({ id, gmnr: reward }) => ({ id, reward })),
  );
  if (isAny) tell(player);
}
