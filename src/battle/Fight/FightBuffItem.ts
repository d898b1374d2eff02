import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Fight from './Fight.pkg';

/** The icon of a buff with its stacks. */
export class FightBuffItem extends component<typeof Fight.FightBuffItem>('Fight', 'FightBuffItem') {
  /** Without a buff the place stays empty. */
  setData(buffId: number, stacks = 0): void {
    this.visible = buffId !== 0;
    if (!this.visible) return;
    CommonManager.setBuffIcon(this.buffIcon, Config.buff_003[buffId]?.icon ?? '');
    this.numLb.text = stacks;
    this.numLb.visible = stacks > 1;
  }
}
