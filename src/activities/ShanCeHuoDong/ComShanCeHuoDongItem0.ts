import { component } from '@/layer/layout/component';
import type * as ShanCeHuoDong from './ShanCeHuoDong.pkg';

/** How many times the vouchers come back after so many days. */
export class ComShanCeHuoDongItem0 extends component<typeof ShanCeHuoDong.ComShanCeHuoDongItem0>(
  'ShanCeHuoDong',
  'ComShanCeHuoDongItem0',
) {
  /** The factor is in hundredths. */
  setData(days: number, factor: number, isReached: boolean): void {
    this.txt_day.text = `登录${days}天`;
    this.txt_beishu.text = factor % 100 ? factor / 100 : (factor / 100).toFixed(1);
    this.c1.selectedIndex = Number(isReached);
  }
}
