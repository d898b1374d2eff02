/*
 * Draws the player's own tab from the store, on one of two pages: his match with the list of his
 * fights, or his figure with his standing. Opening starts the clock, draws what the store holds
 * and then asks for his matches; fengshenbang_update draws again. Both a draw and the clock go by
 * #match, so the page and the countdown agree.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { EverySecond } from '@/core/time/EverySecond';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as FengShenBang from './FengShenBang.pkg';
import { OwnMatches } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { replay } from './replay';
import { showBattlefield } from './showBattlefield';
import { showTimeLeft } from './timeLeft';
import { arrangeTeam, leadOn, showOwnMatches } from './ways';

const SCALE = 1.6;

const store = () => FengShenBangCtrl.gInst();

/** The player's match while a round runs and he is in it, else how he stands. */
export class Child_FengShenBang_My extends component<typeof FengShenBang.Child_FengShenBang_My>(
  'FengShenBang',
  'Child_FengShenBang_My',
) {
  static readonly uiRes = ['BuZhen'];

  readonly #everySecond = new EverySecond(() => this.#showTime());

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fengshenbang1');
    showBattlefield(this.battleBg);
    leadOn(this.ways);
    this.ways.recordBtn.onClick(showOwnMatches);
    this.teamBtn.onClick(arrangeTeam);
    // The match is looked up at the click, so a newer match needs no new handler.
    this.lookBt.onClick(() => replay(this.#match?.reportId));
  }

  open(): void {
    this.#everySecond.start();
    this.#draw();
    store().CS_31109(OwnMatches.Fought);
  }

  close(): void {
    this.#everySecond.stop();
    this.roleSpine.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  /** The one that is played, as long as he hasn't lost. */
  get #match() {
    // The first entry counts as the current match, so the order of battleData matters. A finalRank
    // of 36 gives undefined, as does an empty list; a finalRank of 0, or no data31102 yet, leaves
    // him in.
    const { battleData, data31102 } = store();
    return store().isOpen() && !data31102?.finalRank ? battleData[0] : undefined;
  }

  #draw(): void {
    const match = this.#match;
    this.state.selectedPage = match ? 'match' : 'rest';
    this.ways.recordBtn.visible = match !== undefined;
    this.#showTime();
    if (match) {
      // The figure is set on the rest page alone, so it is taken away when a draw changes over to
      // the match.
      this.roleSpine.removeModel();
      this.sides.setData(match);
      // A reportId of 0 means that there is no report to play.
      this.lookBt.visible = match.reportId > 0;
      this.list.show(store().battleData, (row, one) => row.setData(one, true));
    } else {
      const id = RoleCtrl.gInst().getRoleInfo()?.modelId ?? 0;
      this.roleSpine.setSetting({ id, scaleX: SCALE, scaleY: SCALE });
      this.standing.draw();
    }
  }

  #showTime(): void {
    showTimeLeft(this.#match ? this.sides.timeLb : this.timeLb);
    this.sides.showStage(store().data31102?.stage);
  }
}
