import type { Beast } from '@/ui/figures/beasts/rigOf';
import { kindCalled } from './kinds';

/** So late that the pictorial does not list it. */
export const NEVER = 1_000_000;

/** The row of a pet that nobody can have: it only stands on a page. */
export function portraitOnly(id: number, beast: Beast) {
  return { ID: id, lihui: kindCalled(beast), day: NEVER };
}
