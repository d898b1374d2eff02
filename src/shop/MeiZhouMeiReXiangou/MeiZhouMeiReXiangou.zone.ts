import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { monthlyState, weeklyState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { CS_10171, SC_10170, SC_10172, SC_10174 } from './MeiZhouMeiReXiangou.messages';
import { PackTerm } from './PackTerm';

type Pack = Row<'xglb_232'>;

const GRANTED = 1;

/** How often each pack was taken. */
const thisWeek = weeklyState(() => new Map<number, number>());
const thisMonth = monthlyState(() => new Map<number, number>());

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(CS_10171, take);
  sell(zone, {
    rowsFor: packs,
    product: 'czsp',
    canBuy: isLeft,
    give: (player, pack) => player.send(SC_10174, { giftId: pack.id, buyNum: give(player, pack) }),
  });
};

const packs = () => Object.values(table('xglb_232'));
const countsOf = (player: Player, { lx }: Pack) =>
  lx === PackTerm.Week ? thisWeek(player) : thisMonth(player);
const takenOf = (player: Player, pack: Pack) => countsOf(player, pack).get(pack.id) ?? 0;
const isLeft = (player: Player, pack: Pack) => takenOf(player, pack) < pack.xgcs;

function tell(player: Player): void {
  const { weekEnd, monthEnd } = player.zone.calendar;
  const infoOf = (term: PackTerm) =>
    packs()
      .filter(({ lx }) => lx === term)
      .map((pack) => ({ giftId: pack.id, buyNum: takenOf(player, pack) }));
  player.send(SC_10170, {
    weekGiftInfo: infoOf(PackTerm.Week),
    monthGiftInfo: infoOf(PackTerm.Month),
    weekEndTime: weekEnd,
    monthEndTime: monthEnd,
  });
}

function take(player: Player, { giftId }: Of<typeof CS_10171>): void {
  const pack = table('xglb_232')[giftId];
  if (!pack) return;
  const isGranted = !pack.czsp && isLeft(player, pack);
  const buyNum = isGranted ? give(player, pack) : takenOf(player, pack);
  player.send(SC_10172, { result: isGranted ? GRANTED : 0, giftId, buyNum });
}

/** Tells how often the player has it now. */
function give(player: Player, pack: Pack): number {
  const count = takenOf(player, pack) + 1;
  countsOf(player, pack).set(pack.id, count);
  award(player, pack.reward);
  return count;
}
