import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { LAYERS, USUAL_LAST } from './layers';
import { SwordRequests } from './SwordRequests';
import { eventIndex } from './ZhuXianJIanConst';
import type * as messages from './ZhuXianJianZhen.messages';

declare module '@/layer/classes' {
  interface Classes {
    ZhuXianJianZhenCtrl: typeof ZhuXianJianZhenCtrl;
  }
}

type Cell = messages.CeilFormStruct;
type Pet = messages.GeneralTempData;

const ENEMIES: readonly number[] = [eventIndex.npc, eventIndex.jynpc];

const { zhuxianjianzhen, zhuxianjian_man, zhuxianjian_zl, zhuxianjian_buff } = UIConstEnum;
const isShown = (id: number) => ViewMgr.gInst().isShowById(id);

/** A constant of hundredths of a percent, in percent. */
export const percentOf = (constant: number) => CommonUtils.getConstNum(constant) / 100;

/** The sword formation: a run through four layers of hidden cells, with wounds and stars of its own. */
@controller
export class ZhuXianJianZhenCtrl extends SwordRequests {
  /** When the run begins anew. */
  nextRestTime = 0;
  ceils: readonly Cell[] = [];
  /** The present layer, and the last one whose guardian is beaten. */
  floor = 0;
  bossFloor = 0;
  /** Pets and spirits as the run sees them. */
  generals: readonly Pet[] = [];
  spirts: readonly messages.SpirtTempData[] = [];
  /** The buffs held, and those to choose from once the result of the fight closes. */
  buffs: readonly number[] = [];
  buffArr: readonly number[] = [];
  /** What the merchant has. */
  shopIds: readonly messages.SwordShopStruct[] = [];
  /** All enemies of the layer are beaten. */
  isCeilsEvent = true;
  /** The run is over: by its guardians, by a sweep, or because the server says so. */
  crossBoss = false;
  isPassAll = 0;
  sweep = 0;
  /** Fights need neither formation nor playback. */
  isSkip = false;
  /** False while the result of a fight is closed only to replay it. */
  isHuikan = true;
  /** The pet that gets a star, as it was before. */
  curStarYiShou: YiShouVo | null | undefined;
  /** The pass: layers cleared, and up to which one either track is claimed. */
  totalFloor = 0;
  rewardFloor = 0;
  rewardPusFloor = 0;
  /** The seasons bought, and when they end. */
  order: readonly number[] = [];
  dueTime: Of<typeof messages.SC_31000>['dueTime'] = [];
  curZlId = 0;
  /** Clears of the third layer, and the achievements claimed. */
  passCont = 0;
  passRewards: readonly number[] = [];
  /** 1 while a run waits that the player has not looked at. */
  newOne = 0;
  /** When the run ends whose guardian was fought last. */
  #foughtUntil = 0;

  SC_31000({ orders, passAll, ...state }: Of<typeof messages.SC_31000>): void {
    Object.assign(this, state, { order: orders, isPassAll: passAll });
    this.isCeilsEvent = true;
    for (const cell of state.ceils) this.updateCell(cell);
    if (isShown(zhuxianjianzhen)) this.notifyGlobal(MsgType.zhuxian);
    this.updateZlId();
    if (isShown(zhuxianjian_zl)) this.notifyGlobal(MsgType.zhuxian_zl);
    this.updateCjRed();
    this.updateZlRed();
    this.updateNewRed(state.newOne);
  }

  SC_31002({ ceil }: Of<typeof messages.SC_31002>): void {
    this.updateCell(ceil);
  }

  SC_31004({ ceil }: Of<typeof messages.SC_31004>): void {
    this.updateCell(ceil);
    this.buffArr = ceil?.buffs ?? [];
    this.curCeil = ceil?.index ?? 0;
    this.isHuikan = true;
  }

  SC_31006(): void {
    this.#foughtUntil = this.nextRestTime;
  }

  SC_31008({ shopIds: [bought] }: Of<typeof messages.SC_31008>): void {
    const held = this.shopIds.find(({ id }) => id === bought?.id);
    if (held && bought) held.leftNum = bought.leftNum;
    this.notifyGlobal(MsgType.zhuxian_buy);
  }

  SC_31010({ general, ceil }: Of<typeof messages.SC_31010>): void {
    for (const pet of this.generals) if (pet.generals === general?.generals) pet.star = general.star;
    this.updateCell(ceil);
  }

  SC_31012({ sweep }: Of<typeof messages.SC_31012>): void {
    this.sweep = sweep;
    this.notifyGlobal(MsgType.zhuxian_sweep);
  }

  SC_31014({ passRewards }: Of<typeof messages.SC_31014>): void {
    this.passRewards = passRewards;
    this.updateCjRed();
    this.notifyGlobal(MsgType.zhuxian_cj);
  }

  SC_31016({ buffs, ceil }: Of<typeof messages.SC_31016>): void {
    this.buffs = buffs;
    this.updateCell(ceil);
  }

  SC_31018({ rewardFloor, rewardPusFloor }: Of<typeof messages.SC_31018>): void {
    Object.assign(this, { rewardFloor, rewardPusFloor });
    this.notifyGlobal(MsgType.zhuxian_zl);
  }

  SC_31022({ ceil, general }: Of<typeof messages.SC_31022>): void {
    const tip = tipOf(Config.zxjz_219[ceil?.id ?? 0]?.lx, general);
    if (tip) ViewMgr.gInst().showTips(tip);
    this.updateCell(ceil);
  }

  /** Beyond the first layer the merchant shows himself. */
  SC_31024({ shopIds }: Of<typeof messages.SC_31024>): void {
    this.shopIds = shopIds;
    if (isShown(zhuxianjian_man)) this.notifyGlobal(MsgType.zhuxian_buy);
    else if (this.bossFloor)
      ViewMgr.gInst()
        .getViewById(zhuxianjianzhen)
        ?.whenSeen(() => ViewMgr.open(zhuxianjian_man, true));
  }

  SC_31026({ general }: Of<typeof messages.SC_31026>): void {
    this.generals = general;
  }

  SC_31028({ spirt, ceil }: Of<typeof messages.SC_31028>): void {
    const held = this.spirts.find(({ spirtId }) => spirtId === spirt?.spirtId);
    const lastId = held?.starSpirtId;
    if (held && spirt) held.starSpirtId = spirt.starSpirtId;
    this.updateCell(ceil);
    ViewMgr.open(UIConstEnum.yuanshen_star_succ, { book_id: spirt?.starSpirtId, lastId });
  }

  SC_31030({ spirts }: Of<typeof messages.SC_31030>): void {
    this.spirts = spirts;
  }

  /** Takes in how a cell stands now. */
  updateCell(cell: Cell | null): void {
    const held = this.ceils.find(({ index }) => index === cell?.index);
    if (held && cell) {
      const { npcHp, opened, used, buffs } = cell;
      Object.assign(held, { npcHp, opened, used, buffs });
    }
    this.isCeilsEvent = !this.ceils.some(hidesEnemy);
    this.notifyGlobal(MsgType.zhuxian_cell, cell);
  }

  /** Whether what a cell has hidden still waits for the player. */
  awaits(index: number): boolean {
    return this.ceils.some((cell) => cell.index === index && cell.opened && !cell.used);
  }

  /** Whether the merchant waits beside the board. */
  get hasMerchant(): boolean {
    return this.shopIds.length > 0 || this.sweep === 1;
  }

  /** Brings `crossBoss` up to date. */
  isCrossAll(): void {
    const { level = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    const last = level < CommonUtils.getConstNum(Constant.LevelOfLast) ? USUAL_LAST : LAYERS;
    this.crossBoss = this.sweep === 1 || this.bossFloor >= last || this.isPassAll !== 0;
  }

  /** The result of a fight has closed. */
  battleBack(): void {
    if (this.buffArr.length && this.isHuikan) {
      ViewMgr.open(zhuxianjian_buff, this.buffArr);
      this.buffArr = [];
    }
    this.isHuikan = true;
  }

  /** A guardian is beaten, which counts in the run that it stood in. */
  battleBossEnd(bossFloor: number): void {
    if (this.#foughtUntil === this.nextRestTime) this.bossFloor = bossFloor;
    this.isCrossAll();
    this.notifyGlobal(MsgType.zhuxian_boss_end);
  }

  /** Whether a pet is dead. */
  checkHp(guid: number): boolean {
    return this.generals.some(({ generals, generalHp }) => generals === guid && generalHp === 0);
  }

  /** Copies of all pets, with their stars in the run. */
  getYishouArr(): YiShouVo[] {
    return [...this.getYishouData().values()];
  }

  getYishouData(): Map<number, YiShouVo> {
    const stars = new Map(this.generals.map(({ generals, star }) => [generals, star]));
    return new Map(
      [...YiShouCtrl.gInst().yiShouData].map(([id, pet]) => [
        id,
        Object.assign(pet.copy(), { star: stars.get(id) ?? pet.star }),
      ]),
    );
  }

  /** The season of the pass that runs today. */
  get #season(): Row<'zl_010'> | undefined {
    return passOn(GlobalCtrl.gInst().openDays, PassKind.SwordFormation, Object.values(Config.zl_010));
  }

  get isZhanli(): boolean {
    return this.#season !== undefined;
  }

  updateZlId(): void {
    this.curZlId = this.#season?.id ?? this.curZlId;
  }

  /** When the season that runs ends; 0 unless it is bought. */
  getZhanlingEndtime(): number {
    return this.dueTime.find(({ orderId }) => orderId === this.curZlId)?.durTime ?? 0;
  }

  updateCjRed(): void {
    const isReady = Object.values(Config.zxcj_219).some(
      ({ id, tgcs }) => !this.passRewards.includes(id) && tgcs <= this.passCont,
    );
    ReddotMgr.setValue(ReddotEnum.zhuxian_cj, isReady);
  }

  updateZlRed(): void {
    const claimed = this.order.length ? Math.min(this.rewardFloor, this.rewardPusFloor) : this.rewardFloor;
    const isReady = Object.values(Config.zxzl_219).some(({ cs }) => claimed < cs && cs <= this.totalFloor);
    ReddotMgr.setValue(ReddotEnum.zhuxian_zl, () => this.isZhanli && isReady);
  }

  updateNewRed(value: number): void {
    ReddotMgr.setValue(ReddotEnum.zhuxian_chongzhi, value);
  }
}

/** Under its cover, or alive. */
function hidesEnemy({ id, opened, npcHp }: Cell): boolean {
  return ENEMIES.includes(Config.zxjz_219[id]?.lx ?? 0) && (!opened || npcHp > 0);
}

function tipOf(kind: number | undefined, pets: readonly Pet[]): string | undefined {
  if (kind === eventIndex.zl) return `所有存活异兽生命回复${percentOf(Constant.Healed)}%`;
  if (kind !== eventIndex.fh) return undefined;
  if (!pets.length) return '无可复活单位,随机回复100%的生命';
  const names = pets.map(({ generals }) => YiShouCtrl.gInst().getVo(generals)?.cfg?.name ?? '');
  return `复活了${names.join('')}，并回复${percentOf(Constant.LifeOfRisen)}%的生命`;
}
