import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import type { GoodsList } from '@/tables/GoodsList';
import type { Row, TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ALL_MANSIONS, CHART, CONSTELLATIONS, materialOf, SAND, STAR_DUST } from './constellations';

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
    readonly reduce: GoodsList;
  }
}

const MOST_STARS = 5;
const POWER = [12, 14, 16, 18, 20, 22, 24];
const PERCENTAGE = 2;
/** The star power for each level of both skills. */
const THRESHOLDS = [
  [36, 120, 240, 380, 540],
  [72, 180, 300, 450, 600],
];

function mansionRow(index: number, place: number): Row<'xingxiu_260'> {
  const { attributes, specials, mansions } = CONSTELLATIONS[index];
  return {
    ID: 100 * (index + 1) + place + 1,
    type: index + 1,
    name: mansions[place],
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
    xingli: POWER[place],
  };
}

function skillRow(index: number, slot: 0 | 1, level: number): Row<'xxjn_260'> {
  const { name, picture, deed } = CONSTELLATIONS[index].skills[slot];
  const threshold = THRESHOLDS[slot][level];
  return {
    ID: 1000 * (index + 1) + 100 * (slot + 1) + level,
    type: index + 1,
    xuhao: slot + 1,
    level,
    xl: threshold ?? 0,
    reduce: threshold ? [[1, CHART, 5 * (level + 1)]] : [],
    attr: [
      [101, 2400 * level],
      [102, 320 * level],
      [103, 90 * level],
      [104, 90 * level],
    ],
    describe: level ? deed(`[color=#0b6000]${3 * level + 2 * slot}%[/color]`) : '',
    icon: picture,
    name,
  };
}

const groups = [...CONSTELLATIONS.keys()];
const levels = [0, 1, 2, 3, 4, 5];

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
  xingxiu_260: groups.flatMap((index) => POWER.map((_, place) => mansionRow(index, place))),
  xxjn_260: groups.flatMap((index) =>
    ([0, 1] as const).flatMap((slot) => levels.map((level) => skillRow(index, slot, level))),
  ),
  xxhb_260: [
    { id: SAND, reduce: [[STAR_DUST, 0, 10]] },
    ...groups.map((index) => ({ id: materialOf(index), reduce: [[STAR_DUST, 0, 30]] as const })),
  ],
  daoju_201: [
    {
      id: STAR_DUST,
      name: '星尘',
      icon: STAR_DUST,
      quality: 5,
      leixing: item_type.huobi,
      miaoshu: '星辰燃尽后的微尘，可抵点亮星宿所缺之物。',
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
    { id: 214_202, other: [groups.map(() => MOST_STARS * POWER.reduce((sum, power) => sum + power))] },
    { id: 214_203, num: ALL_MANSIONS },
  ],
  xbq_117: CONSTELLATIONS.map(({ name }, index) => ({ id: `${UIConstEnum.LunarMasion}_${index + 1}`, name })),
} satisfies TableRows;
