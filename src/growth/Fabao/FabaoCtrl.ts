/*
 * Holds the state of the artefacts and keeps it in step with the server. SC_10300 brings
 * everything and builds one entry per configured artefact; the later SC handlers change those
 * entries in place, set the red dots and notify the views. Views and items read the entries and
 * send CS requests, and see a change once its answer has been handled. Changes in the bag come in
 * from the side and can make an artefact ready or light a dot.
 */
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { BagUpdateVo } from '@/player/Bag/BagUpdateVo';
import type { Of } from '@/protocol/message';
import { MagicWeaponInfo } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import * as messages from './Fabao.messages';
import { Activation, type FabaoEntry, ListKind } from './FabaoEntry';
import { FabaoRequests } from './FabaoRequests';
import { canGrow, canRegister, starRow } from './rules';

/**
 * Merges the class into the shared Classes interface; this concerns types only and does nothing at
 * run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    FabaoCtrl: typeof FabaoCtrl;
  }
}

/** The constants that name the materials of tempering. */
export const MATERIAL_CONSTANTS = [211001, 211002, 211003];

/** Keeps the player's artefacts, their places in battles and their pages in the pictorial. */
@controller
export class FabaoCtrl extends FabaoRequests {
  /**
   * Read when the entries are built. Later stars and stages are written to fabaoInfo, not here.
   */
  magicWeaponInfo: MagicWeaponInfo[] = [];
  /** The open places. */
  fightWeapon: messages.FightWeapon[] = [];
  weaponManualInfo: messages.WeaponManualInfo[] = [];
  /** Every artefact of the game by its id; empty until the server has told what the player has. */
  fabaoInfo: Record<number, FabaoEntry> = {};

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.msg_bag_item_update, this.#followBag);
  }

  SC_10300(message: Of<typeof messages.SC_10300>): void {
    console.log('SC_10300', message);
    // The three lists must be in place first, because #entryOf looks each artefact up in them.
    this.magicWeaponInfo = message.magicWeaponInfo;
    this.fightWeapon = message.fightWeapon;
    this.weaponManualInfo = message.weaponManualInfo;
    const entries = Object.values(Config.fabao_250).map((cfg) => [cfg.fbid, this.#entryOf(cfg)]);
    this.fabaoInfo = Object.fromEntries(entries);
    this.#updateDots();
    // After a reconnection screens stand open.
    this.notifyGlobal(MsgType.fabao_update);
    this.notifyGlobal(MsgType.fabao_update_post);
  }

  SC_10302({ weaponId, strength }: Of<typeof messages.SC_10302>): void {
    this.magicWeaponInfo.push(MagicWeaponInfo.create({ weaponId, strength }));
    const entry = this.getFabaoInfo(weaponId);
    // The entry is changed before the notice and the pop-up, as both show it.
    if (entry) Object.assign(entry, { statue: Activation.Active, lastStrength: 0, strength });
    this.notifyGlobal(MsgType.fabao_update);
    if (entry) ViewMgr.open(UIConstEnum.fabao_succ_active, entry);
    // The bag may have told of the spent shards while the artefact was not active yet, so the dots
    // are worked out again now.
    this.#updateDots();
  }

  SC_10304({ weaponId, strength }: Of<typeof messages.SC_10304>): void {
    const weaponManualInfo = messages.WeaponManualInfo.create({ weaponId });
    this.weaponManualInfo.push(weaponManualInfo);
    // For an unknown id the values go into a throwaway object and nothing changes.
    Object.assign(this.getFabaoInfo(weaponId) ?? {}, { weaponManualInfo, strength });
    this.fabaoTujianRed();
    this.notifyGlobal(MsgType.fabao_update);
  }

  SC_10306({ weaponId, manualLevel }: Of<typeof messages.SC_10306>): void {
    Object.assign(this.getFabaoInfo(weaponId)?.weaponManualInfo ?? {}, { manualLevel });
    this.fabaoTujianRed();
    this.notifyGlobal(MsgType.fabao_update);
  }

  SC_10308({ weaponId, stageProcessInfo, strength, stateLevel }: Of<typeof messages.SC_10308>): void {
    const entry = this.getFabaoInfo(weaponId);
    if (entry) {
      // Compared before the assignment overwrites the old stage. Feeding within stage 0 opens
      // nothing; going from 0 to 1 opens the pop-up.
      const isNewStage = entry.jie !== stateLevel;
      Object.assign(entry, { stageProcessInfo, strength, jie: stateLevel });
      if (isNewStage) ViewMgr.open(UIConstEnum.fabao_succ_jie, entry);
    }
    this.notifyGlobal(MsgType.fabao_update);
    this.fabaoRed();
    this.fabaoTujianRed();
  }

  SC_10310({ weaponId, starStage, startLevel, strength }: Of<typeof messages.SC_10310>): void {
    const entry = this.getFabaoInfo(weaponId);
    if (entry) {
      // Steps are stored with every answer, while strength is taken over only with a new star.
      // After four steps star 0 has starStatue 4; the fifth brings star 1 and starStatue 0.
      entry.starStatue = starStage;
      if (entry.star !== startLevel) this.#reachStar(entry, startLevel, strength);
    }
    this.fabaoRed();
    this.fabaoTujianRed();
    this.notifyGlobal(MsgType.fabao_update);
  }

  SC_10312({ weaponId, post }: Of<typeof messages.SC_10312>): void {
    if (weaponId && post) this.#place(weaponId, post);
    this.#placesChanged();
  }

  SC_10314({ weaponId, post }: Of<typeof messages.SC_10314>): void {
    if (weaponId && post) {
      // Weapon 0 frees the place. That call does not touch the artefact that stood there, so its
      // own post is reset separately.
      this.#place(0, post);
      Object.assign(this.getFabaoInfo(weaponId) ?? {}, { post: 0 });
    }
    this.#placesChanged();
  }

  SC_10316({ fightWeapon }: Of<typeof messages.SC_10316>): void {
    for (const { weaponId, post } of fightWeapon) this.#place(weaponId, post);
    this.#placesChanged();
  }

  SC_10318({ fightWeapon }: Of<typeof messages.SC_10318>): void {
    // The message replaces the list of places as a whole, so the posts on the entries have to be
    // cleared along with it.
    for (const entry of this.getActiveFabao()) entry.post = 0;
    this.fightWeapon = fightWeapon;
    this.#placesChanged();
  }

  SC_10320({ post }: Of<typeof messages.SC_10320>): void {
    // Before SC_10300 there is nothing to add to; that message brings the full list of places.
    if (!this.#isKnown) return;
    // Only the post is given, so weaponId keeps its default of 0 and the new place counts as free.
    this.fightWeapon.push(...post.map((place) => messages.FightWeapon.create({ post: place })));
    this.checkChuzhanRed();
  }

  SC_10322(message: Of<typeof messages.SC_10322>): void {
    ViewMgr.open(UIConstEnum.fabao_star_attr, message);
  }

  getFabaoInfo(id: number): FabaoEntry | undefined {
    return this.fabaoInfo[id];
  }

  /** How many artefacts are awakened. */
  get jueXingNum(): number {
    return this.#entries.filter(({ isJuexing }) => isJuexing).length;
  }

  getActiveFabao(): FabaoEntry[] {
    return this.#entries.filter(({ statue }) => statue === Activation.Active);
  }

  /** The next or the last one among the activated artefacts, which are a ring. */
  getNeighbour(id: number, by: 1 | -1): FabaoEntry | undefined {
    const ring = this.getActiveFabao();
    const index = ring.findIndex(({ cfg }) => cfg.fbid === id);
    if (index < 0) {
      console.warn('当前法宝不在激活列表中');
      return undefined;
    }
    // In a ring of three, index 2 and a step of 1 give 3 % 3 = 0, the first. Index 0 and a step of
    // -1 give -1, which at() reads as the last.
    return ring.at((index + by) % ring.length);
  }

  /** The level of an artefact's skill at a star; by itself at the star that it has. */
  getSkillLv(id: number, star = 0): number {
    const entry = this.getFabaoInfo(id);
    if (!entry) return 0;
    // Star 0 counts as not given and falls back to the star of the entry.
    const skill = starRow(entry, star || entry.star)?.skill;
    // The level is the position of the skill in fb_skill, counted from 1. A match in the second
    // pair gives 2; no match gives -1 + 1 = 0.
    return entry.cfg.fb_skill.findIndex(([level]) => level === skill) + 1;
  }

  getFabaoItemRed(id: number): boolean {
    const entry = this.getFabaoInfo(id);
    return !!entry && canGrow(entry);
  }

  getTuJianItemRed(id: number): boolean {
    const entry = this.getFabaoInfo(id);
    return !!entry && canRegister(entry);
  }

  /** Whether an artefact stays at home. */
  checkPostRed(): boolean {
    return this.getActiveFabao().some(({ post }) => !post);
  }

  fabaoRed(): void {
    lightDot(UIConstEnum.fabao, ReddotEnum.fabao_faBao_faBao, () => this.#entries.some(canGrow));
  }

  fabaoTujianRed(): void {
    ReddotMgr.setValue(ReddotEnum.fabao_faBao_tujian, this.#entries.some(canRegister));
  }

  checkChuzhanRed(): void {
    // The dot needs both a free open place and an artefact without one. Two open places and a
    // single artefact already placed leave it dark.
    const hasRoom = this.fightWeapon.some(({ weaponId }) => !weaponId);
    ReddotMgr.setValue(ReddotEnum.faBao_chuzhan, hasRoom && this.checkPostRed());
  }

  get #entries(): FabaoEntry[] {
    return Object.values(this.fabaoInfo);
  }

  /**
   * Entries are built for all configured artefacts at once, owned or not, so having none means
   * that SC_10300 has not come.
   */
  get #isKnown(): boolean {
    return this.#entries.length > 0;
  }

  /**
   * Joins a configured artefact with the server's lists by its id. Without an owned record its
   * stage, star and strength are 0, and the cost decides between Ready and Locked.
   */
  #entryOf(cfg: Row<'fabao_250'>): FabaoEntry {
    const isIt = ({ weaponId }: { readonly weaponId: number }) => weaponId === cfg.fbid;
    const owned = this.magicWeaponInfo.find(isIt);
    const star = owned?.starLevel ?? 0;
    return {
      cfg,
      statue: owned ? Activation.Active : activationOf(cfg),
      jie: owned?.stageLevel ?? 0,
      stageProcessInfo: owned?.stageProcessInfo ?? [],
      star,
      starStatue: owned?.starStage ?? 0,
      post: this.fightWeapon.find(isIt)?.post ?? 0,
      weaponManualInfo: this.weaponManualInfo.find(isIt),
      isJuexing: !!starRow({ cfg }, star)?.sfjx,
      strength: owned?.strength ?? 0,
      lastStrength: 0,
      type: ListKind.Artefacts,
    };
  }

  #reachStar(entry: FabaoEntry, star: number, strength: number): void {
    // The new object is built before it is assigned, so lastStrength gets the old value: going
    // from 400 to 520 stores 400 and 520.
    Object.assign(entry, { star, lastStrength: entry.strength, strength });
    const isAwakened = !!starRow(entry, star)?.sfjx;
    if (isAwakened) entry.isJuexing = true;
    // A star that awakens the artefact shares the pop-up with activation; other stars have their
    // own.
    ViewMgr.open(isAwakened ? UIConstEnum.fabao_succ_active : UIConstEnum.fabao_succ_star, entry);
  }

  #place(weaponId: number, post: number): void {
    const place = this.fightWeapon.find((other) => other.post === post);
    if (place) place.weaponId = weaponId;
    Object.assign(this.getFabaoInfo(weaponId) ?? {}, { post });
  }

  #placesChanged(): void {
    this.checkChuzhanRed();
    this.notifyGlobal(MsgType.fabao_update_post);
  }

  #followBag(changes: BagUpdateVo): void {
    const touched = this.#entries.filter(({ cfg }) => changes.checkItemId(cfg.item));
    for (const entry of touched) {
      // An active artefact keeps its state whatever happens to its shards. The others can go
      // either way between Locked and Ready.
      if (entry.statue !== Activation.Active) entry.statue = activationOf(entry.cfg);
      this.notifyGlobal(MsgType.fabao_update);
    }
    const materials = MATERIAL_CONSTANTS.map(CommonUtils.getConstNum);
    // Tempering materials change no entry but can change what can grow, so they also refresh the
    // dots. Without entries there is nothing to work out.
    if (this.#isKnown && (touched.length || changes.checkItemId(...materials))) this.#updateDots();
  }

  #updateDots(): void {
    this.fabaoRed();
    this.fabaoTujianRed();
    this.checkChuzhanRed();
  }
}

/**
 * Meant for artefacts that the player does not own; it does not return Active.
 */
function activationOf({ cost }: Row<'fabao_250'>): Activation {
  return CommonUtils.canPay(cost) ? Activation.Ready : Activation.Locked;
}
