/** Positions in a guild. A lower one outranks a higher one, but plain members rank last. */
export enum ZongZuConst {
  memb = 0,
  zuzhang = 1,
  fu_zuzhang = 2,
  zhanglao = 3,
}

/** For comparing positions. */
export function rankOf(job: number): number {
  return job || 10;
}

export function leads(job: number | undefined): boolean {
  return job === ZongZuConst.zuzhang || job === ZongZuConst.fu_zuzhang;
}
