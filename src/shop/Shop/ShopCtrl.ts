import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests, SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type * as messages from './Shop.messages';

type Shop = Row<'fslx_214'>;
export type ShopKind = readonly [Shop, ...Shop[]];

/** Keeps what the server last said of each shop, and buys there. */
@controller
export class ShopCtrl extends CtrlBase<typeof messages> {
  shopData: Record<number, messages.ShopData> = {};
  /** The shop whose buying by itself the player has changed last. */
  shopId = 0;
  /** Such lists that the server has not answered yet. */
  #asked: { readonly shopId: number; readonly goodIds: readonly number[] }[] = [];
  #tabList: readonly ShopKind[] | undefined;

  /** Lists that were lost with a connection will never be answered. Open shops ask again. */
  override reqDataBeforeEnter(): void {
    this.shopData = {};
    this.#asked = [];
  }

  /** The shops by kind, the highest kind first, each kind in its order. */
  getTabList(): readonly ShopKind[] {
    this.#tabList ??= shopKinds();
    return this.#tabList;
  }

  getitemData(shop: number): Row<'fssp_214'>[] {
    return DBRecord.fetchKvs('fssp_214', { shop });
  }

  /** Shops whose goods can be refreshed for free. Those that have told nothing since a reconnection keep their dots. */
  checkRed(): void {
    for (const { shopId, leftFreshCount } of Object.values(this.shopData))
      ReddotMgr.setValue(shopId, leftFreshCount > 0);
    const isLit = Object.values(Config.fslx_214).some(({ id }) => ReddotMgr.getValue(id) > 0);
    ReddotMgr.setValue(UIConstEnum.shop, isLit);
  }

  /** Asks for a shop. */
  CS_1181(shopId: number): void {
    this.sendSocket(NProtoNum.CS_1181, { shopId });
  }

  /** Refreshes the goods of a shop. */
  CS_1183(shopId: number): void {
    this.sendSocket(NProtoNum.CS_1183, { shopId });
  }

  SC_1184(shop: messages.ShopData): void {
    this.shopData[shop.shopId] = shop;
    this.#update();
  }

  /** Buys. */
  send1185(shopId: number, position: number, goodId: number, count: number): void {
    this.sendSocket(NProtoNum.CS_1185, { shopId, position, goodId, count });
  }

  SC_1186({ shopId, shopItemStruct }: Of<typeof messages.SC_1186>): void {
    const slot = this.shopData[shopId]?.shopItems.find(
      ({ position }) => position === shopItemStruct?.position,
    );
    if (slot && shopItemStruct) slot.count = shopItemStruct.count;
    this.#update();
  }

  /** Chooses a good to be bought by itself, or no longer. */
  send1187(shopId: number, goodId: number, add: boolean): void {
    const goodIds = [...this.#chosenIn(shopId)];
    if (add) goodIds.push(goodId);
    else if (goodIds.includes(goodId)) goodIds.splice(goodIds.indexOf(goodId), 1);
    this.shopId = shopId;
    const list = { shopId, goodIds };
    if (this.sendSocket(NProtoNum.CS_1187, list) === SendResult.HeldBack) return;
    this.#asked.push(list);
    // After a refusal the server's own counts again.
    Requests.gInst().whenAnswered(() => {
      this.#asked = this.#asked.filter((other) => other !== list);
    });
  }

  /** The check box that asked shows its new state already. */
  SC_1188({ goodIds }: Of<typeof messages.SC_1188>): void {
    const { shopId } = this.#asked.shift() ?? this;
    const shop = this.shopData[shopId];
    if (shop) shop.goodIds = goodIds;
  }

  /** Switches the buying by itself, 1 for on. */
  send1189(shopId: number, auto: number): void {
    this.shopId = shopId;
    this.sendSocket(NProtoNum.CS_1189, { shopId, auto });
  }

  SC_1190({ shopId, auto }: Of<typeof messages.SC_1190>): void {
    const shop = this.shopData[shopId];
    if (shop) shop.auto = auto;
    this.#update();
  }

  /** Whether the good is bought by itself. */
  isChosen({ shop, id }: Row<'fssp_214'>): boolean {
    return this.#chosenIn(shop).includes(id);
  }

  #chosenIn(shopId: number): readonly number[] {
    const latest = this.#asked.findLast((list) => list.shopId === shopId);
    return (latest ?? this.shopData[shopId])?.goodIds ?? [];
  }

  #update(): void {
    this.checkRed();
    this.notifyGlobal(MsgType.shop_update);
  }
}

function shopKinds(): ShopKind[] {
  const shops = Object.values(Config.fslx_214).sort((a, b) => b.type - a.type || a.fenye - b.fenye);
  return [...grouped(shops, ({ type }) => type).values()];
}
