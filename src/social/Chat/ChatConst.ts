/** Messages that are no plain words. All other kinds are rows of the table of notices. */
export enum ChatGid {
  /** A guild calls for members. */
  ZongZuRecruit = 8001,
  ZongZuHongBao = 9001,
  /** A member of the guild asks for aid. */
  ZongZuYuanZhu = 10001,
}
