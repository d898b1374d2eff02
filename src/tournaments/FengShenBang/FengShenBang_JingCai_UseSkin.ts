/*
 * Lets the player choose how many units to bet on one side and sends the stake. open fixes the
 * side and the round and sets the range of the number; each change of it redraws stake and prize.
 * An update closes the window once the match or the betting stage has moved on, because the bet
 * request names only side and amount, not the match.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showCoins } from './coins';
import { Constant } from './constants';
import type { ChampionTeamData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { type MatchResult, Stage } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { showTeam } from './showTeam';

interface Opening {
  readonly side: ChampionTeamData | null;
  readonly type: MatchResult;
}

const store = () => FengShenBangCtrl.gInst();
/**
 * Read afresh at each call, and 0 as long as the player's data is not there.
 */
const purse = () => store().data31102?.personInfo?.guessPoint ?? 0;

/** Bets on a side of the match, in whole units. */
@OrvaneViewReg(UIConstEnum.fengshenbang_jc_use, LayerType.tipsLayer)
export class FengShenBang_JingCai_UseSkin extends component<typeof FengShenBang.FengShenBang_JingCai_UseSkin>(
  'FengShenBang',
  'FengShenBang_JingCai_UseSkin',
) {
  /**
   * Betting is possible in one stage only; #followMatch asks this again while the window is open.
   */
  static checkOpen = () => store().stage === Stage.Betting;

  declare base: ViewFguiBase;

  #type = 0;
  #round: number | undefined;

  override onConstruct(): void {
    this.okBtn.onClick(this.#bet, this);
    this.cancelBtn.onClick(() => this.base.closeView());
    this.numComp.on(UIEvent.CHANGED, this.#draw, this);
  }

  open({ side, type }: Opening): void {
    this.#type = type;
    // Remembered to notice when the store has gone on to another match.
    this.#round = store().data31114?.round;
    // Whole units only: a purse of 250 with a unit of 100 gives at most 2, and costLb then shows
    // 200, not 250.
    const most = Math.floor(purse() / CommonUtils.getConstNum(Constant.BetUnit));
    this.numComp.onShow({ minValue: 1, maxValue: most, value: 1 });
    showCoins(this.costLb, most * CommonUtils.getConstNum(Constant.BetUnit));
    showHead(this.head, side?.baseInfo);
    showTeam(this.nameLb, this.powerLb, side);
    this.#draw();
  }

  close(): void {
    this.numComp.onHide();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#followMatch, this);
  }

  /** Whatever is bet later would go to somebody else. */
  #followMatch(): void {
    // A changed round, or data that is gone, means that the match shown here is no longer the
    // current one.
    const isOver = store().data31114?.round !== this.#round;
    if (isOver || !FengShenBang_JingCai_UseSkin.checkOpen()) this.base.closeView();
  }

  /**
   * The number chosen counts units; this turns it into coins, so 2 units of 100 make 200.
   */
  get #stake(): number {
    return this.numComp.value * CommonUtils.getConstNum(Constant.BetUnit);
  }

  #draw(): void {
    this.stakeLb.setVar('num', this.#stake);
    // The prize grows with the units and not with the coins: 3 units at a prize of 180 each
    // promise 540.
    const prize = this.numComp.value * CommonUtils.getConstNum(Constant.BetPrize);
    this.winLb.text = `可获得：${HtmlUtil.color(prize, ColorUtil.ORANGE)}`;
  }

  #bet(): void {
    // The purse is compared again, since it may have changed since open set the range.
    if (purse() >= this.#stake) store().CS_31115(this.#type, this.#stake);
    else ViewMgr.gInst().showTips('竞猜币不足');
    this.base.closeView();
  }
}
