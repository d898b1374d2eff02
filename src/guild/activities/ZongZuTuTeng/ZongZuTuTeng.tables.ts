import { item_type } from '@/core/enums/ComConst';
import { arabicToChineseNumber } from '@/core/utils/chineseNumber';
import type { AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { JADES, JADES_FOR_NEXT, jadeId, TOP_JADE } from './jades';
import { TOP_AWAKENING, TOP_LEVEL, TOP_STAR, TOTEMS } from './totems';

declare module '@/tables/Tables' {
  interface Tables {
    zzttlx_217: zzttlx_217;
    zzttdj_217: zzttdj_217;
    zzsxing_217: zzsxing_217;
    zzttjx_217: zzttjx_217;
    zzttby_217: zzttby_217;
  }

  /** Totems. */
  interface zzttlx_217 {
    readonly lx: number;
    readonly mz: string;
    /** The picture of its head, and that of the whole. */
    readonly tx: string;
    readonly mx: string;
    /** The totems that come first, with the levels that they need. */
    readonly qzdj: readonly (readonly [totem: number, level: number])[];
    /** The level that the role needs. */
    readonly jsdj: number;
    /** The kinds of jade that it takes, in the order of its slots. */
    readonly bylx: readonly number[];
  }

  /** Levels of totems. */
  interface zzttdj_217 {
    readonly lv: number;
    readonly tssx: AttributeList;
    /** The next level's; none at the top. */
    readonly cost: GoodsList;
  }

  /** Stars of totems, by 1000 × totem + star. */
  interface zzsxing_217 {
    readonly id: number;
    /** The level at which the next star is due. */
    readonly djtj: number;
    readonly cost: GoodsList;
    readonly sxts: AttributeList;
    readonly wzsm: string;
    /** The quality of the totem's frame. */
    readonly pzdk: number;
  }

  /** Awakenings, by 10000 × totem + how often it has awakened. */
  interface zzttjx_217 {
    readonly id: number;
    readonly cost: GoodsList;
    /** The stars that the next one needs. */
    readonly ttxj: number;
    readonly attr: AttributeList;
    readonly txmz: string;
    readonly txsm: string;
    readonly txtb: string;
  }

  /** Jades, by their items. */
  interface zzttby_217 {
    readonly gem: number;
    readonly type: number;
    readonly level: number;
    readonly name: string;
    readonly colour: number;
    readonly tips: string;
    readonly attr: AttributeList;
    readonly power: number;
    /** The jade of the next level, or 0. */
    readonly next: number;
    /** What it is made of. */
    readonly condition: readonly [jade: number, count: number] | readonly [];
  }
}

const [TOKEN, STAR_STONE, SOUL] = [217_101, 217_102, 217_103];
/** What an awakening adds, in hundredths of a percent. */
const AWAKENING = 500;
const LEVELS_A_STAR = TOP_LEVEL / (TOP_STAR + 1);
const SLOTS = [1, 2, 3, 4, 5];

export default {
  zzttlx_217: TOTEMS.map(({ name, beast, needs, roleLevel = 0 }, index) => ({
    lx: index + 1,
    mz: name,
    tx: beast,
    mx: beast,
    qzdj: needs ? [needs] : [],
    jsdj: roleLevel,
    bylx: SLOTS,
  })),
  zzttdj_217: fromTo(0, TOP_LEVEL - 1).map((past) => ({
    lv: past + 1,
    tssx: [
      [LIFE, 80 + 400 * past],
      [ATTACK, 12 + 60 * past],
      [ARMOUR, 6 + 30 * past],
      [WARD, 6 + 30 * past],
    ],
    cost:
      past === TOP_LEVEL - 1
        ? []
        : [
            [1, TOKEN, 4 + 2 * past],
            [STONES, 0, 800 + 400 * past],
          ],
  })),
  zzsxing_217: TOTEMS.flatMap(({ blessing: [attribute, name, each] }, index) =>
    fromTo(0, TOP_STAR).map((star) => ({
      id: 1000 * (index + 1) + star,
      djtj: LEVELS_A_STAR * (star + 1),
      cost: star === TOP_STAR ? [] : [[1, STAR_STONE, 5 * (star + 1)]],
      sxts: star ? [[attribute, each * star]] : [],
      wzsm: star ? `图腾庇佑，全体异兽${name}提高${(each * star) / 100}%` : `升至一星，可庇佑全体异兽${name}`,
      pzdk: star + 1,
    })),
  ),
  zzttjx_217: TOTEMS.flatMap(({ awakening: { name, raises } }, index) =>
    fromTo(0, TOP_AWAKENING).map((times) => ({
      id: 10_000 * (index + 1) + times,
      cost: times === TOP_AWAKENING ? [] : [[1, SOUL, 3 * (times + 1)]],
      ttxj: 2 * times + 1,
      attr: [[raises[0], AWAKENING * times]],
      txmz: times ? `${name}·${arabicToChineseNumber(times)}重` : '',
      txsm: times ? `全体异兽${raises[1]}提高${(AWAKENING * times) / 100}%` : '',
      txtb: `effect${index + 1}`,
    })),
  ),
  zzttby_217: JADES.map(({ id, kind, level, name, tips, attributes: attr }) => ({
    id,
    gem: id,
    type: kind,
    level,
    name,
    colour: level,
    tips,
    attr,
    power: 300 * 2 ** (level - 1),
    next: level === TOP_JADE ? 0 : jadeId(kind, level + 1),
    condition: level === 1 ? [] : [jadeId(kind, level - 1), JADES_FOR_NEXT],
  })),
  daoju_201: [
    ...JADES.map(({ id, kind, level, name }) => ({
      id,
      name,
      icon: jadeId(kind, 1),
      quality: level,
      leixing: item_type.baoyu,
      leixing2: kind,
      miaoshu: '可嵌入宗族图腾。',
      tiaozhuan: UIConstEnum.zongzu_tuteng,
    })),
    ...(
      [
        [TOKEN, '图腾令', 2, '号令图腾的信物，用于提升图腾等级。'],
        [STAR_STONE, '图腾星石', 4, '落在祭坛上的星石，用于提升图腾星级。'],
        [SOUL, '图腾之魂', 5, '远古异兽留下的一缕魂火，用于觉醒图腾。'],
      ] as const
    ).map(([id, name, quality, miaoshu]) => ({
      id,
      name,
      icon: id,
      quality,
      miaoshu,
      leixing: item_type.cost,
      tiaozhuan: UIConstEnum.zongzu_tuteng,
    })),
  ],
  xitong_204: [{ ID: UIConstEnum.zongzu_tuteng, name: '图腾', ios: 1 }],
  xbq_117: [
    { id: UIConstEnum.zongzu_tuteng_baoyu, name: '宝玉' },
    { id: UIConstEnum.zongzu_tuteng_star, name: '觉醒' },
    { id: UIConstEnum.zongzu_tuteng_level, name: '等级' },
  ],
  shuoming_603: [
    {
      id: 1202,
      neirong: [
        '[b]宗族图腾[/b]',
        '1. 消耗图腾令提升图腾等级，每五级可以升星，星级越高，庇佑越强。',
        '2. 星级达到要求后，可以消耗图腾之魂使图腾觉醒，获得特殊效果。',
        '3. 每座图腾可嵌入五种宝玉，三枚相同的宝玉可合成更高一级的宝玉。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
