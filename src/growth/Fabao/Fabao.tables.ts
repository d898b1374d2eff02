import { EFragmentType } from '@/core/enums/BagConst';
import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ARTEFACTS, portraitOf } from './artefacts';
import { PlaceCondition } from './PlaceCondition';

declare module '@/tables/Tables' {
  interface Tables {
    fbsxjd_250: fbsxjd_250;
    fbsj_250: fbsj_250;
    fbczjs_250: fbczjs_250;
  }

  interface fabao_250 {
    readonly name: string;
    /** Its portrait, how large that is in the list in percent, and how far it is moved there. */
    readonly fbzy: number;
    readonly suofang: number;
    readonly zypy: readonly number[];
    /** What activates it; its shards come first. */
    readonly cost: GoodsList;
    readonly zgxj: number;
    /** The track of its tempering. */
    readonly sj_type: number;
  }

  /** The rows of an artefact are its stars from 0 on. */
  interface fbxj_250 {
    /** 1 once it is awakened. */
    readonly sfjx: number;
    /** 1 when the star gives a trait. */
    readonly sftx: number;
    readonly skill: number;
    readonly tjsx: AttributeList;
  }

  /** The five steps to each star. */
  interface fbsxjd_250 {
    readonly id: number;
    readonly fabao: number;
    readonly star: number;
    readonly cost: GoodsList;
    readonly c_sx: AttributeList;
    /** Above 0 when the skill rises with it. */
    readonly icon: number;
  }

  /** The rows of a track are its stages from 0 on. */
  interface fbsj_250 {
    readonly id: number;
    readonly sj_type: number;
    readonly jie: number;
    /** What the next stage needs of each material. */
    readonly sjtj: readonly (readonly [material: number, amount: number])[];
    /** A name and a value, joined by "+". */
    readonly tips: string;
  }

  /** Places for artefacts in battles. */
  interface fbczjs_250 {
    readonly id: number;
    /** What opens it. */
    readonly jstj: readonly (readonly [kind: PlaceCondition, value: number])[];
  }
}

const [LIFE, ATTACK, ARMOUR, WARD] = [101, 102, 103, 104];
const MOST_STARS = 10;
const FIRST_AWAKENED_STAR = 6;
const STARS_WITH_TRAITS = [3, 6, 9];
/** At which stars the skill reaches its levels. */
const SKILL_STARS = [0, 2, 3, 4, 5, 8, 10];
const MOST_STAGES = 10;

const LAMP_SHARD = 1142;
const FLAME = 250_100;
const MATERIALS = [
  { id: 3_100_140, name: '天外陨铁', attribute: ATTACK, value: 6 },
  { id: 3_100_150, name: '丹霞砂', attribute: LIFE, value: 40 },
  { id: 3_100_160, name: '瑶池露', attribute: WARD, value: 3 },
];

const upTo = (last: number) => Array.from({ length: last + 1 }, (_, number) => number);
const shardOf = (index: number) => (index ? 250_101 + index : LAMP_SHARD);
const skillOf = (index: number, star: number) =>
  1000 * portraitOf(index) + SKILL_STARS.findLastIndex((needed) => needed <= star) + 1;

/** What each of the five steps to a star gives. */
const STEPS: readonly (readonly [attribute: number, value: number][])[] = [
  [[ATTACK, 30]],
  [[LIFE, 200]],
  [[ATTACK, 45]],
  [[LIFE, 300]],
  [
    [ARMOUR, 15],
    [WARD, 15],
  ],
];

const gains = (step: number, factor: number): AttributeList =>
  (STEPS[step] ?? []).map(([attribute, value]) => [attribute, value * factor]);

function starRow(index: number, quality: number, star: number) {
  const skill = skillOf(index, star);
  const rises = SKILL_STARS.includes(star) ? `法宝技能升至${SKILL_STARS.indexOf(star) + 1}级，` : '';
  const [every, share] = STARS_WITH_TRAITS.includes(star)
    ? ['法宝出手前全体异兽攻击', 3]
    : ['全体异兽生命', 1];
  return {
    id: 100 * (index + 1) + star,
    fabao: index + 1,
    star,
    tips: `${rises}${every}提高[color=#0b6000]${share * (star + 1)}%[/color]`,
    label: 0,
    sftx: Number(STARS_WITH_TRAITS.includes(star)),
    sfjx: Number(star >= FIRST_AWAKENED_STAR),
    skill,
    tjsx: [
      [ATTACK, 75 * quality * (star + 1)],
      [LIFE, 500 * quality * (star + 1)],
      ...(STARS_WITH_TRAITS.includes(star)
        ? ([
            [202, 300 * star],
            [201, 100 * star],
          ] as const)
        : []),
    ] as const,
  };
}

function stepRow(index: number, quality: number, star: number, step: number) {
  return {
    id: 1000 * (index + 1) + 10 * star + step,
    fabao: index + 1,
    star,
    cost: [
      [1, shardOf(index), 5 * star],
      [1, FLAME, 2 * quality * (star + step)],
    ] as const,
    c_sx: gains(step, quality * star),
    icon: Number(step === STEPS.length - 1 && SKILL_STARS.includes(star)),
  };
}

const stars = <T>(first: number, row: (index: number, quality: number, star: number) => T): T[] =>
  ARTEFACTS.flatMap(({ quality }, index) =>
    upTo(MOST_STARS)
      .slice(first)
      .map((star) => row(index, quality, star)),
  );

const QUALITIES = [3, 4, 5];
const TEMPERED = ['生命', '攻击', '防御'];

export default {
  fabao_250: ARTEFACTS.map(({ name, picture, quality, skill }, index) => ({
    id: index + 1,
    fbid: index + 1,
    name,
    pinzhi: quality,
    icon: picture,
    skill_icon: skill.picture,
    fbzy: portraitOf(index),
    suofang: 56,
    zypy: [],
    cost: [[1, shardOf(index), 50]] as const,
    item: shardOf(index),
    zgxj: MOST_STARS,
    sj_type: quality,
    fb_skill: SKILL_STARS.map((star) => [skillOf(index, star), star] as const),
  })),
  fbxj_250: stars(0, starRow),
  fbsxjd_250: stars(1, (...star) => STEPS.map((_, step) => stepRow(...star, step))).flat(),
  fbsj_250: QUALITIES.flatMap((quality) =>
    upTo(MOST_STAGES).map((jie) => ({
      id: 100 * quality + jie,
      sj_type: quality,
      jie,
      sjtj: MATERIALS.map(({ id }, place) => [id, (quality + place) * 2 * (jie + 1)] as const),
      tips: `法宝${TEMPERED[jie % TEMPERED.length]}+${(quality - 2) * jie}%`,
    })),
  ),
  fbczjs_250: [
    [PlaceCondition.Level, 1],
    [PlaceCondition.Level, 20],
    [PlaceCondition.Level, 40],
    [PlaceCondition.Level, 60],
    [PlaceCondition.Level, 80],
    [PlaceCondition.Awakened, 3],
    [PlaceCondition.Level, 120],
    [PlaceCondition.Awakened, 8],
  ].map((condition, index) => ({ id: index + 1, jstj: [condition as [PlaceCondition, number]] })),
  skill_001: ARTEFACTS.flatMap(({ skill }, index) =>
    SKILL_STARS.map((star, level) => ({
      id: skillOf(index, star),
      ID: skillOf(index, star),
      name: `${skill.name}.${level + 1}`,
      desc: skill.deed(120 + 30 * level),
    })),
  ),
  xtcs_206: [
    ...MATERIALS.map(({ id, attribute, value }, index) => ({
      id: 211_001 + index,
      num: id,
      other: [[attribute, value]],
    })),
    // The share of all artefacts that goes to the pets, in hundredths of a percent.
    { id: 211_004, num: 3000 },
    // From this day of the server on artefacts can be awakened.
    { id: 211_007, num: 3 },
  ],
  daoju_201: [
    ...ARTEFACTS.slice(1).map(({ name, picture, quality }, index) => ({
      id: shardOf(index + 1),
      name: `${name}碎片`,
      icon: picture,
      quality,
      leixing: item_type.frag,
      leixing2: EFragmentType.fabao,
      tiaozhuan: UIConstEnum.fabao,
      miaoshu: '集齐后可重铸法宝，也用于法宝升星。',
    })),
    ...[{ id: FLAME, name: '三昧灵焰' }, ...MATERIALS].map(({ id, name }) => ({
      id,
      name,
      icon: id,
      quality: 4,
      leixing: item_type.cost,
      tiaozhuan: UIConstEnum.fabao,
      miaoshu: id === FLAME ? '法宝升星所用的灵焰。' : '淬炼法宝所用的灵材。',
    })),
  ],
  xbq_117: [
    { id: UIConstEnum.fabao_battle, name: '出战' },
    { id: UIConstEnum.fabao, name: '法宝' },
    { id: UIConstEnum.fabao_star, name: '升星' },
    { id: UIConstEnum.fabao_temper, name: '淬炼' },
  ],
} satisfies TableRows;
