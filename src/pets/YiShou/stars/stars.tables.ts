import type { AttributeList } from '@/tables/attributeLists';
import { fromTo } from '@/tables/fromTo';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from '../constants';
import { FEATHER, levelCapOf, MOST_STARS, SOUL_FLAME } from '../growth';
import { PetCost, type PetCosts } from '../PetCost';
import { POTENTIALS } from '../potentials/potentials';
import { skillOf } from '../skills';

declare module '@/tables/Tables' {
  interface Tables {
    ysxj_209: ysxj_209;
    ysxf_209: ysxf_209;
  }

  interface ysstar_209 {
    readonly name: string;
    /** The highest level with so many stars. */
    readonly level_max: number;
    /** What the next star costs. */
    readonly item: GoodsList;
    readonly hero: PetCosts;
    /** How much more of its attributes a pet has, in hundredths of a percent; also attribute by attribute. */
    readonly per_client: number;
    readonly attr: AttributeList;
  }

  interface yshysj_209 {
    /** What the next stage costs. */
    readonly ysxh: PetCosts;
  }

  /** Immortal steps: the star to which they lead × 100 + 1 to 4. */
  interface ysxj_209 {
    readonly ID: number;
    readonly item: GoodsList;
    readonly hero: PetCosts;
    /** What it adds to the pet's attributes, in hundredths of a percent. */
    readonly client_xishu: number;
  }

  /** Potentials: their tier × 1000 + 1 to 4. */
  interface ysxf_209 {
    readonly id: number;
    /** The star that opens the tier. */
    readonly xj: number;
    readonly icon: number;
    readonly name: string;
    readonly desc: string;
  }
}

const { SameKind, SameCamp, Any } = PetCost;

/** By star, from 0 on. */
const QUALITIES = [0, 1, 1, 1, 2, 3, 4, 4, 4, 5, 5, 6, 6, 6, 6, 6, 7];
/** From this star on immortal steps lead to the next one. */
const FIRST_IMMORTAL = 15;
const LAST_IMMORTAL = 20;
const IMMORTAL_STEPS = [1, 2, 3, 4];
/** In hundredths of a percent. */
const GAIN_OF_A_STAR = 500;
const GAIN_OF_A_STEP = 100;
const ALL_ATTRIBUTES = [201, 202, 203, 204];
const FIRST_FEATHERED = 10;
const CHAOS_STAGES = 6;

const STARS = fromTo(1, MOST_STARS);

/** The pets that the next star takes. */
function petsAfter(star: number): PetCosts {
  if (star < 3) return [[SameKind, star, 1]];
  if (star < 5)
    return [
      [SameKind, star, 1],
      [SameCamp, 3, 1],
    ];
  if (star < FIRST_FEATHERED)
    return [
      [SameKind, 5, 1],
      [SameCamp, 5, 1],
      [Any, 4, 2],
    ];
  return [
    [SameKind, 5, 1],
    [SameCamp, 6, 2],
    [Any, 5, 2],
  ];
}

function itemsAfter(star: number): GoodsList {
  const flames = [1, SOUL_FLAME, 20 * star] as const;
  return star < FIRST_FEATHERED ? [flames] : [[1, FEATHER, 10 * star], flames];
}

export default {
  ysstar_209: STARS.map((star) => ({
    ID: star,
    color: QUALITIES[Math.min(star, QUALITIES.length - 1)],
    level_max: levelCapOf(star),
    item: star < MOST_STARS ? itemsAfter(star) : [],
    hero: star < MOST_STARS ? petsAfter(star) : [],
    per_client: GAIN_OF_A_STAR * (star - 1),
    attr: ALL_ATTRIBUTES.map((id) => [id, GAIN_OF_A_STAR * (star - 1)] as const),
  })),
  ysxj_209: STARS.filter((star) => star > FIRST_IMMORTAL && star <= LAST_IMMORTAL + 1).flatMap((star) =>
    IMMORTAL_STEPS.map((step) => ({
      ID: 100 * star + step,
      item: [[1, SOUL_FLAME, 40 * step] as const],
      hero: [[SameCamp, 5, 1] as const],
      client_xishu: GAIN_OF_A_STEP,
    })),
  ),
  ysxf_209: POTENTIALS.flatMap(([xj, ...options], tier) =>
    options.map(([name, picture, desc], index) => {
      return { id: 1000 * (tier + 1) + index + 1, xj, icon: skillOf(tier + 1, picture), name, desc };
    }),
  ),
  yshysj_209: Array.from({ length: CHAOS_STAGES }, (_, stage) => ({
    ID: stage,
    pz: Math.floor(stage / 2),
    hy: stage,
    ysxh: stage < CHAOS_STAGES - 1 ? [[SameKind, 5, 1] as const] : [],
  })),
  xtcs_206: [
    { id: Constant.FirstImmortalStar, num: FIRST_IMMORTAL },
    // With so many stars a pet needs no partner for its bond.
    { id: 101008, num: 15 },
  ],
  xbq_117: [
    { id: UIConstEnum.yishou_level, name: '升级' },
    { id: UIConstEnum.yishou_star, name: '升星' },
  ],
} satisfies TableRows;
