/*
 * Shows one talent quality as a button and passes a click on it to the controller, which
 * broadcasts the quality.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

/** A quality of talents to choose. */
export class YaoLingBtn1 extends component<typeof YaoLing.YaoLingBtn1, UIButton>(
  'YaoLing',
  'YaoLingBtn1',
  UIButton,
) {
  #quality = 0;

  override onConstruct(): void {
    // The quality is read when the click comes, so a button that setData has reused reports its
    // newest one.
    this.onClick(() => YaoLingCtrl.gInst().onClickItem(this.#quality));
  }

  setData(quality: number): void {
    this.#quality = quality;
    this.title = YaoLingCtrl.gInst().getQualityDesc(quality);
    this.bead.url = CommonManager.getUrl('YaoLing', `qiu_${quality}`) ?? '';
  }

  setSelect(isChosen: boolean): void {
    this.selected = isChosen;
  }
}
