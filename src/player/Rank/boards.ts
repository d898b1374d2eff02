/*
 * Holds the fixed table of boards: three pages, each an ordered list of boards with type, tab and
 * name, and for some of them goals. A goal pairs its wording with the figure to reach, and both
 * are made from the same number, so they can't drift apart when a number is changed.
 */
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { rankType } from './RankConst';

/** What is to be reached on a board: its words, and the figure that counts. */
type Goal = readonly [words: string, figure: number];

/**
 * A board without goals leaves the field out altogether, so whoever reads it has to allow for
 * undefined.
 */
interface Board {
  readonly type: rankType;
  /** Its tab, which is its system too. */
  readonly tab: number;
  readonly name: string;
  /** From easy to hard. */
  readonly goals?: readonly Goal[];
}

/**
 * 万 stands for ten thousand, hence the division: 500,000 reads as 50万. A figure that is no
 * multiple of it would show decimals, as 125,500 gives 12.55万.
 */
const inWan = (figure: number) => `战力率先达到${figure / 10_000}万`;
/**
 * The four boards that use these goals share this one array, so a change reaches all of them.
 */
const scores = [10_000, 30_000, 80_000, 200_000].map((figure): Goal => [`积分率先达到${figure}`, figure]);
const floors = [10, 30, 60, 100].map((floor): Goal => [`率先登上第${floor}层`, floor]);
/**
 * The adventrue board ranks by the id of a stage and not by the chapter, so chapter 4 becomes 4 *
 * 1000 + 10 = 4010.
 */
const chapters = [2, 4, 6, 8].map((chapter): Goal => [`率先通关第${chapter}章`, chapter * 1000 + 10]);

/** The pages of the rank screen, and the boards of each in their order. */
export const PAGES: readonly (readonly Board[])[] = [
  [
    {
      type: rankType.zhanli,
      tab: UIConstEnum.rank_zhanli,
      name: '战力',
      goals: [100_000, 500_000, 1_000_000, 5_000_000].map((power) => [inWan(power), power]),
    },
    {
      type: rankType.lv,
      tab: UIConstEnum.rank_lv,
      name: '等级',
      goals: [40, 60, 80, 100].map((level) => [`等级率先达到${level}级`, level]),
    },
    { type: rankType.xuanYuan, tab: UIConstEnum.rank_xuanYuan, name: '轩辕', goals: scores },
    { type: rankType.jiuli, tab: UIConstEnum.rank_jiuli, name: '九黎', goals: scores },
    { type: rankType.huangShou, tab: UIConstEnum.rank_huangShou, name: '荒兽', goals: scores },
    { type: rankType.guShen, tab: UIConstEnum.rank_guShen, name: '古神', goals: scores },
  ],
  [
    { type: rankType.adventrue, tab: UIConstEnum.rank_adventrue, name: '冒险', goals: chapters },
    { type: rankType.demonTower, tab: UIConstEnum.rank_demonTower, name: '妖塔', goals: floors },
    { type: rankType.hae, tab: UIConstEnum.rank_hae, name: '斗法' },
    { type: rankType.zhuolu, tab: UIConstEnum.rank_zhuolu, name: '逐鹿' },
    { type: rankType.loadWest, tab: UIConstEnum.rank_loadWest, name: '西行' },
  ],
  [
    { type: rankType.qinglongta, tab: UIConstEnum.SixiangTaRank_ZqinglongTa, name: '青龙塔' },
    { type: rankType.baihuta, tab: UIConstEnum.SixiangTaRank_BaihuTa, name: '白虎塔' },
    { type: rankType.zhuqueta, tab: UIConstEnum.SixiangTaRank_ZhuQueTa, name: '朱雀塔' },
    { type: rankType.xuanwuta, tab: UIConstEnum.SixiangTaRank_XuanwuTa, name: '玄武塔' },
    { type: rankType.hundunta, tab: UIConstEnum.SixiangTaRank_HundunTa, name: '混沌塔' },
  ],
];
