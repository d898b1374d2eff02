import { ZongZuConst } from '@/guild/core/ZongZuBase/ZongZuConst';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    zzzwqx_217: zzzwqx_217;
  }

  /** What the positions in a guild allow. */
  interface zzzwqx_217 {
    readonly post: ZongZuConst;
    /** 1 to invite players, and to remove lower members. */
    readonly yq: number;
    readonly kc: number;
  }
}

export default {
  zzzwqx_217: [
    { post: ZongZuConst.zuzhang, yq: 1, kc: 1 },
    { post: ZongZuConst.fu_zuzhang, yq: 1, kc: 1 },
    { post: ZongZuConst.zhanglao, yq: 1, kc: 0 },
  ],
} satisfies TableRows;
