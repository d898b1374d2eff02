/*
 * Shows the draw page: prizes, the wish with its progress, prices, the way to the next red spirit
 * and a timed offer. It keeps no draw state of its own but reads the store whenever an event
 * arrives. Changes in the bag, in attributes or after a draw renew the amounts alone, while fresh
 * info from the server redraws the whole page. Taps on the two draw buttons go through summon to
 * the controller.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { fuhuaVo } from '@/draws/FuHua/fuhuaVo';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { DrawCount, requestDraw } from '../wishes/requestDraw';
import { showPrices } from '../wishes/showPrices';
import type * as YuanShengChoujiang from './YuanShengChoujiang.pkg';
import { YuanShengChoujiangCtrl } from './YuanShengChoujiangCtrl';
import { YuanShengChoujiangVo } from './YuanShengChoujiangVo';

/**
 * Merges the class into the interface Classes for the type checker; it has no effect at run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    YuanShengChoujiangView: typeof YuanShengChoujiangView;
  }
}

/**
 * The id of the rule text in the table shuoming_603.
 */
const RULES = 2301;
const SPIRITS_RISE = 227;
/** Among so many draws one brings a red spirit. */
const UNTIL_RED = 30;

/** The page of the summon hall on which spirits are drawn, until the wished one comes. */
@registered
export class YuanShengChoujiangView extends component<typeof YuanShengChoujiang.YuanShengChoujiangView>(
  'YuanShengChoujiang',
  'YuanShengChoujiangView',
) {
  /**
   * The group shows while time is left and hides itself when the count reaches 0.
   */
  readonly #untilOfferEnds = new Countdown((seconds) => {
    this.ysGroup.visible = seconds > 0;
    this.ysTimeLb.text = DateUtil.formatUsedTime2(seconds);
  });

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yuanshenchoujiangBg');
    this.com_guang.setUIEff(SPIRITS_RISE);
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_libao.onClick(() => ViewMgr.open(UIConstEnum.YuanShengChoujiangLibao));
    this.btn_shop.onClick(() => ViewMgr.open(UIConstEnum.shop, UIConstEnum.shop_yuanshen));
    this.btn_tujian.onClick(() => ViewMgr.open(UIConstEnum.yuanshen));
    this.ysBt.onClick(() => ViewMgr.open(UIConstEnum.XianDingYuanShen));
    this.btn_fuhua1.onClick(() => summon(DrawCount.One));
    this.btn_fuhua10.onClick(() => summon(DrawCount.Ten));
  }

  open(): void {
    this.txt_qudaoyq.visible = fuhuaVo.gInst().isQudao();
    this.#draw();
  }

  close(): void {
    this.topItem.close();
    // Without this the countdown would go on writing to a page that is closed.
    this.#untilOfferEnds.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#drawAmounts, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#drawAmounts, this);
    // An answer to a draw moves the progress and the free draw but not the period, so the prize
    // list need not be built again.
    GameWorld.control.register(on, MsgType.yuanshenbaojianchoujiang_complete, this.#drawAmounts, this);
    GameWorld.control.register(on, MsgType.yuanshenbaojianInfo_update, this.#draw, this);
    // The method is handed over unbound, so btn_choose goes along as its this. Just the wish is
    // redrawn, as a new wish changes no price or prize.
    GameWorld.control.register(
      on,
      MsgType.yuanshenbaojianchoose_update,
      this.btn_choose.draw,
      this.btn_choose,
    );
    // These link a dot to the image on its button, and are taken off by the same call when on is
    // false.
    ReddotMgr.registerEvent(on, ReddotEnum.yuanshenbaojian_Ten, this.btn_fuhua10.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.yuanshenbaojian_mianfeilibao, this.btn_libao.redImg);
    ReddotMgr.registerEvent(on, UIConstEnum.yuanshen, this.btn_tujian.redImg);
  }

  /** A new day brings a free draw, a new week other wishes and prizes. */
  #draw(): void {
    const store = YuanShengChoujiangVo.gInst();
    const { bjys = [] } = store.getCurCfgInfoByqs() ?? {};
    this.list_cfgReward.show(CommonUtils.makeItemListArr(bjys), (cell, item) => cell.setData(item));
    const { endTime = 0 } = store.yuanshengChoujiangInfo ?? {};
    // The time left is worked out when the page is drawn and does not tick by itself.
    this.txt_reminTime.text = DateUtil.formatRemainingTime(endTime - ServerTime.gInst().serverTime);
    this.#drawAmounts();
    this.#drawOffer();
  }

  #drawAmounts(): void {
    const store = YuanShengChoujiangVo.gInst();
    showPrices(this, UIConstEnum.YuanShengChoujiang, store);
    this.btn_choose.draw();
    // nomalProgress runs from 0 to 29, so the text runs from 30 down to 1. After 11 draws it says
    // 19.
    this.txt_count.text = UNTIL_RED - (store.yuanshengChoujiangInfo?.nomalProgress ?? 0);
  }

  #drawOffer(): void {
    const [offer] = CustomActCtrl.gInst().getActVoBySysId(UIConstEnum.XianDingYuanShen);
    // Hidden first, so that the group does not linger from an earlier offer. If there is an offer,
    // the countdown shows it again while time is left.
    this.ysGroup.visible = false;
    if (offer) this.#untilOfferEnds.startUntil(offer.endTime);
    else this.#untilOfferEnds.stop();
  }
}

/**
 * requestDraw is given the store and the count, and the request leaves through the callback, if it
 * is called.
 */
function summon(count: DrawCount): void {
  requestDraw(YuanShengChoujiangVo.gInst(), count, (type) => YuanShengChoujiangCtrl.gInst().CS_10193(type));
}
