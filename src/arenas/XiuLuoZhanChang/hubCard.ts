/*
 * Registers the arena's card: a line with the daily settlement time, and an entry that opens the
 * main view.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { setCardRule } from '@/tournaments/YiJie/cardRules';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { mayEnter } from './mayEnter';

const { xiuLuoZhanchang_Main } = UIConstEnum;

setCardRule(xiuLuoZhanchang_Main, {
  timeLine: () => ['每日结算：', '21:00'],
  enter() {
    // Unlocking is checked first, so mayEnter shows its season tip only once the function is open.
    if (FuncOpenCtrl.gInst().isOpen(xiuLuoZhanchang_Main, true) && mayEnter())
      ViewMgr.open(xiuLuoZhanchang_Main);
  },
});
