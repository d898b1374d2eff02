import type { Beast } from '@/ui/figures/beasts/rigOf';

/** Who waits on the maps, by numbers of their own among the pets. */
export const MONSTERS: Readonly<Record<number, Beast>> = {
  601001: 'mogu',
  601002: 'shiren',
  601003: 'bianfu',
  601004: 'hama',
  601005: 'shuyao',
  601006: 'huoling',
  601007: 'zhiren',
  601008: 'xiabing',
};
