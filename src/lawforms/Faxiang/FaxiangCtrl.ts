import { controller } from '@/core/ctrl/controller';
import { item_type } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import type { ItemVo } from '@/core/items/ItemVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import type { BagUpdateVo } from '@/player/Bag/BagUpdateVo';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './Faxiang.messages';
import { type FaxiangEntry, FormState } from './FaxiangEntry';
import { FaxiangRequests } from './FaxiangRequests';
import { RUNE } from './lawForms';

declare module '@/layer/classes' {
  interface Classes {
    FaxiangCtrl: typeof FaxiangCtrl;
  }
}

const PET_STAR = 212_702;
/** The constants that end the ways of level and star. */
export const MOST_LEVEL = 212_705;
export const MOST_STARS = 212_706;
/** Of runes. */
export const BEST_QUALITY = 7;
const RUNE_SLOTS = [1, 2, 3, 4];
const PLAIN_PLACES = 3;
const GAME_PASS = 11;

/** What a pop-up of success celebrates. */
export enum FormSuccess {
  Active,
  Star,
  Awakening,
}

type ByNumber<T> = ReadonlyMap<number, readonly T[]>;

/** Keeps the player's law forms, their runes and assistants, and the board of prizes. */
@controller
export class FaxiangCtrl extends FaxiangRequests {
  /** Every law form of the game; undefined until the server has told what the player has. */
  faxiangInfo: Record<number, FaxiangEntry> | undefined;
  /** Those in the pictorial. */
  lawFormIdArr: number[] = [];
  lvCfg: ByNumber<Row<'fxsj_618'>> = new Map();
  starCfg: ByNumber<Row<'fxsx_618'>> = new Map();
  jieCfg: ByNumber<Row<'fjjx_618'>> = new Map();
  xqCfg: ByNumber<Row<'fxdw_618'>> = new Map();
  /** The tab of the upgrade screen. */
  curIndex = 4;
  /** The form that it shows. */
  selectFxId = 0;
  SC_10450Data: Of<typeof messages.SC_10450> | undefined;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.msg_bag_item_update, this.#followBag);
  }

  SC_10400({ lawFormId, lawFromInfo }: Of<typeof messages.SC_10400>): void {
    this.lawFormIdArr = lawFormId;
    const own = new Map(lawFromInfo.map((info) => [info.lawFormId, info]));
    const entries = Object.values(Config.fx_618).map((cfg) => [cfg.id, entryOf(cfg, own.get(cfg.id))]);
    this.faxiangInfo = Object.fromEntries(entries);
    this.lvCfg = grouped(Object.values(Config.fxsj_618), ({ pz }) => pz);
    this.starCfg = grouped(Object.values(Config.fxsx_618), ({ fxid }) => fxid);
    this.jieCfg = grouped(Object.values(Config.fjjx_618), ({ fxid }) => fxid);
    this.xqCfg = grouped(Object.values(Config.fxdw_618), ({ part }) => part);
    this.#updatePictorialDot();
    this.#updateActiveDot();
    this.#updateRunesDot();
  }

  SC_10402({ lawFormId }: Of<typeof messages.SC_10402>): void {
    this.#change(lawFormId, { lv: 1, statue: FormState.Active });
    ViewMgr.open(UIConstEnum.faxiang_succ, { type: FormSuccess.Active, id: lawFormId });
    this.notifyGlobal(MsgType.faxian_active);
    this.#updateActiveDot();
    this.#updatePictorialDot();
  }

  SC_10404({ lawFormId, level }: Of<typeof messages.SC_10404>): void {
    this.#grow(lawFormId, { lv: level });
  }

  SC_10406({ lawFormId, starLevel }: Of<typeof messages.SC_10406>): void {
    this.#change(lawFormId, { star: starLevel });
    ViewMgr.open(UIConstEnum.faxiang_succ, { type: FormSuccess.Star, id: lawFormId });
    this.#grow(lawFormId, {});
  }

  SC_10408({ lawFormId, wakeUpLevel }: Of<typeof messages.SC_10408>): void {
    this.#change(lawFormId, { jie: wakeUpLevel });
    ViewMgr.open(UIConstEnum.faxiang_succ, { type: FormSuccess.Awakening, id: lawFormId });
    this.#grow(lawFormId, {});
  }

  SC_10410({ lawFormId }: Of<typeof messages.SC_10410>): void {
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
    this.#grow(lawFormId, { lawFromPosDaoInfo });
  }

  SC_10418({ lawFormId }: Of<typeof messages.SC_10418>): void {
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
      for (const place of places) if (pos.includes(place.pos)) place.guid = 0;
    }
  }

  SC_10450(message: Of<typeof messages.SC_10450>): void {
    this.SC_10450Data = message;
    this.#updateDrawDot();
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
      Object.assign(board, { drawNum: 0, rewardId: [], selectId: 0 });
      this.notifyGlobal(MsgType.faxian_choujiang_back);
    } else if (board) {
      if (!board.rewardId.includes(rewardId)) board.rewardId.push(rewardId);
      board.drawNum++;
    }
    this.#updateDrawDot();
    this.notifyGlobal(MsgType.faxian_choujiang, message);
  }

  SC_10456({ giftId, buyNum }: Of<typeof messages.SC_10456>): void {
    const gifts = this.SC_10450Data?.LawFromGiftInfo;
    const gift = gifts?.find((one) => one.giftId === giftId);
    if (gift) gift.buyNum = buyNum;
    else gifts?.push({ giftId, buyNum });
    this.#updateGiftDot();
    this.notifyGlobal(MsgType.faxian_gift);
  }

  /** The upgrade screen shows another form, which may have other tabs. */
  updateTablist(): void {
    this.notifyGlobal(MsgType.faxian_game_update_tab);
  }

  /** The form that is made of these shards, or 0. */
  getfxIdByItemId(itemId: number): number {
    return Object.values(Config.fx_618).find(({ item }) => item === itemId)?.id ?? 0;
  }

  /** The level of a form's talent at a star; by itself at the star that it has. */
  getSkillLv(id: number, star = 0): number {
    const entry = this.faxiangInfo?.[id];
    const shown = star || (entry?.star ?? 0);
    const tiers = Config.fx_618[id]?.tianfu ?? [];
    if (shown === CommonUtils.getConstNum(MOST_STARS)) return tiers.length;
    return tiers.findIndex(([from], tier) => from <= shown && (tiers[tier + 1]?.[0] ?? 0) > shown) + 1;
  }

  getMaxJuexing(id: number): number {
    return Math.max(0, (this.jieCfg.get(id)?.length ?? 0) - 1);
  }

  /** How many open places wait for a pet. */
  getZhuzhanEmptyNum(id: number): number {
    const entry = this.faxiangInfo?.[id];
    if (!entry) return 0;
    const taken = new Set(entry.lawFromHelpInfo.filter(({ guid }) => guid).map(({ pos }) => pos));
    return placesOf(id).filter((place, index) => !taken.has(index + 1) && isPlaceOpen(entry, place)).length;
  }

  getHadZhuArr(id: number): number[] {
    return this.faxiangInfo?.[id]?.lawFromHelpInfo.flatMap(({ guid }) => guid || []) ?? [];
  }

  /** The prizes that are drawn. */
  get chouRewards(): readonly number[] {
    return this.SC_10450Data?.rewardId ?? [];
  }

  get chouSelectId(): number {
    return this.SC_10450Data?.selectId ?? 0;
  }

  get no1RewardId(): number {
    return Object.values(Config.fxjc_618).find(({ dw }) => dw === 1)?.key ?? 0;
  }

  /** What the next draw costs. */
  get drawCost(): GoodsList {
    return Config.fxcj_618[(this.SC_10450Data?.drawNum ?? 0) + 1]?.consume ?? [];
  }

  /** The pass of the score game that is on; 0 without one. */
  get ZlId(): number {
    const { openDays } = GlobalCtrl.gInst();
    const passes = Object.values(Config.zl_010);
    return (
      passes.find(({ lx, qsts, jsts }) => lx === GAME_PASS && qsts <= openDays && openDays <= jsts)?.id ?? 0
    );
  }

  faxiangItemRed(id: number): boolean {
    if (this.faxiangInfo?.[id]?.statue !== FormState.Active) return false;
    const canGrow = this.checkLvRed(id) || this.checkStarRed(id) || this.checkJieRed(id);
    const hasRunes = Boolean(ReddotMgr.getValue(ReddotEnum.faxiang_faxiang_hc));
    return canGrow || this.checkZhuRed(id) || this.checkXqRed(id) || hasRunes;
  }

  checkLvRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || entry.lv >= CommonUtils.getConstNum(MOST_LEVEL)) return false;
    return CommonUtils.canPay(this.lvCfg.get(entry.cfg.pz)?.[entry.lv - 1]?.cost);
  }

  checkStarRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || entry.star >= CommonUtils.getConstNum(MOST_STARS)) return false;
    return CommonUtils.canPay(this.starCfg.get(id)?.[entry.star]?.cost);
  }

  checkJieRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || entry.jie >= this.getMaxJuexing(id)) return false;
    return CommonUtils.canPay(this.jieCfg.get(id)?.[entry.jie]?.cost);
  }

  checkZhuRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || !this.getZhuzhanEmptyNum(id)) return false;
    if (entry.jie >= this.getMaxJuexing(id) && placesOf(id).length !== PLAIN_PLACES) return false;
    const assisting = this.getHadZhuArr(id);
    const pets = [...YiShouCtrl.gInst().yiShouData.values()];
    return pets.some((pet) => pet.star >= CommonUtils.getConstNum(PET_STAR) && !assisting.includes(pet.id));
  }

  checkXqRed(id: number): boolean {
    return RUNE_SLOTS.some((slot) => this.#hasBetterRune(id, slot));
  }

  /** The same for a slot of the form that is shown. */
  checkXqPosRed(pos: number): boolean {
    return this.#hasBetterRune(this.selectFxId, pos);
  }

  #hasBetterRune(id: number, slot: number): boolean {
    const owned = this.xqCfg.get(slot)?.filter(({ item }) => CommonUtils.getItemCount(item) > 0) ?? [];
    const inlaid = this.faxiangInfo?.[id]?.lawFromPosDaoInfo.find(({ pos }) => pos === slot)?.itemId;
    const quality = inlaid ? (Config.fxdw_618[inlaid]?.quality ?? 0) : 0;
    return quality < (owned.at(-1)?.quality ?? 0);
  }

  #change(id: number, values: Partial<FaxiangEntry>): void {
    Object.assign(this.faxiangInfo?.[id] ?? {}, values);
  }

  #grow(id: number, values: Partial<FaxiangEntry>): void {
    this.#change(id, values);
    this.#updateFormsDot();
    this.notifyGlobal(MsgType.faxian_up);
  }

  #followBag(changes: BagUpdateVo): void {
    if (!this.faxiangInfo) return;
    const touched = this.#entries.filter(({ cfg }) => changes.checkItemId(cfg.item));
    for (const entry of touched) {
      if (entry.statue !== FormState.Active) entry.statue = stateOf(entry.cfg);
      this.notifyGlobal(MsgType.faxian_active);
      this.#updateActiveDot();
    }
    const drawItem = Config.fxcj_618[1]?.consume[0]?.[1] ?? 0;
    if (this.SC_10450Data && changes.checkItemId(drawItem)) {
      this.notifyGlobal(MsgType.faxian_choujiang);
      this.#updateDrawDot();
    }
    this.#updateRunesDot();
  }

  get #entries(): FaxiangEntry[] {
    return Object.values(this.faxiangInfo ?? {});
  }

  #updateActiveDot(): void {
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

  #updateRunesDot(): void {
    ReddotMgr.setValue(ReddotEnum.faxiang_faxiang_hc, ownedRunes().some(canMerge));
    this.#updateFormsDot();
  }

  #updatePictorialDot(): void {
    const isMissing = ({ cfg, statue }: FaxiangEntry) =>
      statue === FormState.Active && !this.lawFormIdArr.includes(cfg.id);
    ReddotMgr.setValue(ReddotEnum.faxiang_tujian, this.#entries.some(isMissing));
  }

  #updateDrawDot(): void {
    if (this.SC_10450Data)
      ReddotMgr.setValue(ReddotEnum.faxiang_ganwu_choujaing, CommonUtils.canPay(this.drawCost));
  }

  #updateGiftDot(): void {
    const isWaiting = this.SC_10450Data?.LawFromGiftInfo.some(({ giftId, buyNum }) => {
      const gift = Config.fxlb_618[giftId];
      return gift && !gift.czsp && !gift.cost.length && buyNum < gift.xgcs;
    });
    ReddotMgr.setValue(ReddotEnum.faxiang_ganwu_gift, !!isWaiting);
  }
}

/** The runes in the bag. */
export function ownedRunes(): ItemVo[] {
  return BagCtrl.gInst().findGoodsTypeAndColor(item_type.cost, RUNE);
}

/** Whether there are enough for one of the next kind. */
export function canMerge({ id = 0, count }: ItemVo): boolean {
  const needed = Config.fxdw_618[id]?.cost ?? 0;
  return needed > 0 && count >= needed;
}

export function placesOf(id: number): Row<'fxzz_618'>[] {
  return Object.values(Config.fxzz_618).filter(({ fx }) => fx === id);
}

export function isPlaceOpen({ star, jie }: FaxiangEntry, { open1, open2 }: Row<'fxzz_618'>): boolean {
  return star >= open1 && jie >= open2;
}

function stateOf({ item, sl }: Row<'fx_618'>): FormState {
  return CommonUtils.getItemCount(item) >= sl ? FormState.Ready : FormState.Locked;
}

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
