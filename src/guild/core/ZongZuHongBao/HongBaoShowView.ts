/*
 * Shows what a packet holds and hands it out, from either of two sources: the packets kept by the
 * guild or an item of the bag. The source is fixed when the view opens and decides which message
 * is sent and which event counts as the answer. Guild packets go from send to next and back until
 * none is left. Bag packets keep the send button and are handed out one a tap until the item runs
 * out.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ZongZuHongBao from './ZongZuHongBao.pkg';
import { ZongZuHongBaoCtrl } from './ZongZuHongBaoCtrl';

const PACKET_ITEM = 3_700_001;

interface Opening {
  /** The kind of packet. */
  readonly configId: number;
  /** An item of the bag is handed out, and not a packet that the guild keeps. */
  readonly isBag: boolean;
}

/** Hands out a packet, and then the next one. */
@OrvaneViewReg(UIConstEnum.zongzu_hongbao_show, LayerType.tipsLayer)
export class HongBaoShowView extends component<typeof ZongZuHongBao.HongBaoShowView>(
  'ZongZuHongBao',
  'HongBaoShowView',
) {
  #configId = 0;
  #isBag = false;

  override onConstruct(): void {
    this.sendBtn.on(UIEvent.CLICK, this.#send, this);
    this.nextBtn.on(UIEvent.CLICK, this.#goOn, this);
  }

  open({ configId, isBag }: Opening): void {
    this.#isBag = isBag;
    this.#show(configId, '领取人数');
  }

  /** The packet may be out although nobody has heard so. */
  refresh(): void {
    if (this.#isBag) this.#countItems();
    else if (!ZongZuHongBaoCtrl.gInst().getCurPackData().includes(this.#configId)) this.#sent();
  }

  /**
   * Both events are heard whatever the source, so each handler starts by leaving if the event is
   * not for its source.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_hongbao_send, this.#sent, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#countItems, this);
  }

  /**
   * A kind that the table lacks gives an empty title and 0/0 instead of an error. Each call ends
   * at the send step, which brings the button back after a next.
   */
  #show(configId: number, label: string): void {
    this.#configId = configId;
    const { tips = '', num = 0, reward = [] } = Config.zzhb_217[configId] ?? {};
    this.titleLb.text = tips;
    this.countLb.text = `${label}:${num}/${num}`;
    this.grid.setData(CommonUtils.makeItemListArr(reward)[0]);
    this.#offer('send');
  }

  /**
   * Both buttons stand in the same place, so exactly one may be visible.
   */
  #offer(step: 'send' | 'next'): void {
    this.sendBtn.visible = step === 'send';
    this.nextBtn.visible = step === 'next';
  }

  #send(): void {
    // Without the item a tip appears and nothing is sent.
    if (this.#isBag && !CommonUtils.getItemCount(PACKET_ITEM)) ViewMgr.gInst().showTips('数量不足');
    else this.#handOut();
  }

  #handOut(): void {
    if (this.#isBag) BagCtrl.gInst().CG203(PACKET_ITEM, 1);
    else ZongZuHongBaoCtrl.gInst().CS_30133(this.#configId);
  }

  /** A packet that the guild keeps is out. */
  #sent(): void {
    if (this.#isBag) return;
    if (ZongZuHongBaoCtrl.gInst().getCurPackData().length) this.#offer('next');
    else ViewMgr.close(UIConstEnum.zongzu_hongbao_show);
  }

  /**
   * With two items the first send leaves one and the view stays; the second leaves none and closes
   * it.
   */
  #countItems(): void {
    if (!this.#isBag) return;
    if (!CommonUtils.getItemCount(PACKET_ITEM)) ViewMgr.close(UIConstEnum.zongzu_hongbao_show);
  }

  #goOn(): void {
    // Takes the first kind that is still owned, whatever was shown before.
    const [next] = ZongZuHongBaoCtrl.gInst().getCurPackData();
    if (next !== undefined) this.#show(next, '剩余数量');
  }
}
