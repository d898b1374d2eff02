import type { Beast } from '@/ui/figures/beasts/rigOf';

interface World {
  readonly name: string;
  /** Its battlefield, and the beast that stands for it. */
  readonly field: string;
  readonly beast: Beast;
}

/** The three tiers of the ladder, the lowest first. */
export const WORLDS: readonly [World, World, World] = [
  { name: '幽界', field: 'demon', beast: 'taowu' },
  { name: '人界', field: 'bamboo', beast: 'qilin' },
  { name: '天界', field: 'palace', beast: 'fenghuang' },
];
