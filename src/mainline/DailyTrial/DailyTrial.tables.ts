/*
 * Makes up the table rows of the daily trials from short formulas and declares their types for the
 * rest of the program. Each line gets one row per difficulty and a further reward at every second
 * one. The sweep rewards are the base: the first clear gives them twice, except for equipment,
 * which has pieces of its own. Server and client both read these rows, so a changed formula shows
 * in rewards, requirements and red dots alike.
 */
import { madeUpPower } from '@/battle/BuZhen/madeUpTeam';
import { SPIRITS } from '@/spirits/YuanShen/spirits';
import { fromTo } from '@/tables/fromTo';
import { EXPERIENCE, type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TrialType } from './DailyTrialConst';
import { DIFFICULTIES, foeLevelAt } from './difficulties';
import { LINES } from './lines';

declare module '@/tables/Tables' {
  interface Tables {
    MRSLjc_111: MRSLjc_111;
    mrsljdjl_112: mrsljdjl_112;
    mrgmxh_113: mrgmxh_113;
  }

  /** Difficulties of the daily trials. */
  interface MRSLjc_111 {
    /**
     * 100 * type + pass, so type 3 and pass 7 give 307; ids stay apart while a line has fewer than
     * 100 difficulties.
     */
    readonly id: number;
    readonly type: TrialType;
    /**
     * Counts from 1 within the line.
     */
    readonly pass: number;
    /** Two letters, and the number of the difficulty. */
    readonly name: string;
    /** The role's level that it needs. */
    readonly kqdj: number;
    /** The power that suffices. */
    readonly fc: number;
    readonly model: number;
    /** For the first clear, and for a sweep. */
    readonly award: GoodsList;
    readonly sd_award: GoodsList;
  }

  /** Further rewards of a line. */
  interface mrsljdjl_112 {
    readonly id: number;
    readonly type: TrialType;
    /** The difficulty that earns it. */
    readonly jd: number;
    readonly name: string;
    readonly award: GoodsList;
  }

  /** Prices of further sweeps, by their number in the day. */
  interface mrgmxh_113 {
    /**
     * Counts from 1, whereas the server picks a price by its index from 0; the order of the rows
     * is therefore the order of payment, and their number is the daily limit.
     */
    readonly id: number;
    readonly cost: GoodsList;
  }
}

const [ITEM, EQUIPMENT] = [1, 2];
const [ESSENCE, TEMPERING_STONE] = [110_914, 3_100_040];
const PIECES = 12;
const FIRST_MONSTER = 601_001;
const MONSTERS = 8;
const STEPS_TO_NODE = 2;

const passes = fromTo(1, DIFFICULTIES);
/**
 * Five difficulties share a tier: 1 to 5 give tier 1, and 6 begins tier 2.
 */
const tierAt = (pass: number) => Math.ceil(pass / 5);

/**
 * What one sweep brings, by line; keyed by TrialType, so a new line does not compile without an
 * entry here.
 */
const sweeps: Readonly<Record<TrialType, (pass: number) => GoodsList>> = {
  [TrialType.ling_shi]: (pass) => [
    [STONES, 0, 4_000 + 1_600 * pass],
    [JADE, 0, 5 + pass],
  ],
  [TrialType.exp]: (pass) => [
    [EXPERIENCE, 0, 100 + 60 * pass],
    [STONES, 0, 500 * pass],
  ],
  // The piece goes round with the difficulty: pass 11 gives 301 + 11 = 312, and pass 12 starts
  // again at 301 + 0.
  [TrialType.equip]: (pass) => [
    [EQUIPMENT, 100 * tierAt(pass) + 1 + (pass % PIECES), 1],
    [ITEM, TEMPERING_STONE, 5 + 3 * pass],
  ],
  // Spreads the spirits evenly over the difficulties in their order. Pass 1 gives index 0, and as
  // pass - 1 stays below DIFFICULTIES, the index stays below SPIRITS.length.
  [TrialType.soul]: (pass) => [
    [ITEM, SPIRITS[Math.floor(((pass - 1) * SPIRITS.length) / DIFFICULTIES)]?.id ?? 0, 1],
    [ITEM, ESSENCE, 1 + pass],
  ],
};

/** The pieces of a tier come with four victories in a row; the stones are left to the sweeps. */
const piecesFor = (pass: number): GoodsList =>
  [0, 1, 2].map((piece) => [EQUIPMENT, 100 * tierAt(pass) + 1 + ((3 * pass + piece) % PIECES), 1]);

/**
 * Builds new entries and leaves the sweep's goods as they are.
 */
const twice = (goods: GoodsList): GoodsList => goods.map(([type, id, count]) => [type, id, 2 * count]);

/**
 * fc is reckoned from the seed 100 * type + pass and the level foeLevelAt(pass), the same two that
 * the zone gives the foe; change them in both places or the stated power no longer fits the
 * opponent. kqdj rises by 3 from 1, so difficulty 2 asks for level 4. The model cycles through
 * eight numbers: type 1 and pass 7 give remainder 0 and thus FIRST_MONSTER itself.
 */
export default {
  MRSLjc_111: LINES.flatMap(({ type, name }) =>
    passes.map((pass) => ({
      id: 100 * type + pass,
      type,
      pass,
      name: `${name}${pass}`,
      kqdj: 3 * pass - 2,
      fc: madeUpPower({ seed: 100 * type + pass, level: foeLevelAt(pass) }),
      model: FIRST_MONSTER + ((pass + type) % MONSTERS),
      award: type === TrialType.equip ? piecesFor(pass) : twice(sweeps[type](pass)),
      sd_award: sweeps[type](pass),
    })),
  ),
  mrsljdjl_112: LINES.flatMap(({ type }) =>
    passes
      .filter((pass) => pass % STEPS_TO_NODE === 0)
      .map((jd) => ({
        id: 100 * type + jd,
        type,
        jd,
        name: `第${jd}关`,
        award: [[JADE, 0, 20 + 5 * jd]] as const,
      })),
  ),
  mrgmxh_113: [20, 40, 60].map((price, index) => ({ id: index + 1, cost: [[JADE, 0, price]] as const })),
  // How many difficulties are shown beyond the next one.
  xtcs_206: [{ id: 200903, num: 1 }],
  xbq_117: LINES.map(({ tab, name }) => ({ id: tab, name })),
  xitong_204: [
    { ID: UIConstEnum.daily_trial, name: '每日试炼', open: [[1, 1005]], ios: 1 },
    { ID: UIConstEnum.daily_trial_linshi, open: [[1, 1005]], ios: 1 },
    { ID: UIConstEnum.daily_trial_exp, open: [[1, 1007]], ios: 1 },
    { ID: UIConstEnum.daily_trial_equip, open: [[1, 1009]], ios: 1 },
    { ID: UIConstEnum.daily_trial_soul, open: [[1, 2002]], ios: 1 },
  ],
  shuoming_603: [
    {
      id: 1601,
      neirong: [
        '[b]每日试炼[/b]',
        '1. 灵石、经验、装备、元神四条试炼，逐关挑战。',
        '2. 首次通关有首通奖励，通关后每日可扫荡最高一关。',
        '3. 免费扫荡用完后，可消耗仙玉继续扫荡，次日八点重置。',
        '4. 到达指定关卡，可领取[color=#0b6000]进度奖励[/color]。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
