/*
 * Supplies the table rows that the hub needs: names of the modes, the two tabs, the scenery and
 * the constants. The modes come from the same lists that the cards use, so their ids and names
 * can't drift apart. The keys of REWARDS have to match the rewards numbers in those lists.
 */
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CROSS_ZONE, OWN_ZONE } from './modes';

const GUARDIAN = 404410;

/** What the shops of the modes take. */
const [FAME, MERIT, BOND, VIRTUE, WISDOM] = [6, 7, 12, 22, 25];

/** What can be won, by the constants of the cards. */
const REWARDS: Readonly<Record<number, GoodsList>> = {
  200701: [
    [JADE, 0, 50],
    [MERIT, 0, 80],
    [ITEM, 1102, 1],
    [ITEM, 1118, 3],
  ],
  200702: [[MERIT, 0, 50]],
  200703: [
    [ITEM, 1122, 4],
    [MERIT, 0, 400],
    [ITEM, 1118, 18],
    [JADE, 0, 900],
  ],
  200704: [
    [WISDOM, 0, 60],
    [ITEM, 1122, 1],
    [ITEM, 272_234, 2],
    [JADE, 0, 60],
  ],
  200705: [
    [ITEM, 1102, 4],
    [ITEM, 1118, 14],
    [JADE, 0, 700],
    [STONES, 0, 70_000],
  ],
  200706: [
    [FAME, 0, 100],
    [ITEM, 1145, 2],
    [JADE, 0, 80],
    [ITEM, 1144, 5],
  ],
  200707: [
    [VIRTUE, 0, 100],
    [ITEM, 1113, 1],
    [JADE, 0, 120],
    [ITEM, 1123, 10],
  ],
  211315: [
    [BOND, 0, 100],
    [ITEM, 1112, 1],
    [JADE, 0, 100],
    [ITEM, 1123, 20],
  ],
  212414: [
    [ITEM, 1102, 3],
    [ITEM, 1118, 12],
    [JADE, 0, 1200],
    [STONES, 0, 120_000],
  ],
};

/**
 * Object.entries turns the numeric keys into strings, hence Number(id). The tab rows carry the two
 * ids in TABS of YiJieEntry, and 202015 is the constant that fengshenbang names in crossesFrom.
 */
export default {
  xitong_204: [...CROSS_ZONE, ...OWN_ZONE].map(({ id, name }) => ({ ID: id, name, ios: 1 })),
  xbq_117: [
    { id: UIConstEnum.campBattle, name: '跨服' },
    { id: UIConstEnum.Yijie, name: '本服' },
  ],
  h_124: [{ id: UIConstEnum.DianFengDuiJue_Main, bjt: 'yijieBj', lhid: GUARDIAN }],
  xtcs_206: [
    ...Object.entries(REWARDS).map(([id, other]) => ({ id: Number(id), other })),
    // From this day on the investiture tournament is fought between zones.
    { id: 202015, num: 15 },
  ],
} satisfies TableRows;
