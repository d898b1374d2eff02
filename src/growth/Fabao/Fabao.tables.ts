import { EFragmentType } from '@/core/enums/BagConst';
import { item_type } from '@/core/enums/ComConst';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ARTEFACTS, portraitOf } from './artefacts';
import { Constant } from './constants';
import { FLAME, MATERIALS, MOST_STARS, SKILL_STARS, shardOf, skillOf } from './growing';
import { PlaceCondition } from './PlaceCondition';

declare module '@/tables/Tables' {
  interface Tables {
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

  /** Places for artefacts in battles. */
  interface fbczjs_250 {
    readonly id: number;
    /** What opens it. */
    readonly jstj: readonly (readonly [kind: PlaceCondition, value: number])[];
  }
}

/** What opens each place for an artefact. */
const PLACES: readonly (readonly [kind: PlaceCondition, value: number])[] = [
  [PlaceCondition.Level, 1],
  [PlaceCondition.Level, 20],
  [PlaceCondition.Level, 40],
  [PlaceCondition.Level, 60],
  [PlaceCondition.Level, 80],
  [PlaceCondition.Awakened, 3],
  [PlaceCondition.Level, 120],
  [PlaceCondition.Awakened, 8],
];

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
  fbczjs_250: PLACES.map((condition, index) => ({ id: index + 1, jstj: [condition] })),
  gnyg_100: PLACES.filter(([kind]) => kind === PlaceCondition.Level).map(([, level]) => ({
    id: level,
    kqdj: level,
    tbmc: 'artefact',
    name: '法宝位',
  })),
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
    { id: Constant.ShareOfPets, num: 3000 },
    // From this day of the server on artefacts can be awakened.
    { id: Constant.FirstDayOfAwakening, num: 3 },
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
      get: [UIConstEnum.FaBaoChouJiang],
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
  ztm_007: [{ id: 10_307, wz: '这种材料已经足够' }],
  xbq_117: [
    { id: UIConstEnum.fabao_battle, name: '出战' },
    { id: UIConstEnum.fabao, name: '法宝' },
    { id: UIConstEnum.fabao_star, name: '升星' },
    { id: UIConstEnum.fabao_temper, name: '淬炼' },
  ],
} satisfies TableRows;
