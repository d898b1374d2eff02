/*
 * Lists the candidates for one place of the podium and sends the player's guess. open keeps the
 * place, draws the stored list and asks for a new one by CS_31103; fengshenbang_update sorts and
 * draws again for the same place.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { countFor } from './countFor';
import type { GuessStruct } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { PLACES } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';

const store = () => FengShenBangCtrl.gInst();

/** Who may take a place of the podium, those in whom most believe first. */
@OrvaneViewReg(UIConstEnum.fengshenbang_jingcai_dia, LayerType.tipsLayer)
export class FengShenBang_JingCaiDia extends component<typeof FengShenBang.FengShenBang_JingCaiDia>(
  'FengShenBang',
  'FengShenBang_JingCaiDia',
) {
  /**
   * Counts from 1, so PLACES is read at one less. It is kept because later updates bring no place
   * with them.
   */
  #place = 1;

  open(place: number): void {
    this.#place = place;
    this.baseBg.title = `${PLACES[place - 1]}竞猜`;
    this.#draw();
    store().CS_31103();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  #draw(): void {
    const place = this.#place;
    const powerOf = ({ guessPeronData }: GuessStruct) => guessPeronData?.fight ?? 0;
    // toSorted gives a new array and leaves the store's list as it was. Most guesses for this
    // place come first; on a tie the difference is 0 and the power decides, so of two with 12
    // guesses each, power 500 stands before 300.
    const candidates = (store().data31104?.gussList ?? []).toSorted(
      (a, b) => countFor(b, place) - countFor(a, place) || powerOf(b) - powerOf(a),
    );
    this.list.show(candidates, (row, candidate, index) => {
      row.setData(candidate, index + 1, place);
      row.guessBtn.onClick(() => {
        // Asked at the click and not when drawing, since guessing may have ended while the window
        // was open.
        if (store().isGuessing) store().CS_31107(candidate.guessPeronData?.rid ?? 0, place);
        else ViewMgr.gInst().showTips('当前不能竞猜');
        // Closes whether the guess was sent or refused.
        ViewMgr.close(UIConstEnum.fengshenbang_jingcai_dia);
      });
    });
  }
}
