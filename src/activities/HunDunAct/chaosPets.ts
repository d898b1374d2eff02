import { type Kind, kindOf } from '@/pets/YiShou/kinds';
import type { Beast } from '@/ui/figures/beasts/rigOf';

interface ChaosPet extends Kind {
  /** The item that makes it. */
  readonly core: number;
}

const pet = (beast: Beast, core: number): ChaosPet => ({ ...kindOf(beast), core });

/** The first two have a period of their own; the last two can be recruited in both. */
export const CHAOS_PETS = [
  pet('hundun', 3_200_111),
  pet('taotie', 3_200_112),
  pet('youlang', 3_200_113),
] as const;

const [hundun, taotie, youlang] = CHAOS_PETS;

/** Whom each period is about, and whom else it offers. */
export const POOLS = [
  [hundun, youlang, taotie],
  [taotie, youlang],
] as const;

export const PERIODS = POOLS.map((_, index) => index + 1);
