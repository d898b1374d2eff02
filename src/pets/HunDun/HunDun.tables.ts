import type { AttributeList } from '@/tables/attributeLists';
import { JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { attributesAt } from '../YiShou/growth';
import { KINDS } from '../YiShou/kinds';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface yishou_209 {
    /** What a chaos pet has by itself. */
    readonly attr: AttributeList;
  }
}

export default {
  yishou_209: KINDS.map(({ id, calling }) => ({ ID: id, attr: attributesAt(1, calling) })),
  // What it costs to undo a link.
  xtcs_206: [{ id: Constant.UnlinkPrice, other: [[JADE, 0, 200]] }],
} satisfies TableRows;
