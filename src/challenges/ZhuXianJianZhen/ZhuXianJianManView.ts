/*
 * Lists what the merchant has, and draws it anew when `zhuxian_buy` is notified. The offers are
 * read from the shared controller at each drawing and not kept here. The one thing remembered
 * between `open` and `close` is whether he came by himself, which decides if closing sends him to
 * his place.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

/** The merchant of the formation and what he has. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_man, LayerType.tipsLayer)
export class ZhuXianJianManView extends component<typeof ZhuXianJianZhen.ZhuXianJianManView>(
  'ZhuXianJianZhen',
  'ZhuXianJianManView',
) {
  static checkOpen(): boolean {
    return ZhuXianJianZhenCtrl.gInst().hasMerchant;
  }

  #hasComeByHimself = false;

  open(hasComeByHimself = false): void {
    this.#hasComeByHimself = hasComeByHimself;
    this.#draw();
  }

  /** Then he goes to his place beside the board. */
  close(): void {
    if (this.#hasComeByHimself) GameWorld.control.notify(MsgType.zhuxian_tween);
    this.#hasComeByHimself = false;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zhuxian_buy, this.#draw, this);
  }

  #draw(): void {
    // Ids without a row vanish through the empty array, while an offer with 0 left stays and is
    // shown as sold.
    const offers = ZhuXianJianZhenCtrl.gInst().shopIds.flatMap(({ id, leftNum: times }) => {
      const cfg = Config.zxxjsr_219[id];
      return cfg ? { cfg, times } : [];
    });
    this.list.show(offers, (card, offer) => card.setData(offer));
  }
}
