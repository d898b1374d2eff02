import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as NorthFish from '../NorthFish.pkg';

/** A layer of the exchange; one that is still closed is grey. */
export class ComNorthFishtem4 extends component<typeof NorthFish.ComNorthFishtem4, UIButton>(
  'NorthFish',
  'ComNorthFishtem4',
  UIButton,
) {
  setData(period: number, layer: number, name: string, isOpen: boolean): void {
    CommonManager.setNorthFish(this.img_icon, `duihuan_${period}_${layer}`);
    this.title = name;
    this.greyed = !isOpen;
  }
}
