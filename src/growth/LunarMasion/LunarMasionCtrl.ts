import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { KeyLongValue } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './LunarMasion.messages';

declare module '@/layer/classes' {
  interface Classes {
    LunarMasionCtrl: typeof LunarMasionCtrl;
  }
}

type SkillLevel = Row<'xxjn_260'>;

/** Keeps the stars and skills of the four constellations. */
@controller
export class LunarMasionCtrl extends CtrlBase<typeof messages> {
  SC_23600Data?: Of<typeof messages.SC_23600>;
  /** The levels of each skill from 0 on, by group and place. */
  skillCfg: Record<number, Record<number, SkillLevel[]>> = {};

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.lunarMasion_red, this.msg_bag_item_update);
  }

  /** Activates a mansion, or adds a star to it. */
  CS_23601(id: number, useHb: messages.Payment): void {
    this.sendSocket(NProtoNum.CS_23601, { id, useHb });
  }

  /** Raises a skill, by the row of its current level. */
  CS_23603(id: number): void {
    this.sendSocket(NProtoNum.CS_23603, { id });
  }

  /** Takes back a skill of a group, by the key of its entry, or with 0 all mansions. */
  CS_23605(type: number, subType: number): void {
    this.sendSocket(NProtoNum.CS_23605, { type, subType });
  }

  /** Asks what a group adds up to. */
  CS_23607(type: number): void {
    this.sendSocket(NProtoNum.CS_23607, { type });
  }

  SC_23600(message: Of<typeof messages.SC_23600>): void {
    console.log('SC_23600', message);
    this.initCfg();
    this.SC_23600Data = message;
    this.#updateDots();
  }

  SC_23602(message: Of<typeof messages.SC_23602>): void {
    console.log('SC_23602', message);
    this.updateData(message.constellation);
    this.#updateDots();
    this.notifyGlobal(MsgType.lunarMasion);
  }

  SC_23608({ attrList }: Of<typeof messages.SC_23608>): void {
    ViewMgr.open(UIConstEnum.LunarMasion_attr, attrList);
  }

  /** Hears only of what belongs to constellations. */
  msg_bag_item_update(): void {
    if (!this.SC_23600Data) return;
    this.#updateDots();
    this.notifyGlobal(MsgType.lunarMasion);
  }

  initCfg(): void {
    this.skillCfg = {};
    for (const [type, levels] of grouped(Object.values(Config.xxjn_260), (row) => row.type))
      this.skillCfg[type] = Object.fromEntries(grouped(levels, ({ xuhao }) => xuhao));
  }

  updateData(group: messages.ConstellationStruct | null): void {
    const groups = this.SC_23600Data?.constellationList;
    if (!groups || !group) return;
    const index = groups.findIndex(({ type }) => type === group.type);
    groups.splice(index < 0 ? groups.length : index, 1, group);
  }

  getLunarMasionData(type: number): messages.ConstellationStruct | undefined {
    return this.SC_23600Data?.constellationList.find((group) => group.type === type);
  }

  getXingli(type: number): number {
    return this.getLunarMasionData(type)?.starNum ?? 0;
  }

  /** The stars of a mansion; none before it is activated. */
  getStar({ ID, type }: Row<'xingxiu_260'>): number {
    return this.getLunarMasionData(type)?.starList.find(({ key }) => key === ID)?.value ?? 0;
  }

  /** The entry of a skill; none before it is activated. */
  getSkill(type: number, xuhao: number): KeyLongValue | undefined {
    const skills = this.getLunarMasionData(type)?.skillList ?? [];
    const levels = this.skillCfg[type]?.[xuhao] ?? [];
    return levels.flatMap(({ ID }) => skills.find(({ key }) => key === ID) ?? [])[0];
  }

  getSkillLv(type: number, xuhao: number): number {
    return this.getSkill(type, xuhao)?.value ?? 0;
  }

  canAddStar(mansion: Row<'xingxiu_260'>): boolean {
    return this.getStar(mansion) < mansion.star && CommonUtils.canPay(mansion.reduce);
  }

  canRaiseSkill(type: number, xuhao: number): boolean {
    const levels = this.skillCfg[type]?.[xuhao] ?? [];
    const level = this.getSkillLv(type, xuhao);
    const row = levels[level];
    if (!row || level === levels.length - 1) return false;
    return this.getXingli(type) >= row.xl && CommonUtils.canPay(row.reduce);
  }

  tiaoMuRed(): void {
    if (!this.SC_23600Data) return;
    const canGrow = Object.values(Config.xingxiu_260).some((mansion) => this.canAddStar(mansion));
    ReddotMgr.setValue(ReddotEnum.lunarMasion_tiaoMustar, canGrow);
  }

  /** A level without a threshold lights the screen's own dots alone. */
  skillRed(): void {
    if (!this.SC_23600Data) return;
    const canGrow = Object.values(this.skillCfg)
      .flatMap((skills) => Object.values(skills))
      .flat()
      .some(({ type, xuhao, level, xl }) => {
        return xl > 0 && level === this.getSkillLv(type, xuhao) && this.canRaiseSkill(type, xuhao);
      });
    ReddotMgr.setValue(ReddotEnum.lunarMasion_skill, canGrow);
  }

  #updateDots(): void {
    this.tiaoMuRed();
    this.skillRed();
  }
}
