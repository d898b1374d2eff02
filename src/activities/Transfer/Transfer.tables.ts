/*
 * Declares and fills the two reward tables of the event, and adds its pages and its entry to the
 * shared tables. Both reward tables are built from plain lists, where the position of an entry
 * gives its row number.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    zddl_269: zddl_269;
    zdlc_269: zdlc_269;
  }

  /** Rewards for the first days after an account has moved; the first entry stands for the day. */
  interface zddl_269 {
    /**
     * The number that a claim sends and that the lists of claimed rows hold.
     */
    readonly bh: number;
    /**
     * The row can be claimed once this many days are counted, and on later days as well.
     */
    readonly ts: number;
    readonly reward: GoodsList;
  }

  /** Rewards for what is recharged then, in yuan. */
  interface zdlc_269 {
    readonly bh: number;
    readonly lc: number;
    readonly reward: GoodsList;
  }
}

const { transfer_enter, transfer_login, transfer_recharge } = UIConstEnum;

/**
 * The seven entries agree with DAYS in TransferCtrl and LAST in TransferLoginView; another number
 * of days has to change all three.
 */
const DAYS: readonly GoodsList[] = [
  [
    [1, 1301, 2],
    [JADE, 0, 100],
  ],
  [
    [1, 1145, 10],
    [STONES, 0, 50_000],
  ],
  [
    [1, 1120, 10],
    [JADE, 0, 150],
  ],
  [
    [1, 1124, 10],
    [1, 1202, 20],
  ],
  [
    [1, 1102, 2],
    [JADE, 0, 200],
  ],
  [
    [1, 1122, 10],
    [STONES, 0, 100_000],
  ],
  [
    [1, 1307, 5],
    [1, 1301, 5],
    [JADE, 0, 500],
  ],
];

/**
 * 68 is the third amount, so its row has bh 3 and gives 340 jade, 9 of item 1145 and 3 of item
 * 1301. Claims are kept by bh, so an amount put in between would shift the rows that players have
 * claimed.
 */
const AMOUNTS = [6, 30, 68, 128, 328, 648];

export default {
  zddl_269: DAYS.map((reward, index) => ({ bh: index + 1, ts: index + 1, reward })),
  zdlc_269: AMOUNTS.map((lc, index) => ({
    bh: index + 1,
    lc,
    reward: [
      [JADE, 0, 5 * lc],
      [1, 1145, 3 * (index + 1)],
      [1, 1301, index + 1],
    ],
  })),
  h_124: [
    { id: transfer_login, bjt: 'signBg', lhid: kindCalled('fenghuang') },
    { id: transfer_recharge, bjt: 'shopBg', lhid: kindCalled('pixiu') },
  ],
  xitong_204: [
    { ID: transfer_enter, name: '转区福利', icon: 'transfer', weizhi: MAIN_TYPE.MIDDLE, paixu: 15, or: 1 },
    { ID: transfer_login, name: '登录有礼', icon: 'transfer-days' },
    { ID: transfer_recharge, name: '充值有礼', icon: 'transfer-recharge' },
  ],
} satisfies TableRows;
