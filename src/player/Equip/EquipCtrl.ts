import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { EquipVo } from '@/core/items/EquipVo';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { EquipStruct } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import * as messages from './Equip.messages';
import { FIRST_TIER, Master } from './masters';
import { SLOTS } from './slots';

type WornSlot = Of<typeof messages.EquipSlotStruct>;

/** So many pieces are worth smelting. */
const WORTH_SMELTING = 105002;
const WORN = 1;

/** Keeps the player's equipment and the twelve slots in which it is worn. */
@controller
export class EquipCtrl extends CtrlBase<typeof messages> {
  /** Every piece by its id, worn ones included. */
  readonly equipBagData = new Map<string, EquipVo>();
  /** The pieces that fit each slot, by their ids. */
  readonly equipBybuWei = new Map<number, Map<string, EquipVo>>();
  /** The slots in which something is worn. */
  readonly equipViewData = new Map<string, WornSlot>();
  /** The slots that the latest answer has strengthened, until a screen has shown it. */
  readonly texiaoMap = new Map<number, true>();
  curQianghuaLv = 0;
  curPingzhiLv = 0;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.msg_bag_item_update, this.upqianghuaEquipRed);
    this.onGlobal(MsgType.update_role_attribute, this.updateChuandaiAndQianghuaRed);
  }

  /** Wears the best piece in every slot. */
  CG357(): void {
    this.sendSocket(NProtoNum.CS_357);
  }

  /** Strengthens a slot; 0 stands for all of them. */
  CG359(index: number): void {
    this.sendSocket(NProtoNum.CS_359, { index });
  }

  SC_350({ equipList, equipSlotList }: Of<typeof messages.SC_350>): void {
    this.equipBagData.clear();
    this.equipBybuWei.clear();
    this.equipViewData.clear();
    for (const record of equipList) this.#keep(record);
    this.#wear(equipSlotList);
    this.notifyGlobal(MsgType.equip_update);
    this.updateChuandaiAndQianghuaRed();
    this.upEquipRonglianRed();
    this.curQianghuaLv = this.getPingzhiOrQinghuaLv(Master.Strengthen);
    this.curPingzhiLv = this.getPingzhiOrQinghuaLv(Master.Quality);
  }

  SC_352({ updateEquipList }: Of<typeof messages.SC_352>): void {
    for (const { state, equip } of updateEquipList) {
      if (!equip) continue;
      if (state === messages.PieceChange.Removed) this.#remove(String(equip.id));
      else this.#keep(equip);
    }
    this.notifyGlobal(MsgType.equip_update);
    this.upChuandaiEquipRed();
    this.upEquipRonglianRed();
  }

  SC_358({ equipSlotList }: Of<typeof messages.SC_358>): void {
    this.#wear(equipSlotList);
    this.notifyGlobal(MsgType.equip_chuandaiupdate);
    this.updateChuandaiAndQianghuaRed();
    this.showTipsView(Master.Quality);
  }

  SC_360({ strengLv }: Of<typeof messages.SC_360>): void {
    this.texiaoMap.clear();
    for (const { key, value } of strengLv) {
      const worn = this.wornIn(key);
      if (!worn) continue;
      worn.strengLv = value;
      this.texiaoMap.set(key, true);
    }
    this.notifyGlobal(MsgType.equip_qianghuaupdate);
    this.upqianghuaEquipRed();
    this.showTipsView(Master.Strengthen);
  }

  wornIn(slot: number): WornSlot | undefined {
    return this.equipViewData.get(String(slot));
  }

  pieceIn(slot: number): EquipVo | undefined {
    return this.equipBagData.get(String(this.wornIn(slot)?.equipId));
  }

  /** What a level of the slot gives, and what the next one costs; by itself the level that it has. */
  levelOf(slot: number, level = this.wornIn(slot)?.strengLv ?? 0): Row<'zbqh_208'> | undefined {
    return Config.zbqh_208[slot * 10_000 + level];
  }

  getPingzhiOrQinghuaLv(kind: Master): number {
    if (kind === Master.Quality) return Math.max(0, Math.min(...this.#tiers) - FIRST_TIER);
    const lowest = this.getQianghuaNum();
    return Object.values(Config.zbqhtz_208).findLast(({ qhdj }) => qhdj <= lowest)?.id ?? 0;
  }

  /** The lowest level of all slots. */
  getQianghuaNum(): number {
    return Math.min(...SLOTS.map((slot) => this.wornIn(slot)?.strengLv ?? 0));
  }

  /** How many worn pieces reach the next tier. */
  getPingzhiNum(): number {
    const tier = FIRST_TIER + this.getPingzhiOrQinghuaLv(Master.Quality);
    const target = Config.zbpztz_208[tier + 1] ? tier + 1 : tier;
    return this.#tiers.filter((worn) => worn >= target).length;
  }

  updateChuandaiAndQianghuaRed(): void {
    this.upChuandaiEquipRed();
    this.upqianghuaEquipRed();
  }

  /** Something better can be worn. */
  upChuandaiEquipRed(): void {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.Equip)) return;
    const hasBetter = SLOTS.some((slot) => {
      const worn = this.wornIn(slot) ? powerOf(this.pieceIn(slot)) : -1;
      return [...(this.equipBybuWei.get(slot)?.values() ?? [])].some((piece) => powerOf(piece) > worn);
    });
    ReddotMgr.setValue(ReddotEnum.equipChuandaiRed, hasBetter);
  }

  /** A slot can be strengthened. */
  upqianghuaEquipRed(): void {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.Equip)) return;
    const canStrengthen = SLOTS.some((slot) => {
      const worn = this.wornIn(slot);
      const level = this.levelOf(slot);
      if (!worn || !level || !this.levelOf(slot, worn.strengLv + 1)) return false;
      return CommonUtils.canPay(level.xiaohao);
    });
    ReddotMgr.setValue(ReddotEnum.equipQianghuangRed, canStrengthen);
  }

  /** The pieces that lie about and are no better than what is worn. */
  get useless(): EquipVo[] {
    return SLOTS.flatMap((slot) => {
      const worn = this.pieceIn(slot);
      if (!worn) return [];
      return [...(this.equipBybuWei.get(slot)?.values() ?? [])].filter(
        (piece) => piece.state !== WORN && powerOf(piece) <= powerOf(worn),
      );
    });
  }

  /** There are enough of them. */
  upEquipRonglianRed(): void {
    if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.fusangshu_equipSmelting)) return;
    const enough = CommonUtils.getConstCfg(WORTH_SMELTING)?.num ?? Number.POSITIVE_INFINITY;
    ReddotMgr.setValue(UIConstEnum.fusangshu_equipSmelting, this.useless.length >= enough);
  }

  /** Tells of a master's new level, whether it has risen or fallen. */
  showTipsView(kind: Master): void {
    const known = kind === Master.Strengthen ? 'curQianghuaLv' : 'curPingzhiLv';
    const level = this.getPingzhiOrQinghuaLv(kind);
    const former = this[known];
    if (level === former) return;
    this[known] = level;
    ViewMgr.open(UIConstEnum.EquipLvUp, { kind, former });
  }

  /** Of the piece in each slot; 0 where there is none. */
  get #tiers(): number[] {
    return SLOTS.map((slot) => this.pieceIn(slot)?.cfg?.tz ?? 0);
  }

  /** A piece that the tables don't know can't be used, and is left out. */
  #keep(record: EquipStruct): void {
    const id = String(record.id);
    const piece = this.equipBagData.get(id) ?? EquipVo.create(record.configId);
    this.#remove(id);
    piece.parseCmd350(record);
    if (!piece.cfg) return;
    const fitting = this.equipBybuWei.get(piece.cfg.bw) ?? new Map<string, EquipVo>();
    this.equipBybuWei.set(piece.cfg.bw, fitting.set(id, piece));
    this.equipBagData.set(id, piece);
  }

  #remove(id: string): void {
    this.equipBybuWei.get(this.equipBagData.get(id)?.bw ?? 0)?.delete(id);
    this.equipBagData.delete(id);
  }

  #wear(slots: readonly WornSlot[]): void {
    for (const slot of slots) this.equipViewData.set(String(slot.index), slot);
  }
}

function powerOf(piece: EquipVo | undefined): number {
  return piece?.strength ?? 0;
}
