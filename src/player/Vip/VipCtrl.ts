import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import type { TeQuanType } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { afterBattle } from '@/core/server/afterBattle';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './Vip.messages';

/** A change of the VIP level, as its pop-up tells it. */
export interface VipChange {
  readonly lastlv: number;
  readonly curLv: number;
}

/** Keeps the state of the player's VIP rank and knows its privileges. */
@controller
export class VipCtrl extends CtrlBase<typeof messages> {
  /** The levels whose gift the player has. */
  giftData: readonly number[] = [];
  /** Counts the days of the daily box. */
  day = 0;
  /** 1 when today's box is taken. */
  isDraw = 0;
  vipObj: VipChange = { lastlv: 0, curLv: 0 };
  /** What the player knows, though a purchase or a login may have told the role's new level already. */
  #knownLevel: number | undefined;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.vip_level_update, this.checkRed);
    this.onGlobal(MsgType.vip_update, this.checkRed);
    this.onGlobal(MsgType.update_role_attribute, this.#onCurrencies);
  }

  /** Takes or buys the gift of a level. */
  CS_30801(level: number): void {
    this.sendSocket(NProtoNum.CS_30801, { vipLv: level });
  }

  /** Takes today's box. */
  CS_30803(): void {
    this.sendSocket(NProtoNum.CS_30803);
  }

  SC_30800({ vipLv, vipExp, vipBags, day, reward }: Of<typeof messages.SC_30800>): void {
    const lastlv = this.#knownLevel ?? this.#level;
    if (lastlv !== vipLv) {
      this.vipObj = { lastlv, curLv: vipLv };
      afterBattle(() => this.showVipUp());
    }
    this.giftData = vipBags;
    this.day = day;
    this.#setLevel(vipLv, vipExp, reward);
  }

  SC_30802({ vipBags }: Of<typeof messages.SC_30802>): void {
    this.giftData = vipBags;
    this.notifyGlobal(MsgType.vip_update);
  }

  SC_30804({ vipLv, vipExp, reward }: Of<typeof messages.SC_30804>): void {
    this.#setLevel(vipLv, vipExp, reward);
  }

  /** Tells of the latest change of the level. */
  showVipUp(): void {
    if (!CommonUtils.isIosHide()) ViewMgr.open(UIConstEnum.vip_up, this.vipObj);
  }

  /** All levels, in order. */
  getVipCfgData(): Row<'zzvip_224'>[] {
    return Object.values(Config.zzvip_224);
  }

  /** The privileges of a level that have a description. */
  getTqCfgData(level: number): Row<'zzvtq_224'>[] {
    return Object.values(Config.zzvtq_224).filter(({ zzdj, tqms }) => zzdj === level && tqms);
  }

  getTqCfgByLvAndType(level: number, type: TeQuanType): Row<'zzvtq_224'> | undefined {
    return Object.values(Config.zzvtq_224).find(({ zzdj, tqlx }) => zzdj === level && tqlx === type);
  }

  /** The tiers of the daily box, in order. */
  getExpCfg(): Row<'zzvexp_224'>[] {
    return Object.values(Config.zzvexp_224);
  }

  /** Whether the gift of a level is waiting, and the player can pay for it. */
  isFreeVipLev(level: number): boolean {
    if (this.#level < level || this.giftData.includes(level)) return false;
    const row = Config.zzvip_224[level];
    return row !== undefined && CommonUtils.canPay(row.cost);
  }

  checkRed(): void {
    const isGiftWaiting = this.getVipCfgData().some(({ zzlv }) => this.isFreeVipLev(zzlv));
    ReddotMgr.setValue(UIConstEnum.vip, !this.isDraw || isGiftWaiting);
  }

  #onCurrencies(changed?: Readonly<Record<string, unknown>>): void {
    if (!changed || AttrNameConst.xian_yu in changed) this.checkRed();
  }

  get #level(): number {
    return RoleCtrl.gInst().getRoleInfo()?.vipLevel ?? 0;
  }

  #setLevel(vipLevel: number, vip_exp: number, isDraw: number): void {
    this.isDraw = isDraw;
    this.#knownLevel = vipLevel;
    Object.assign(RoleCtrl.gInst().getRoleInfo() ?? {}, { vipLevel, vip_exp });
    this.notifyGlobal(MsgType.vip_level_update);
  }
}
