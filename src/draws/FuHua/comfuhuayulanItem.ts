/*
 * Heads a camp with its name and hands each of the given kinds to a cell of the list, leaving the
 * choice and order to the caller.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FuHua from './FuHua.pkg';

/** A camp with its best pets. */
@registered
export class comfuhuayulanItem extends component<typeof FuHua.comfuhuayulanItem>(
  'FuHua',
  'comfuhuayulanItem',
) {
  setData(camp: number, kinds: readonly number[]): void {
    this.txt_desc.text = `${CommonUtils.getZhenyinName(camp)}阵营S+异兽`;
    this.list_hero.show(kinds, (cell, kind) => cell.setData(kind));
  }
}
