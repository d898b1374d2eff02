import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { all_realm, hundun_realm, TeQuanType } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Renewal } from '@/core/server/Renewal';
import { findInstance } from '@/layer/classes';
import { VipCtrl } from '@/player/Vip/VipCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { withRows } from '@/tables/withRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Collected } from './Collected';
import type { Material } from './Material';
import type * as messages from './YiShou.messages';
import { YiShouRequests } from './YiShouRequests';
import { attributesOf, YiShouVo } from './YiShouVo';

declare module '@/layer/classes' {
  interface Classes {
    YiShouCtrl: typeof YiShouCtrl;
  }
}

/** The potential of the pets could be changed. */
const POTENTIAL_CHANGED = 23801;

/** Keeps the player's pets and what he has collected, and answers what others ask about them. */
@controller
export class YiShouCtrl extends YiShouRequests {
  /** By their ids, in the order in which they came. */
  readonly yiShouData = new Map<number, YiShouVo>();
  /** The pictorial, by kind. */
  readonly tujianData = new Map<number, Collected>();
  /** The rewards taken, by row of the lineup guide. */
  readonly glData = new Map<number, readonly number[]>();
  /** What is chosen for each entry of a cost list. */
  costData: Material[][] = [];
  /** The pet before its latest star, immortal step or stage was asked for. */
  curVo: YiShouVo | null = null;
  #kinds: YiShouVo[] = [];
  /** Those that the latest login, which tells all pets anew, has not told yet. */
  #former = new Map<number, YiShouVo>();
  #isToldAnew = false;

  override reqDataBeforeEnter(): void {
    this.#isToldAnew = true;
  }

  override regNetLit(): void {
    super.regNetLit();
    const { yishou, yishou_tujian, yishou_level, gong_lue, yishou_skin } = UIConstEnum;
    ReddotMgr.gInst().initKey(yishou, [yishou_tujian, yishou_level, gong_lue, yishou_skin]);
    this.onGlobal(MsgType.tujian_update, this.#onCollected);
    this.onGlobal(MsgType.gonglue_update, this.checkGongLueNot);
    for (const event of [MsgType.yishou_update, MsgType.yuanshen_update, MsgType.update_role_attribute])
      this.onGlobal(event, this.checkYiShouLevel);
  }

  SC_500({ generalBagData }: Of<typeof messages.SC_500>): void {
    if (this.#isToldAnew) {
      this.#isToldAnew = false;
      this.#former = new Map(this.yiShouData);
      // Many pets come in several parts.
      if (this.#former.size) Requests.gInst().whenAnswered(() => this.#dropFormer());
    }
    for (const [record] of withRows(generalBagData, Config.yishou_209, ({ gid }) => gid)) {
      const { guid, gid } = record;
      const known = this.yiShouData.get(guid) ?? this.#former.get(guid);
      // Open screens hold on to their pet, which may have evolved.
      const pet = known?.base_id === gid ? known : YiShouVo.create(gid);
      pet.parseCmd500(record);
      this.yiShouData.set(pet.id, pet);
      this.#former.delete(guid);
    }
    this.notifyGlobal(MsgType.yishou_update);
  }

  SC_504({ guid, level }: Of<typeof messages.SC_504>): void {
    if (!this.#change(guid, { lev: level })) return;
    this.notifyGlobal(MsgType.yishou_update);
    this.notifyGlobal(MsgType.yishou_show_levelEff, guid);
  }

  SC_506({ generalAttrList }: Of<typeof messages.SC_506>): void {
    for (const record of generalAttrList) {
      const { guid, strength } = record;
      const isKnown = this.#change(guid, { power: strength, attrMap: attributesOf(record) });
      if (!isKnown) console.error('暂无该武将数据', guid);
    }
    this.notifyGlobal(MsgType.yishou_update);
  }

  SC_508({ generalUpdateInfo }: Of<typeof messages.SC_508>): void {
    const known = this.tujianData.size;
    for (const [record] of withRows(generalUpdateInfo, Config.yishou_209, ({ gid }) => gid)) {
      const { guid: id, gid, level: lev, stageLevel: stage, starLevel: star, strength: power } = record;
      this.yiShouData.set(id, Object.assign(YiShouVo.create(gid), { id, lev, stage, star, power }));
      if (!this.tujianData.has(gid)) this.tujianData.set(gid, Collected.RewardWaits);
    }
    if (this.tujianData.size > known) this.notifyGlobal(MsgType.tujian_update);
    this.notifyGlobal(MsgType.yishou_update);
    this.notifyGlobal(MsgType.xianlingdian_update);
  }

  SC_510({ guid, stageLevel }: Of<typeof messages.SC_510>): void {
    const pet = this.#change(guid, { stage: stageLevel });
    if (pet) ViewMgr.open(UIConstEnum.yishou_jie_upsucc, pet);
  }

  SC_512({ guid, star, strength }: Of<typeof messages.SC_512>): void {
    const pet = this.getVo(guid);
    if (!pet) return;
    if (isOfSwordFormation()) {
      showStarOfSwordFormation(pet, Object.assign(pet.copy(), { star, power: strength }));
      return;
    }
    const vo = this.curVo?.id === guid ? this.curVo : pet.copy();
    Object.assign(pet, { star, power: strength });
    ViewMgr.open(UIConstEnum.yishou_star_upsucc, { vo, nextVo: pet });
    this.notifyGlobal(MsgType.yishou_update);
    this.notifyGlobal(MsgType.xianlingdian_update);
  }

  SC_516({ guid, awakeLevel, starLevel, godLevel }: Of<typeof messages.SC_516>): void {
    const pet = this.getVo(guid);
    if (!pet) return;
    const isOnWay = starLevel === pet.star;
    // On a slow line the next step may have been asked for since.
    const xj = isOnWay ? godLevel : this.godIndex;
    ViewMgr.open(UIConstEnum.yishou_xianjie_active_succ, { vo: pet.copy(), xj });
    const god_levData = isOnWay ? [...pet.god_levData, godLevel] : [];
    Object.assign(pet, { wake_lev: awakeLevel, star: starLevel, god_levData });
    this.notifyGlobal(MsgType.yishou_update);
  }

  SC_518({ guid }: Of<typeof messages.SC_518>): void {
    if (this.#change(guid, { lev: 1, stage: 0 })) this.notifyGlobal(MsgType.yishou_update);
  }

  SC_520({ itemStruct, gid }: Of<typeof messages.SC_520>): void {
    const pets = [...new Set(gid)]
      .sort((a, b) => b - a)
      .map((kind) =>
        Object.assign(YiShouVo.create(kind), { count: gid.filter((other) => other === kind).length }),
      );
    ViewMgr.open(UIConstEnum.reward_show, [...pets, ...CommonUtils.makeItemListArr(itemStruct)]);
  }

  SC_522({ guid, lockState }: Of<typeof messages.SC_522>): void {
    if (this.#change(guid, { lock_status: lockState })) this.notifyGlobal(MsgType.yishou_lock_update);
  }

  SC_524({ guid, star, potencyId }: Of<typeof messages.SC_524>): void {
    const pet = this.getVo(guid);
    if (!pet) return;
    pet.potMap[star] = potencyId;
    this.notifyGlobal(MsgType.yishou_update);
  }

  SC_530({ deleteGuid }: Of<typeof messages.SC_530>): void {
    for (const id of deleteGuid) this.yiShouData.delete(id);
    this.notifyGlobal(MsgType.yishou_update);
  }

  SC_540({ generalSiteRefresh }: Of<typeof messages.SC_540>): void {
    for (const { guid, fmSite } of generalSiteRefresh) this.#change(guid, { pos: fmSite });
    this.notifyGlobal(MsgType.yishou_update);
  }

  SC_542({ manualRewardGid }: Of<typeof messages.SC_542>): void {
    const known = withRows(manualRewardGid, Config.yishou_209, ({ gid }) => gid);
    for (const [{ gid, rewardState }] of known) this.tujianData.set(gid, rewardState);
    this.notifyGlobal(MsgType.tujian_update);
  }

  SC_544({ gid }: Of<typeof messages.SC_544>): void {
    this.tujianData.set(gid, Collected.RewardTaken);
    this.notifyGlobal(MsgType.tujian_update);
  }

  SC_546({ newGuid }: Of<typeof messages.SC_546>): void {
    this.notifyGlobal(MsgType.yishoujinhua_update, newGuid);
  }

  SC_548({ stateCode }: Of<typeof messages.SC_548>): void {
    if (stateCode === POTENTIAL_CHANGED) this.notifyGlobal(MsgType.yishou_update);
    else ViewMgr.gInst().showTips(stateCode);
  }

  SC_2202({ list }: Of<typeof messages.SC_2202>): void {
    for (const { id, rewads } of list) this.glData.set(id, rewads);
    this.notifyGlobal(MsgType.gonglue_update);
  }

  SC_10000({ generalBagData }: Of<typeof messages.SC_10000>): void {
    for (const record of generalBagData) this.getVo(record.guid)?.parseCmd500(record);
    this.notifyGlobal(MsgType.yishou_update);
  }

  SC_10002({ fromGuid, targetGuid }: Of<typeof messages.SC_10002>): void {
    const [vo, vo1] = [this.getVo(fromGuid), this.getVo(targetGuid)];
    if (!vo || !vo1) return;
    [vo.lianjieId, vo1.lianjieId] = [targetGuid, fromGuid];
    this.notifyGlobal(MsgType.yishou_update);
    ViewMgr.open(UIConstEnum.hundun_lianjie_succ, { vo, vo1, type: 0 });
  }

  SC_10004({ fromGuid }: Of<typeof messages.SC_10004>): void {
    const vo = this.getVo(fromGuid);
    if (!vo) return;
    // Either of them may have been told anew already.
    const vo1 = this.getVo(vo.lianjieId) ?? this.#pets.find(({ lianjieId }) => lianjieId === fromGuid);
    for (const pet of [vo, vo1]) if (pet) pet.lianjieId = 0;
    ViewMgr.open(UIConstEnum.hundun_lianjie_succ, { vo, vo1, type: 1 });
  }

  SC_10006({ guid, newStageLevel }: Of<typeof messages.SC_10006>): void {
    const pet = this.#change(guid, { hy_lv: newStageLevel });
    if (!pet) return;
    ViewMgr.open(UIConstEnum.hundun_shengjie_succ, pet);
    this.notifyGlobal(MsgType.yishou_update);
  }

  getVo(id: number | string): YiShouVo | undefined {
    return this.yiShouData.get(Number(id));
  }

  /** The player's pets of a kind, the best first. */
  getYsDataById(baseId: number): YiShouVo[] {
    const rank = (Config.yishou_209[baseId]?.zhenying ?? 0) >= hundun_realm ? 'hy_lv' : 'star';
    return this.#pets.filter(({ base_id }) => base_id === baseId).sort((a, b) => b[rank] - a[rank]);
  }

  /** The core pets. */
  getHxHero(): YiShouVo[] {
    return this.#pets.filter((pet) => pet.isHx());
  }

  /** One pet of every kind there is. They are everybody's: who changes one takes a copy. */
  getYsCfgVoData(): readonly YiShouVo[] {
    if (!this.#kinds.length)
      this.#kinds = Object.values(Config.yishou_209).map(({ ID }) => YiShouVo.create(ID));
    return this.#kinds;
  }

  /** Other pets of the kind with so many stars, or any for 0. */
  getDataByBaseIdAndStar(vo: YiShouVo, star = 0, skipLocked = false): YiShouVo[] {
    return this.#othersFor(vo, skipLocked).filter(
      (pet) => pet.base_id === vo.base_id && (!star || pet.star === star),
    );
  }

  /** Other pets of a camp with so many stars. */
  getDataByCampAndStar(vo: YiShouVo, camp: number, star: number, skipLocked = false): YiShouVo[] {
    return this.#othersFor(vo, skipLocked).filter(
      (pet) => (camp === all_realm || pet.realm === camp) && pet.star === star,
    );
  }

  /** The first bond to which a kind belongs. */
  getJiBanCfgById(baseId: number): Row<'ysjb_209'> | undefined {
    return Object.values(Config.ysjb_209).find(({ gouc }) => gouc[0]?.includes(baseId));
  }

  /** What a star gives, or without one what a stage of chaos gives. */
  getTalent(baseId: number, star: number, stage: number): Row<'ystf_209'> | undefined {
    return this.getYsTfByBaseId(baseId, !star).find((row) =>
      star ? row.star === star : row.sheng === stage,
    );
  }

  /** What the stars of a kind give, or the stages of chaos. */
  getYsTfByBaseId(baseId: number, chaos: boolean): Row<'ystf_209'>[] {
    return Object.values(Config.ystf_209).filter(
      ({ hero, sheng }) => hero === baseId && Boolean(sheng) === chaos,
    );
  }

  getYishouBagIsFull(more: number): boolean {
    return this.yiShouData.size + more > this.capacity;
  }

  /** How many pets the player can have. */
  get capacity(): number {
    const level = RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0;
    return VipCtrl.gInst().getTqCfgByLvAndType(level, TeQuanType.yishou_bag)?.jtsz ?? 0;
  }

  /** How many rewards of a lineup are taken. */
  getRewardsLength(key: number): number {
    return this.glData.get(key)?.length ?? 0;
  }

  checkGLTab(key: number): boolean {
    const row = Config.tjzr_209[key];
    return row !== undefined && this.checkRewardCondition(row);
  }

  /** The next reward of a lineup can be taken. */
  checkRewardCondition({ key, array, award }: Row<'tjzr_209'>): boolean {
    const [, , needed] = award[this.getRewardsLength(key)] ?? [];
    return needed !== undefined && array.filter((kind) => this.tujianData.has(kind)).length >= needed;
  }

  /** A reward of the pictorial waits in a camp. */
  checkTjByCamp(camp: number): boolean {
    return this.#kindsWithReward.some((kind) => Config.yishou_209[kind]?.zhenying === camp);
  }

  checkTuJian(): void {
    ReddotMgr.setValue(UIConstEnum.yishou_tujian, this.#kindsWithReward.length > 0);
  }

  checkGongLueNot(): void {
    const isWaiting = Object.values(Config.tjzr_209).some((row) => this.checkRewardCondition(row));
    ReddotMgr.setValue(UIConstEnum.gong_lue, isWaiting);
  }

  /** A pet in the formation of the main line can be raised. */
  checkYiShouLevel(): void {
    ReddotMgr.setValue(
      UIConstEnum.yishou_level,
      this.#pets.some((pet) => pet.pos > 0 && pet.checkRed()),
    );
  }

  get #pets(): YiShouVo[] {
    return [...this.yiShouData.values()];
  }

  get #kindsWithReward(): number[] {
    return [...this.tujianData].flatMap(([kind, state]) => (state === Collected.RewardWaits ? kind : []));
  }

  /** What a pet's growth could take. Linked pets are safe from all but chaos pets. */
  #othersFor(vo: YiShouVo, skipLocked: boolean): YiShouVo[] {
    return this.#pets.filter(
      (pet) =>
        pet.id !== vo.id && !(skipLocked && pet.lock_status) && (!pet.lianjieId || vo.realm === hundun_realm),
    );
  }

  #change(id: number, fields: Partial<YiShouVo>): YiShouVo | undefined {
    const pet = this.getVo(id);
    return pet && Object.assign(pet, fields);
  }

  /** What the login has not told is gone. */
  #dropFormer(): void {
    if (!this.#former.size) return;
    for (const id of this.#former.keys()) this.yiShouData.delete(id);
    this.notifyGlobal(MsgType.yishou_update);
    Renewal.gInst().renewScreens();
  }

  #onCollected(): void {
    this.checkTuJian();
    this.checkGongLueNot();
  }
}

/** Its stars are its own. Who leaves it on a slow line hears of them outside. */
function isOfSwordFormation(): boolean {
  return (
    ViewMgr.gInst().isShowById(UIConstEnum.zhuxianjianzhen) || Requests.gInst().isWaiting(NProtoNum.CS_31009)
  );
}

/** Meanwhile another one may have been chosen for the next star. */
function showStarOfSwordFormation(pet: YiShouVo, nextVo: YiShouVo): void {
  const formation = findInstance('ZhuXianJianZhenCtrl');
  const chosen = formation?.curStarYiShou;
  const vo = chosen?.id === pet.id ? chosen : pet;
  console.log('升星异兽', vo, nextVo, nextVo.star);
  ViewMgr.open(UIConstEnum.yishou_star_upsucc, { vo, nextVo });
  if (formation) formation.curStarYiShou = null;
}
