/*
 * Keeps the prize board of each player and answers its messages. A player first selects a grand
 * prize, then pays for draws whose price depends on how many were made. Drawn keys pile up until
 * the grand prize falls, which empties the board and the selection. Gift packs are counted apart
 * by PackShop.
 */
import { type Goods, ITEM } from '@zone/goods';
import { PackShop, packsOf } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { CS_10451, CS_10455, SC_10450, SC_10452, SC_10454, SC_10456 } from './Faxiang.messages';

const GRAND = 1;

const board = playerState(() => ({ drawn: [] as number[], selectId: 0 }));
const packs = new PackShop(
  (player) => packsOf(player, allRows('fxlb_618')),
  (player, pack) => player.send(SC_10456, { giftId: pack.id, buyNum: packs.countOf(player, pack) }),
);

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(CS_10451, (player, { selectId }) => {
    // An id that is not in the table changes nothing and gets no answer.
    if (!table('fx_618')[selectId]) return;
    board(player).selectId = selectId;
    player.send(SC_10452, { selectId });
  });
  zone.on(NProtoNum.CS_10453, draw);
  zone.on(CS_10455, (player, { giftId }) => packs.take(player, giftId));
  packs.serve(zone);
};

function tell(player: Player): void {
  const { drawn, selectId } = board(player);
  player.send(SC_10450, {
    rewardId: drawn,
    drawNum: drawn.length,
    selectId,
    LawFromGiftInfo: packs.countsOf(player).map(([giftId, buyNum]) => ({ giftId, buyNum })),
  });
}

/** Each prize comes once; the grand one begins the board anew. */
function draw(player: Player): void {
  const { drawn, selectId } = board(player);
  // After three draws the fourth row sets the price. Without a further row there is no draw.
  const cost = table('fxcj_618')[drawn.length + 1]?.consume;
  // Charging stands last, so nothing is paid when the selection or the price is missing.
  if (!selectId || !cost || !player.charge(cost)) return;
  const left = allRows('fxjc_618').filter(({ key }) => !drawn.includes(key));
  const prize = Random.gInst().pick(left);
  const isGrand = prize.dw === GRAND;
  // Read before the reset below clears the selection.
  const { item, sl } = rowIn(table('fx_618'), selectId);
  award(player, isGrand ? [[ITEM, item, sl] as Goods] : prize.award);
  // Written to the state itself, since drawn and selectId here are only local names.
  if (isGrand) Object.assign(board(player), { drawn: [], selectId: 0 });
  else drawn.push(prize.key);
  player.send(SC_10454, { rewardId: prize.key });
}
