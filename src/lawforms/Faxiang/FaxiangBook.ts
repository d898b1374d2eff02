import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config, type Row } from '@/tables/Config';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { type FaxiangEntry, FormState } from './FaxiangEntry';
import { FaxiangRequests } from './FaxiangRequests';
import { isPlaceOpen, placesOf } from './places';

const RUNE_SLOTS = [1, 2, 3, 4];
const PLAIN_PLACES = 3;

/** Where the ways of level and star end. */
export const mostLevel = (): number => CommonUtils.getConstNum(212_705);
export const mostStars = (): number => CommonUtils.getConstNum(212_706);

type ByNumber<T> = ReadonlyMap<number, readonly T[]>;

/** What the client knows of the player's law forms, and what can be done for them. */
export abstract class FaxiangBook extends FaxiangRequests {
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

  /** The form that is made of these shards, or 0. */
  getfxIdByItemId(itemId: number): number {
    return Object.values(Config.fx_618).find(({ item }) => item === itemId)?.id ?? 0;
  }

  /** The level of a form's talent at a star; by itself at the star that it has. */
  getSkillLv(id: number, star = 0): number {
    const entry = this.faxiangInfo?.[id];
    const shown = star || (entry?.star ?? 0);
    const tiers = Config.fx_618[id]?.tianfu ?? [];
    if (shown === mostStars()) return tiers.length;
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

  faxiangItemRed(id: number): boolean {
    if (this.faxiangInfo?.[id]?.statue !== FormState.Active) return false;
    const canGrow = this.checkLvRed(id) || this.checkStarRed(id) || this.checkJieRed(id);
    const hasRunes = Boolean(ReddotMgr.getValue(ReddotEnum.faxiang_faxiang_hc));
    return canGrow || this.checkZhuRed(id) || this.checkXqRed(id) || hasRunes;
  }

  checkLvRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || entry.lv >= mostLevel()) return false;
    return CommonUtils.canPay(this.lvCfg.get(entry.cfg.pz)?.[entry.lv - 1]?.cost);
  }

  checkStarRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || entry.star >= mostStars()) return false;
    return CommonUtils.canPay(this.starCfg.get(id)?.[entry.star]?.cost);
  }

  checkJieRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || entry.jie >= this.getMaxJuexing(id)) return false;
    if (entry.star < CommonUtils.getConstNum(Constant.AwakeningStar)) return false;
    return CommonUtils.canPay(this.jieCfg.get(id)?.[entry.jie]?.cost);
  }

  checkZhuRed(id: number): boolean {
    const entry = this.faxiangInfo?.[id];
    if (!entry || !this.getZhuzhanEmptyNum(id)) return false;
    if (entry.jie >= this.getMaxJuexing(id) && placesOf(id).length !== PLAIN_PLACES) return false;
    const assisting = this.getHadZhuArr(id);
    const pets = [...YiShouCtrl.gInst().yiShouData.values()];
    return pets.some(
      (pet) => pet.star >= CommonUtils.getConstNum(Constant.PetStar) && !assisting.includes(pet.id),
    );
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
}
