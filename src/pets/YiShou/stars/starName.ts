/*
 * Names a star by its table row, or by its number and 星 where the row or its name is absent.
 */
import { Config } from '@/tables/Config';

export function starName(star: number): string {
  return Config.ysstar_209[star]?.name || `${star}星`;
}
