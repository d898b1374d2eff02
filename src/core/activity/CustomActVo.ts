import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import type { ActivityStruct } from '@/protocol/activity.messages';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const RUNNING = 1;

/** One tab of an entry: an activity that the server announced, or a system that the table places there. */
export class CustomActVo {
  cfgId = 0;
  config: Row<'huodong_209'> | Row<'xitong_204'> | undefined;
  sysId = 0;
  /** The system under whose button the tab stands. */
  entry = 0;
  icon: string | undefined;
  /** 1 running, 2 ended. */
  state = 0;
  startTime = 0;
  endTime = 0;
  /** The period's number. */
  qishu = 1;
  isAct = true;
  /** Removed tabs never open again. */
  bClose = false;
  configNull = false;
  /** The sub-tab to open with, once. */
  selectNum: number | undefined;
  /** Free for the feature. */
  data: unknown;

  static create(cfgId: number): CustomActVo {
    const tab = new CustomActVo();
    const row = Config.huodong_209?.[cfgId];
    tab.cfgId = cfgId;
    tab.config = row;
    tab.configNull = !row;
    if (!row) console.info('CustomActVo::initCfg uid:', cfgId);
    else Object.assign(tab, { sysId: row.type, entry: row.main_icon, icon: row.main_icon2 });
    return tab;
  }

  static createSys(sysId: number, entry: number): CustomActVo {
    const tab = new CustomActVo();
    const row = Config.xitong_204?.[sysId];
    tab.config = row;
    tab.configNull = !row;
    if (!row) console.info('CustomActVo::initCfgSys sysId:', sysId);
    else Object.assign(tab, { sysId, entry, state: RUNNING, isAct: row.or !== 0 });
    return tab;
  }

  /** The period, as screens are asked for it. */
  get qs(): number {
    return this.qishu;
  }

  parseData(record: ActivityStruct): void {
    this.state = record.state;
    this.startTime = record.startTime;
    this.endTime = record.endTime;
    this.qishu = record.qs;
  }

  updateData(record: ActivityStruct): void {
    this.parseData(record);
  }

  getIsOpen(): boolean {
    if (this.bClose || this.configNull || !FuncOpenCtrl.gInst().isOpen(this.sysId)) return false;
    if (this.sysId !== UIConstEnum.task_zl) return this.state === RUNNING;
    return findInstance('TaskCtrl')?.checkZhanLing() ?? false;
  }

  /** Seconds left; negative after the end. */
  get surTime(): number {
    return this.endTime - ServerTime.gInst().serverTime;
  }

  /** Whether its entry opens this tab by itself. */
  isSingleEntry(): boolean {
    return (this.config?.duli ?? 0) > 0;
  }

  close(): void {
    this.bClose = true;
  }

  getReddotKey(): string | number {
    return this.isAct ? `${this.sysId}_${this.qishu}` : this.sysId;
  }
}
