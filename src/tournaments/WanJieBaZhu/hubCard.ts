/*
 * Registers, as a side effect of being imported, where the tournament's card leads: to the hall
 * once it is over, to the finals while they run, and otherwise to the groups.
 */
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { setCardRule } from '../YiJie/cardRules';
import { openBracket } from './openBracket';
import { TournamentState } from './TournamentState';
import { BracketPage, WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

setCardRule(UIConstEnum.wanjiebazhu, {
  enter() {
    const { status } = WanJieBaZhuCtrl.gInst();
    if (status === TournamentState.Over) ViewMgr.open(UIConstEnum.wanjiebazhu);
    else openBracket(status === TournamentState.Finals ? BracketPage.Finals : BracketPage.Groups);
  },
});
