/*
 * Shows two models of one skin side by side and starts a battle from a button. `open` looks up the
 * skin's row, keeps its battle in `#battle` and fills both spines, and `close` takes the models
 * off again. The click reads `#battle` at that moment, so it sends the battle of the skin opened
 * last.
 */
import { shi_wan } from '@/core/enums/ComConst';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as YiShouSkin from './YiShouSkin.pkg';

/** The first and the last look of a skin, a pet's or the player's own, and a battle that shows it. */
@OrvaneViewReg(UIConstEnum.yishou_skin_fashion, LayerType.tipsLayer)
export class YiShouSkinFashionView extends component<typeof YiShouSkin.YiShouSkinFashionView>(
  'YiShouSkin',
  'YiShouSkinFashionView',
) {
  #battle = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yishouSkinBg2');
    this.videoBtn.on(UIEvent.CLICK, () => GlobalCtrl.gInst().CS_707(shi_wan, this.#battle));
  }

  open(skinId: number): void {
    // An id that stands in both tables is read from `zjpf_267`; `yspf_209` is asked when the first
    // lookup finds nothing.
    const { model1, model3, lx } = Config.zjpf_267[skinId] ?? rowIn(Config.yspf_209, skinId);
    this.#battle = lx;
    this.spineleft.setModel({ id: model1 });
    this.spineRight.setModel({ id: model3 });
  }

  close(): void {
    this.spineleft.removeModel();
    this.spineRight.removeModel();
  }
}
