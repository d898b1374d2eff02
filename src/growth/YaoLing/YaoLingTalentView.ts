/*
 * Refines the talents of the chosen spirit, by single taps or by a run that sends a request every
 * second until something stops it. The panel calls updateDate, which redraws the slots, the price
 * and the target. A run is held in three places, the timer, the page 'auto' and the store's
 * autoXsData, and stopping resets them together. It ends with a change of spirit or mode, with the
 * closing of the page, or by the message stopAutoXs.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Renewal } from '@/core/server/Renewal';
import { EverySecond } from '@/core/time/EverySecond';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { PanelMode } from './PanelMode';
import { ResonancePage } from './ResonancePage';
import type { Refining } from './refining';
import { storedTarget } from './targets';
import type * as YaoLing from './YaoLing.pkg';
import { showCosts } from './YaoLingCost';
import { YaoLingCtrl } from './YaoLingCtrl';

const MOST_BOUGHT = 100_000;
/**
 * The star that opens this slot opens refining as a whole.
 */
const FIRST_SLOT = 1;

const store = () => YaoLingCtrl.gInst();

/** The talents of a spirit. They are rolled anew one by one, or by themselves until one is good enough. */
export class YaoLingTalentView extends component<typeof YaoLing.YaoLingTalentView>(
  'YaoLing',
  'YaoLingTalentView',
) {
  /** Asks before a precious talent is rolled over. */
  isPopup = true;
  /** Whether the player has ticked that it needn't; the box of the question stays as he left it. */
  select = false;
  #id = 0;
  readonly #automatic = new EverySecond(() => this.#goOn());

  override onConstruct(): void {
    this.btn_xl.onClick(this.#refineOnce, this);
    this.btn_auto.onClick(this.#start, this);
    this.btn_stop.onClick(this.#stop, this);
    this.btn_change.onClick(this.#changeMode, this);
    this.btn_add.onClick(buyMaterial);
    this.btn_gongMing.onClick(() => ViewMgr.open(UIConstEnum.yaoLingGongMing, ResonancePage.Talents));
    this.btn_set.onClick(() => {
      ViewMgr.open(UIConstEnum.yaoLingRefined, { index: this.btnCtrl.selectedIndex, id: this.#id });
    });
  }

  open(): void {
    this.yaoLingPanel.open(this, PanelMode.Talents);
  }

  /** Automatic refining goes on. */
  refresh(): void {
    this.yaoLingPanel.draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xsSetting, this.#draw, this);
    GameWorld.control.register(on, MsgType.stopAutoXs, this.#stop, this);
  }

  close(): void {
    this.yaoLingPanel.close();
    // The timer belongs to this page, and without this it would go on paying after the page has
    // closed.
    this.#stop();
  }

  updateDate(id: number): void {
    // The run was started for the other spirit.
    if (id !== this.#id) this.#stop();
    // Stopping has still judged the manual page by the former ID, so the redraw has to follow once
    // the new one is set.
    this.#id = id;
    this.#draw();
  }

  get #mode(): Refining {
    // The two pages of the button stand for the modes 1 and 2.
    return this.btnCtrl.selectedIndex + 1;
  }

  #draw(): void {
    const slots = [this.ciTiao_1, this.ciTiao_2, this.ciTiao_3, this.ciTiao_4];
    slots.forEach((slot, index) => {
      slot.setData(index + 1, this.#id);
    });
    // A redraw amid a run must leave 'auto' standing, or the page would offer manual refining
    // while the timer still ran.
    if (this.typeCtrl.selectedPage !== 'auto') this.#showManual();
    const isOpen = this.typeCtrl.selectedPage !== 'closed';
    showCosts(this, isOpen ? store().costOfRefining(this.#id, this.#mode) : []);
    const target = storedTarget(this.#id, this.#mode);
    this.targetCtrl.selectedPage = target ? 'stored' : 'none';
    // This copies the target beside the mode of the run and leaves selectedIndex alone, so a
    // redraw doesn't end the run.
    if (target) Object.assign(store().autoXsData, target);
    this.lab_gongMing.text = `${store().gmXlLv}级`;
  }

  #showManual(): void {
    const star = store().getYaoLingData(this.#id)?.star ?? 0;
    this.typeCtrl.selectedPage = star >= rowIn(Config.yltf_268, FIRST_SLOT).ylxj ? 'manual' : 'closed';
  }

  #changeMode(): void {
    // Taking the index from 1 swaps 0 and 1. A run reads the mode anew at each tick, so one left
    // going would pay the price of the other mode.
    this.btnCtrl.selectedIndex = 1 - this.btnCtrl.selectedIndex;
    this.#stop();
    this.#draw();
  }

  #refineOnce(): void {
    // Whether it can be paid comes first, so that nobody is asked about a refine that he can't
    // afford.
    if (!CommonUtils.checkCost(store().costOfRefining(this.#id, this.#mode), true)) return;
    if (this.isPopup && store().getIsOpenPopup(this.#id)) this.#askFirst();
    else this.#refine();
  }

  #askFirst(): void {
    CommonUtils.openComAlert({
      text: '当前有较高品质的词条未上锁,是否确定进行洗炼？',
      title: '提示',
      isCheck: Handler.create(null, (isTicked: boolean) => {
        this.select = isTicked;
      }),
      onOK: Handler.create(null, () => {
        this.#refine();
        // The tick counts only once the question is confirmed. If it is ticked and then declined,
        // the next precious talent is asked about again.
        this.isPopup = !this.select;
      }),
    });
  }

  #refine(): void {
    store().CS_23907(this.#id, this.#mode);
  }

  #start(): void {
    if (!store().getIsCanXs(this.#id, this.#mode)) {
      ViewMgr.gInst().showTips('资源不足,无法自动洗炼');
      return;
    }
    // The run is marked before its first refine goes out, and that one is sent at once instead of
    // a second later.
    store().autoXsData.selectedIndex = this.#mode;
    this.typeCtrl.selectedPage = 'auto';
    this.#goOn();
    this.#automatic.start();
  }

  /** What a broken line has lost may be the talent that is looked for. */
  #goOn(): void {
    // Both conditions are tested at every tick, so a run ends by itself when the material is used
    // up or the line is down.
    if (Renewal.gInst().isOnline && store().getIsCanXs(this.#id, this.#mode)) this.#refine();
    else this.#stop();
  }

  #stop(): void {
    this.#automatic.stop();
    // No mode is negative, so -1 tells that no run is going.
    store().autoXsData.selectedIndex = -1;
    this.#showManual();
  }
}

function buyMaterial(): void {
  // The constant lists the goods first and their price second; if either is missing, no shop
  // opens.
  const [vo, price] = CommonUtils.getConstItems(Constant.Offer);
  if (!vo || !price) return;
  CommonUtils.shopBuy({
    vo,
    text: '',
    moneyId: Number(price.id),
    labelCount: price.count,
    itemMaxCount: MOST_BOUGHT,
    onOK: Handler.create(null, (count: number) => store().CS_23913(count)),
  });
}
