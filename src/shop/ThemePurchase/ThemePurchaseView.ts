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
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Orbits } from '@/ui/widgets/items/Orbits';
import { Showcase } from './Showcase';
import type * as ThemePurchase from './ThemePurchase.pkg';
import { ThemePurchaseCtrl } from './ThemePurchaseCtrl';

const RESET_HOUR = 8;
const SPARKS = 221;
const ITEMS = 209_001;

/** Seven packs under a theme, each for sale from its own day on. */
@OrvaneViewReg(UIConstEnum.theme_purchase, LayerType.tipsLayer)
export class ThemePurchaseView extends component<typeof ThemePurchase.ThemePurchaseView>(
  'ThemePurchase',
  'ThemePurchaseView',
) {
  #periods: readonly number[] = [];
  #packs: readonly Row<'ztzg_246'>[] = [];
  /** From 1 on. */
  #chosen = 1;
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
    this.#orbits = new Orbits([
      { centre: [230, 360], things: [this.item1, this.item3] },
      { centre: [440, 300], things: [this.item2, this.item4] },
    ]);
    this.leftBtn.onClick(() => this.#ask(this.#chosen - 1));
    this.rightBtn.onClick(() => this.#ask(this.#chosen + 1));
    this.buyBtn.onClick(this.#buy, this);
    this.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
  }

  open(): void {
    ThemePurchaseCtrl.gInst().updateLogin(0);
    this.#periods = offeredPeriods();
    this.tabList.show(this.#periods, (tab, period) => tab.setData(period));
    this.themesCtrl.selectedPage = this.#periods.length > 1 ? 'several' : 'one';
    this.tabList.selectedIndex = this.#periods.length - 1;
    this.#packs = [];
    this.#turn();
  }

  refresh(): void {
    if (String(offeredPeriods()) !== String(this.#periods)) this.open();
    this.#countDown();
    this.#choose(this.#chosen);
  }

  close(): void {
    this.#left.stop();
    this.#showcase.clear();
    this.#orbits.stop();
    this.spineEff2.clearSpineEff();
    this.buyBtn.clearEff();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.theme_purchase, this.#drawButton, this);
    GameWorld.control.register(on, MsgType.theme_purchase_select, this.#choose, this);
  }

  #ask(place: number): void {
    GameWorld.control.notify(MsgType.theme_purchase_select, place);
  }

  #turn(): void {
    const packs = packsOf(this.#periods[this.tabList.selectedIndex] ?? 0);
    const [first] = packs;
    if (!first || first === this.#packs[0]) return;
    this.#packs = packs;
    const { buyList } = ThemePurchaseCtrl.gInst();
    const next = packs.findIndex(({ ID }) => !buyList.includes(ID));
    CommonManager.setThemeBgUrl(this.fontBg, first.ggz);
    CommonManager.setThemeBgUrl(this.titleIcon, `title_${first.qs}`);
    this.#countDown();
    this.#choose(Math.max(0, next) + 1);
    this.#show(packs[Math.max(0, next)] ?? first);
  }

  /** Until the celebration ends, or else until the period's last pack has come. */
  #countDown(): void {
    const { sevenData } = findInstance('KaiFuQingDianCtrl') ?? {};
    const celebration = CustomActCtrl.gInst().getActVoByUid(sevenData?.actId ?? 0);
    const days = (this.#packs.at(-1)?.kqts ?? 0) - GlobalCtrl.gInst().open08Days;
    this.timeLb.visible = celebration !== undefined || days >= 0;
    if (celebration) this.#left.startUntil(celebration.endTime);
    else if (days >= 0) this.#left.start(days * DAY + DateUtil.getSecondsTarget(RESET_HOUR));
    else this.#left.stop();
  }

  /** It stays while the player moves between the packs. */
  #show(pack: Row<'ztzg_246'>): void {
    const count = pack.show_spine[0]?.length ?? 0;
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
      bubble.setData(ItemVo.create(goods[index >> 1] ?? 0));
    });
  }

  #choose(place: number): void {
    const pack = this.#packs[place - 1];
    if (!pack) return;
    this.#chosen = place;
    this.heads.show(this.#packs, (head, row, index) =>
      head.setData(row, index + 1 === place, () => this.#ask(index + 1)),
    );
    this.list.show(CommonUtils.makeItemListArr(pack.reward), (cell, item) => cell.setData(item));
    this.leftBtn.visible = place > 1;
    this.rightBtn.visible = place < this.#packs.length;
    this.#drawButton();
  }

  #drawButton(): void {
    const pack = this.#packs[this.#chosen - 1];
    if (!pack) return;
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

  #buy(): void {
    const pack = this.#packs[this.#chosen - 1];
    if (!pack) return;
    const store = ThemePurchaseCtrl.gInst();
    if (store.buyList.includes(pack.ID)) store.CS_31501(pack.ID);
    else RoleCtrl.gInst().CS_135(pack.cz);
  }
}

/** Those of which not everything is claimed. */
function offeredPeriods(): number[] {
  const { openPeriods, rewards } = ThemePurchaseCtrl.gInst();
  return openPeriods.filter((qs) => packsOf(qs).some(({ ID }) => !rewards.includes(ID)));
}

function packsOf(qs: number): Row<'ztzg_246'>[] {
  return DBRecord.fetchKvs('ztzg_246', { qs });
}
