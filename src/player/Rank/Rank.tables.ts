import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { PAGES } from './boards';
import { bigTab, rankType } from './RankConst';

declare module '@/tables/Tables' {
  interface Tables {
    pxb_102: pxb_102;
    p_103: p_103;
  }

  /** Boards, by their types. */
  interface pxb_102 {
    readonly key: number;
    /** Its tab, which is its system too. */
    readonly gnkqid: number;
    /** The page of the rank screen: 1 strength, 2 modes, 3 towers. */
    readonly yq: number;
    /** 1 for a whole row on the page of strength, 2 for half of one. */
    readonly ui: number;
    /** Lower numbers come first. */
    readonly px: number;
    readonly dtzy: string;
  }

  /** What is to be reached on the boards; on each its rows rise. */
  interface p_103 {
    readonly key: number;
    /** Its board. */
    readonly leixing: number;
    /** The words for it. */
    readonly mbtj: string;
    /** The figure that reaches it, which only the server reads. */
    readonly mubiao: number;
    readonly reward: GoodsList;
  }
}

const GOALS_OF_A_BOARD = 10;
const WHOLE_ROWS = [rankType.zhanli, rankType.lv];

const boards = PAGES.flatMap((page, index) =>
  page.map((board, place) => ({ ...board, page: index + 1, place })),
);

export default {
  pxb_102: boards.map(({ type, tab, page, place }) => ({
    key: type,
    gnkqid: tab,
    yq: page,
    ui: page > 1 || WHOLE_ROWS.includes(type) ? 1 : 2,
    px: place + 1,
    dtzy: rankType[type],
  })),
  p_103: boards.flatMap(({ type, goals = [] }) =>
    goals.map(([mbtj, mubiao], index) => ({
      key: type * GOALS_OF_A_BOARD + index + 1,
      leixing: type,
      mbtj,
      mubiao,
      reward: [
        [JADE, 0, 50 * (index + 1)],
        [STONES, 0, 10_000 * (index + 1)],
      ],
    })),
  ),
  xitong_204: [{ ID: UIConstEnum.rank, name: '排行', ios: 1 }],
  xbq_117: [
    { id: bigTab.SIXIANGTA, name: '四象塔' },
    { id: bigTab.PLAY, name: '玩法' },
    { id: bigTab.STRENGTH, name: '实力' },
    ...boards.map(({ tab, name }) => ({ id: tab, name })),
  ],
} satisfies TableRows;
