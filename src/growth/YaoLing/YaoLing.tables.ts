/*
 * Supplies the rows that the spirits need in the tables of the game: the spirits themselves, their
 * crystals and materials, the price of DEW, a status text, the names of the window and its tabs,
 * and the help texts. Spirits and goods are derived from the lists in spirits, so ids and pictures
 * agree with the drawings.
 */
import { item_type } from '@/core/enums/ComConst';
import { JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { crystalOf, DEW, ELEMENTS, MATERIALS, SPIRITS } from './spirits';

declare module '@/tables/Tables' {
  // Merges into the interface of all tables, which makes yllx_268 a known name with typed rows
  // wherever tables are read.
  interface Tables {
    yllx_268: yllx_268;
  }

  /** Demon spirits. */
  interface yllx_268 {
    /**
     * Also the key by which client and zone look the row up.
     */
    readonly ID: number;
    /** Its element, from 1 on. */
    readonly type: number;
    readonly name: string;
    /**
     * The name of its picture; the icon is found under yaoling/ and this name.
     */
    readonly head: string;
    /** Its model. */
    readonly spine: number;
  }
}

const { yaoLing, yaoLingStar, yaoLingLevel, yaoLingTalents, yaoLingMiJing_Main } = UIConstEnum;

/**
 * Crystals and materials share these fields: both are goods to spend, and both lead to the same
 * places.
 */
const material = { leixing: item_type.cost, tiaozhuan: yaoLing, get: [yaoLingMiJing_Main] };

/**
 * With satisfies the rows are checked against their tables, yet the export keeps its own exact
 * type.
 */
export default {
  yllx_268: SPIRITS.map(({ id, element, name, picture, model }) => ({
    ID: id,
    type: element,
    name,
    head: picture,
    spine: model,
  })),
  daoju_201: [
    ...ELEMENTS.map(({ name, crystal }, index) => ({
      id: crystalOf(index + 1),
      name: crystal,
      icon: crystalOf(index + 1),
      quality: 4,
      miaoshu: `${name}系妖灵凭它化形，也凭它升星。`,
      ...material,
    })),
    ...MATERIALS.map(({ id, name, quality, use }) => ({
      id,
      name,
      icon: id,
      quality,
      miaoshu: use,
      ...material,
    })),
  ],
  xtcs_206: [
    // The material of advanced refines, and what a unit of it costs.
    {
      id: Constant.Offer,
      other: [
        [1, DEW, 1],
        [JADE, 0, 50],
      ],
    },
  ],
  ztm_007: [{ id: 23_901, wz: '该妖灵尚未激活' }],
  xitong_204: [{ ID: yaoLing, name: '妖灵' }],
  xbq_117: [
    { id: yaoLingTalents, name: '天赋' },
    { id: yaoLingLevel, name: '升级' },
    { id: yaoLingStar, name: '升星' },
  ],
  shuoming_603: [
    {
      id: 4201,
      neirong: [
        '[b]升星[/b]',
        '1. 集齐灵晶即可激活妖灵，每星分为五个阶段。',
        '2. 升至更高星级会开启新的天赋位。',
        '3. 同系四只妖灵达到相同星级，可获得[color=#0b6000]星级共鸣[/color]。',
      ].join('\n'),
    },
    {
      id: 4202,
      neirong: [
        '[b]升级[/b]',
        '1. 激活妖灵后可消耗灵莲蓬提升等级。',
        '2. 全部妖灵达到指定等级，可提升[color=#0b6000]等级共鸣[/color]，为全体上阵异兽加成属性。',
      ].join('\n'),
    },
    {
      id: 4203,
      neirong: [
        '[b]天赋[/b]',
        '1. 洗炼会重置所有未上锁的词条，上锁的词条保持不变，但洗炼花费更多。',
        '2. 设置目标后可以自动洗炼，洗出目标词条即停止。',
        '3. 高品质词条越多，[color=#0b6000]天赋共鸣[/color]越强。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
