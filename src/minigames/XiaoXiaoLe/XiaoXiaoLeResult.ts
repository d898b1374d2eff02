/*
 * Tells the player that a round is passed and asks how to go on. The round number decides between
 * the page with a next round and the last one; either button runs its handler and then closes the
 * window.
 */
import type { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { endPlay } from '../endPlay';
import { ROUNDS } from './rounds';
import type * as XiaoXiaoLe from './XiaoXiaoLe.pkg';

const PASSED = 21;

/**
 * GameLogic.bOver supplies this: onOK deals the next round, onCancel leaves the game.
 */
interface Result {
  readonly main_round: number;
  readonly onOK: Handler;
  readonly onCancel: Handler;
}

/** A round is passed: on to the next one, or out. */
@OrvaneViewReg(UIConstEnum.xiaoxiaoleResult, LayerType.tipsLayer)
export class XiaoXiaoLeResult extends component<typeof XiaoXiaoLe.XiaoXiaoLeResult>(
  'XiaoXiaoLe',
  'XiaoXiaoLeResult',
) {
  static readonly uiRes = ['Reward'];

  open({ main_round, onOK, onCancel }: Result): void {
    endPlay();
    const isLast = main_round >= ROUNDS;
    this.comp.setData(PASSED);
    // The closing sentence has 16 full-width characters: at 50 they would need 800, but the label
    // is 576 wide; at 24 they take 384.
    this.lab_value.fontSize = isLast ? 24 : 50;
    this.lab_value.text = isLast ? '上仙，前方秘境洞开，请前往探索！' : `第${main_round}关`;
    this.page.selectedPage = isLast ? 'last' : 'next';
    this.btn_next.onClick(() => answer(onOK));
    this.btn_return.onClick(() => answer(onCancel));
  }
}

function answer(callback: Handler): void {
  callback.run();
  ViewMgr.close(UIConstEnum.xiaoxiaoleResult);
}
