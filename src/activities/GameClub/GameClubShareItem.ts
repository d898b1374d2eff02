/*
 * Shows a sharing task, starts a share and claims the reward. The claim button sends the id that
 * setData kept last, so a row that is given another task claims that one.
 */
import { component } from '@/layer/layout/component';
import { PlatformMgr } from '@/platform/PlatformMgr';
import type { Row } from '@/tables/Config';
import type * as GameClub from './GameClub.pkg';
import { GameClubCtrl } from './GameClubCtrl';
import { showClubTask } from './showClubTask';

/** A task that is done by sharing the game. */
export class GameClubShareItem extends component<typeof GameClub.GameClubShareItem>(
  'GameClub',
  'GameClubShareItem',
) {
  #id = 0;

  override onConstruct(): void {
    this.shareBtn.onClick(share);
    this.getBtn.onClick(() => GameClubCtrl.gInst().CS_22605(this.#id));
  }

  setData(task: Row<'yxqfx_604'>): void {
    this.#id = task.id;
    showClubTask(this, task, task.cj);
  }
}

/**
 * Reports without looking at a result of the sharing; the controller bundles reports that follow
 * closely.
 */
function share(): void {
  PlatformMgr.gInst().shareAppMessage();
  GameClubCtrl.gInst().CS_22601();
}
