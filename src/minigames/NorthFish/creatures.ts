import type { Beast } from '@/ui/figures/beasts/rigOf';

interface Creature {
  /** Its portrait, its model and its pictures have this name. */
  readonly figure: string;
  readonly beast: Beast;
  readonly name: string;
}

/** What grows in the northern sea, stage by stage. */
export const CREATURES: readonly Creature[] = [
  { figure: 'kun_1', beast: 'kun-coral', name: '灵鲲' },
  { figure: 'kun_2', beast: 'kun', name: '玄鲲' },
  { figure: 'kun_3', beast: 'kun-violet', name: '星鲲' },
  { figure: 'kun_4', beast: 'dapeng', name: '大鹏' },
];
