import { item_type } from '@/core/enums/ComConst';
import type { Attribute, AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, ITEM } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { CREATURES } from './creatures';
import { RESONANCES } from './resonances';
import { BREAKTHROUGH, MATERIALS, MOST_STARS, SPIRITS, UNIVERSAL } from './spirits';

declare module '@/tables/Tables' {
  interface Tables {
    ysdj_109: ysdj_109;
    ysgm_111: ysgm_111;
    lxfx_259: lxfx_259;
    lspzsx_259: lspzsx_259;
  }

  /** The stars of spirits. Those of one spirit have consecutive ids. */
  interface ysjcdj_110 {
    readonly ysid: number;
    /** The spirit: the item of its copies, and the id of its first star. */
    readonly ystb: number;
    readonly ysxj: number;
    /** Its quality, and what it is good for. */
    readonly yspz: number;
    readonly yslx: number;
    readonly desc: string;
    readonly mjms: string;
    /** What the next star costs: copies of the spirit for kind 1, else spirits of the quality in the last digit. */
    readonly sxsl: readonly (readonly [kind: number, count: number])[];
    /** How many pets may wear it at a time. */
    readonly cdrs: number;
    /** The power that it brings to each of them. */
    readonly ljzl: number;
    /** Higher ones stand first among equals. */
    readonly jnmi: number;
  }

  /** Levels of the library. */
  interface ysdj_109 {
    readonly ysdj: number;
    /** The experience that the next level needs in all; 0 for the last one. */
    readonly jyz: number;
    readonly attr: readonly [Attribute, Attribute];
  }

  /** Levels of resonances. Those of one group have consecutive ids. */
  interface ysgm_111 {
    readonly ysgm: number;
    readonly gmzid: number;
    readonly bqfl: number;
    readonly xj: number;
    /** First the stars that its spirits need. */
    readonly gmz: readonly (readonly number[])[];
    readonly sx: readonly [Attribute];
  }

  /** The way of refining, by 1000 + 100 × stage + star. */
  interface lxfx_259 {
    readonly id: number;
    readonly lscs: number;
    readonly xj: number;
    /** What ends a stage costs goods. */
    readonly reduce: GoodsList;
    /** How many spirits of which qualities have to be offered. */
    readonly reduce2: readonly (readonly [quality: number, count: number])[];
    /** What the star and the stage give. */
    readonly xjsx: AttributeList;
    readonly tpsx: AttributeList;
  }

  /** Qualities in refining: what can be offered besides spirits, and what each offering gives. */
  interface lspzsx_259 {
    readonly id: number;
    readonly item: number;
    /** Life, attack and defence first. */
    readonly sx: readonly [Attribute, Attribute, Attribute, ...Attribute[]];
  }
}

const [LIFE_SHARE, ATTACK_SHARE, DEFENCE_SHARE, MIGHT] = [201, 202, 203, 401];
/** Stands beside an odd attribute. */
const REFINING_MIGHT = 624;
const FOR_ALL = 99;
/** For which all spirits with all their stars are enough. */
const LIBRARY_LEVELS = 21;
const LAST_STAGE = 8;
const STARS_OF_A_STAGE = 5;

const green = (word: string) => `[color=#0b6000]${word}[/color]`;

function starRow({ id, name, quality, creature }: (typeof SPIRITS)[number], star: number) {
  const { calling, about, deed } = CREATURES[creature];
  return {
    id: id + star,
    ysid: id + star,
    ystb: id,
    ysxj: star,
    yspz: quality,
    yslx: calling,
    ysmc: name,
    desc: deed(green(`${4 * (star + quality - 2)}%`)),
    mjms: about,
    sxsl: costOf(quality, star),
    cdrs: star === MOST_STARS ? FOR_ALL : 1 + Math.floor(star / 2),
    ljzl: 400 * (quality - 2) * (star + 1),
    jnmi: calling,
  };
}

function costOf(quality: number, star: number): [number, number][] {
  if (star === MOST_STARS) return [];
  const copies: [number, number] = [1, 1 + Math.floor(star / 2)];
  return star ? [copies, [10 + quality, Math.ceil(star / 2)]] : [copies];
}

function refiningRow(stage: number, star: number) {
  const isLast = stage === LAST_STAGE && star === STARS_OF_A_STAGE;
  const isEnd = star === STARS_OF_A_STAGE && !isLast;
  const step = stage * STARS_OF_A_STAGE + star;
  const qualities = [3, 4, 5, 6].slice(0, 1 + Math.floor(stage / 2));
  return {
    id: 1000 + 100 * stage + star,
    lscs: stage,
    xj: star,
    reduce: isEnd ? ([[ITEM, BREAKTHROUGH.id, stage + 1]] as const) : [],
    reduce2: qualities.map((quality) => [quality, isLast ? 0 : 1 + Math.floor(step / 8)] as const),
    xjsx: [
      [LIFE, 300 * step],
      [ATTACK, 40 * step],
      [ARMOUR, 12 * step],
      [WARD, 12 * step],
    ] as const,
    tpsx: [
      [LIFE_SHARE, 100 * stage],
      [ATTACK_SHARE, 100 * stage],
      [MIGHT, 50 * stage],
    ] as const,
  };
}

export default {
  ysjcdj_110: SPIRITS.flatMap((spirit) => fromTo(0, MOST_STARS).map((star) => starRow(spirit, star))),
  // The first eight slots open with the stars of their pet, the others with the stages of refining.
  yscw_108: [
    ...[6, 6, 7, 8, 9, 10, 12, 15].map((xytj) => ({ cwlx: 1, xytj })),
    ...fromTo(0, LAST_STAGE - 1).map((stage) => ({ cwlx: 2, lscs: stage + 1 })),
  ].map((slot, index) => ({ id: index + 1, yswz: index + 1, ...slot })),
  ysdj_109: fromTo(0, LIBRARY_LEVELS).map((level) => ({
    id: level,
    ysdj: level,
    jyz: level === LIBRARY_LEVELS ? 0 : 50 * (level + 1) * (level + 2),
    attr: [
      [DEFENCE_SHARE, 40 * level],
      [MIGHT, 30 * level],
    ],
  })),
  ysgm_111: RESONANCES.flatMap(({ tab, spirits, attribute }, index) =>
    fromTo(0, MOST_STARS).map((star) => ({
      id: 10 * (index + 1) + star,
      ysgm: 10 * (index + 1) + star,
      gmzid: index + 1,
      bqfl: tab,
      xj: star,
      gmz: [spirits.map((spirit) => spirit + star)],
      sx: [[attribute, (attribute === LIFE ? 800 : 100) * tab * (star + 1)]],
    })),
  ),
  lxfx_259: fromTo(0, LAST_STAGE).flatMap((stage) =>
    fromTo(0, STARS_OF_A_STAGE)
      .slice(stage ? 1 : 0)
      .map((star) => refiningRow(stage, star)),
  ),
  lspzsx_259: MATERIALS.map(([quality, item]) => ({
    id: quality,
    item,
    sx: [
      [LIFE, 100 * quality],
      [ATTACK, 10 * quality],
      [ARMOUR, 4 * quality],
      [WARD, 4 * quality],
    ],
  })),
  xtcs_206: [
    {
      id: Constant.GainByExperience,
      num: 100,
      other: [
        [LIFE, 200],
        [ATTACK, 30],
        [ARMOUR, 10],
        [WARD, 10],
      ],
    },
  ],
  daoju_201: [
    ...SPIRITS.map(({ id, name, quality, creature }) => ({
      id,
      icon: id,
      quality,
      leixing: item_type.yuanshen,
      leixing2: 1,
      name: `${name}元神`,
      tiaozhuan: UIConstEnum.yuanshen,
      miaoshu: `${CREATURES[creature].about}。`,
    })),
    ...UNIVERSAL.map(([quality, id, name]) => ({
      id,
      name,
      icon: id,
      quality,
      leixing: item_type.wn_yuanshen,
      leixing2: 1,
      tiaozhuan: UIConstEnum.yuanshen,
      miaoshu: '可代替任意同品质的元神。',
    })),
    ...MATERIALS.map(([quality, id, name]) => ({
      id,
      name,
      icon: id,
      quality,
      leixing: item_type.yuanshen,
      leixing2: 2,
      tiaozhuan: UIConstEnum.lianshen_fanxu,
      miaoshu: '炼神所用，可代替圆满的元神。',
    })),
    {
      id: BREAKTHROUGH.id,
      name: BREAKTHROUGH.name,
      icon: BREAKTHROUGH.id,
      quality: 5,
      leixing: item_type.yuanshen,
      leixing2: 2,
      tiaozhuan: UIConstEnum.lianshen_fanxu,
      miaoshu: '炼神突破至下一重时所用。',
    },
  ],
  sx_005: [{ id: REFINING_MIGHT, name: '炼神增伤', type: 2 }],
  xbq_117: [{ id: UIConstEnum.lianshen_fanxu, name: '炼神' }],
  xitong_204: [
    { ID: UIConstEnum.yuanshen, name: '元神' },
    { ID: UIConstEnum.lianshen_fanxu, name: '炼神' },
  ],
  shuoming_603: [
    {
      id: 1901,
      neirong: [
        '[b]元神[/b]',
        '1. 获得元神后即可激活，并交给六星以上的异兽佩戴。',
        '2. 同名元神与同品质的元神可用来升星。',
        '3. 激活和升星会增加元神库的经验，经验足够时可提升元神库等级。',
        '4. 元神星级达到要求后，可以激活和提升元神共鸣。',
      ].join('\n'),
    },
  ],
  ztm_007: [
    { id: 10_101, wz: '元神未激活' },
    { id: 10_102, wz: '元神未达到槽位解锁条件' },
    { id: 10_103, wz: '没有可佩戴的元神' },
  ],
} satisfies TableRows;
