/*
 * Adds the draw's columns and rows to the game's tables: prices, packs, the draw item and the
 * rules shown to players. The screens and the zone read the same rows, so ids and numbers must
 * agree across them.
 */
import { item_type } from '@/core/enums/ComConst';
import { ARTEFACTS } from '@/growth/Fabao/artefacts';
import { FLAME } from '@/growth/Fabao/growing';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { Pack } from '@/tables/Pack';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { DRAW_ITEM, SHOWCASE } from './wishedArtefacts';

declare module '@/tables/Tables' {
  interface Tables {
    fblz_251: fblz_251;
    /** Packs beside the draw. */
    fblzlb_251: Pack;
  }

  // Merges with the columns declared elsewhere for artefacts, so the rows below give only a part
  // of each.
  interface fabao_250 {
    /** 1 when the player can wish for it. */
    readonly xinyuan: number;
    readonly skill_name: string;
  }

  /** What one draw and ten of them cost. */
  interface fblz_251 {
    readonly id: number;
    /**
     * The price of one draw; scxh is that of ten.
     */
    readonly dcxh: GoodsList;
    readonly scxh: GoodsList;
  }
}

/**
 * Links the paid pack to its product; both rows must use the same number.
 */
const PAID_PACK = 251_001;
const [DAILY, WEEKLY] = [1, 2];

/**
 * The artefacts' order gives their ids, so moving one changes what a stored wish means. The price
 * row must keep the id 101, which the zone looks up. The rules at the end repeat the zone's
 * constants, 10 points a draw, 1000 for the wish and 50 shards, and must change with them.
 */
export default {
  fabao_250: ARTEFACTS.map(({ skill }, index) => ({ id: index + 1, xinyuan: 1, skill_name: skill.name })),
  fblz_251: [{ id: 101, dcxh: [[1, DRAW_ITEM, 1]], scxh: [[1, DRAW_ITEM, 10]] }],
  fblzlb_251: [
    { id: 1, name: '炉火小礼', czlx: DAILY, xgcs: 1, reward: [[1, DRAW_ITEM, 1]] },
    {
      id: 2,
      name: '铸宝香囊',
      czlx: DAILY,
      xgcs: 5,
      cost: [[JADE, 0, 120]],
      reward: [
        [1, DRAW_ITEM, 1],
        [1, FLAME, 10],
      ],
    },
    {
      id: 3,
      name: '铸宝珍藏',
      czlx: WEEKLY,
      xgcs: 2,
      czsp: PAID_PACK,
      reward: [
        [1, DRAW_ITEM, 10],
        [1, FLAME, 20],
      ],
    },
  ],
  chongzhi_602: [product(PAID_PACK, 68, '铸宝珍藏')],
  daoju_201: [
    {
      id: DRAW_ITEM,
      name: '铸宝灵令',
      icon: DRAW_ITEM,
      quality: 4,
      leixing: item_type.cost,
      miaoshu: '持此令可开铸宝神炉，炼出法宝碎片。',
      tiaozhuan: UIConstEnum.FaBaoChouJiang,
    },
  ],
  xtcs_206: [{ id: 211_105, other: [SHOWCASE] }],
  xitong_204: [{ ID: UIConstEnum.FaBaoChouJiang, name: '铸宝神炉', ios: 1 }],
  xbq_117: [{ id: UIConstEnum.FaBaoChouJiang, name: '法宝' }],
  shuoming_603: [
    {
      id: 3401,
      neirong: [
        '[b]法宝召唤[/b]',
        '1. 每日可免费铸宝一次，其余每次消耗一枚[color=#0b6000]铸宝灵令[/color]。',
        '2. 先选定心愿法宝：每次铸宝心愿值增加10点，满1000点必得其50枚碎片。',
        '3. 心愿法宝可随时更换，心愿值保留。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
