/*
 * Shows a ball beside its multiplier. times is measured in ONCE: a value equal to it reads X1倍,
 * one half as large again X1.5倍.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as NiuDan from './NiuDan.pkg';
import { ONCE } from './NiuDanVo';

/** How often the price comes back with a ball. */
export class ComNiuDanItem1 extends component<typeof NiuDan.ComNiuDanItem1>('NiuDan', 'ComNiuDanItem1') {
  setData(ball: number, times: number): void {
    CommonManager.setNiuDan(this.img_qiu, `smallqiu_${ball}`);
    this.txt_beishu.text = `X${times / ONCE}倍`;
  }
}
