import { item_type, TeQuanType } from '@/core/enums/ComConst';
import { type GoodsList, JADE, STONES, VIP_EXPERIENCE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    zzvip_224: zzvip_224;
    zzvtq_224: zzvtq_224;
    zzvexp_224: zzvexp_224;
  }

  /** VIP levels, without gaps from 0 on. */
  interface zzvip_224 {
    readonly zzlv: number;
    /** The experience that fills the level; 0 at the top. */
    readonly sjexp: number;
    /** The gift of the level, and its price unless it is free. */
    readonly reward: GoodsList;
    readonly cost: GoodsList;
    /** The item whose picture the level's tab shows, and the tab's words. */
    readonly bqtb: number;
    readonly bqwz: string;
  }

  /** Privileges of VIP levels. */
  interface zzvtq_224 {
    readonly id: number;
    readonly zzdj: number;
    readonly tqlx: number;
    /** A privilege without a description is not listed. */
    readonly tqms: string;
    /** 1 for what is new at this level. */
    readonly sfx: number;
    /** The privilege's value. */
    readonly jtsz: number;
  }

  /** How much experience the daily box gives, from which day on. */
  interface zzvexp_224 {
    readonly id: number;
    readonly ts: number;
    readonly jyz: number;
  }
}

/** What fills each level, from 0 on. */
const EXPERIENCE = [60, 300, 500, 1_000, 2_000, 3_000, 5_000, 10_000, 20_000, 50_000, 0];
const FIRST_PRICED_GIFT = 3;
const GUARDIAN = 404090;

/** In turn the finest thing of each gift. */
const TREASURES = [
  [1001, '蟠桃'],
  [1003, '百花蜜'],
  [1004, '观天镜'],
  [1002, '玄凰碎片'],
] as const;

interface Privilege {
  readonly type: TeQuanType;
  /** The first level that has it. */
  readonly from: number;
  readonly value: (level: number) => number;
  readonly text: (value: number) => string;
}

const PRIVILEGES: readonly Privilege[] = [
  {
    type: TeQuanType.yishou_bag,
    from: 0,
    value: (level) => 100 + 20 * level,
    text: (value) => `异兽背包容量达到${value}格`,
  },
  {
    type: TeQuanType.jbp,
    from: 1,
    value: (level) => 10 * level,
    text: (value) => `聚宝盆产出提高${value}%`,
  },
  {
    type: TeQuanType.youli,
    from: 2,
    value: (level) => 3 * level,
    text: (value) => `游历值上限提高${value}点`,
  },
  {
    type: TeQuanType.tiandibang,
    from: 3,
    value: (level) => level - 1,
    text: (value) => `万妖斗法挑战可多购买${value}次`,
  },
  { type: TeQuanType.autoOrder, from: 4, value: () => 1, text: () => '解锁自动游历' },
  { type: TeQuanType.shop_auto, from: 10, value: () => 1, text: () => '解锁商店自动购买' },
];

const levels = EXPERIENCE.map((experience, level) => {
  const [treasure, name] = TREASURES[level % TREASURES.length] ?? TREASURES[0];
  return { level, experience, treasure, name };
});

export default {
  zzvip_224: levels.map(({ level, experience, treasure, name }) => ({
    zzlv: level,
    sjexp: experience,
    reward: [
      [JADE, 0, 100 * (level + 1)],
      [STONES, 0, 20_000 * (level + 1)],
      [1, treasure, 5 * (level + 1)],
    ] as const,
    cost: level < FIRST_PRICED_GIFT ? [] : [[JADE, 0, 400 * level] as const],
    bqtb: treasure,
    bqwz: name,
  })),
  zzvtq_224: levels.flatMap(({ level }) =>
    PRIVILEGES.filter(({ from }) => from <= level).map(({ type, from, value, text }) => ({
      id: level * 100 + type,
      zzdj: level,
      tqlx: type,
      tqms: text(value(level)),
      sfx: Number(from === level),
      jtsz: value(level),
    })),
  ),
  zzvexp_224: [
    { id: 1, ts: 1, jyz: 10 },
    { id: 2, ts: 8, jyz: 20 },
    { id: 3, ts: 15, jyz: 30 },
    { id: 4, ts: 30, jyz: 50 },
  ],
  daoju_201: [
    {
      id: VIP_EXPERIENCE,
      name: '至尊经验',
      icon: VIP_EXPERIENCE,
      quality: 4,
      leixing: item_type.huobi,
      miaoshu: '积攒得多了，至尊等级便会提升。',
    },
  ],
  xitong_204: [
    { ID: UIConstEnum.vip, name: '至尊', icon: 'vip', paixu: 2, ios: 1 },
    { ID: UIConstEnum.recharge_main, main_icon: [UIConstEnum.vip] },
  ],
  h_124: [{ id: UIConstEnum.vip, lhid: GUARDIAN }],
} satisfies TableRows;
