/*
 * Plays the server's part of the spirit draw: it checks wishes, takes payment, draws prizes and
 * sells packs. Wish and progress live in a state per player, the free draw in one that is renewed
 * daily, and the period comes from the calendar. A request changes the state first and is then
 * answered with the new values, so the client need not count for itself.
 */
import { type Goods, ITEM } from '@zone/goods';
import { PackShop, packsOf } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows, rowsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { packOf } from './packOf';
import { BEST_SPIRITS, OTHER_SPIRITS, RED, spiritsOf } from './wishedSpirits';
import {
  CS_10191,
  CS_10193,
  CS_10195,
  SC_10190,
  SC_10192,
  SC_10194,
  SC_10198,
} from './YuanShengChoujiang.messages';

const GOAL = 1000;
const STEP = 10;
/** Among so many draws one brings a red spirit for sure. */
const UNTIL_RED = 30;
const PERIODS = 2;
const OWN_WISH = 2;
const TEN = 2;
/** The shop of spirits takes them. */
const SHARDS_A_DRAW = 10;

/**
 * A selectIndex of 0 means that no wish has been made. The state holds the number of the wish and
 * not its spirit, so wish 1 is the fox in period 1 and the tortoise in period 2.
 */
const draws = playerState(() => ({
  selectIndex: 0,
  itemId: [] as number[],
  selectProgress: 0,
  nomalProgress: 0,
}));
const today = dailyState(() => ({ freeNum: 1 }));
/**
 * The shop sees just the packs of the current period, and the buyer is told the new count after a
 * purchase.
 */
const packs = new PackShop(
  (player) => {
    const rows = rowsIn(periodOf(player), allRows('Y_122'));
    return packsOf(player, rows.map(packOf));
  },
  (player, pack) => player.send(SC_10198, { giftId: pack.id, buyNum: packs.countOf(player, pack) }),
);

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(CS_10191, wish);
  zone.on(CS_10193, draw);
  zone.on(CS_10195, (player, { giftId }) => packs.take(player, giftId));
  packs.serve(zone);
};

/**
 * Weeks alternate between the periods: an even week gives 1, an odd one 2. The added 1 is needed
 * because the ids in the tables start at 1.
 */
const periodOf = ({ zone }: Player) => (zone.calendar.week % PERIODS) + 1;

function tell(player: Player): void {
  const qs = periodOf(player);
  player.send(SC_10190, {
    ...draws(player),
    ...today(player),
    qs,
    goal: GOAL,
    endTime: player.zone.calendar.weekEnd,
    giftInfo: packs.countsOf(player).map(([giftId, buyNum]) => ({ giftId, buyNum })),
  });
}

function wish(player: Player, { selectIndex, itemId }: Of<typeof CS_10191>): void {
  const { zxys, zxcs } = rowIn(table('Y_121'), periodOf(player));
  const offered = candidates(zxys);
  const isOwn = selectIndex === OWN_WISH;
  // The set counts different ids, so [a, a, b] has a size of 2 and fails where three are asked
  // for.
  const isPicked = new Set(itemId).size === zxcs && itemId.every((id) => offered.includes(id));
  // A request that does not hold is dropped without an answer, and the earlier wish stays.
  if (![1, OWN_WISH, 3].includes(selectIndex) || (isOwn && !isPicked)) return;
  Object.assign(draws(player), { selectIndex, itemId });
  player.send(SC_10192, { selectIndex, itemId });
}

function candidates([box]: GoodsList): number[] {
  // The first entry names an item, and the reward of that item lists what may be picked. With no
  // entry the list is empty.
  return box ? rowIn(table('daoju_201'), box[1]).reward.map(([, item]) => item) : [];
}

function draw(player: Player, { type }: Of<typeof CS_10193>): void {
  const { single_item_loss, multi_item_loss } = rowIn(table('Y_119'), 1);
  const isTen = type === TEN;
  const count = isTen ? 10 : 1;
  // The free draw is used up before anything is charged, and just for a single draw. Payment has
  // to come before drawnBy, which moves both counters and could not be taken back if the charge
  // failed.
  if (!isTen && today(player).freeNum) today(player).freeNum--;
  else if (!player.charge(isTen ? multi_item_loss : single_item_loss)) return;
  const drawn = Array.from({ length: count }, () => drawnBy(player));
  award(player, [...drawn, [AttrNameConst.yuanshen_suipian, 0, SHARDS_A_DRAW * count]]);
  player.send(SC_10194, { ...draws(player), ...today(player), goal: GOAL });
  report(player, TaskKind.DrawSpirit, count);
}

function drawnBy(player: Player): Goods {
  const state = draws(player);
  // Both counters move on whatever is drawn. With 10 points a draw the 100th reaches 1000 and
  // brings the wish, and the 30th brings nomalProgress round to 0. The wish is tested first, so it
  // is what comes when both are full in one draw.
  state.selectProgress += STEP;
  state.nomalProgress = (state.nomalProgress + 1) % UNTIL_RED;
  if (state.selectProgress >= GOAL) {
    // Subtracting keeps what lies above the goal, where setting 0 would lose it.
    state.selectProgress -= GOAL;
    return [ITEM, wishedBy(player), 1];
  }
  if (state.nomalProgress === 0) return [ITEM, Random.gInst().pick(spiritsOf(RED)), 1];
  // The best spirits stand in bjys for the page to show, and a plain draw must not give them.
  const prizes = rowIn(table('Y_121'), periodOf(player)).bjys.filter(
    ([, item]) => !BEST_SPIRITS.includes(item),
  );
  const prize = Random.gInst().pick(prizes as Goods[]);
  // The page shows a few spirits, which stand for all but the best.
  return OTHER_SPIRITS.includes(prize[1]) ? [ITEM, Random.gInst().pick(OTHER_SPIRITS), 1] : prize;
}

/**
 * Wish 3 is the second entry of csys. Without a wish, at selectIndex 0, the first entry is given.
 */
function wishedBy(player: Player): number {
  const { selectIndex, itemId } = draws(player);
  const [first, last] = rowIn(table('Y_121'), periodOf(player)).csys;
  if (selectIndex === OWN_WISH) return Random.gInst().pick(itemId);
  return (selectIndex === 3 ? last : first)?.[1] ?? 0;
}
