/*
 * Shows one club task as a row and sends its claim; the drawing itself is shared through
 * showClubTask.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import type * as GameClub from './GameClub.pkg';
import { GameClubCtrl } from './GameClubCtrl';
import { showClubTask } from './showClubTask';

/** A task in the club. */
export class GameClubCircleItem extends component<typeof GameClub.GameClubCircleItem>(
  'GameClub',
  'GameClubCircleItem',
) {
  #id = 0;

  override onConstruct(): void {
    // Grey and without a handler: progress comes from the platform's report, not from this button.
    this.goBtn.greyed = true;
    this.getBtn.onClick(() => GameClubCtrl.gInst().CS_22605(this.#id));
  }

  setData(task: Row<'pyqfx_604'>): void {
    this.#id = task.id;
    showClubTask(this, task, task.reward);
  }
}
