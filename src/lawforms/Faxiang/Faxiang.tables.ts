/*
 * Builds the rows of the law form tables by formula from the short lists in lawForms. A form's id
 * is its index in LAW_FORMS plus 1, and other ids grow from it: stars and awakenings from 100
 * times the form id, places from 10 times. Levels hang on quality instead, so forms of equal
 * quality share them. Server and client often pick a row by its position within its group, so ids
 * must rise with level, star, step or place. The same export also holds constants, items and
 * screen names.
 */
import { EFragmentType } from '@/core/enums/BagConst';
import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import {
  AWAKENING,
  AWAKENING_STONE,
  auraOf,
  DRAW_ITEM,
  INCENSE,
  LAW_FORMS,
  MOST_AWAKENING,
  MOST_LEVEL,
  MOST_RUNE_QUALITY,
  MOST_STARS,
  portraitOf,
  RUNE,
  RUNES,
  RUNES_FOR_NEXT,
  runeId,
  runeName,
  shardOf,
  TALENT_STARS,
} from './lawForms';

/**
 * Types only, with no effect at run time. An interface here merges with one of the same name in
 * that module, so a column must be declared once with one type.
 */
declare module '@/tables/Tables' {
  interface Tables {
    fxsj_618: fxsj_618;
    fxzz_618: fxzz_618;
    fxdw_618: fxdw_618;
  }

  interface fx_618 {
    /** Its shards, and how many activate it. */
    readonly item: number;
    /**
     * So many shards are needed and taken at activation, 50 for the forms built below.
     */
    readonly sl: number;
    /**
     * Also picks the rows of fxsj_618 through which the form rises.
     */
    readonly pz: number;
    readonly lihui: number;
    readonly effect: number;
    /** The star that its shards tell of. */
    readonly star: number;
    /** What it gives in the pictorial. */
    readonly tjsx: AttributeList;
  }

  /** The rows of a quality are its levels from 1 on. */
  interface fxsj_618 {
    /**
     * 1000 times the quality plus the level less 1, so level 3 of quality 5 is 5002.
     */
    readonly id: number;
    readonly pz: number;
    /** The price of the next level. */
    readonly cost: GoodsList;
    /**
     * The whole gain at this level, not the step from the one before: the server counts just the
     * row of the current level.
     */
    readonly attr: AttributeList;
  }

  /** The rows of a form are its stars from 0 on. */
  interface fxsx_618 {
    /**
     * Paid to leave this star for the next one. The last row has a price too, but raising stops
     * there because no row follows.
     */
    readonly cost: GoodsList;
    readonly attr: AttributeList;
    /** What the page of stars says. */
    readonly tips2: string;
    readonly fighting: number;
  }

  /** The rows of a form are the steps of its awakening from 0 on. */
  interface fjjx_618 {
    readonly cost: GoodsList;
    /**
     * Comes on top of the gain of the star; it is zero at step 0.
     */
    readonly attr: AttributeList;
    readonly tips2: string;
    readonly fighting: number;
  }

  /** The rows of a form are its places for pets. */
  interface fxzz_618 {
    /**
     * Ten times the form id plus the place counted from 0, so the third place of form 2 is 22.
     */
    readonly id: number;
    readonly fx: number;
    /** The star and the awakening that open it. */
    readonly open1: number;
    /**
     * Must be met together with open1; both are 0 for a place that is open from the start.
     */
    readonly open2: number;
  }

  /** Runes, by their items. */
  interface fxdw_618 {
    /**
     * The same number as item, so the item id of an inlaid rune finds its row directly.
     */
    readonly id: number;
    readonly item: number;
    /** The slot into which it fits. */
    readonly part: number;
    readonly quality: number;
    readonly star: number;
    /** So many make one of the next kind, which is 0 at the top. */
    readonly cost: number;
    /**
     * The id of the next kind, one quality higher for the same slot, or 0 at the top.
     */
    readonly xj: number;
    readonly attr: AttributeList;
  }
}

/**
 * Power 100 gives 6000 life, 900 attack, 300 armour and 300 ward. The order matters: the rows of
 * star 0 keep just the first two pairs.
 */
const attributes = (power: number): AttributeList => [
  [LIFE, 60 * power],
  [ATTACK, 9 * power],
  [ARMOUR, 3 * power],
  [WARD, 3 * power],
];
const share = (percent: number) => `[color=#0b6000]+${percent}%[/color]`;

/**
 * Keeps the index from the full list, since ids and shards are derived from it; a plain filter
 * would renumber the forms.
 */
const awakening = LAW_FORMS.flatMap((form, index) => (form.quality === AWAKENING ? { ...form, index } : []));

/**
 * Pairs of star and awakening. The position in the list is the number of the place less 1, and
 * both values must be reached: the fifth place needs star 6 and awakening 2.
 */
const PLACES_OF_THE_BEST = [
  [0, 0],
  [2, 0],
  [4, 0],
  [6, 1],
  [6, 2],
  [8, 3],
  [10, 5],
] as const;
/**
 * These places ask for stars alone. The client tells such forms by their count of places, so
 * PLAIN_PLACES in FaxiangBook must stay equal to this length.
 */
const PLACES = [
  [0, 0],
  [3, 0],
  [6, 0],
] as const;

/**
 * Shard items start from the second form, so their map adds 1 to the index again to reach the
 * right shard id.
 */
export default {
  fx_618: LAW_FORMS.map(({ name, skill, quality }, index) => ({
    id: index + 1,
    name,
    tb: skill,
    tianfu: TALENT_STARS.map((star) => [star] as const),
    item: shardOf(index),
    sl: 50,
    pz: quality,
    lihui: portraitOf(index),
    effect: auraOf(index),
    star: 1,
    tjsx: attributes(10 * quality),
  })),
  fxsj_618: [3, 4, 5].flatMap((pz) =>
    fromTo(0, MOST_LEVEL - 1).map((place) => ({
      id: 1000 * pz + place,
      pz,
      cost: [
        [1, INCENSE, 2 * (place + 1)],
        [STONES, 0, 500 * (place + 1)],
      ] as const,
      attr: attributes(pz * (place + 1)),
    })),
  ),
  fxsx_618: LAW_FORMS.flatMap(({ quality, talent }, index) =>
    fromTo(0, MOST_STARS).map((star) => ({
      id: 100 * (index + 1) + star,
      fxid: index + 1,
      star,
      sftx: Number(TALENT_STARS.includes(star)),
      tips: `${talent}提升${share(quality * (star + 1))}`,
      tips2: `${talent}提升${share(quality * (star + 1))}`,
      cost: [[1, shardOf(index), 10 * (star + 1)]] as const,
      // Only stars bring armour and ward.
      attr: attributes(20 * quality * (star + 1)).slice(0, star ? 4 : 2),
      fighting: 900 * quality * (star + 1),
    })),
  ),
  fjjx_618: awakening.flatMap(({ index, talent }) =>
    fromTo(0, MOST_AWAKENING).map((lv) => ({
      id: 100 * (index + 1) + lv,
      fxid: index + 1,
      lv,
      tips: `${talent}再提升${share(4 * lv)}`,
      tips2: lv ? `觉醒${lv}阶：${talent}再提升${share(4 * lv)}` : `觉醒后${talent}再提升`,
      cost: [[1, AWAKENING_STONE, 5 * (lv + 1)]] as const,
      attr: attributes(80 * lv),
      fighting: 5000 * lv,
    })),
  ),
  fxzz_618: LAW_FORMS.flatMap(({ quality }, index) =>
    (quality === AWAKENING ? PLACES_OF_THE_BEST : PLACES).map(([open1, open2], place) => ({
      id: 10 * (index + 1) + place,
      fx: index + 1,
      open1,
      open2,
    })),
  ),
  fxdw_618: RUNES.flatMap(({ part, attribute, value }) =>
    fromTo(0, MOST_RUNE_QUALITY)
      .slice(1)
      .map((quality) => {
        // Quality + 1 has no row at the top, so neither a price nor a next kind may be given
        // there.
        const isTop = quality === MOST_RUNE_QUALITY;
        // The value triples with the quality: a rune worth 10 at quality 1 is worth 30 at 2 and 90
        // at 3.
        return {
          id: runeId(part, quality),
          item: runeId(part, quality),
          part,
          quality,
          star: 1,
          cost: isTop ? 0 : RUNES_FOR_NEXT,
          xj: isTop ? 0 : runeId(part, quality + 1),
          attr: [[attribute, value * 3 ** (quality - 1)]] as const,
        };
      }),
  ),
  xtcs_206: [
    { id: Constant.PetStar, num: 4 },
    { id: Constant.AwakeningStar, num: 3 },
    { id: 212_705, num: MOST_LEVEL },
    { id: 212_706, num: MOST_STARS },
  ],
  daoju_201: [
    ...LAW_FORMS.slice(1).map(({ name, quality }, index) => ({
      id: shardOf(index + 1),
      name: `${name}碎片`,
      icon: shardOf(index + 1),
      quality,
      leixing: item_type.frag,
      leixing2: EFragmentType.faxiang,
      tiaozhuan: UIConstEnum.faxiang,
      miaoshu: '集齐后可凝成法相。',
    })),
    ...[
      { id: INCENSE, name: '悟道香', miaoshu: '焚香静坐，法相日进。' },
      { id: AWAKENING_STONE, name: '觉醒石', miaoshu: '唤醒白金法相的真形。' },
      { id: DRAW_ITEM, name: '问道符', miaoshu: '悟道时焚去，所得皆缘。' },
    ].map((item) => ({
      ...item,
      icon: item.id,
      quality: 4,
      leixing: item_type.cost,
      leixing2: 0,
      tiaozhuan: UIConstEnum.faxiang,
    })),
    ...RUNES.flatMap(({ part, name }) =>
      fromTo(0, MOST_RUNE_QUALITY)
        .slice(1)
        .map((quality) => ({
          id: runeId(part, quality),
          name: runeName(name, quality),
          icon: runeId(part, quality),
          quality,
          leixing: item_type.cost,
          leixing2: RUNE,
          tiaozhuan: UIConstEnum.faxiang,
          miaoshu: '镶入法相的道纹。',
        })),
    ),
  ],
  xitong_204: [{ ID: UIConstEnum.faxiang, name: '法相' }],
  xbq_117: [
    { id: UIConstEnum.faxiang_game, name: '斗法' },
    { id: UIConstEnum.faxiang_tujian, name: '图鉴' },
    { id: UIConstEnum.faxiang, name: '法相' },
    { id: UIConstEnum.faxiang_zhu, name: '助战' },
    { id: UIConstEnum.faxiang_xq, name: '镶嵌' },
    { id: UIConstEnum.faxiang_jie, name: '觉醒' },
    { id: UIConstEnum.faxiang_star, name: '升星' },
    { id: UIConstEnum.faxiang_up, name: '升级' },
    { id: UIConstEnum.faxiang_ganwu, name: '法相' },
  ],
} satisfies TableRows;
