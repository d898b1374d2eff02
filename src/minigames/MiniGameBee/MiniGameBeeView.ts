/*
 * Leads through the levels. `loadLevel` empties the board, asks for the picture and, once it is
 * there, hands it to the board with a callback; that callback turns the page to 'complete', where
 * a tap on `bg` loads the next index. A countdown started on opening governs the button to leave,
 * whatever the level.
 */
import { MainManager } from '@/core/start/MainManager';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { LEAVE_AFTER, leaveSmallGame } from '../leaveSmallGame';
import { levelConfig } from './levels';
import type * as MiniGameBee from './MiniGameBee.pkg';

/**
 * Matches no level, so it marks the closed view.
 */
const NONE = -1;

/** Jigsaws, one after the other. The game needs no server. */
@OrvaneViewReg(UIConstEnum.minigameBee)
export class MiniGameBeeView extends component<typeof MiniGameBee.MiniGameBeeView>(
  'MiniGameBee',
  'MiniGameBeeView',
) {
  currentLevelIndex = NONE;
  /**
   * Hides the button on each report until none of the seconds is left.
   */
  readonly #leaving = new Countdown((seconds) => {
    this.enterBtn.visible = seconds === 0;
  });

  override onConstruct(): void {
    CommonManager.miniGameBee(this.bg, 'game_win');
    this.bg.onClick(this.onNextLevelBtnClick, this);
    this.enterBtn.onClick(this.onEnterBtn, this);
  }

  open(): void {
    this.loadLevel(0);
    this.#leaving.start(LEAVE_AFTER);
  }

  /** Whatever the server tells anew, the game goes on. */
  refresh(): void {}

  close(): void {
    this.currentLevelIndex = NONE;
    this.board.clear();
    this.#leaving.stop();
  }

  /** The first level follows the last one. */
  loadLevel(index: number): void {
    const level = levelConfig[index];
    if (!level) {
      this.loadLevel(0);
      return;
    }
    this.currentLevelIndex = index;
    this.state.selectedPage = 'playing';
    this.board.clear();
    MainManager.gInst().resManager.loadSpriteFrame('icon', level.image, (_error, picture) => {
      // The picture may come late: after another level was chosen, or after `close` set the index
      // to `NONE`. Without this check it would fill a board that is no longer meant for it.
      if (!picture || this.currentLevelIndex !== index) return;
      console.log('加载成功');
      this.board.init(level, picture, () => this.onLevelComplete());
    });
  }

  onLevelComplete(): void {
    console.log('关卡完成回调');
    this.state.selectedPage = 'complete';
  }

  onNextLevelBtnClick(): void {
    this.loadLevel(this.currentLevelIndex + 1);
  }

  onEnterBtn(): void {
    leaveSmallGame(UIConstEnum.minigameBee);
  }
}
