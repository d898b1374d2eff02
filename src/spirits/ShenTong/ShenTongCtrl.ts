import { controller } from '@/core/ctrl/controller';
import { item_type } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import type { BagUpdateVo } from '@/player/Bag/BagUpdateVo';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SCROLL } from './abilities';
import * as messages from './ShenTong.messages';
import type { ShenTongEntry } from './ShenTongEntry';
import { ShenTongRequests } from './ShenTongRequests';

/** So many draws at once are worth a dot. */
export const MANY_DRAWS = 10;

/** What the success of a star tells. */
export interface StarSuccess {
  readonly star: number;
  readonly type: UnitSuccess;
  readonly unitId: number;
  readonly cmd: Of<typeof messages.SC_31902>;
  /** Whether the skill of the ability has risen with it. */
  readonly isSkillup: boolean;
}

export enum UnitSuccess {
  Activated = 1,
  Raised,
}

/** Keeps the player's divine abilities, and the draws that bring their units. */
@controller
export class ShenTongCtrl extends ShenTongRequests {
  /** All abilities by their ids; undefined until the server has told of them. */
  shenTongInfo: Record<number, ShenTongEntry> | undefined;
  /** The rows of each unit, by its star. */
  zujianCfg: ReadonlyMap<number, readonly Row<'stsx_265'>[]> | undefined;
  /** The draws, as the server last told. */
  SC_31910Data: Of<typeof messages.SC_31910> | undefined;
  /** The skill's pop-up hands its answer back when it closes: by then there may be a newer one. */
  readonly #taken = new WeakSet<Of<typeof messages.SC_31902>>();

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.msg_bag_item_update, this.#followBag);
  }

  SC_31900({ theurgys }: Of<typeof messages.SC_31900>): void {
    const own = new Map(theurgys.map((theurgy) => [theurgy.id, theurgy]));
    this.shenTongInfo = {};
    for (const cfg of Object.values(Config.st_265)) {
      const { star = 0, tUnits = [], generalIds = [] } = own.get(cfg.ID) ?? {};
      this.shenTongInfo[cfg.ID] = { cfg, star, tUnits, generalIds };
    }
    this.zujianCfg = grouped(Object.values(Config.stsx_265), ({ item }) => item);
    this.shentongRed();
  }

  SC_31902(message: Of<typeof messages.SC_31902>): void {
    if (!this.#taken.has(message)) this.#take(message);
    this.notifyGlobal(MsgType.shen_yanxi_zujian_update);
    this.shentongRed();
  }

  SC_31906({ theurgy }: Of<typeof messages.SC_31906>): void {
    const entry = this.shenTongInfo?.[theurgy?.id ?? 0];
    if (entry && theurgy) entry.generalIds = theurgy.generalIds;
    this.notifyGlobal(MsgType.shen_yanxi_bind_update);
  }

  SC_31908({ wishId, baoDiNum }: Of<typeof messages.SC_31908>): void {
    if (!this.SC_31910Data) return;
    Object.assign(this.SC_31910Data, { wishId, baoDiNum });
    this.notifyGlobal(MsgType.shen_yanxi_wish_update);
  }

  SC_31910(message: Of<typeof messages.SC_31910>): void {
    this.SC_31910Data = message;
    this.yanxiRed();
    this.shentongRed();
    this.notifyGlobal(MsgType.shen_yanxi_update);
  }

  SC_31916({ buyMap }: Of<typeof messages.SC_31916>): void {
    if (!this.SC_31910Data) return;
    this.SC_31910Data.buyMap = buyMap;
    this.yanxiGiftRed();
    this.shentongRed();
    this.notifyGlobal(MsgType.shen_yanxi_gift_update);
  }

  /** 0 for a unit that isn't activated. */
  getZujianStar(abilityId: number, unitId: number): number {
    return this.shenTongInfo?.[abilityId]?.tUnits.find((unit) => unit.unitId === unitId)?.star ?? 0;
  }

  /** Whether all units of an ability are activated. */
  isActive(abilityId: number): boolean {
    const entry = this.shenTongInfo?.[abilityId];
    return !!entry && entry.tUnits.length === entry.cfg.group.length;
  }

  get wishId(): number {
    return this.SC_31910Data?.wishId ?? 0;
  }

  get tianshuCostId(): number {
    return drawItemOf(messages.Pool.Tianshu);
  }

  get gujiCostId(): number {
    return drawItemOf(messages.Pool.Guji);
  }

  /** How often a pack was bought in its day or week. */
  boughtOf(giftId: number): number {
    return this.SC_31910Data?.buyMap.find(({ key }) => key === giftId)?.value ?? 0;
  }

  /** Whether a unit of the ability can rise. */
  chaeckCardRed(abilityId: number): boolean {
    const units = this.shenTongInfo?.[abilityId]?.cfg.group ?? [];
    return units.some((unit) => {
      const rows = this.zujianCfg?.get(unit) ?? [];
      const star = this.getZujianStar(abilityId, unit);
      const row = rows[star];
      return !!row && star !== rows.length - 1 && this.checkZujianRed(row);
    });
  }

  /** Whether the player can pay the star after this one. */
  checkZujianRed({ cost1, cost2 }: Row<'stsx_265'>): boolean {
    if (!CommonUtils.canPay(cost1)) return false;
    const needed = cost2.reduce((sum, [, count]) => sum + count, 0);
    const held = cost2.flatMap(([quality]) => scrollsOf(quality)).reduce((sum, { count }) => sum + count, 0);
    return held >= needed;
  }

  /** Lights up for every star that could be paid, also for one that the unit has behind it. */
  shentongRed(): void {
    const canRise = Object.values(Config.stsx_265).some(
      (row) => row.cost1.length && this.checkZujianRed(row),
    );
    const { shentong_yanxi_draw, shentong_yanxi_gift } = ReddotEnum;
    const canDraw = [shentong_yanxi_draw, shentong_yanxi_gift].some((key) => ReddotMgr.getValue(key));
    ReddotMgr.setValue(ReddotEnum.shentong, canRise || canDraw);
  }

  yanxiRed(): void {
    if (!this.SC_31910Data || !FuncOpenCtrl.gInst().isOpen(UIConstEnum.shenYanxi)) return;
    this.yanxiGiftRed();
    this.yanxiDrawRed();
  }

  yanxiDrawRed(): void {
    const isRich = [this.gujiCostId, this.tianshuCostId].some(
      (item) => CommonUtils.getItemCount(item) >= MANY_DRAWS,
    );
    ReddotMgr.setValue(ReddotEnum.shentong_yanxi_draw, isRich);
  }

  /** Whether a free pack waits. */
  yanxiGiftRed(): void {
    if (!this.SC_31910Data) return;
    const isWaiting = Object.values(Config.styxlb_266).some(
      ({ id, czsp, cost, xgcs }) => !czsp && !cost.length && this.boughtOf(id) < xgcs,
    );
    ReddotMgr.setValue(ReddotEnum.shentong_yanxi_gift, isWaiting);
  }

  #take(message: Of<typeof messages.SC_31902>): void {
    this.#taken.add(message);
    const { theurgy } = message;
    const entry = this.shenTongInfo?.[theurgy?.id ?? 0];
    if (!theurgy || !entry) return;
    const isSkillup = entry.star !== theurgy.star;
    const unit = theurgy.tUnits.find(({ unitId, star }) => star !== this.getZujianStar(theurgy.id, unitId));
    Object.assign(entry, { tUnits: theurgy.tUnits, star: theurgy.star });
    if (!unit) return;
    const type = unit.star === 1 ? UnitSuccess.Activated : UnitSuccess.Raised;
    const success: StarSuccess = { ...unit, type, cmd: message, isSkillup };
    ViewMgr.open(UIConstEnum.shenTong_succ_star, success);
  }

  #followBag(changes: BagUpdateVo): void {
    if (!this.SC_31910Data || !changes.checkItemId(this.gujiCostId, this.tianshuCostId)) return;
    this.notifyGlobal(MsgType.shen_yanxi_update);
    this.yanxiRed();
    this.shentongRed();
  }
}

/** The player's fragments of a quality. */
export function scrollsOf(quality: number) {
  return BagCtrl.gInst().findGoodsTypeAndColor(item_type.frag, SCROLL, quality);
}

function drawItemOf(pool: messages.Pool): number {
  return Config.styx_266[pool]?.dcxh[0]?.[1] ?? 0;
}
