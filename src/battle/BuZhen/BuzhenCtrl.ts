/*
 * Carries formations between the server, BuzhenVo and the screens. Opening a mode first sets up
 * BuzhenVo, then asks for the player's formation and, unless it is only edited, the enemy's.
 * Answers are stored in BuzhenVo before listeners are told, because those read the seats from
 * there.
 */
import type { DianFengDuiJueVo } from '@/arenas/DianFengDuiJue/DianFengDuiJueVo';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { findInstance } from '@/layer/classes';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './BuZhen.messages';
import type { BuzhenMapConfig } from './BuzhenMapConfig';
import { BuzhenType } from './BuzhenType';
import { BuzhenViewState } from './BuzhenViewState';
import { BuzhenVo } from './BuzhenVo';
import { fetchFighters } from './fetchFighters';

type AfterSaving = (saved: Of<typeof messages.SC_772>) => void;

/** Loads and saves formations, and opens their screen for every feature that fights. */
@controller
export class BuzhenCtrl extends CtrlBase<typeof messages> {
  /** Of the latest save; every answer calls it. */
  saveBuzhenSucCB: AfterSaving | undefined;

  openBuzhenViewByType(config: BuzhenMapConfig): void {
    // The marks of changed teams have to go before the answer arrives: setBuzhenInitData skips
    // marked teams, so old unsaved edits would outlive the reopening.
    const { buzhenType, deploymentStatus, teamIndex = 0, key, skipArray } = config;
    const vo = BuzhenVo.gInst();
    vo.setMapConfig(buzhenType, config);
    vo.setCurgamePlayType(buzhenType);
    vo.setCurTeamID(teamIndex);
    vo.forgetChanges(buzhenType);
    this.getBuzhenPlayerData(buzhenType);
    if (deploymentStatus !== BuzhenViewState.default) this.getBuzhenEnemyData(buzhenType, key);
    if (!skipArray) ViewMgr.open(UIConstEnum.buzhen, config);
  }

  getBuzhenPlayerData(sysId: BuzhenType): void {
    this.insistSocket(NProtoNum.CS_773, { sysId });
  }

  getBuzhenEnemyData(sysId: BuzhenType, key?: number): void {
    this.sendSocket(NProtoNum.CS_775, { sysId, key });
  }

  saveBuzhenInfo(teams: Values<Of<typeof messages.CS_771>>, afterSaving?: AfterSaving): void {
    // Assigned even when undefined, so a save without a callback drops the former one, and a
    // challenge still waiting for its answer does not start.
    this.saveBuzhenSucCB = afterSaving;
    this.sendSocket(NProtoNum.CS_771, teams);
  }

  SC_770(message: Of<typeof messages.SC_770>): void {
    BuzhenVo.gInst().setBuzhenInitData(message);
    if (message.sysId === BuzhenType.dianFengDuiJue) peakDuel()?.setDFDJBuZhenRed(message);
    this.notifyGlobal(MsgType.BuzhenInfo_update, message);
  }

  SC_772(message: Of<typeof messages.SC_772>): void {
    // The seats are stored first, since the callback may count them, as a challenge does against
    // its limit.
    BuzhenVo.gInst().upSaveBuzhenData(message);
    this.saveBuzhenSucCB?.(message);
    this.notifyGlobal(MsgType.BuzhenInfo_update, message);
    if (message.sysId === BuzhenType.dianFengDuiJue) peakDuel()?.updateDFDJBuZhenRed(message);
  }

  SC_774(message: Of<typeof messages.SC_774>): void {
    // Unlike SC_770 this empties no team beforehand and notifies nobody.
    BuzhenVo.gInst().pushdownBuzhenInitData(message);
  }

  SC_776(message: Of<typeof messages.SC_776>): void {
    // Stored before fetchFighters runs, whose result is not awaited here.
    BuzhenVo.gInst().setBuzhenEnemyInitData(message);
    void fetchFighters(message.sysId);
    this.notifyGlobal(MsgType.BuzhenInfo_update);
  }
}

/**
 * Undefined while no instance is found, in which case the callers skip the red dot.
 */
function peakDuel(): DianFengDuiJueVo | undefined {
  return findInstance('DianFengDuiJueVo');
}
