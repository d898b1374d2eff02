import { isAtBattle } from '@/battle/Fight/isAtBattle';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { EItemSource } from '@/core/enums/BagConst';
import { all_realm, item_type } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { ItemVo } from '@/core/items/ItemVo';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { afterBattle } from '@/core/server/afterBattle';
import { fightType } from '@/core/server/fightType';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { KeyLongValue } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { Gain } from '@/ui/widgets/rewards/Gain';
import type * as messages from './Bag.messages';
import { BagUpdateMgr } from './BagUpdateMgr';
import { BagUpdateVo } from './BagUpdateVo';
import { BAG_DOTS, dotOf } from './dotOf';

declare module '@/layer/classes' {
  interface Classes {
    BagCtrl: typeof BagCtrl;
  }
}

type Counts = Of<typeof messages.SC_202>['itemList'];

/** Up to this stage of the main line pets are composed by themselves, and arrive silently. */
const LAST_SILENT_STAGE = 101207;
/** Materials that stand in for pets of a star and a realm. */
const STAND_IN = 3;

/** Keeps what the player holds and tells everyone when it changes. */
@controller
export class BagCtrl extends CtrlBase<typeof messages> {
  #items: Record<number, ItemVo> = {};
  /** The same as a list, made when somebody asks: a full bag is asked hundreds of times between two changes. */
  #listed: readonly ItemVo[] | null = null;

  /** By item id, in ascending order. */
  get itemData(): Readonly<Record<number, ItemVo>> {
    return this.#items;
  }

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(UIConstEnum.bag, [UIConstEnum.bag_equip, ...BAG_DOTS]);
  }

  /** Uses an item. */
  CG203(id: number, num: number): void {
    this.sendSocket(NProtoNum.CS_203, { id, num });
  }

  /** Opens packs of which one thing is chosen, counted from 0. */
  CG205(id: number, num: number, index: number): void {
    this.sendSocket(NProtoNum.CS_205, { id, num, index });
  }

  /** Sends items with their counts for a system. */
  CG207(itemList: readonly KeyLongValue[], reason: number): void {
    this.sendSocket(NProtoNum.CS_207, { itemList, reason });
  }

  /** Makes so many pets of their cards. */
  CG213(id: number, num: number): void {
    this.sendSocket(NProtoNum.CS_213, { id, num });
  }

  /** Makes all pets for which there are enough cards. */
  CG215(): void {
    this.sendSocket(NProtoNum.CS_215);
  }

  SC_200({ itemList }: Of<typeof messages.SC_200>): void {
    this.#items = {};
    this.#listed = null;
    const changes = this.#takeOver(itemList);
    BagUpdateMgr.ins.init();
    this.checkRed();
    this.notifyGlobal(MsgType.msg_bag_item_update, changes);
  }

  SC_202({ itemList }: Of<typeof messages.SC_202>): void {
    const changes = this.#takeOver(itemList);
    this.checkRed();
    if (stagesBeyondSilence() <= 1) this.CG215();
    this.notifyGlobal(MsgType.msg_bag_item_update, changes);
  }

  SC_210({ tis, tisList }: Of<typeof messages.SC_210>): void {
    console.log('GC210', tis);
    if (tis) showGains(CommonUtils.makeItemListArr(tisList));
    else for (const gain of tisList) ViewMgr.gInst().showTips(gain);
  }

  SC_214({ gidList }: Of<typeof messages.SC_214>): void {
    if (stagesBeyondSilence() > 0) showGains(gidList.map((id) => YiShouVo.create(id)));
  }

  /** What the player holds from now on. An item that the tables don't know can't be shown, and is left out. */
  setCount(id: number, count: number): ItemVo | undefined {
    const item = this.#items[id] ?? ItemVo.create(id);
    if (!item.cfg) return undefined;
    Object.assign(item, { sid: id, source: EItemSource.bag, count });
    const wasHeld = id in this.#items;
    const isHeld = count > 0;
    if (isHeld) this.#items[id] = item;
    else delete this.#items[id];
    if (isHeld !== wasHeld) this.#listed = null;
    return item;
  }

  getItemCount(id: number): number {
    return this.itemData[id]?.count ?? 0;
  }

  getItemVoById(id: number): ItemVo | undefined {
    return this.itemData[id];
  }

  /** The stacks of a kind; 0 stands for any sub-kind or quality. */
  findGoodsTypeAndColor(kind: number, subKind = 0, quality = 0): ItemVo[] {
    return this.#stacks.filter(
      ({ cfg, quality: own }) =>
        cfg?.leixing === kind && (!subKind || cfg.leixing2 === subKind) && (!quality || own === quality),
    );
  }

  /** What stands in for a pet of this realm and star. */
  getSHDataByType(realm: number, star: number): ItemVo[] {
    return this.findGoodsTypeAndColor(item_type.cost, STAND_IN).filter(({ cfg }) => {
      const fits = realm === all_realm || cfg?.realm === all_realm || cfg?.realm === realm;
      return fits && cfg?.star === star;
    });
  }

  checkRed(): void {
    const lit = new Set(this.#stacks.map(dotOf));
    for (const key of BAG_DOTS) ReddotMgr.setValue(key, lit.has(key));
  }

  get #stacks(): readonly ItemVo[] {
    this.#listed ??= Object.values(this.#items);
    return this.#listed;
  }

  #takeOver(counts: Counts): BagUpdateVo {
    const changes = new BagUpdateVo();
    for (const { configId, num } of counts) changes.addVo(this.setCount(configId, num));
    return changes;
  }
}

/** How far the next stage of the main line lies beyond those where pets arrive silently. */
function stagesBeyondSilence(): number {
  const last = CommonUtils.getConstNum(LAST_SILENT_STAGE);
  return MainLineGuajiVo.gInst().getNextGuankaId() - last;
}

/** At once what the player has asked for. What comes by itself, as what was paid a while ago, covers no battle. */
function showGains(gains: readonly Gain[]): void {
  const show = () => ViewMgr.open(UIConstEnum.reward_show, gains);
  // He may also be at the cashier while the battle goes on.
  const isElsewhere = fightType() > 0 && !isAtBattle();
  if (Requests.gInst().isAsked || isElsewhere) show();
  else afterBattle(show);
}
