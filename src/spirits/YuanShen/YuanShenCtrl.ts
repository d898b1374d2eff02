import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { ItemVo } from '@/core/items/ItemVo';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './YuanShen.messages';
import { YuanShenGroups } from './YuanShenGroups';
import { Activation, YuanShenVo } from './YuanShenVo';

declare module '@/layer/classes' {
  interface Classes {
    YuanShenCtrl: typeof YuanShenCtrl;
  }
}

type Worn = Of<typeof messages.SC_10108>;
type Taken = Of<typeof messages.SC_10116>;

export enum RefiningSuccess {
  Star,
  Stage,
}

const { yuanshen, yuanshen_main, yuanshen_gongming, lianshen_fanxu } = UIConstEnum;
const FIRST_STAR_OF_A_STAGE = 1;

/** Keeps the player's spirits: who wears them, the library, the resonance and the refining. */
@controller
export class YuanShenCtrl extends YuanShenGroups {
  /** The spirits by their keys, activated or not. */
  yuanshenData = new Map<number, YuanShenVo>();
  /** What each pet wears, by slot. */
  ysMap = new Map<number, Map<number, YuanShenVo>>();
  /** The row that each resonance has reached, by its group. */
  gmData = new Map<number, number>();
  /** The library. */
  exp = 0;
  level = 0;
  /** What was chosen for each entry of a star's cost. */
  costData: ItemVo[][] = [];
  /** Refining. */
  starLevel = 0;
  stageLevel = 0;
  /** How many were offered for the next star, by quality. */
  qualityCostMap = new Map<number, number>();

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.yuanshen_update, this.checkNotice);
    ReddotMgr.gInst().initKey(yuanshen, [yuanshen_main, yuanshen_gongming, lianshen_fanxu]);
  }

  /**
   * Screens hold the records: those of spirits that stay are filled anew. After a reconnection a star may have been
   * paid already.
   */
  SC_10100({ exp, level, originalSpiritInfo, resonanceInfo }: Of<typeof messages.SC_10100>): void {
    const known = this.yuanshenData;
    Object.assign(this, { exp, level });
    this.yuanshenData = new Map();
    this.ysMap = new Map();
    this.costData = [];
    for (const { osId, activateState, generalWear } of originalSpiritInfo) {
      const spirit = known.get(keyOf(osId)) ?? YuanShenVo.create(osId);
      if (!spirit) continue;
      Object.assign(spirit, { book_id: osId, activateState, generalWear: [...generalWear] });
      this.yuanshenData.set(spirit.cfg.ystb, spirit);
      for (const { guid, post } of generalWear) this.addYiShouMap(guid, post, spirit);
    }
    this.gmData = new Map(resonanceInfo.map(({ groupId, resonanceId }) => [groupId, resonanceId]));
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  SC_10102({ osId }: Of<typeof messages.SC_10102>): void {
    const spirit = this.#recordOf(osId);
    if (!spirit) return;
    Object.assign(spirit, { activateState: Activation.Obtained, generalWear: [] });
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  SC_10104({ exp, osId }: Of<typeof messages.SC_10104>): void {
    const spirit = this.#recordOf(osId);
    this.exp = exp;
    if (!spirit) return;
    spirit.activateState = Activation.Activated;
    ViewMgr.open(UIConstEnum.yuanshen_star_succ, { book_id: keyOf(osId) });
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  SC_10106({ exp, osId }: Of<typeof messages.SC_10106>): void {
    const spirit = this.#recordOf(osId);
    this.costData = [];
    this.exp = exp;
    if (!spirit) return;
    ViewMgr.open(UIConstEnum.yuanshen_star_succ, { book_id: osId, lastId: spirit.book_id });
    spirit.book_id = osId;
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  SC_10108(worn: Worn): void {
    this.#putOn(worn);
  }

  SC_10110(worn: Worn): void {
    this.#takeOff(worn);
  }

  SC_10116(taken: Taken): void {
    this.#takeOver(taken);
  }

  SC_10118({ level }: Of<typeof messages.SC_10118>): void {
    this.level = level;
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  SC_10120({ groupId, resonanceId }: Of<typeof messages.SC_10120>): void {
    this.gmData.set(groupId, resonanceId);
    this.checkGongMing();
    this.notifyGlobal(MsgType.yuanshen_gongming_update);
  }

  SC_10510({ starLevel, stageLevel, QualityCostInfo }: Of<typeof messages.SC_10510>): void {
    Object.assign(this, { starLevel, stageLevel });
    this.qualityCostMap = new Map(QualityCostInfo.map(({ quality, num }) => [quality, num]));
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  SC_10512({ quality, num }: Of<typeof messages.SC_10512>): void {
    this.qualityCostMap.set(quality, num);
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  SC_10514({ starLevel }: Of<typeof messages.SC_10514>): void {
    this.#refine(RefiningSuccess.Star, this.stageLevel, starLevel);
  }

  SC_10516({ stageLevel }: Of<typeof messages.SC_10516>): void {
    this.#refine(RefiningSuccess.Stage, stageLevel, FIRST_STAR_OF_A_STAGE);
  }

  SC_10518(worn: Worn): void {
    this.#putOn(worn);
  }

  SC_10520(worn: Worn): void {
    this.#takeOff(worn);
  }

  SC_10526(taken: Taken): void {
    this.#takeOver(taken);
  }

  getVoById(key: number): YuanShenVo | undefined {
    return this.yuanshenData.get(key);
  }

  getVoByIdAndPos(guid: number, post: number): YuanShenVo | undefined {
    return this.ysMap.get(guid)?.get(post);
  }

  /** The row of the spirit that a pet wears in a slot, or 0. */
  getYuanShenByIdAndPos(guid: number, post: number): number {
    return this.getVoByIdAndPos(guid, post)?.book_id ?? 0;
  }

  /** Without a spirit the slot is empty. */
  addYiShouMap(guid: number, post: number, spirit?: YuanShenVo): void {
    const slots = this.ysMap.get(guid) ?? new Map<number, YuanShenVo>();
    this.ysMap.set(guid, slots);
    if (spirit) slots.set(post, spirit);
    else slots.delete(post);
  }

  /** Some spirit has room for the pet. It need not be activated yet: the dot leads to it. */
  checkEquip(pet: YiShouVo): boolean {
    return this.#spirits.some((spirit) => spirit.checkEquip() && !spirit.checkHeroEquip(pet.id));
  }

  /** Some spirit of the quality can be activated or get its next star. */
  checkNoticeByColor(quality: number): boolean {
    return this.#spirits.some((spirit) => spirit.cfg.yspz === quality && spirit.checkNot());
  }

  /** Some spirit of the quality has all its stars. */
  checkMaxByColor(quality: number): boolean {
    return this.#spirits.some((spirit) => spirit.cfg.yspz === quality && spirit.isMax());
  }

  /** The next level of the resonance can be taken. */
  checkGongMingByGroup(group: number): boolean {
    const reached = this.gmData.get(group);
    const levels = this.getGmCfgArrByGroupId(group);
    const next = reached ? levels.find(({ ysgm }) => ysgm === reached + 1) : levels[0];
    return !!next?.gmz[0]?.every((star) => this.hasReached(star));
  }

  /** The player's spirit is activated and has come as far as this star. */
  hasReached(star: number): boolean {
    const spirit = this.getVoById(keyOf(star));
    return spirit?.activateState === Activation.Activated && spirit.book_id >= star;
  }

  /** The star of refining at which the player stands. */
  get refiningStep(): Row<'lxfx_259'> | undefined {
    return Config.lxfx_259[stepKey(this.stageLevel, this.starLevel)];
  }

  checkNotice(): void {
    if (!FuncOpenCtrl.gInst().isOpen(yuanshen)) return;
    ReddotMgr.setValue(
      yuanshen_main,
      this.#spirits.some((spirit) => spirit.checkNot()) || this.canRaiseLibrary,
    );
    this.checkGongMing();
    this.checkLianShen();
  }

  get canRaiseLibrary(): boolean {
    const needed = Config.ysdj_109[this.level]?.jyz;
    return !!needed && this.exp >= needed;
  }

  checkGongMing(): void {
    const groups = [...this.resonances.values()].flat();
    ReddotMgr.setValue(
      yuanshen_gongming,
      groups.some((group) => this.checkGongMingByGroup(group)),
    );
  }

  checkLianShen(): void {
    const { reduce = [], reduce2 = [] } = this.refiningStep ?? {};
    const isFull =
      reduce2.some(([, count]) => count > 0) &&
      reduce2.every(([quality, count]) => (this.qualityCostMap.get(quality) ?? 0) >= count);
    const canPay = isFull && CommonUtils.canPay(reduce);
    ReddotMgr.setValue(lianshen_fanxu, canPay);
  }

  get #spirits(): YuanShenVo[] {
    return [...this.yuanshenData.values()];
  }

  /** Undefined for a spirit that the tables lack. */
  #recordOf(osId: number): YuanShenVo | undefined {
    const key = keyOf(osId);
    const spirit = this.yuanshenData.get(key) ?? YuanShenVo.create(key);
    if (spirit) this.yuanshenData.set(key, spirit);
    return spirit;
  }

  #putOn({ osId, post, guid }: Worn): void {
    const spirit = this.#recordOf(osId);
    if (!spirit) return;
    spirit.book_id = osId;
    spirit.generalWear.push({ guid, post });
    this.addYiShouMap(guid, post, spirit);
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  #takeOff({ osId, post, guid }: Worn): void {
    const spirit = this.getVoById(keyOf(osId));
    if (!spirit) return;
    spirit.deleteHero(guid, post);
    this.#leaveSlot(guid, post, spirit);
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  #takeOver({ robGuid, osId, post, beRobGuid }: Taken): void {
    const spirit = this.#recordOf(osId);
    if (!spirit) return;
    const wear = spirit.generalWear.find(({ guid }) => guid === beRobGuid);
    if (wear) {
      this.#leaveSlot(beRobGuid, wear.post, spirit);
      Object.assign(wear, { guid: robGuid, post });
    }
    this.addYiShouMap(robGuid, post, spirit);
    this.notifyGlobal(MsgType.yuanshen_update);
  }

  /** Another spirit may have taken its place already. */
  #leaveSlot(guid: number, post: number, spirit: YuanShenVo): void {
    if (this.getVoByIdAndPos(guid, post) === spirit) this.addYiShouMap(guid, post);
  }

  #refine(type: RefiningSuccess, stageLevel: number, starLevel: number): void {
    const lastId = stepKey(this.stageLevel, this.starLevel);
    Object.assign(this, { stageLevel, starLevel });
    this.qualityCostMap.clear();
    ViewMgr.open(UIConstEnum.lianshen_fanxu_upsucc, { type, lastId });
    this.notifyGlobal(MsgType.yuanshen_update);
  }
}

/** The key of the spirit that a star belongs to. */
function keyOf(star: number): number {
  return Config.ysjcdj_110[star]?.ystb ?? 0;
}

function stepKey(stage: number, star: number): number {
  return 1000 + 100 * stage + star;
}
