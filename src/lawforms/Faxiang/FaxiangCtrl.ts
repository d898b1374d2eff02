/*
 * Holds the client's picture of the law forms: server messages and bag changes update it, then the
 * red dots are worked out anew and views are notified. Nothing is known until SC_10400 has brought
 * the whole state; later messages change single entries in place. The questions of what can be
 * done come from FaxiangBook, which reads the same fields, so data must be stored before a dot is
 * asked for. The board of prizes has its own state, filled by SC_10450 and independent of the
 * forms.
 */
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { BagUpdateVo } from '@/player/Bag/BagUpdateVo';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { grouped } from '@/tables/grouped';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './Faxiang.messages';
import { FaxiangBook } from './FaxiangBook';
import { type FaxiangEntry, FormState } from './FaxiangEntry';
import { canMerge, ownedRunes } from './runes';

declare module '@/layer/classes' {
  interface Classes {
    FaxiangCtrl: typeof FaxiangCtrl;
  }
}

/** What a pop-up of success celebrates. */
export enum FormSuccess {
  Active,
  Star,
  Awakening,
}

/** Keeps the player's law forms, their runes and assistants, and the board of prizes. */
@controller
export class FaxiangCtrl extends FaxiangBook {
  /**
   * Undefined until the server has sent the board. Later messages about draws and gifts change
   * this object itself.
   */
  SC_10450Data: Of<typeof messages.SC_10450> | undefined;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.msg_bag_item_update, this.#followBag);
    // Prices include stones, which can change without any change in the bag.
    this.onGlobal(MsgType.update_role_attribute, this.#updateFormsDot);
  }

  SC_10400({ lawFormId, lawFromInfo }: Of<typeof messages.SC_10400>): void {
    this.lawFormIdArr = lawFormId;
    const own = new Map(lawFromInfo.map((info) => [info.lawFormId, info]));
    // Goes through all forms of the table, so those that the player lacks get an entry too, as
    // ready or locked.
    const entries = Object.values(Config.fx_618).map((cfg) => [cfg.id, entryOf(cfg, own.get(cfg.id))]);
    this.faxiangInfo = Object.fromEntries(entries);
    // Row ids are whole numbers, so Object.values gives them in rising order. FaxiangBook relies
    // on it when it takes level n from index n - 1 and star n from index n.
    this.lvCfg = grouped(Object.values(Config.fxsj_618), ({ pz }) => pz);
    this.starCfg = grouped(Object.values(Config.fxsx_618), ({ fxid }) => fxid);
    this.jieCfg = grouped(Object.values(Config.fjjx_618), ({ fxid }) => fxid);
    this.xqCfg = grouped(Object.values(Config.fxdw_618), ({ part }) => part);
    // The dots come last because they read both the entries and the grouped rows.
    this.#updatePictorialDot();
    this.#updateActiveDot();
    this.#updateRunesDot();
  }

  SC_10402({ lawFormId }: Of<typeof messages.SC_10402>): void {
    // Star and awakening are already 0 from the entry's start, so level and state are all that
    // changes.
    this.#change(lawFormId, { lv: 1, statue: FormState.Active });
    ViewMgr.open(UIConstEnum.faxiang_succ, { type: FormSuccess.Active, id: lawFormId });
    this.notifyGlobal(MsgType.faxian_active);
    this.#updateActiveDot();
    this.#updateRunesDot();
    this.#updatePictorialDot();
  }

  SC_10404({ lawFormId, level }: Of<typeof messages.SC_10404>): void {
    this.#grow(lawFormId, { lv: level });
  }

  SC_10406({ lawFormId, starLevel }: Of<typeof messages.SC_10406>): void {
    // The pop-up is opened with just the kind and the id, so the new star must be stored before.
    this.#change(lawFormId, { star: starLevel });
    ViewMgr.open(UIConstEnum.faxiang_succ, { type: FormSuccess.Star, id: lawFormId });
    // No further values; this renews the dot of the forms and notifies the views.
    this.#grow(lawFormId, {});
  }

  SC_10408({ lawFormId, wakeUpLevel }: Of<typeof messages.SC_10408>): void {
    this.#change(lawFormId, { jie: wakeUpLevel });
    ViewMgr.open(UIConstEnum.faxiang_succ, { type: FormSuccess.Awakening, id: lawFormId });
    this.#grow(lawFormId, {});
  }

  SC_10410({ lawFormId }: Of<typeof messages.SC_10410>): void {
    // The server answers a repeated registration again, so the id is added just once.
    if (!this.lawFormIdArr.includes(lawFormId)) this.lawFormIdArr.push(lawFormId);
    this.#updatePictorialDot();
    this.notifyGlobal(MsgType.faxian_tujian);
  }

  SC_10412({ lawFormId, guid, pos }: Of<typeof messages.SC_10412>): void {
    const places = this.faxiangInfo?.[lawFormId]?.lawFromHelpInfo ?? [];
    const place = places.find((one) => one.pos === pos);
    if (place) place.guid = guid;
    else places.push({ guid, pos });
    this.notifyGlobal(MsgType.faxian_zhu);
    this.#updateFormsDot();
  }

  SC_10414({ lawFormId, itemId, pos }: Of<typeof messages.SC_10414>): void {
    const slots = this.faxiangInfo?.[lawFormId]?.lawFromPosDaoInfo ?? [];
    const slot = slots.find((one) => one.pos === pos);
    if (slot) slot.itemId = itemId;
    else slots.push({ itemId, pos });
    this.#grow(lawFormId, {});
  }

  SC_10416({ lawFormId, lawFromPosDaoInfo }: Of<typeof messages.SC_10416>): void {
    // Replaces all slots of the form, where SC_10414 changes a single one.
    this.#grow(lawFormId, { lawFromPosDaoInfo });
  }

  SC_10418({ lawFormId }: Of<typeof messages.SC_10418>): void {
    // The slots stay in the list, and 0 marks them as empty; FaxiangBook then takes their quality
    // as 0.
    for (const slot of this.faxiangInfo?.[lawFormId]?.lawFromPosDaoInfo ?? []) slot.itemId = 0;
    this.#grow(lawFormId, {});
  }

  SC_10420(): void {
    this.#updateRunesDot();
    this.notifyGlobal(MsgType.faxian_up);
  }

  SC_10422(): void {
    this.SC_10420();
  }

  SC_10424(message: Of<typeof messages.SC_10424>): void {
    this.notifyGlobal(MsgType.faxian_up);
    ViewMgr.open(UIConstEnum.fabao_star_attr, message);
  }

  SC_10426({ lawFormClearInfo }: Of<typeof messages.SC_10426>): void {
    for (const { lawFormId, pos } of lawFormClearInfo) {
      const places = this.faxiangInfo?.[lawFormId]?.lawFromHelpInfo ?? [];
      // A guid of 0 makes the place count as empty again.
      for (const place of places) if (pos.includes(place.pos)) place.guid = 0;
    }
  }

  SC_10450(message: Of<typeof messages.SC_10450>): void {
    this.SC_10450Data = message;
    this.#updateDrawDot();
    // Both dots depend on the board that has just been stored: one on the number of draws, the
    // other on the gifts bought.
    this.#updateGiftDot();
    this.notifyGlobal(MsgType.faxian_up);
  }

  SC_10452({ selectId }: Of<typeof messages.SC_10452>): void {
    if (this.SC_10450Data) this.SC_10450Data.selectId = selectId;
    this.notifyGlobal(MsgType.faxian_choujiang_back);
  }

  /** The grand prize begins the board anew. */
  SC_10454(message: Of<typeof messages.SC_10454>): void {
    const { rewardId } = message;
    const board = this.SC_10450Data;
    if (board && rewardId === this.no1RewardId) {
      // Clearing the chosen prize as well means that one has to be chosen before drawing goes on.
      Object.assign(board, { drawNum: 0, rewardId: [], selectId: 0 });
      this.notifyGlobal(MsgType.faxian_choujiang_back);
    } else if (board) {
      if (!board.rewardId.includes(rewardId)) board.rewardId.push(rewardId);
      // Counts the draw even if the prize was listed already, because the next price goes by draws
      // and not by prizes.
      board.drawNum++;
    }
    // Waits for the new count, on which the price depends: after the third draw row 4 is asked
    // for.
    this.#updateDrawDot();
    this.notifyGlobal(MsgType.faxian_choujiang, message);
  }

  SC_10456({ giftId, buyNum }: Of<typeof messages.SC_10456>): void {
    const gifts = this.SC_10450Data?.LawFromGiftInfo;
    const gift = gifts?.find((one) => one.giftId === giftId);
    // A gift bought for the first time has no entry. Without a board nothing is stored.
    if (gift) gift.buyNum = buyNum;
    else gifts?.push({ giftId, buyNum });
    this.#updateGiftDot();
    this.notifyGlobal(MsgType.faxian_gift);
  }

  /** The upgrade screen shows another form, which may have other tabs. */
  updateTablist(): void {
    this.notifyGlobal(MsgType.faxian_game_update_tab);
  }

  /** The prizes that are drawn. */
  get chouRewards(): readonly number[] {
    return this.SC_10450Data?.rewardId ?? [];
  }

  get chouSelectId(): number {
    return this.SC_10450Data?.selectId ?? 0;
  }

  /**
   * The key of the prize whose dw is 1, or 0 if there is none.
   */
  get no1RewardId(): number {
    return Object.values(Config.fxjc_618).find(({ dw }) => dw === 1)?.key ?? 0;
  }

  /** What the next draw costs. */
  get drawCost(): GoodsList {
    // Rows count from 1, so a fresh board with no draws takes row 1. Past the last row the list is
    // empty.
    return Config.fxcj_618[(this.SC_10450Data?.drawNum ?? 0) + 1]?.consume ?? [];
  }

  /** The pass of the score game that is on; 0 without one. */
  get ZlId(): number {
    return passOn(GlobalCtrl.gInst().openDays, PassKind.FaxiangGame, Object.values(Config.zl_010))?.id ?? 0;
  }

  /**
   * An id without an entry changes a throwaway object, so a message about an unknown form does no
   * harm to the others.
   */
  #change(id: number, values: Partial<FaxiangEntry>): void {
    Object.assign(this.faxiangInfo?.[id] ?? {}, values);
  }

  #grow(id: number, values: Partial<FaxiangEntry>): void {
    this.#change(id, values);
    this.#updateFormsDot();
    this.notifyGlobal(MsgType.faxian_up);
  }

  #followBag(changes: BagUpdateVo): void {
    // Bag changes may come before the first SC_10400, when there are no entries to judge.
    if (!this.faxiangInfo) return;
    const touched = this.#entries.filter(({ cfg }) => changes.checkItemId(cfg.item));
    for (const entry of touched) {
      // An active form keeps its state however few shards are left; others go back and forth
      // between ready and locked.
      if (entry.statue !== FormState.Active) entry.statue = stateOf(entry.cfg);
      this.notifyGlobal(MsgType.faxian_active);
      this.#updateActiveDot();
    }
    // The item in the first price of the draw table stands for all draws.
    const drawItem = Config.fxcj_618[1]?.consume[0]?.[1] ?? 0;
    if (this.SC_10450Data && changes.checkItemId(drawItem)) {
      this.notifyGlobal(MsgType.faxian_choujiang);
      this.#updateDrawDot();
    }
    // Done on each bag change, since no check is made here whether a rune was among the items.
    this.#updateRunesDot();
  }

  get #entries(): FaxiangEntry[] {
    return Object.values(this.faxiangInfo ?? {});
  }

  #updateActiveDot(): void {
    // One ready form is enough. The dot of the forms is renewed after it for the reason given
    // below.
    const isReady = this.#entries.some(({ statue }) => statue === FormState.Ready);
    ReddotMgr.setValue(ReddotEnum.faxiang_faxiang_active, isReady);
    this.#updateFormsDot();
  }

  /** The dots below it put it out with them, so it is asked for after each of theirs. */
  #updateFormsDot(): void {
    if (!this.faxiangInfo) return;
    const canGrow = this.#entries.some(({ cfg }) => this.faxiangItemRed(cfg.id));
    ReddotMgr.setValue(ReddotEnum.faxiang_faxiang, canGrow);
  }

  /** Runes are merged at a form. */
  #updateRunesDot(): void {
    // Without an active form there is no dot, however many runes could be merged.
    const hasForm = this.#entries.some(({ statue }) => statue === FormState.Active);
    ReddotMgr.setValue(ReddotEnum.faxiang_faxiang_hc, hasForm && ownedRunes().some(canMerge));
    this.#updateFormsDot();
  }

  #updatePictorialDot(): void {
    // Active but not registered yet; forms that are merely ready don't count.
    const isMissing = ({ cfg, statue }: FaxiangEntry) =>
      statue === FormState.Active && !this.lawFormIdArr.includes(cfg.id);
    ReddotMgr.setValue(ReddotEnum.faxiang_tujian, this.#entries.some(isMissing));
  }

  #updateDrawDot(): void {
    if (this.SC_10450Data)
      ReddotMgr.setValue(ReddotEnum.faxiang_ganwu_choujaing, CommonUtils.canPay(this.drawCost));
  }

  #updateGiftDot(): void {
    // A gift counts if it has no price, its czsp is empty or 0, and it was taken fewer times than
    // xgcs allows. A gift without a row is passed over.
    const isWaiting = this.SC_10450Data?.LawFromGiftInfo.some(({ giftId, buyNum }) => {
      const gift = Config.fxlb_618[giftId];
      return gift && !gift.czsp && !gift.cost.length && buyNum < gift.xgcs;
    });
    ReddotMgr.setValue(ReddotEnum.faxiang_ganwu_gift, !!isWaiting);
  }
}

/**
 * With sl at 50, 49 shards leave the form locked and 50 make it ready.
 */
function stateOf({ item, sl }: Row<'fx_618'>): FormState {
  return CommonUtils.getItemCount(item) >= sl ? FormState.Ready : FormState.Locked;
}

/**
 * Being in the server's list is what makes a form active. Its lists of runes and pets are taken
 * over from the message without copying, and later messages change them in place; a form that the
 * player lacks gets fresh empty ones and level 0.
 */
function entryOf(cfg: Row<'fx_618'>, own: messages.LawFromInfo | undefined): FaxiangEntry {
  return {
    cfg,
    statue: own ? FormState.Active : stateOf(cfg),
    lv: own?.level ?? 0,
    star: own?.starLevel ?? 0,
    jie: own?.wakeUpLevel ?? 0,
    lawFromPosDaoInfo: own?.lawFromPosDaoInfo ?? [],
    lawFromHelpInfo: own?.lawFromHelpInfo ?? [],
  };
}
