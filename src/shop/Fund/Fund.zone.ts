import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { GoodsList } from '@/tables/GoodsList';
import { CS_21701, FundStruct, SC_21700 } from './Fund.messages';
import { BONUS, type DailyFund, FundType } from './FundType';
import { dayOf, TERM } from './term';

const BOTH_FUNDS = 202401;

const funds = playerState(({ zone: { time } }) => ({
  grow: FundStruct.create({ type: FundType.grow, startTime: time }),
  ...daily(time),
}));

/** The funds that pay by day can be bought anew each term. */
function daily(startTime: number) {
  return {
    super: FundStruct.create({ type: FundType.super, startTime }),
    luxury: FundStruct.create({ type: FundType.luxury, startTime }),
    isGetActivate: false,
  };
}

export default (zone: Zone): void => {
  zone.onDay(tell);
  sell(zone, {
    rowsFor: () => Object.values(table('jjid_238')),
    product: 'cz',
    canBuy: (player, { jjlx, cz }) => !recordOf(player, jjlx).buyProductIdList.includes(cz),
    give(player, { jjlx, cz }) {
      recordOf(player, jjlx).buyProductIdList.push(cz);
      tell(player);
    },
  });
  zone.on(CS_21701, (player, request) => {
    const goods = claim(player, request);
    if (goods.length) award(player, goods);
    tell(player);
  });
};

function fundsOf(player: Player) {
  const state = funds(player);
  const { time } = player.zone;
  if (time >= state.super.startTime + TERM) Object.assign(state, daily(time));
  return state;
}

function recordOf(player: Player, type: FundType): FundStruct {
  const state = fundsOf(player);
  if (type === FundType.grow) return state.grow;
  return type === FundType.super ? state.super : state.luxury;
}

function tell(player: Player): void {
  const { grow, super: first, luxury, isGetActivate } = fundsOf(player);
  player.send(SC_21700, { infoList: [grow, first, luxury], isGetActivate });
}

function claim(player: Player, { type, param }: Of<typeof CS_21701>): GoodsList {
  if (type === BONUS) return claimBonus(player);
  return type === FundType.grow ? claimLevels(player, param) : claimDays(player, type, param);
}

function claimBonus(player: Player): GoodsList {
  const state = fundsOf(player);
  const hasBoth = state.super.buyProductIdList.length > 0 && state.luxury.buyProductIdList.length > 0;
  if (!hasBoth || state.isGetActivate) return [];
  state.isGetActivate = true;
  return table('xtcs_206')[BOTH_FUNDS]?.other as unknown as GoodsList;
}

/** One row, or those of a whole stage. */
function claimLevels(player: Player, rowOrStage: number): GoodsList {
  const { freeList, buyList, buyProductIdList } = recordOf(player, FundType.grow);
  const products = Object.values(table('jjid_238')).filter(({ jjlx }) => jjlx === FundType.grow);
  const rows = Object.values(table('czjj_239')).filter(
    ({ id, js, wjdj }) => (id === rowOrStage || js === rowOrStage) && wjdj <= player.role.level,
  );
  return rows.flatMap(({ id, js, reward1, reward2 }) => {
    const isBought = buyProductIdList.includes(products[js - 1]?.cz ?? 0);
    return [...take(freeList, id, reward1), ...(isBought ? take(buyList, id, reward2) : [])];
  });
}

/** One row, or with 0 all of them. */
function claimDays(player: Player, type: DailyFund, row: number): GoodsList {
  const { buyList, buyProductIdList, startTime } = recordOf(player, type);
  if (!buyProductIdList.length) return [];
  const day = dayOf(startTime, player.zone.time);
  return Object.values(table('czhhjj_238'))
    .filter(({ id, jjlx, dlts }) => jjlx === type && dlts <= day && (!row || id === row))
    .flatMap(({ id, reward }) => take(buyList, id, reward));
}

function take(claimed: number[], id: number, reward: GoodsList): GoodsList {
  if (claimed.includes(id)) return [];
  claimed.push(id);
  return reward;
}
