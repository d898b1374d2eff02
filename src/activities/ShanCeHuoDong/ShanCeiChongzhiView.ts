/*
 * Shows what was paid, what comes back and, after the test, how the days logged in raise it.
 * Everything drawn comes from the controller's `rebate`, on opening and again at each
 * `sancefanli_update`. The claim button just sends the request; the claimed note appears once the
 * answer has come in.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { isStillOn } from '../container/isStillOn';
import { Constant } from './constants';
import { PORTRAIT } from './portrait';
import type * as ShanCeHuoDong from './ShanCeHuoDong.pkg';
import { ShanCeHuoDongCtrl } from './ShanCeHuoDongCtrl';

/**
 * Key of the constant whose `other` lists pairs of days and hundredths.
 */
const FACTORS = 213000;

/** What the player paid in the test, and the vouchers that come back for it. */
@OrvaneViewReg(UIConstEnum.ShanCeFanLi_QuDao, LayerType.tipsLayer)
export class ShanCeiChongzhiView extends component<typeof ShanCeHuoDong.ShanCeiChongzhiView>(
  'ShanCeHuoDong',
  'ShanCeiChongzhiView',
) {
  /**
   * Hands over the whole message, which is null until the server has sent one.
   */
  static checkOpen(): boolean {
    return isStillOn(ShanCeHuoDongCtrl.gInst().rebate);
  }

  override onConstruct(): void {
    this.btn_lingqufanli.onClick(() => ShanCeHuoDongCtrl.gInst().CG31801());
  }

  open(): void {
    this.spineComp.setData({ id: PORTRAIT });
    this.#draw();
  }

  close(): void {
    // Counterpart to `setData` in `open`, which sets the portrait anew at each opening.
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.sancefanli_update, this.#draw, this);
    ReddotMgr.registerEvent(on, UIConstEnum.ShanCeFanLi_QuDao, this.btn_lingqufanli.redImg);
  }

  #draw(): void {
    const { rebate } = ShanCeHuoDongCtrl.gInst();
    // Until the first message there is nothing to fill in.
    if (!rebate) return;
    const { stage, recharge, rebateNum, reward, loginDay } = rebate;
    // Any stage but 0 turns to the factors, just as any `reward` but 0 turns to the claimed note.
    this.c1.selectedIndex = Number(stage !== 0);
    this.c2.selectedIndex = Number(reward !== 0);
    this.txt_rmb.text = `${recharge}元`;
    this.txt_fanlinum.text = `${rebateNum}代金券`;
    const voucher = ItemVo.create(CommonUtils.getConstNum(Constant.Voucher), 0);
    // The number is passed as coloured text of its own, which is why the item above is made with
    // an amount of 0.
    this.costLb.setData(voucher, HtmlUtil.color(rebateNum, ColorUtil.GREED1));
    // Without the row the list is shown empty.
    const factors = CommonUtils.getConstCfg(FACTORS)?.other ?? [];
    // With 7 days logged in, the rows for 1, 2, 3, 5 and 7 days are reached, those for 10 and 14
    // still ahead.
    this.list.show(factors, (row, [days = 0, factor = 0]) => row.setData(days, factor, loginDay >= days));
  }
}
