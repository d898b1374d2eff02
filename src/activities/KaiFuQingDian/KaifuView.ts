/*
 * Shows a button for each celebration event that is running, and opens the event's screen on a
 * tap. Every redraw starts with all buttons hidden and then goes through the open activities,
 * whose period and range of opening days decide what becomes visible. While the large icon of the
 * city shows the spirit, that one button replaces all others. Registering events also ties red
 * dots to the buttons, and a new opening day closes two of the screens before the hub is redrawn.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import { UIPackages } from '@/layer/layout/UIPackages';
import { isSpiritDay } from '@/shop/XianDingYuanShen/isSpiritDay';
import { SPIRIT_ACTIVITY } from '@/shop/XianDingYuanShen/spiritActivity';
import { XianDingYuanShenCtrl } from '@/shop/XianDingYuanShen/XianDingYuanShenCtrl';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

const { kaifu_qingdian, seven_day, xinfu_tehui, shengji_youli, jubao_haoli } = UIConstEnum;
const { limit_exchange, XianDingYuanShen } = UIConstEnum;

/** Leads to each event that celebrates the new server. */
@OrvaneViewReg(kaifu_qingdian)
export class KaifuView extends component<typeof KaiFuQingDian.KaifuView>('KaiFuQingDian', 'KaifuView') {
  /** By system; the exchange has one for each period. */
  #buttons!: ReadonlyMap<number, NoticeButton>;
  /**
   * Kept from registration on, so that the same pairs are released later even if a period has
   * changed in between.
   */
  #dots: readonly (readonly [ReddotKey, NoticeButton])[] = [];

  override onConstruct(): void {
    const { tehuiBtn, shengjiBtn, jubaoBtn, limitExchangeBtn, limitExchangeBtn2, ysxdBtn } = this.ways;
    CommonManager.setBg(this.bg, 'kaifuBg');
    this.festival.setUIEff('festival');
    this.#buttons = new Map<number, NoticeButton>([
      [seven_day, this.sevenBtn],
      [xinfu_tehui, tehuiBtn],
      [shengji_youli, shengjiBtn],
      [jubao_haoli, jubaoBtn],
      [limit_exchange, limitExchangeBtn],
      [XianDingYuanShen, ysxdBtn],
    ]);
    for (const [sysId, button] of this.#buttons) button.onClick(() => ViewMgr.open(sysId, { sysId, qs: 1 }));
    // The map holds one button for each system, so the exchange's second button gets its own
    // handler, which asks for period 2.
    limitExchangeBtn2.onClick(() => ViewMgr.open(limit_exchange, { sysId: limit_exchange, qs: 2 }));
  }

  open(): void {
    this.updateView();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.activity_update, this.updateView, this);
    GameWorld.control.register(on, MsgType.open_day_change, this.#beginDay, this);
    if (on) this.#dots = this.#findDots();
    for (const [key, { redImg }] of this.#dots) ReddotMgr.registerEvent(on, key, redImg);
  }

  updateView(): void {
    const { ysxdBtn } = this.ways;
    // What follows mostly turns buttons on, so an event that has ended would keep its button
    // without this.
    for (const button of [this.sevenBtn, ...this.ways.children]) button.visible = false;
    if (XianDingYuanShenCtrl.gInst().isXinading) ysxdBtn.visible = true;
    else for (const event of CustomActCtrl.gInst().actOpenMap.values()) this.#showWay(event);
  }

  #showWay({ cfgId, sysId, qishu }: CustomActVo): void {
    // Only the first range of opening days counts, with both ends included: for 1 to 7, day 7 is
    // within and day 8 is not. Events without a range or a button are skipped.
    const [range] = Config.huodong_209[cfgId]?.opday ?? [];
    const button = this.#buttons.get(sysId);
    if (!range || !button) return;
    const [first, last] = range;
    const isWithin = (day: number) => first <= day && day <= last;
    const { openDays, open08Days } = GlobalCtrl.gInst();
    const { limitExchangeBtn, limitExchangeBtn2 } = this.ways;
    // The exchange goes by its period and not by the opening day; being among the open activities
    // is enough.
    if (sysId === limit_exchange) (qishu === 1 ? limitExchangeBtn : limitExchangeBtn2).visible = true;
    else if (isWithin(openDays)) button.visible = true;
    // Has to come after the check of the range, since it takes back what that may have shown.
    if (sysId === XianDingYuanShen && isSpiritDay()) button.visible = false;
    if (sysId !== seven_day) return;
    // The targets are shown if either count of days lies within the range, so they can stay when
    // the first count has already left it.
    if (isWithin(open08Days)) button.visible = true;
    this.sevenBtn.bg1.url = UIPackages.gInst().addressOf('KaiFuQingDian', `1_${qishu}`) ?? '';
  }

  #beginDay(): void {
    // Both screens are closed at each change of day, even if their event goes on, and this happens
    // while the hub has its events registered.
    for (const id of [seven_day, limit_exchange]) ViewMgr.gInst().closeOpenedAs(id);
    this.updateView();
  }

  #findDots(): (readonly [ReddotKey, NoticeButton])[] {
    const { tehuiBtn, shengjiBtn, jubaoBtn, ysxdBtn, limitExchangeBtn, limitExchangeBtn2 } = this.ways;
    // An event that is not found counts as period 1, so its button still gets a valid key.
    const periodOf = (id: number) => CustomActCtrl.gInst().getActVoByUid(id)?.qishu ?? 1;
    const exchanges = KaiFuQingDianCtrl.gInst().limitExchangeCfgIdArr.map(periodOf);
    return [
      [seven_day, this.sevenBtn],
      [`${xinfu_tehui}_1`, tehuiBtn],
      [`${shengji_youli}_1`, shengjiBtn],
      [`${jubao_haoli}_1`, jubaoBtn],
      [`${XianDingYuanShen}_${periodOf(SPIRIT_ACTIVITY)}`, ysxdBtn],
      ...exchanges.map(
        (qs) => [`${limit_exchange}_${qs}`, qs === 1 ? limitExchangeBtn : limitExchangeBtn2] as const,
      ),
    ];
  }
}
