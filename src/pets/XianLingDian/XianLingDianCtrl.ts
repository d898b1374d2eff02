import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './XianLingDian.messages';

export const ELEMENTS = [1, 2, 3, 4, 5];

/** The hall of spirits, whose level and five elements strengthen all pets. */
@controller
export class XianLingDianCtrl extends CtrlBase<typeof messages> {
  level = 1;
  /** The row of each element's level. */
  readonly xianLingData = new Map<number, number>();

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().add(UIConstEnum.yishou, UIConstEnum.xianlingdian);
    this.onGlobal(MsgType.xianlingdian_update, this.checkNot);
    this.onGlobal(MsgType.update_role_attribute, this.checkNot);
  }

  /** Asks for the whole state. */
  send531(): void {
    this.sendSocket(NProtoNum.CS_531);
  }

  /** Raises the hall. */
  send533(): void {
    this.sendSocket(NProtoNum.CS_533);
  }

  send535(elementType: number): void {
    this.sendSocket(NProtoNum.CS_535, { elementType });
  }

  /** Asks what pets have brought. */
  CS_537(): void {
    this.sendSocket(NProtoNum.CS_537);
  }

  SC_532({ juLingLevel, xianLingInfo }: Of<typeof messages.SC_532>): void {
    this.level = juLingLevel;
    for (const element of ELEMENTS) this.xianLingData.set(element, firstRow(element));
    for (const { elementType, xianLingLevel } of xianLingInfo)
      this.xianLingData.set(elementType, xianLingLevel);
    this.notifyGlobal(MsgType.xianlingdian_update);
  }

  SC_534({ juLingLevel }: Of<typeof messages.SC_534>): void {
    this.level = juLingLevel;
    this.notifyGlobal(MsgType.xianlingdian_update);
  }

  SC_536({ elementType, xianLingLevel }: Of<typeof messages.SC_536>): void {
    this.xianLingData.set(elementType, xianLingLevel);
    this.notifyGlobal(MsgType.xianlingdian_update);
  }

  SC_538(message: Of<typeof messages.SC_538>): void {
    if (message.xianLingGetInfo.length) ViewMgr.open(UIConstEnum.xianlingdian_get, message);
  }

  /** Of the element's level; the lowest until the server has told it. */
  rowOf(element: number): Row<'ysxian_209'> | undefined {
    return Config.ysxian_209[this.xianLingData.get(element) ?? firstRow(element)];
  }

  /** The level that the others have to reach before the element rises further; 0 when nothing holds it back. */
  neededFor(element: number): number {
    const needed = Config.ysxlxz_209[this.rowOf(element)?.level ?? 0]?.other_level ?? 0;
    const isBehind = (other: number) => other !== element && (this.rowOf(other)?.level ?? needed) < needed;
    return ELEMENTS.some(isBehind) ? needed : 0;
  }

  /** The element can be raised now. */
  checkXianYuan(element: number): boolean {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.xianlingdian)) return false;
    return canPay(this.rowOf(element)?.cost) && !this.neededFor(element);
  }

  checkNot(): void {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.xianlingdian)) return;
    const canRise =
      canPay(Config.ysling_209[this.level]?.xh) ||
      [...this.xianLingData.keys()].some((element) => this.checkXianYuan(element));
    ReddotMgr.setValue(UIConstEnum.xianlingdian, canRise);
  }
}

function firstRow(element: number): number {
  return 1000 * element;
}

/** Only the first entry of a cost counts. */
function canPay(cost: GoodsList = []): boolean {
  return cost.length > 0 && CommonUtils.canPay(cost.slice(0, 1));
}
