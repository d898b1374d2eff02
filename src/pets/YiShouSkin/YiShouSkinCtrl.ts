import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './YiShouSkin.messages';

declare module '@/layer/classes' {
  interface Classes {
    YiShouSkinCtrl: typeof YiShouSkinCtrl;
  }
}

type Skin = Row<'yspf_209'>;

/** Keeps which skins of pets the player has, and knows how each kind looks in its own. */
@controller
export class YiShouSkinCtrl extends CtrlBase<typeof messages> {
  /** By kind of pet. Kinds without a record wear what everybody has. */
  readonly generalSkinMap = new Map<number, messages.GeneralSkinInfo>();

  /** Activates a skin. */
  CS_10211(skinId: number): void {
    this.sendSocket(NProtoNum.CS_10211, { skinId });
  }

  /** Raises a skin by a star. */
  CS_10213(skinId: number): void {
    this.sendSocket(NProtoNum.CS_10213, { skinId });
  }

  /** Dresses a kind of pet in a skin. */
  CS_10215(gid: number, skinId: number): void {
    this.sendSocket(NProtoNum.CS_10215, { gid, skinId });
  }

  SC_10210({ generalSkinInfo }: Of<typeof messages.SC_10210>): void {
    CommonUtils.print({ title: '异兽皮肤', arg: generalSkinInfo });
    this.generalSkinMap.clear();
    for (const record of generalSkinInfo) this.generalSkinMap.set(record.gid, record);
  }

  SC_10212({ skinId }: Of<typeof messages.SC_10212>): void {
    const gid = Config.yspf_209[skinId]?.dyys;
    if (!gid) return;
    const record = this.generalSkinMap.get(gid) ?? {
      gid,
      skinInfo: [],
      wearSkinId: this.skinsOf(gid)[0]?.ID ?? 0,
    };
    record.skinInfo.push({ skinId, starLevel: 1 });
    this.generalSkinMap.set(gid, record);
    this.notifyGlobal(MsgType.yishou_skin_update);
  }

  SC_10214({ skinId, starLevel }: Of<typeof messages.SC_10214>): void {
    const skin = this.#owned(skinId);
    if (!skin) return;
    skin.starLevel = starLevel;
    this.notifyGlobal(MsgType.yishou_skin_update);
  }

  SC_10216({ gid, skinId }: Of<typeof messages.SC_10216>): void {
    const record = this.generalSkinMap.get(gid) ?? { gid, skinInfo: [], wearSkinId: 0 };
    record.wearSkinId = skinId;
    this.generalSkinMap.set(gid, record);
    this.notifyGlobal(MsgType.yishou_skin_update);
  }

  /** All skins of a kind, in order. */
  skinsOf(gid: number): Skin[] {
    return Object.values(Config.yspf_209).filter(({ dyys }) => dyys === gid);
  }

  getSkinById(gid: number): messages.GeneralSkinInfo | null {
    return this.generalSkinMap.get(gid) ?? null;
  }

  /** The skin that a kind wears; 0 when there is none for it. */
  getWearSkinId(gid: number): number {
    const record = this.getSkinById(gid);
    return record ? record.wearSkinId : (this.skinsOf(gid).find(isEverybodys)?.ID ?? 0);
  }

  isActiveSkin(skinId: number): boolean {
    const row = Config.yspf_209[skinId];
    return (row !== undefined && isEverybodys(row)) || this.#owned(skinId) !== undefined;
  }

  /** 1 for a skin that the player doesn't have. */
  getSkinStarLevel(skinId: number): number {
    return this.#owned(skinId)?.starLevel ?? 1;
  }

  isChuan(skinId: number): boolean {
    const row = Config.yspf_209[skinId];
    if (!row) return false;
    const record = this.getSkinById(row.dyys);
    return record ? record.wearSkinId === skinId : isEverybodys(row);
  }

  /** The figure of a kind in battles. */
  getModelId(gid: number): number {
    const skin = this.getWearSkinId(gid);
    return skin ? CommonUtils.getCommonModelId(skin, this.getSkinStarLevel(skin)) : (kindOf(gid)?.model ?? 0);
  }

  /** The portrait of a kind. */
  getLiHuiId(gid: number): number {
    const skin = this.getWearSkinId(gid);
    return (skin ? Config.yspf_209[skin]?.lh : kindOf(gid)?.lihui) ?? 0;
  }

  /** What surrounds the portrait. */
  getEffectId(gid: number): number {
    const skin = this.getWearSkinId(gid);
    return (skin ? Config.yspf_209[skin]?.effect : kindOf(gid)?.effect) ?? 0;
  }

  /** A skin of the kind can be had, or one that the player has can be raised. */
  canImprove(gid: number): boolean {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.yishou_skin)) return false;
    const record = this.getSkinById(gid);
    if (!record) return this.skinsOf(gid).some((row) => !isEverybodys(row) && CommonUtils.canPay(row.cost));
    return record.skinInfo.some(({ skinId, starLevel }) => {
      const row = Config.yspf_209[skinId];
      return row !== undefined && starLevel !== row.star_limit && CommonUtils.canPay(row.cost);
    });
  }

  #owned(skinId: number): messages.GeneralSkinInfo['skinInfo'][number] | undefined {
    return this.getSkinById(Config.yspf_209[skinId]?.dyys ?? 0)?.skinInfo.find(
      (skin) => skin.skinId === skinId,
    );
  }
}

/** What costs nothing is everybody's from the beginning. */
export function isEverybodys({ cost }: Skin): boolean {
  return !cost.length;
}

function kindOf(gid: number): Row<'yishou_209'> | undefined {
  const row = Config.yishou_209[gid];
  if (!row) console.error('没有该武将的配置', gid);
  return row;
}
