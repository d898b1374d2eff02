import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { item_type } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { grouped } from '@/tables/grouped';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ZongZuBaseCtrl } from '../../core/ZongZuBase/ZongZuBaseCtrl';
import type * as messages from './ZongZuTuTeng.messages';
import { TotemChange, TotemStruct } from './ZongZuTuTeng.messages';

const { zongzu_tuteng, zongzu_tuteng_baoyu, zongzu_tuteng_level, zongzu_tuteng_star } = UIConstEnum;
const DOTS = [zongzu_tuteng_level, zongzu_tuteng_star, zongzu_tuteng_baoyu] as const;

/** The tabs of the totems, which are the keys of their dots, too. */
export type TotemTab = (typeof DOTS)[number];

/** Which chances the dot of a jade tells. */
export enum JadeDot {
  Any = 0,
  Wear,
  Compose,
}

/** Keeps the player's totems. */
@controller
export class ZongZuTuTengCtrl extends CtrlBase<typeof messages> {
  /** By kind; one that isn't here has not been told yet. */
  readonly tutengData = new Map<number, TotemStruct>();
  #kinds?: readonly Row<'zzttlx_217'>[];
  #jades?: ReadonlyMap<number, readonly Row<'zzttby_217'>[]>;

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(zongzu_tuteng, DOTS);
    const { zongzu_tuteng_update, zongzu_update, update_role_attribute } = MsgType;
    for (const event of [zongzu_tuteng_update, zongzu_update, update_role_attribute])
      this.onGlobal(event, this.checkNot);
  }

  CS_30121(): void {
    this.sendSocket(NProtoNum.CS_30121);
  }

  /** The next level. */
  CS_30123(type: number): void {
    this.sendSocket(NProtoNum.CS_30123, { type });
  }

  /** The next star. */
  CS_30125(type: number): void {
    this.sendSocket(NProtoNum.CS_30125, { type });
  }

  /** The next awakening. */
  CS_30127(type: number): void {
    this.sendSocket(NProtoNum.CS_30127, { type });
  }

  /** Sets a jade into a slot; jade 0 empties it, and without a slot as well all slots are filled. */
  CS_30181(type: number, ceilType: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_30181, { type, ceilType, cfgId });
  }

  /** Makes a jade, with the one in the totem's slot as one of the pieces; jade 0 does so in all its slots. */
  CS_30183(type: number, useInlay: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_30183, { type, useInlay, cfgId });
  }

  getTypeCfgData(): readonly Row<'zzttlx_217'>[] {
    this.#kinds ??= Object.values(Config.zzttlx_217).sort((a, b) => a.lx - b.lx);
    return this.#kinds;
  }

  getByCfgDataByType(jadeKind: number): readonly Row<'zzttby_217'>[] | undefined {
    this.#jades ??= grouped(
      Object.values(Config.zzttby_217).sort((a, b) => a.gem - b.gem),
      ({ type }) => type,
    );
    return this.#jades.get(jadeKind);
  }

  /** The star that falls due at just this level. */
  getStarCfgByLevel(kind: number, star: number, level: number): Row<'zzsxing_217'> | undefined {
    const row = starRow({ type: kind, star });
    return row?.djtj === level ? row : undefined;
  }

  /** As the screens show a totem, also one that the server hasn't told yet. */
  totemOf(kind: number): TotemStruct {
    return this.tutengData.get(kind) ?? TotemStruct.create({ type: kind, level: 1 });
  }

  checkCardNot(kind: number, key: TotemTab, mode = JadeDot.Any): boolean {
    const totem = this.tutengData.get(kind);
    if (!totem) return false;
    if (key === zongzu_tuteng_level) return canPayFor(this.#costOfStep(totem));
    if (key === zongzu_tuteng_star) {
      const { cost, ttxj = 0 } = awakeningRow(totem) ?? {};
      return totem.star >= ttxj && canPayFor(cost);
    }
    return rowIn(Config.zzttlx_217, kind).bylx.some((slot) => {
      const jade = totem.totemJadeList.find(({ ceilType }) => ceilType === slot);
      return jade !== undefined && this.checkBsNot(slot, jade.cfgId, mode);
    });
  }

  /** Whether a slot could hold something better than the jade in it, or than nothing. */
  checkBsNot(jadeKind: number, cfgId: number, mode: JadeDot): boolean {
    const jade = Config.zzttby_217[cfgId];
    if (mode !== JadeDot.Wear && jade && canMake(jade, true)) return true;
    return mode !== JadeDot.Compose && jadesInBag(jadeKind).some(({ level }) => level > (jade?.level ?? 0));
  }

  /** Only a guild has the page on which they go out. */
  checkNot(): void {
    const kinds = ZongZuBaseCtrl.gInst().myData ? [...this.tutengData.keys()] : [];
    for (const key of DOTS)
      ReddotMgr.setValue(
        key,
        kinds.some((kind) => this.checkCardNot(kind, key)),
      );
  }

  /** Tells which totems a level has unlocked. */
  checkJieSuo(kind: number): void {
    const { level } = this.totemOf(kind);
    for (const { lx, qzdj } of this.getTypeCfgData()) {
      const [first] = qzdj;
      if (first?.[0] === kind && first[1] === level) ViewMgr.open(UIConstEnum.zongzu_tuteng_jiesuo, lx);
    }
  }

  SC_30120({ totems, flag }: Of<typeof messages.SC_30120>): void {
    if (!totems) return;
    const { type } = totems;
    this.tutengData.set(type, totems);
    if (flag === TotemChange.Level) this.checkJieSuo(type);
    else if (flag === TotemChange.Star || flag === TotemChange.Awakening)
      ViewMgr.open(UIConstEnum.zongzu_tuteng_upstar_succ, { type: flag - TotemChange.Star, lx: type });
    this.notifyGlobal(MsgType.zongzu_tuteng_update);
  }

  SC_30122({ totems }: Of<typeof messages.SC_30122>): void {
    for (const totem of totems) this.tutengData.set(totem.type, totem);
    this.notifyGlobal(MsgType.zongzu_tuteng_update);
  }

  #costOfStep({ type, star, level }: TotemStruct): GoodsList | undefined {
    return (this.getStarCfgByLevel(type, star, level) ?? Config.zzttdj_217[level])?.cost;
  }
}

export function starRow({ type, star }: Pick<TotemStruct, 'type' | 'star'>): Row<'zzsxing_217'> | undefined {
  return Config.zzsxing_217[1000 * type + star];
}

/** The totem's awakening, or one of the later ones. */
export function awakeningRow(
  { type, awakeLevel }: Pick<TotemStruct, 'type' | 'awakeLevel'>,
  later = 0,
): Row<'zzttjx_217'> | undefined {
  return Config.zzttjx_217[10_000 * type + awakeLevel + later];
}

/** Whether the player has the pieces for the next level of a jade; the one in a slot is a piece, too. */
export function canMake({ next }: Row<'zzttby_217'>, isInSlot: boolean): boolean {
  const [piece, count = 0] = Config.zzttby_217[next]?.condition ?? [];
  return piece !== undefined && CommonUtils.getItemCount(piece) >= count - Number(isInSlot);
}

export function jadesInBag(kind: number): Row<'zzttby_217'>[] {
  return BagCtrl.gInst()
    .findGoodsTypeAndColor(item_type.baoyu, kind)
    .flatMap(({ id = 0 }) => Config.zzttby_217[id] ?? []);
}

function canPayFor(cost: GoodsList | undefined): boolean {
  return Boolean(cost?.length) && CommonUtils.canPay(cost);
}
