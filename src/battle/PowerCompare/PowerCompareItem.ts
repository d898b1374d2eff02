/*
 * Fills one row of the comparison and divides its bar between both players.
 */
import { component } from '@/layer/layout/component';
import type * as PowerCompare from './PowerCompare.pkg';

export interface SystemPower {
  readonly sysId: number;
  readonly name: string;
  readonly power0: number;
  readonly power1: number;
}

const HALF = { max: 100, value: 50 };

export class PowerCompareItem extends component<typeof PowerCompare.PowerCompareItem>(
  'PowerCompare',
  'PowerCompareItem',
) {
  setData({ name, power0, power1 }: SystemPower): void {
    this.nameLb.text = name;
    this.powerLb0.text = power0;
    this.powerLb1.text = power1;
    const sum = power0 + power1;
    // Powers of 300 and 100 give a maximum of 400 and a value of 300. If both are 0 the maximum
    // would be 0 too, so the bar stands at half instead.
    Object.assign(this.bar, sum ? { max: sum, value: power0 } : HALF);
  }
}
