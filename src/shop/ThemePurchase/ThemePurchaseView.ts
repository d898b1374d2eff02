/*
 * Shows a theme with its packs and lets the player step through them, pay and claim. Two choices
 * hold the state, the period and the pack within it, and what is drawn follows from them and from
 * the lists in ThemePurchaseCtrl. refresh redraws the page, but the theme's pictures only if the
 * period has changed. Arrows and heads don't select by themselves: they notify
 * theme_purchase_select, which #choose answers, so they work only while registerEvent has it
 * registered. close ends the countdown, the turns and the orbits.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { DAY } from '@/core/time/duration';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Orbits } from '@/ui/widgets/items/Orbits';
import { Showcase } from './Showcase';
import type * as ThemePurchase from './ThemePurchase.pkg';
import { ThemePurchaseCtrl } from './ThemePurchaseCtrl';

const SPARKS = 221;
const ITEMS = 209_001;

/** Seven packs under a theme, each for sale from its own day on. */
@OrvaneViewReg(UIConstEnum.theme_purchase, LayerType.tipsLayer)
export class ThemePurchaseView extends component<typeof ThemePurchase.ThemePurchaseView>(
  'ThemePurchase',
  'ThemePurchaseView',
) {
  declare base: ViewFguiBase;
  #periods: readonly number[] = [];
  /**
   * The latest offered period is the default. One whose packs are all claimed fails the check and
   * gives way to another.
   */
  readonly #period = new Choice(
    this,
    () => offeredPeriods().at(-1) ?? 0,
    (period) => offeredPeriods().includes(period),
  );
  /**
   * Both functions read #packs when they are called, so they follow the period. Rows are compared
   * by identity, which needs the table to hand out the same row objects each time.
   */
  readonly #pack = new Choice(
    this,
    () => nextOf(this.#packs),
    (pack) => this.#packs.includes(pack),
  );
  /** Whose pictures are shown. */
  #shown = 0;
  #showcase!: Showcase;
  #orbits!: Orbits;
  readonly #left = new Countdown((seconds) => {
    this.timeLb.title = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  /** Before its first pack there is nothing to see. */
  static checkOpen(): boolean {
    return offeredPeriods().length > 0;
  }

  override onConstruct(): void {
    this.#showcase = new Showcase(this);
    // Each orbit takes one item of either kind: #fillBubbles gives item1 and item2 the first of
    // the goods, item3 and item4 the second.
    this.#orbits = new Orbits([
      { centre: [116, 300], things: [this.item1, this.item3] },
      { centre: [580, 330], things: [this.item2, this.item4] },
    ]);
    this.leftBtn.onClick(() => this.#ask(this.#place - 1));
    this.rightBtn.onClick(() => this.#ask(this.#place + 1));
    this.buyBtn.onClick(this.#buy, this);
    this.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
  }

  open(): void {
    ThemePurchaseCtrl.gInst().updateLogin(0);
    // Periods count from 1, so 0 makes refresh draw the theme again after close has cleared it.
    this.#shown = 0;
    this.refresh();
  }

  refresh(): void {
    this.#periods = offeredPeriods();
    this.tabList.show(this.#periods, (tab, period) => tab.setData(period));
    this.themesCtrl.selectedPage = this.#periods.length > 1 ? 'several' : 'one';
    this.tabList.selectedIndex = this.#periods.indexOf(this.#period.value);
    if (this.#shown !== this.#period.value) this.#showTheme();
    this.#countDown();
    this.#draw();
  }

  close(): void {
    this.#left.stop();
    this.#showcase.clear();
    this.#orbits.stop();
    this.spineEff2.clearSpineEff();
    this.buyBtn.clearEff();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.theme_purchase, this.base.refresh, this.base);
    GameWorld.control.register(on, MsgType.theme_purchase_select, this.#choose, this);
  }

  get #packs(): readonly Row<'ztzg_246'>[] {
    return packsOf(this.#period.value);
  }

  /** From 1 on. */
  get #place(): number {
    return this.#packs.indexOf(this.#pack.value) + 1;
  }

  #ask(place: number): void {
    GameWorld.control.notify(MsgType.theme_purchase_select, place);
  }

  #turn(): void {
    const period = this.#periods[this.tabList.selectedIndex] ?? 0;
    if (period === this.#period.value) return;
    this.#period.value = period;
    // A pack of the old period means nothing in the new one, which starts at its first pack that
    // isn't bought.
    this.#pack.forget();
    this.refresh();
  }

  #showTheme(): void {
    const pack = this.#pack.value;
    this.#shown = pack.qs;
    CommonManager.setThemeBgUrl(this.fontBg, this.#packs[0]?.ggz ?? '');
    CommonManager.setThemeBgUrl(this.titleIcon, `title_${pack.qs}`);
    this.#show(pack);
  }

  /** Until the celebration ends, or else until the period's last pack has come. */
  #countDown(): void {
    const { sevenData } = findInstance('KaiFuQingDianCtrl') ?? {};
    const celebration = CustomActCtrl.gInst().getActVoByUid(sevenData?.actId ?? 0);
    // Theme one ends with the pack of day 21, so on day 17 this is 4. On day 21 it is 0 and the
    // time is still shown; from day 22 on it is negative, and only a celebration keeps the label
    // visible.
    const days = (this.#packs.at(-1)?.kqts ?? 0) - GlobalCtrl.gInst().open08Days;
    this.timeLb.visible = celebration !== undefined || days >= 0;
    if (celebration) this.#left.startUntil(celebration.endTime);
    else if (days >= 0) this.#left.start(days * DAY + DateUtil.getSecondsTarget());
    else this.#left.stop();
  }

  /** It stays while the player moves between the packs. */
  #show(pack: Row<'ztzg_246'>): void {
    const count = pack.show_spine[0]?.length ?? 0;
    // This is called for a picture too, since it also clears the portraits of the theme before.
    this.#showcase.show(pack);
    if (count) {
      this.c1.selectedPage = count > 1 ? 'carousel' : 'portrait';
      this.#orbits.stop();
      this.spineEff2.clearSpineEff();
      return;
    }
    this.c1.selectedPage = 'picture';
    CommonManager.setThemeBgUrl(this.bg, pack.show_pic);
    this.spineEff2.setUIEff(SPARKS);
    this.#fillBubbles();
    this.#orbits.start();
  }

  #fillBubbles(): void {
    const goods = CommonUtils.getConstCfg(ITEMS)?.other[0] ?? [];
    [this.item1, this.item2, this.item3, this.item4].forEach((bubble, index) => {
      // The index is halved, so places 0 and 1 read goods[0], and 2 and 3 read goods[1].
      bubble.setData(ItemVo.create(goods[index >> 1] ?? 0));
    });
  }

  #choose(place: number): void {
    // Places count from 1. One outside the list finds no pack and changes nothing.
    const pack = this.#packs[place - 1];
    if (!pack) return;
    this.#pack.value = pack;
    this.#draw();
  }

  #draw(): void {
    const place = this.#place;
    // The heads are redrawn with each choice, because each is told whether it is the selected one.
    this.heads.show(this.#packs, (head, row, index) =>
      head.setData(row, index + 1 === place, () => this.#ask(index + 1)),
    );
    this.list.show(CommonUtils.makeItemListArr(this.#pack.value.reward), (cell, item) => cell.setData(item));
    this.leftBtn.visible = place > 1;
    this.rightBtn.visible = place < this.#packs.length;
    this.#drawButton();
  }

  /**
   * A pack is in one of four states. On day 17 a paid pack 1 offers its claim, an unpaid pack 3
   * its price, and pack 4 the text that it opens on day 18; a claimed pack says that it is bought.
   * A paid pack can be claimed whatever the day is, and the button's effect plays only for one
   * that can be paid.
   */
  #drawButton(): void {
    const pack = this.#pack.value;
    const { buyList, rewards } = ThemePurchaseCtrl.gInst();
    const isBought = buyList.includes(pack.ID);
    const isClaimed = rewards.includes(pack.ID);
    const isForSale = !isBought && pack.kqts <= GlobalCtrl.gInst().open08Days;
    this.buyBtn.visible = !isClaimed && (isBought || isForSale);
    this.buyBtn.title = isBought ? '领 取' : `${CommonUtils.getPrice(pack.cz)}元购买`;
    this.openTimeLb.visible = !this.buyBtn.visible;
    this.openTimeLb.text = isClaimed ? '已购买' : `开服${pack.kqts}天开启`;
    if (isForSale && !isClaimed) this.buyBtn.playEff();
    else this.buyBtn.clearEff();
  }

  /**
   * Neither request touches the lists here. The page changes when the server's answer arrives.
   */
  #buy(): void {
    const pack = this.#pack.value;
    const store = ThemePurchaseCtrl.gInst();
    if (store.buyList.includes(pack.ID)) store.CS_31501(pack.ID);
    else RoleCtrl.gInst().CS_135(pack.cz);
  }
}

/** Those of which not everything is claimed. */
function offeredPeriods(): number[] {
  const { openPeriods, rewards } = ThemePurchaseCtrl.gInst();
  // With packs 1 to 7 claimed on day 22, period 1 drops out and [2] is left.
  return openPeriods.filter((qs) => packsOf(qs).some(({ ID }) => !rewards.includes(ID)));
}

/** The first that isn't bought yet. */
function nextOf(packs: readonly Row<'ztzg_246'>[]): Row<'ztzg_246'> {
  const { buyList } = ThemePurchaseCtrl.gInst();
  // If all are bought, the first one is taken, so the list must hold at least one pack.
  return (packs.find(({ ID }) => !buyList.includes(ID)) ?? packs[0]) as Row<'ztzg_246'>;
}

/**
 * The arrows, the countdown and the choice of the next pack rely on these rows being in the order
 * of their days.
 */
function packsOf(qs: number): Row<'ztzg_246'>[] {
  return DBRecord.fetchKvs('ztzg_246', { qs });
}
