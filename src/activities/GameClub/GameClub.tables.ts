/*
 * Declares the two task tables of the club and fills them, together with the ticket item, the
 * wheel's prizes and the entries that open the club. Sharing earns tickets, and a ticket turns the
 * wheel once. The zone reads both tables into one task list, and takes prizes and ticket id from
 * the constants.
 */
import { item_type, MAIN_TYPE, platformName } from '@/core/enums/ComConst';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  // Merged into the common Tables interface, so that lookups by these names are typed everywhere.
  interface Tables {
    pyqfx_604: pyqfx_604;
    yxqfx_604: yxqfx_604;
  }

  /** What the player does in the game's club. */
  interface pyqfx_604 {
    readonly id: number;
    /** The platform's number for what counts. */
    readonly key: number;
    readonly nr: string;
    /**
     * How often it must be done before the task is complete.
     */
    readonly cs: number;
    readonly reward: GoodsList;
    /** 0 for a task that comes once; others begin anew every day. */
    readonly cz: number;
  }

  /** What he shares. */
  interface yxqfx_604 {
    /**
     * Lies in one task list with the ids of pyqfx_604, so the two ranges, here 1 to 4 and 101 to
     * 104, must not meet.
     */
    readonly id: number;
    readonly nr: string;
    readonly cs: number;
    readonly cj: GoodsList;
    readonly cz: number;
  }
}

const { game_club, game_club_circle, game_club_share } = UIConstEnum;
const TICKET = 206_100;
/** Where the tasks can be tried. */
const DEVELOPMENT = 'test_inside';
const ticket = (count: number) => [1, TICKET, count] as const;

/**
 * The prizes stand in the order of the wheel's slots, and the zone counts on eight of them. All
 * share tasks count the same shares: ten on one day complete 101, 102 and 103 and bring 1 + 2 + 5
 * = 8 tickets, enough for one full round.
 */
export default {
  pyqfx_604: [
    {
      id: 1,
      key: 1,
      nr: '加入游戏圈',
      cs: 1,
      reward: [
        [JADE, 0, 200],
        [1, 1001, 10],
      ],
    },
    { id: 2, key: 4, nr: '今日在游戏圈点赞', cs: 3, reward: [[JADE, 0, 30]], cz: 1 },
    { id: 3, key: 6, nr: '在游戏圈发帖', cs: 1, reward: [[JADE, 0, 100]] },
    { id: 4, key: 6, nr: '今日在游戏圈发帖', cs: 1, reward: [[JADE, 0, 50]], cz: 1 },
  ],
  yxqfx_604: [
    { id: 101, nr: '今日分享游戏', cs: 1, cj: [ticket(1), [JADE, 0, 20]], cz: 1 },
    { id: 102, nr: '今日分享游戏', cs: 3, cj: [ticket(2), [JADE, 0, 30]], cz: 1 },
    { id: 103, nr: '累计分享游戏', cs: 10, cj: [ticket(5), [1, 1301, 1]] },
    { id: 104, nr: '累计分享游戏', cs: 30, cj: [ticket(10), [1, 1301, 3]] },
  ],
  daoju_201: [
    {
      id: TICKET,
      name: '转盘券',
      icon: TICKET,
      quality: 3,
      leixing: item_type.cost,
      miaoshu: '分享游戏所得，可转动转盘一次。',
    },
  ],
  xtcs_206: [
    {
      id: Constant.Prizes,
      other: [
        [JADE, 0, 50],
        [1, 1001, 10],
        [STONES, 0, 50_000],
        [1, 1145, 3],
        [JADE, 0, 100],
        [1, 1124, 2],
        [1, 1120, 5],
        [1, 1301, 1],
      ],
    },
    // Seconds between a share and its report.
    { id: 206_002, num: 5 },
    { id: Constant.Ticket, num: TICKET },
  ],
  xitong_204: [
    {
      ID: game_club,
      name: '游戏圈',
      icon: 'club',
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 12,
      ios: 1,
      platform_open: [platformName.wechat_kova, DEVELOPMENT],
    },
  ],
  xbq_117: [
    { id: game_club_circle, name: '游戏圈' },
    { id: game_club_share, name: '分享' },
  ],
} satisfies TableRows;
