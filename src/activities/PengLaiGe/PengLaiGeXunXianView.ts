/*
 * Shows the gate where the player searches for immortals, the one who was found, and the searches
 * that are left. Clicks send requests through PengLaiGeCtrl, and the answers come back as
 * penglaigeXunXian_update, which redraws from PengLaiGeVo. The flag istouchXunXianBtn in the store
 * marks a search under way: while it is set, an answer with an immortal first parts the gate, and
 * the flag is cleared when that ends. A countdown in the view restores searches between messages.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ShopBuyDlg } from '@/ui/widgets/dialogs/ShopBuyDlg';
import { gradeAt } from '@/ui/widgets/pets/petMarks';
import { Constant } from './constants';
import { Meeting } from './ImmortalSearch';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { PengLaiGeVo } from './PengLaiGeVo';

const LIT = '#7fff5d';
/**
 * Sent with CG_31863: SEARCH uses up a search of the player's own, VISIT lets in somebody who has
 * come by.
 */
const [SEARCH, VISIT] = [0, 1];
const [DARE, LEAVE] = [1, 2];
/**
 * The event type whose first button shows a price, provided that the meeting has a cost.
 */
const PRICED = 3;

const store = () => PengLaiGeVo.gInst();
const asker = () => PengLaiGeCtrl.gInst();

/** The player seeks immortals, who have gifts and proposals. */
@panel(UIConstEnum.PengLaiGe_XunXian)
export class PengLaiGeXunXianView extends component<typeof PengLaiGe.PengLaiGeXunXianView>(
  'PengLaiGe',
  'PengLaiGeXunXianView',
) {
  readonly #restoring = new Countdown(
    (seconds) => {
      this.txt_countdown.text = `${HtmlUtil.font(DateUtil.formatUsedTime2(seconds), LIT)}后恢复一次寻仙`;
    },
    () => this.#restore(),
  );

  override onConstruct(): void {
    CommonManager.setBg(this.baseBg, String(UIConstEnum.PengLaiGe_XunXian));
    this.btn_xunxian.onClick(seek);
    this.com_zhenxian.onClick(letIn);
    this.addBtn.onClick(() => {
      if (store().getZhenXianBuyCount()) askHowMany();
      else ViewMgr.gInst().showTips('购买次数不足');
    });
    this.btn_boyibo.onClick(() => asker().CG_31865(DARE));
    this.btn_jianhaojiushou.onClick(() => asker().CG_31865(LEAVE));
    this.btn_jixuxunxian.onClick(() => asker().CG_31863(SEARCH));
    this.btn_fanhui.onClick(this.#return, this);
    this.btn_zhanlin.onClick(() => ViewMgr.open(UIConstEnum.PengLaiGe_ZhanLing));
  }

  open(): void {
    // Clears what a search may have left behind, so the screen opens with its groups visible and
    // the gate at rest.
    this.#endSearch();
    asker().CG_31889();
    this.#draw();
  }

  /** Whoever was found stays, and is still to be seen: the server would send him away if it were asked. */
  refresh(): void {
    this.#draw();
  }

  close(): void {
    // Closing in the middle of a search must not leave the flag set, or the next update would be
    // taken for its answer.
    this.#endSearch();
    this.#restoring.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.penglaigeXunXian_update, this.#update, this);
    ReddotMgr.registerEvent(on, ReddotEnum.penglaige_ZhanLing_red, this.btn_zhanlin.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.penglaige_xuanxianCount_red, this.btn_xunxian.redImg);
  }

  /** Every search finds somebody: what comes without is no answer to it, which is still on its way. */
  #update(): void {
    // An update that no search is waiting for ends any gate movement and shows the present state
    // at once.
    if (!store().istouchXunXianBtn) this.#endSearch();
    else if (store().getXunXianId() && !this.gate.isParting) {
      // The old scene is hidden while the gate parts and comes back in #endSearch. Further updates
      // during the parting skip this branch, so the movement doesn't start over.
      this.grop_1.visible = this.grop_model.visible = false;
      this.gate.part(() => this.#endSearch());
    }
    this.#draw();
  }

  /** Who was found stands before the gate. */
  #endSearch(): void {
    store().istouchXunXianBtn = false;
    this.gate.clear();
    this.grop_1.visible = this.grop_model.visible = true;
  }

  /** Nobody is left there, whatever the server says of the rest. */
  #return(): void {
    // Cleared before drawing, so the gate shows closed at once without waiting for the answer to
    // CG_31889.
    store().clearXuanXianIdAndEventId();
    this.#endSearch();
    asker().CG_31889();
    this.#draw();
  }

  #draw(): void {
    const state = store().getXuanXianState();
    // The state is used as a page index, so the values of Meeting and the pages of c1 have to keep
    // the same order.
    this.c1.selectedIndex = state;
    this.gate.show(state === Meeting.None ? 'closed' : 'open');
    if (state !== Meeting.None) this.#drawImmortal();
    this.#drawSearches();
  }

  #drawImmortal(): void {
    const meeting = Config.plxx_263[store().getXunXianId()];
    const [gift] = CommonUtils.makeItemListArr(meeting?.reward ?? []);
    // Without a row or a gift the previous picture and texts stay as they are.
    if (!meeting || !gift) return;
    const [price] = CommonUtils.makeItemListArr(meeting.cost);
    const event = Config.plxxsj_263[store().getXunXianEventId()];
    this.spineComp.setData({ id: meeting.ys, scaleX: 0.7, scaleY: 0.7 });
    this.img_pj.url = gradeAt(meeting.pj);
    this.com_reward.setData(gift);
    const name = HtmlUtil.font(gift.cfg?.name ?? '', ColorUtil.ofQuality(gift.quality));
    // Replaces the first {0} only, so a text can name its gift once.
    this.txt_desc.text = meeting.wenben.replace('{0}', name);
    this.btn_boyibo.title = event?.wb1 ?? '';
    this.btn_jianhaojiushou.title = event?.wb2 ?? '';
    // Both the event type and a real cost are needed; a priced event without a cost shows as free.
    this.c2.selectedPage = event?.type === PRICED && price ? 'priced' : 'free';
    if (price) this.cost_1.setData(price);
  }

  #drawSearches(): void {
    // Comes before the reads below, so that searches due by now are already in the count and in
    // the time of the next one.
    store().restoreSearches();
    const left = store().getShengYuXunXianCount();
    const next = store().gehuifuTime();
    this.#drawCounts();
    // Stopped first, as a redraw may find nothing more to wait for, and a countdown still running
    // would write over the cleared text.
    this.#restoring.stop();
    if (left < CommonUtils.getConstNum(Constant.MostRestored) && next > ServerTime.gInst().serverTime)
      this.#restoring.startUntil(next);
    else this.txt_countdown.text = '';
  }

  #drawCounts(): void {
    // The total shown is MostSearches, whereas restoring stops at MostRestored; the two constants
    // are not interchangeable.
    const counts = `${store().getShengYuXunXianCount()}/${CommonUtils.getConstNum(Constant.MostSearches)}`;
    this.txt_reminCount.title = this.txt_xunxiancount.title = `剩余次数：${HtmlUtil.font(counts, LIT)}`;
    this.com_zhenxian.setCount(store().getZhenXianLaifangCount());
  }

  /** The client counts it by itself, and waits for the next one. */
  #restore(): void {
    store().restoreSearches();
    this.#drawCounts();
    // One countdown covers one search. If the limit is not reached yet, the next is started from
    // here, so the chain goes on without a message from the server.
    if (store().getShengYuXunXianCount() < CommonUtils.getConstNum(Constant.MostRestored))
      this.#restoring.startUntil(store().gehuifuTime());
    else this.txt_countdown.text = '已恢复上限';
  }
}

function seek(): void {
  // Searches in hand go first, then the offer to buy more, and the tip comes when neither is left.
  if (store().getShengYuXunXianCount()) asker().CG_31863(SEARCH);
  else if (store().getZhenXianBuyCount()) askHowMany();
  else ViewMgr.gInst().showTips('没有寻仙次数');
}

function letIn(): void {
  // A visitor would take the place of the immortal still at the gate, so that meeting has to be
  // finished first.
  if (store().getXuanXianState() === Meeting.None) asker().CG_31863(VISIT);
  else ViewMgr.gInst().showTips('请先完成当前事件');
}

function askHowMany(): void {
  const [price] = CommonUtils.getConstItems(Constant.SearchPrice);
  // The most that can still be bought limits the dialog and is named in its text, so both show the
  // same number.
  const itemMaxCount = store().getZhenXianBuyCount();
  if (!price) return;
  ShopBuyDlg.show({
    vo: price,
    itemMaxCount,
    moneyId: Number(price.id),
    labelCount: price.count,
    text: '',
    title: '购买次数',
    content: `可消耗[color=#0b6000]${price.count}[/color]仙玉购买1次寻仙次数,最多可购买${itemMaxCount}次`,
    onOK: Handler.create(null, (count: number) => asker().CG_31891(count)),
  });
}
