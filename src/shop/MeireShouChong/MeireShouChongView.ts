/*
 * Shows a popup with a tab for each amount of the day, the rewards for the chosen one and the
 * button that fits its state. It is drawn anew from the shared data on opening, on a change of tab
 * and on each update, so the chosen tab is all it keeps for itself. A claim leaves the picture
 * alone until the server's answer brings an update.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as MeireShouChong from './MeireShouChong.pkg';
import { MeireShouChongCtrl } from './MeireShouChongCtrl';
import { MeireShouChongVo } from './MeireShouChongVo';

const { MeiRe_ShouChong, recharge_main } = UIConstEnum;

/** Rewards for what is paid today, up to three amounts. */
@OrvaneViewReg(MeiRe_ShouChong, LayerType.tipsLayer)
export class MeireShouChongView extends component<typeof MeireShouChong.MeireShouChongView>(
  'MeireShouChong',
  'MeireShouChongView',
) {
  override onConstruct(): void {
    this.c1.on(UIEvent.STATE_CHANGED, this.#draw, this);
    this.btn_qianwang.onClick(goToRecharge);
    this.btn_lingqu.onClick(this.#claim, this);
    this.btn_close.onClick(() => ViewMgr.close(MeiRe_ShouChong));
  }

  open(): void {
    CommonManager.setActivityBgUrl(this.bg, 'MeireshouchongBg');
    // The tab goes back to the first without the change event, so the popup is drawn by the call
    // below.
    this.c1.setSilently(0);
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.meireShouchong_update, this.#draw, this);
  }

  #draw(): void {
    const offer = MeireShouChongVo.gInst();
    const rows = offer.getcfgRawardArr();
    fillParts([this.btn_touch0, this.btn_touch1, this.btn_touch2], rows, (tab, row) => {
      tab.title = `${row.lced}元`;
      // Each tab has its own dot, so a reward that is ready can be seen from another tab.
      tab.redImg.visible = offer.getLingquState(row.id) === ClaimState.Ready;
    });
    const row = rows[this.c1.selectedIndex];
    // No row stands behind the tab when no offer covers the day; the parts below then stay as they
    // were.
    if (!row) return;
    // The sum counts as 0 until the first message, so the text for the lowest offer begins as 0/6.
    const amount = HtmlUtil.font(offer.meireShouchongInfo?.rechargeNum ?? 0, ColorUtil.GREED);
    this.txt_desc.text = `累计充值:${amount}/${row.lced}`;
    this.list_reward.show(CommonUtils.makeItemListArr(row.reward), (cell, item) => cell.setData(item));
    // The number of the state is used as the page index: open, ready or claimed.
    this.c2.selectedIndex = offer.getLingquState(row.id);
    this.btn_lingqu.checkNotice = true;
  }

  #claim(): void {
    // The row is looked up again at the click, so the id sent belongs to the offers of the current
    // open day.
    const row = MeireShouChongVo.gInst().getcfgRawardArr()[this.c1.selectedIndex];
    if (row) MeireShouChongCtrl.gInst().CG22401(row.id);
  }
}

function goToRecharge(): void {
  ViewMgr.close(MeiRe_ShouChong);
  ViewMgr.open(recharge_main);
}
