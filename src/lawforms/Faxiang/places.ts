import { Config, type Row } from '@/tables/Config';
import type { FaxiangEntry } from './FaxiangEntry';

/** Where pets can assist a law form, in their order. */
export function placesOf(id: number): Row<'fxzz_618'>[] {
  return Object.values(Config.fxzz_618).filter(({ fx }) => fx === id);
}

export function isPlaceOpen({ star, jie }: FaxiangEntry, { open1, open2 }: Row<'fxzz_618'>): boolean {
  return star >= open1 && jie >= open2;
}
