import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';

/** Packs for who studies; those that are sold out stand at the end. */
@OrvaneViewReg(UIConstEnum.shenYanxi_gift, LayerType.tipsLayer)
export class ShenYanxiGiftView extends component<typeof ShenTong.ShenYanxiGiftView>(
  'ShenTong',
  'ShenYanxiGiftView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.shen_yanxi_gift_update, this.#draw, this);
  }

  #draw(): void {
    const packs = Object.values(Config.styxlb_266).map((cfg) => {
      return { cfg, buyNum: ShenTongCtrl.gInst().boughtOf(cfg.id) };
    });
    packs.sort((a, b) => Number(a.buyNum >= a.cfg.xgcs) - Number(b.buyNum >= b.cfg.xgcs));
    this.list.show(packs, (row, { cfg, buyNum }) => row.setData(cfg, buyNum));
  }
}
