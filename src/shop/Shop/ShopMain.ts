/*
 * Runs the shop screen: a list of kinds, a smaller list with the shops of the chosen kind, and the
 * goods of one shop. Opening the screen or tapping a kind goes through #showKind to #showShop,
 * which sets the current shop and its page and then calls refresh. refresh draws what ShopCtrl
 * holds and asks for the shop if it holds nothing; the answer raises shop_update, which leads back
 * to refresh. The refresh buttons only send a request, and the new goods arrive by the same event.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { withRows } from '@/tables/withRows';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { Limit } from './Limit';
import { mayBuyAutomatically } from './mayBuyAutomatically';
import { refreshesOf } from './refreshesOf';
import type { ShopData } from './Shop.messages';
import type * as Shop from './Shop.pkg';
import { ShopCtrl, type ShopKind } from './ShopCtrl';

type ShopRow = Row<'fslx_214'>;

const isOpen = ({ id }: ShopRow) => FuncOpenCtrl.gInst().isOpen(id);

/** When the goods of a shop are back. */
const RESETS: Readonly<Record<number, () => number>> = {
  [Limit.Day]: DateUtil.get8Hourse,
  [Limit.Week]: DateUtil.getNextMonday,
  [Limit.Month]: DateUtil.getFirstDayOfNextMonth,
};

/** All shops that take the game's own currencies. */
@OrvaneViewReg(UIConstEnum.shop_wendingsanjie, null, UIConstEnum.shop_wendingsanjie)
@OrvaneViewReg(UIConstEnum.shop_zhuxian, null, UIConstEnum.shop_zhuxian)
@OrvaneViewReg(UIConstEnum.shop_yishou, null, UIConstEnum.shop_yishou)
@OrvaneViewReg(UIConstEnum.shop_dianfengduijue, null, UIConstEnum.shop_dianfengduijue)
@OrvaneViewReg(UIConstEnum.shop_xiuluozhanchang, null, UIConstEnum.shop_xiuluozhanchang)
@OrvaneViewReg(UIConstEnum.shop_battle_sanhuang, null, UIConstEnum.shop_battle_sanhuang)
@OrvaneViewReg(UIConstEnum.shop_battle, null, UIConstEnum.shop_battle)
@OrvaneViewReg(UIConstEnum.shop_faxiang, null, UIConstEnum.shop_faxiang)
@OrvaneViewReg(UIConstEnum.shop_fabao, null, UIConstEnum.shop_fabao)
@OrvaneViewReg(UIConstEnum.shop_bingjie, null, UIConstEnum.shop_bingjie)
@OrvaneViewReg(UIConstEnum.shop_meiri, null, UIConstEnum.shop_meiri)
@OrvaneViewReg(UIConstEnum.shop)
export class ShopMain extends component<typeof Shop.ShopMain>('Shop', 'ShopMain') {
  #kinds: readonly ShopKind[] = [];
  /** Those of the chosen kind. */
  #shops: readonly ShopRow[] = [];
  #shop!: ShopRow;
  /** Its goods pop in one after the other as soon as they are known. */
  #isEntering = false;
  /**
   * When the time is up, #awaitReset works out the next reset and starts the countdown again.
   */
  readonly #reset = new Countdown(
    (seconds) => {
      this.time_txt.text = `${DateUtil.formatUsedTime2(seconds)}后重置`;
    },
    () => this.#awaitReset(),
  );

  /** The screen can be open to a player to whom the shop that he asks for is not. */
  static checkOpen(shopId?: number): boolean {
    return shopId === undefined || FuncOpenCtrl.gInst().isOpen(shopId, true);
  }

  override onConstruct(): void {
    this.tabList.on(UIEvent.CLICK_ITEM, () => this.#showKind(this.tabList.selectedIndex));
    this.smallTabList.on(UIEvent.CLICK_ITEM, () => this.#showShop(this.smallTabList.selectedIndex));
    // Reads #shop at the tap, so a listener set up once serves whichever shop is shown.
    this.refBt.onClick(() => ShopCtrl.gInst().CS_1183(this.#shop.id));
    this.moneyBt.onClick(this.#payForOthers, this);
    this.autoBt.onClick(this.#switchAuto, this);
    this.linkBt.onClick(() => {
      if (mayBuyAutomatically()) ViewMgr.open(UIConstEnum.shop_auto_buy, this.#shop);
    });
  }

  /** On a shop, by its id. */
  open(shopId?: number): void {
    const isAsked = (kind: ShopKind) => kind.some(({ id }) => id === shopId);
    this.#kinds = ShopCtrl.gInst()
      .getTabList()
      .filter((kind) => isOpen(kind[0]) || isAsked(kind));
    const asked = this.#kinds.findIndex(isAsked);
    // Without a match the last kind is taken, which is the lowest type, as getTabList puts the
    // highest first.
    this.#showKind(asked < 0 ? this.#kinds.length - 1 : asked, shopId);
    this.tabList.scrollTo(this.tabList.selectedIndex);
  }

  refresh(): void {
    // Until it is known: the question can be lost with the connection.
    if (!this.#data) ShopCtrl.gInst().CS_1181(this.#shop.id);
    this.#drawTabs();
    const [[first, second]] = this.#shop.hb;
    this.money0.showMoney(first);
    this.money1.showMoney(second);
    // Before the answer this draws an empty list, so that the goods of the former shop do not
    // stay.
    this.#drawGoods(this.#data?.shopItems ?? []);
    if (this.#data && this.#shop.shuaxin.length) this.#drawRefresh(this.#data);
  }

  close(): void {
    this.#reset.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.shop_update, this.refresh, this);
    // What the player holds decides the colour of the prices, so a changed bag needs a redraw
    // although the shop is the same.
    control.register(on, MsgType.msg_bag_item_update, this.refresh, this);
    control.register(on, MsgType.update_role_attribute, this.refresh, this);
  }

  #showKind(kind: number, shopId?: number): void {
    this.tabList.selectedIndex = kind;
    this.#shops = this.#kinds[kind]?.filter(isOpen) ?? [];
    const asked = this.#shops.findIndex(({ id }) => id === shopId);
    // A shop that is not asked for, or is not open, gives -1 and so leads to the first open one.
    this.#showShop(Math.max(0, asked));
  }

  #showShop(index: number): void {
    const shop = this.#shops[index];
    if (!shop) return;
    // From here on the order matters: #awaitReset and refresh read #shop, #drawGoods chooses its
    // list by the page of c1, and #isEntering has to be set before the drawing that plays it.
    this.#shop = shop;
    this.smallTabList.selectedIndex = index;
    this.kindCtrl.selectedPage = this.#shops.length > 1 ? 'many' : 'one';
    this.c1.selectedPage = this.#shop.shuaxin.length ? 'refreshing' : 'plain';
    this.baseBg.title = `${this.#shop.name}商店`;
    showScenery(this, this.#shop.id);
    CommonManager.setShopIcon(this.keeper, `keeper${this.#shop.type}`);
    this.#awaitReset();
    for (const list of [this.list, this.list1]) list.scroll.toStart();
    this.#isEntering = true;
    this.refresh();
  }

  get #data(): ShopData | undefined {
    return ShopCtrl.gInst().shopData[this.#shop.id];
  }

  #awaitReset(): void {
    const resetTime = RESETS[this.#shop.czly];
    // Kinds without an entry in RESETS hide the clock, and a countdown left running from the shop
    // before has to stop.
    this.timeGroup.visible = resetTime !== undefined;
    if (resetTime) this.#reset.startUntil(resetTime());
    else this.#reset.stop();
  }

  #drawTabs(): void {
    fillTabs(this, this.#kinds, (tab, [{ id }]) => {
      tab.setData(id);
      // The first daily shop can't be refreshed; its neighbour can.
      const dot = id === UIConstEnum.shop_meiri ? UIConstEnum.shop_honghuang : id;
      tab.checkNotice = ReddotMgr.getValue(dot) > 0;
    });
    // fillTabs works on the tabList of what it is given, so the smaller list is passed under that
    // name.
    fillTabs({ tabList: this.smallTabList }, this.#shops, (tab, shop) => {
      tab.setData(shop);
      tab.checkNotice = ReddotMgr.getValue(shop.id) > 0;
    });
  }

  #drawGoods(slots: ShopData['shopItems']): void {
    const goods = withRows(slots, Config.fssp_214, ({ goodId }) => goodId);
    // Sorting changes only the display: each slot carries the zone's own position, and an order
    // uses that.
    goods.sort(([, a], [, b]) => a.sort - b.sort);
    const list = this.c1.selectedPage === 'refreshing' ? this.list1 : this.list;
    list.show(goods, (row, [slot, good], index) => {
      row.setData(slot, good);
      if (this.#isEntering) row.popIn(index);
    });
    // An empty drawing leaves the flag standing, so the goods still pop in when the answer
    // arrives, but not on later redraws for a changed bag.
    if (slots.length) this.#isEntering = false;
  }

  #drawRefresh(data: ShopData): void {
    const { isFree, left, most } = refreshesOf(data);
    this.numLb.text = `${isFree ? '免费刷新' : '刷新次数'} ${left}/${most}`;
    this.refBt.visible = isFree;
    this.refBt.checkNotice = isFree;
    this.moneyBt.visible = !isFree;
    this.moneyBt.setCost(this.#shop.shuaxin);
    this.autoBt.selected = data.auto === 1;
  }

  #payForOthers(): void {
    const cost = CommonUtils.makeItemListArr(this.#shop.shuaxin);
    // The free button sends the same message; the zone itself uses up the free refreshes first and
    // charges after that. The check here only spares a request that can't be paid.
    if (CommonUtils.checkCost(cost, true)) ShopCtrl.gInst().CS_1183(this.#shop.id);
  }

  #switchAuto(): void {
    // The tap has already flipped the button, so selected is the wanted state; where automatic
    // buying is not allowed, it has to be put back.
    if (mayBuyAutomatically()) ShopCtrl.gInst().send1189(this.#shop.id, Number(this.autoBt.selected));
    else this.autoBt.selected = false;
  }
}
