/*
 * Runs practice rounds one after another, with the rules written into the code instead of read
 * from tables. Opening starts the first round, the field reports its score when it ends, and the
 * result page offers another round or the way into the game. The page of c1 switches between
 * playing and result, and the round counter sets both the length and whether entering is offered.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { component } from '@/layer/layout/component';
import { endPlay } from '@/minigames/endPlay';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { CatchRules } from './CatchRules';
import type * as Faxiang from './Faxiang.pkg';
import { PieceKind } from './PieceKind';

/** In seconds, by round; all further ones are as long as the last. */
const LENGTHS = [10, 12, 15, 17, 20];
/**
 * The seconds are left out because #play adds them for each round.
 */
const RULES: Omit<CatchRules, 'seconds'> = {
  gain: [10, 20],
  loss: [10, 20],
  doubledSeconds: 5,
  turnedSeconds: 5,
  speed: [800, 1600],
  flow: [270, 100, 65],
  specials: [
    [PieceKind.Double, 5, 12],
    [PieceKind.Turn, 10, 17],
    [PieceKind.Double, 15, 22],
    [PieceKind.Turn, 20, 27],
  ],
  catcher: 2_040_801,
};

/** The catch game for whoever has not logged in yet: it needs neither tables nor a connection, and keeps nothing. */
@OrvaneViewReg(UIConstEnum.faxiang_game_wal3, LayerType.uiLayer)
export class FaxiangGameWal3View extends component<typeof Faxiang.FaxiangGameWal3View>(
  'Faxiang',
  'FaxiangGameWal3View',
) {
  static readonly uiRes = ['Common'];
  /**
   * Counts from 1 while playing; 0 stands for not yet begun.
   */
  #round = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'faxiangGameBg');
    this.answers.nextBtn.onClick(this.#play, this);
    this.answers.enterBtn.onClick(() => {
      // The resolver may not be set, in which case the click merely closes the screen.
      LoginParams.gInst().smallGameResolve?.();
      ViewMgr.close(UIConstEnum.faxiang_game_wal3);
    });
  }

  open(): void {
    this.#round = 0;
    this.#play();
  }

  refresh(): void {}

  close(): void {
    this.field.stop();
  }

  #play(): void {
    // Raised before use and capped at the number of lengths: the first round takes index 0 and
    // lasts 10 seconds, the fifth and all later ones take index 4 and last 20.
    this.#round = Math.min(LENGTHS.length, this.#round + 1);
    this.c1.selectedPage = 'round';
    this.field.begin({ ...RULES, seconds: LENGTHS[this.#round - 1] ?? 0 }, (score) =>
      this.#showResult(score),
    );
  }

  #showResult(score: number): void {
    endPlay();
    this.c1.selectedPage = 'result';
    // After the first round only playing on is offered; entering comes with the second.
    this.answers.enterBtn.visible = this.#round > 1;
    this.scorelb.text = score;
  }
}
