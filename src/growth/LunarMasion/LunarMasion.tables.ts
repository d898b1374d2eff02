import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import type { GoodsList, Price } from '@/tables/GoodsList';
import type { Row, TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  ALL_MANSIONS,
  CHART,
  CONSTELLATIONS,
  materialOf,
  SAND,
  type Skill,
  STAR_DUST,
} from './constellations';

declare module '@/tables/Tables' {
  interface Tables {
    xingxiu_260: xingxiu_260;
    xxjn_260: xxjn_260;
    xxhb_260: xxhb_260;
  }

  /** Mansions. */
  interface xingxiu_260 {
    readonly ID: number;
    /** Its group. */
    readonly type: number;
    readonly name: string;
    /** The most stars that it can have. */
    readonly star: number;
    /** What its activation costs, and each further star. */
    readonly reduce: GoodsList;
    /** What each star adds. */
    readonly attr: AttributeList;
    /** The star power that it gives to its group. */
    readonly xingli: number;
  }

  /** The levels of skills from 0 on, each with what the next one needs. */
  interface xxjn_260 {
    readonly ID: number;
    readonly type: number;
    /** The place of the skill in its group, 1 or 2. */
    readonly xuhao: number;
    readonly level: number;
    /** The star power that the next level needs. */
    readonly xl: number;
    readonly reduce: GoodsList;
    readonly attr: AttributeList;
    readonly describe: string;
    readonly icon: string;
    readonly name: string;
  }

  /** What one missing unit of a material costs in star dust. */
  interface xxhb_260 {
    readonly id: number;
    readonly reduce: Price;
  }
}

const MOST_STARS = 5;
const powerOf = (place: number) => 12 + 2 * place;
const PERCENTAGE = 2;
/** The star power for each level of both skills. */
const THRESHOLDS = [
  [36, 120, 240, 380, 540],
  [72, 180, 300, 450, 600],
];

type Constellation = (typeof CONSTELLATIONS)[number];

function mansionRows({ attributes, specials, mansions }: Constellation, index: number): Row<'xingxiu_260'>[] {
  return mansions.map((name, place) => ({
    ID: 100 * (index + 1) + place + 1,
    type: index + 1,
    name,
    star: MOST_STARS,
    reduce: [
      [1, SAND, 8 + 2 * place],
      [1, materialOf(index), 2 + place],
    ],
    // The third mansion has one attribute more, the sixth two.
    attr: [
      ...attributes.map(([id, value]) => [id, Math.round((value * (5 + place)) / 5)] as const),
      ...specials.slice(0, place % 3 === 2 ? (place + 1) / 3 : 0),
    ],
    xingli: powerOf(place),
  }));
}

function skillRows({ name, picture, deed }: Skill, index: number, slot: number): Row<'xxjn_260'>[] {
  const thresholds = THRESHOLDS[slot] ?? [];
  return [0, ...thresholds].map((_, level) => ({
    ID: 1000 * (index + 1) + 100 * (slot + 1) + level,
    type: index + 1,
    xuhao: slot + 1,
    level,
    xl: thresholds[level] ?? 0,
    reduce: thresholds[level] ? [[1, CHART, 5 * (level + 1)]] : [],
    attr: [
      [101, 2400 * level],
      [102, 320 * level],
      [103, 90 * level],
      [104, 90 * level],
    ],
    describe: level ? deed(`[color=#0b6000]${3 * level + 2 * slot}%[/color]`) : '',
    icon: picture,
    name,
  }));
}

function mostPower({ mansions }: Constellation): number {
  return mansions.reduce((sum, _, place) => sum + MOST_STARS * powerOf(place), 0);
}

const material = (id: number, name: string, miaoshu: string) => ({
  id,
  name,
  icon: id,
  quality: 4,
  leixing: item_type.cost,
  leixing2: 13,
  tiaozhuan: UIConstEnum.LunarMasion,
  miaoshu,
});

export default {
  xingxiu_260: CONSTELLATIONS.flatMap(mansionRows),
  xxjn_260: CONSTELLATIONS.flatMap(({ skills }, index) =>
    skills.flatMap((skill, slot) => skillRows(skill, index, slot)),
  ),
  xxhb_260: [
    { id: SAND, reduce: [[STAR_DUST, 0, 10]] },
    ...CONSTELLATIONS.map((_, index) => ({ id: materialOf(index), reduce: [[STAR_DUST, 0, 30]] as const })),
  ],
  daoju_201: [
    {
      id: STAR_DUST,
      name: '星尘',
      icon: STAR_DUST,
      quality: 5,
      leixing: item_type.huobi,
      miaoshu: '星辰燃尽后的微尘，可抵点亮星宿所缺之物。',
      get: [UIConstEnum.SixiangTa_MainView],
    },
    ...CONSTELLATIONS.map(({ material: { name, note } }, index) => material(materialOf(index), name, note)),
    material(CHART, '周天星图', '画着二十八宿的星图，参悟后可习得星宿技能。'),
  ],
  sx_005: [
    { id: STAR_DUST, name: '星尘', type: 1 },
    ...[
      [223, '破甲'],
      [224, '护甲'],
      [631, '木系增幅'],
      [632, '火系增幅'],
      [633, '土系增幅'],
      [634, '水系增幅'],
    ].map(([id, name]) => ({ id: Number(id), name: String(name), type: PERCENTAGE })),
  ],
  xtcs_206: [
    // The most star power of each group, from the last one to the first.
    { id: 214_202, other: [CONSTELLATIONS.map(mostPower)] },
    { id: 214_203, num: ALL_MANSIONS },
  ],
  xbq_117: CONSTELLATIONS.map(({ name }, index) => ({ id: `${UIConstEnum.LunarMasion}_${index + 1}`, name })),
} satisfies TableRows;
