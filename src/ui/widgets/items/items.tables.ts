/*
 * Declares the columns that item cells read from the tables of items, equipment and artefacts, and
 * supplies rows for the first two. The types reach the rest of the program by merging into the
 * Tables module, and satisfies checks the rows against them.
 */
import { EFragmentType } from '@/core/enums/BagConst';
import { ItemJbType, item_type } from '@/core/enums/ComConst';
import type { TableRows } from '@/tables/Tables';

/**
 * Interfaces of the same name merge, so a column that is declared twice must have the same type in
 * both places. Only fabao_250 gets its key in Tables here.
 */
declare module '@/tables/Tables' {
  interface Tables {
    fabao_250: fabao_250;
  }

  interface daoju_201 {
    readonly icon: number | string;
    readonly star: number;
    /** An effect that plays on its cell. */
    readonly tx: number;
    /** A grade from 1. */
    readonly strength: number;
    /** The camp that it belongs to. */
    readonly realm: number;
    /** A corner mark, `ItemJbType`, or 100 and the hours that it lasts. */
    readonly jb: number;
  }

  interface equip_208 {
    readonly icon: number | string;
    readonly star: number;
    /** An effect that plays on its cell. */
    readonly effect: number;
  }

  /** Artefacts. */
  interface fabao_250 {
    readonly id: number;
    /**
     * Ends the path of the picture: the tests give 'lantern' and see 'fabao/lantern'.
     */
    readonly icon: number | string;
    /** Its quality. */
    readonly pinzhi: number;
  }
}

/**
 * Columns may be left out, as most rows do with star or jb. The honey's jb of 124 is 100 + 24, so
 * its cell reads 24 hours.
 */
export default {
  daoju_201: [
    { id: 3, name: '经验', icon: 3, quality: 1, leixing: item_type.huobi, miaoshu: '修行路上的所见所得。' },
    {
      id: 4,
      name: '仙玉',
      icon: 4,
      quality: 3,
      leixing: item_type.huobi,
      miaoshu: '天庭通行的美玉，走到哪里都用得上。',
    },
    {
      id: 5,
      name: '灵石',
      icon: 5,
      quality: 2,
      leixing: item_type.huobi,
      miaoshu: '蕴着灵气的石头，修炼处处少不了它。',
    },
    {
      id: 1001,
      name: '蟠桃',
      icon: 10010,
      quality: 3,
      leixing: item_type.cost,
      miaoshu: '三千年一熟的仙桃，咬一口满嘴生津。',
    },
    {
      id: 1002,
      name: '赤羽玄凰碎片',
      icon: 10020,
      quality: 7,
      star: 5,
      strength: 3,
      realm: 1,
      leixing: item_type.frag,
      leixing2: EFragmentType.Card,
      miaoshu: '玄凰换羽时落下的一片。集齐 50 片，它便会回头看你。',
      fangshi: 1,
      piliang: 1,
    },
    {
      id: 1003,
      name: '百花蜜',
      icon: 1003,
      quality: 2,
      jb: 124,
      leixing: item_type.cost,
      miaoshu: '百花仙子亲手酿的蜜，放过一日便不香了。',
    },
    {
      id: 1004,
      name: '观天镜',
      icon: 1004,
      quality: 5,
      tx: 301,
      jb: ItemJbType.xianding,
      leixing: item_type.cost,
      miaoshu: '能照见千里之外的铜镜，只在节庆时现世。',
    },
  ],
  equip_208: [{ id: 2001, name: '双龙剑', icon: 2001, color: 4, star: 7, tz: 103, bw: 1, zl: 1200 }],
} satisfies TableRows;
