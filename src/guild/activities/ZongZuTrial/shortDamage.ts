/*
 * Turns a damage number into text with the shared number formatter.
 */
import { StringUtil } from '@/core/utils/StringUtil';

export function shortDamage(damage: number): string {
  return StringUtil.convertNumber(damage, 1);
}
