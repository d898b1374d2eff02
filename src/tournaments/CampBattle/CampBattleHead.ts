/*
 * Draws one side of a match and keeps the match, its index and the hide flag for the two buttons.
 * setData must come first, as it hides both buttons; whoever fills the cell then switches on the
 * ones that apply. A click on replay uses the kept match, a click on search the kept index.
 */
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { CampBattleData, CampTeamData } from './CampBattle.messages';
import type * as CampBattle from './CampBattle.pkg';
import { MatchResult } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';
import { replay } from './replay';

/** A fighter in the bracket, or the place of one; beside him what can be done with his match. */
export class CampBattleHead extends component<typeof CampBattle.CampBattleHead>(
  'CampBattle',
  'CampBattleHead',
) {
  #match: CampBattleData | undefined;
  #index = 0;
  #isHide = false;

  override onConstruct(): void {
    this.btn_play.onClick(() => replay(this.#match));
    this.btn_search.onClick(this.#bet, this);
  }

  /** With `isHide` nobody can bet any more. */
  setData(
    team: CampTeamData | null | undefined,
    match: CampBattleData | undefined,
    index: number,
    isHide: boolean,
  ): void {
    this.#match = match;
    this.#index = index;
    this.#isHide = isHide;
    showHead(this.head, team?.baseInfo);
    // A missing name reads as a bye if the match ended with no winner, and stays blank otherwise.
    this.lab_name.text = team?.baseInfo?.name ?? (match?.result === MatchResult.NoWinner ? '轮空' : '');
    this.img_like.visible = Boolean(team?.mySupport) && !isHide;
    this.setBtnPlayShow(false);
    this.setBtnSearchShow(false);
  }

  setBtnPlayShow(isShown: boolean): void {
    this.btn_play.visible = isShown;
  }

  setBtnSearchShow(isShown: boolean): void {
    // The flag from setData wins: asking for the button with isHide set leaves it hidden.
    this.btn_search.visible = isShown && !this.#isHide;
  }

  #bet(): void {
    // Asked at click time, since the betting phase may have ended after the cell was drawn.
    const store = CampBattleCtrl.gInst();
    if (store.getPickIsOpen() && !store.getJueSaiData(this.#index))
      ViewMgr.open(UIConstEnum.campBattlePick, { index: this.#index });
  }
}
