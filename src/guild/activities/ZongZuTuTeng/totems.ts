import type { Beast } from '@/ui/figures/beasts/rigOf';

interface Totem {
  readonly name: string;
  readonly beast: Beast;
  /** What a star adds, as the table of attributes calls it, and how much. */
  readonly blessing: readonly [attribute: number, name: string, each: number];
  /** What wakes in it, and what that raises each time. */
  readonly awakening: {
    readonly name: string;
    readonly icon: string;
    readonly raises: readonly [attribute: number, name: string];
  };
  /** Another totem, and the level that it has to reach first. */
  readonly needs?: readonly [totem: number, level: number];
  readonly roleLevel?: number;
}

/** The guild's totems, by their numbers from 1 on. */
export const TOTEMS: readonly Totem[] = [
  {
    name: '穷奇',
    beast: 'qiongqi',
    blessing: [401, '增伤', 100],
    awakening: { name: '凶焰', icon: 'flame', raises: [401, '增伤'] },
  },
  {
    name: '应龙',
    beast: 'yinglong',
    blessing: [216, '受疗', 200],
    awakening: { name: '行云', icon: 'raining', raises: [208, '闪避'] },
    needs: [1, 5],
  },
  {
    name: '白泽',
    beast: 'baize',
    blessing: [402, '减伤', 100],
    awakening: { name: '通明', icon: 'all-seeing-eye', raises: [402, '减伤'] },
    needs: [2, 5],
  },
  {
    name: '夔牛',
    beast: 'kuiniu',
    blessing: [209, '格挡', 150],
    awakening: { name: '雷鼓', icon: 'drum', raises: [404, '暴击减伤'] },
    needs: [3, 10],
  },
  {
    name: '饕餮',
    beast: 'taotie',
    blessing: [205, '暴击', 100],
    awakening: { name: '吞天', icon: 'sharp-smile', raises: [403, '暴击增伤'] },
    roleLevel: 80,
  },
];

export const TOP_STAR = 5;
export const TOP_LEVEL = 30;
export const TOP_AWAKENING = 3;
