/*
 * Sells the funds and pays out what they owe, as the zone's side of the feature. A purchase only
 * notes the product in the player's record; goods leave when a claim finds rows that are due and
 * not yet taken. Growth has one lasting record, while the two daily funds and their bonus share a
 * state that is replaced each term, with the unclaimed rest going out by mail. After each purchase
 * or claim, and on each new day, the client is sent all records.
 */
import { sell } from '@zone/core/payments';
import { mailRest } from '@zone/kit/mailRest';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { periodStates, playerState } from '@zone/states';
import { allRows, goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { Constant } from './constants';
import { CS_21701, FundStruct, SC_21700 } from './Fund.messages';
import { BONUS, FundType } from './FundType';
import { dayOf, TERM } from './term';

/**
 * Stands for every row in a claim by day; row ids start above 100, so 0 matches none of them.
 */
const ALL = 0;

const growth = playerState(() => FundStruct.create({ type: FundType.grow }));
/** The morning of a player's first day; his terms follow each other from then on. */
const arrival = playerState(({ zone: { calendar } }) => ({ begin: calendar.beginOf(calendar.openDays) }));

/** The funds that pay by day can be bought anew each term. */
const daily = periodStates(termOf)(
  (player) => {
    // A day has come for the client one second after it has begun.
    const startTime = arrival(player).begin + termOf(player) * TERM - 1;
    return {
      super: FundStruct.create({ type: FundType.super, startTime }),
      luxury: FundStruct.create({ type: FundType.luxury, startTime }),
      isGetActivate: false,
    };
  },
  (player, former) => {
    // Works on the former records with their own startTime. The clock is past their term, so each
    // day counts as come; a fund that was not bought yields nothing.
    const goods = [former.super, former.luxury].flatMap((fund) => claimDays(player, fund, ALL));
    goods.push(...claimBonus(former));
    mailRest(player, '基金', goods);
  },
);

export default (zone: Zone): void => {
  // The client lights its dots on this message, so a new day shows without a purchase or claim.
  zone.onDay(tell);
  sell(zone, {
    rowsFor: () => allRows('jjid_238'),
    product: 'cz',
    // A daily record starts empty each term, so the same product can be bought again then; a
    // growth stage is sold once.
    canBuy: (player, { jjlx, cz }) => !recordOf(player, jjlx).buyProductIdList.includes(cz),
    give(player, row) {
      const { buyProductIdList } = recordOf(player, row.jjlx);
      // A payment can still arrive for a product already recorded. It is answered with the whole
      // fund at once, and the claim lists stay as they are.
      if (buyProductIdList.includes(row.cz)) award(player, allIn(row));
      else buyProductIdList.push(row.cz);
      tell(player);
    },
  });
  zone.on(CS_21701, (player, request) => {
    const goods = claim(player, request);
    if (goods.length) award(player, goods);
    else player.refuse(Refusal.NothingReady);
    // Sent after a refusal too, so the client gets the true state either way.
    tell(player);
  });
};

function termOf(player: Player): number {
  const { calendar } = player.zone;
  // Both ends are beginnings of days, so the number changes only in the morning: 0 until a full
  // TERM has passed, then 1.
  return Math.floor((calendar.beginOf(calendar.openDays) - arrival(player).begin) / TERM);
}

function recordOf(player: Player, type: FundType): FundStruct {
  if (type === FundType.grow) return growth(player);
  return type === FundType.super ? daily(player).super : daily(player).luxury;
}

function tell(player: Player): void {
  const { super: first, luxury, isGetActivate } = daily(player);
  player.send(SC_21700, { infoList: [growth(player), first, luxury], isGetActivate });
}

const stages = () => allRows('jjid_238').filter(({ jjlx }) => jjlx === FundType.grow);
const daysOf = (type: FundType) => allRows('czhhjj_238').filter(({ jjlx }) => jjlx === type);

/** What a fund brings in the end. */
function allIn(fund: Row<'jjid_238'>): GoodsList {
  if (fund.jjlx !== FundType.grow) return daysOf(fund.jjlx).flatMap(({ reward }) => reward);
  // indexOf compares by identity, so `fund` must be the very object that allRows gives. A row not
  // found makes stage 0, which has no levels.
  const stage = stages().indexOf(fund) + 1;
  return allRows('czjj_239').flatMap(({ js, reward2 }) => (js === stage ? reward2 : []));
}

function claim(player: Player, { type, param }: Of<typeof CS_21701>): GoodsList {
  if (type === BONUS) return claimBonus(daily(player));
  return type === FundType.grow
    ? claimLevels(player, param)
    : claimDays(player, recordOf(player, type), param);
}

/**
 * Takes the state as an argument, because the end of a term settles the former one, which
 * daily(player) no longer returns.
 */
function claimBonus(funds: ReturnType<typeof daily>): GoodsList {
  const hasBoth = funds.super.buyProductIdList.length > 0 && funds.luxury.buyProductIdList.length > 0;
  if (!hasBoth || funds.isGetActivate) return [];
  // Marked before the goods are handed back, so a second call gives an empty list.
  funds.isGetActivate = true;
  return goodsIn(Constant.BothFunds);
}

/** One row, or those of a whole stage. */
function claimLevels(player: Player, rowOrStage: number): GoodsList {
  const { freeList, buyList, buyProductIdList } = growth(player);
  // One number serves both uses: 2 matches the five rows of stage 2, 203 a single row.
  const rows = allRows('czjj_239').filter(
    ({ id, js, wjdj }) => (id === rowOrStage || js === rowOrStage) && wjdj <= player.role.level,
  );
  return rows.flatMap(({ id, js, reward1, reward2 }) => {
    const isBought = buyProductIdList.includes(stages()[js - 1]?.cz ?? 0);
    // The free and the paid half have separate lists, so a level claimed free can still pay its
    // other half after the stage is bought.
    return [...take(freeList, id, reward1), ...(isBought ? take(buyList, id, reward2) : [])];
  });
}

/** One row, or all of them. */
function claimDays(player: Player, fund: FundStruct, row: number): GoodsList {
  const { type, buyList, buyProductIdList, startTime } = fund;
  if (!buyProductIdList.length) return [];
  // The clock decides, not the date of purchase: bought on day 5, a fund has five days ready at
  // once.
  const day = dayOf(startTime, player.zone.time);
  return daysOf(type)
    .filter(({ id, dlts }) => dlts <= day && (row === ALL || id === row))
    .flatMap(({ id, reward }) => take(buyList, id, reward));
}

/**
 * Notes the id as claimed and returns the reward, so whoever calls it must hand the goods over; a
 * result that is dropped is lost to the player.
 */
function take(claimed: number[], id: number, reward: GoodsList): GoodsList {
  if (claimed.includes(id)) return [];
  claimed.push(id);
  return reward;
}
