import type { Beast } from '@/ui/figures/beasts/rigOf';

/** Each trial has its own, in this order. Each strikes so hard that none is an easier one. */
export const BEASTS = [
  { beast: 'taotie', name: '饕餮', tips: '贪食无厌，一身厚皮如山，久战愈勇', might: 2 },
  { beast: 'qiongqi', name: '穷奇', tips: '闻斗而来，专噬忠信，攻势暴烈', might: 0.6 },
  { beast: 'taowu', name: '梼杌', tips: '桀骜难驯，至死不退，越伤越狂', might: 0.6 },
] as const satisfies readonly { beast: Beast; name: string; tips: string; might: number }[];
