/*
 * Decides whether a system can be used or shown, from the server's close list, the xitong_204
 * table, the review state, the platform and the player's progress. These answers are worked out
 * anew on each call; the only state kept here is the map of waiting callbacks. whenOpen fills that
 * map and listens for progress events, on which checkOpen runs and removes the entries whose
 * system has opened. Once the map is empty, checkOpen stops listening.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import type { CtrlClass } from '@/core/ctrl/controller';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { registered } from '@/layer/classes';
import { guarded } from '@/layer/guarded';
import { perRun } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { failedCondition, PROGRESS_EVENTS } from './openConditions';

/** Says which systems the player may use, and which entries are shown. */
@registered
export class FuncOpenCtrl extends CtrlBase {
  /** What waits for systems to open, by its subject. */
  readonly #waiting = new Map<unknown, { readonly sysId: number; readonly begin: () => void }>();

  getCfgById(sysId: number): Row<'xitong_204'> | null {
    return Config.xitong_204?.[sysId] ?? null;
  }

  /**
   * The order matters: the server's close list wins even without a row or a role, and review
   * hiding applies before there is a role. Only a closed system and a failed condition can show a
   * tip; review and platform refuse silently.
   */
  isOpen(sysId: number, showTip = false): boolean {
    if (isClosedByServer(sysId)) return refuse(showTip && '功能暂未开启');
    const row = this.getCfgById(sysId);
    if (!row) return true;
    if (isHiddenInReview(row)) return false;
    if (!RoleCtrl.gInst().getRoleInfo()) return true;
    if (!isOnPlatform(row)) return false;
    const failed = failedCondition(row.open);
    return failed === null || refuse(showTip && failed);
  }

  isShow(sysId: number): boolean {
    if (isClosedByServer(sysId)) return false;
    const row = this.getCfgById(sysId);
    if (!RoleCtrl.gInst().getRoleInfo() || !row) return true;
    if (!isOnPlatform(row) || isHiddenInReview(row)) return false;
    return failedCondition(row.xianshi) === null;
  }

  /** Keeps the first requests of locked systems back until they open. */
  initOpenData(controllers: ReadonlyMap<number, CtrlClass>): void {
    // The subject is built from the system's id, so a repeated call replaces the waiting request
    // instead of adding a second one.
    for (const [sysId, Ctrl] of controllers)
      this.whenOpen(sysId, `requests ${sysId}`, () => perRun(Ctrl).reqDataBeforeEnter());
  }

  /** Begins with something as soon as a locked system opens; of each subject only the latest counts. */
  whenOpen(sysId: number, subject: unknown, begin: () => void): void {
    // Nothing is checked here: even for a system already open, `begin` waits for the next progress
    // event.
    this.#waiting.set(subject, { sysId, begin });
    for (const event of PROGRESS_EVENTS) this.onGlobal(event, this.checkOpen);
  }

  checkOpen(): void {
    for (const [subject, { sysId, begin }] of [...this.#waiting]) {
      if (!this.isOpen(sysId)) continue;
      // Removed before it runs, so that `begin` may register the same subject again without losing
      // the new entry.
      this.#waiting.delete(subject);
      guarded(begin);
    }
    // Read after the loop, so entries added by a callback keep the listeners in place.
    if (this.#waiting.size) return;
    for (const event of PROGRESS_EVENTS) GameWorld.control.off(event, this.checkOpen, this);
  }
}

function refuse(tip: string | false): false {
  if (tip) ViewMgr.gInst().showTips(tip);
  return false;
}

function isClosedByServer(sysId: number): boolean {
  return LoginParams.gInst().closeList.includes(sysId);
}

function isHiddenInReview(row: Row<'xitong_204'>): boolean {
  return !row.ios && CommonUtils.isIosHide();
}

/**
 * A missing or empty list admits every platform.
 */
function isOnPlatform({ platform_open: platforms }: Row<'xitong_204'>): boolean {
  return !platforms?.length || platforms.includes(LoginParams.gInst().platform);
}
