/*
 * Draws the sign-up page from WenDingSanJieVo: three tier cards, the time left and the sign-up
 * reward. Opening it draws what is already known, and later messages from the server redraw it
 * through events. A claimed reward redraws just the reward, while new season data redraws
 * everything. The countdown runs between draws and has to be stopped on closing.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { candidatesFor } from './candidatesFor';
import { Constant } from './constants';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const { Registration, Grouping } = WenDingSanjieEventStage;

const vo = () => WenDingSanJieVo.gInst();

/** Signing up for one of the ladder's three tiers. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_BaoMing)
export class WenDingSanJieBaoMingView extends component<typeof WenDingSanJie.WenDingSanJieBaoMingView>(
  'WenDingSanJie',
  'WenDingSanJieBaoMingView',
) {
  /**
   * In Registration the title reads as time left to sign up; in other stages it is the bare time.
   */
  readonly #left = new Countdown((seconds) => {
    const caption = vo().getWenDingSanJieOpenState() === Registration ? '报名剩余 ' : '';
    this.txt_time.title = caption + DateUtil.formatUsedTime2(seconds);
  });

  open(): void {
    CommonManager.setBg(this.baseBg, 'wendingsanjie_weibaoming');
    this.#draw();
  }

  close(): void {
    this.#left.stop();
  }

  registerEvent(on: boolean): void {
    // A private method is the same function at each access, so the call with on = false names the
    // very listener that was added.
    GameWorld.control.register(on, MsgType.wendingsanjie_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.wendingsanjie_lingquJiangli_update, this.#drawReward, this);
  }

  #draw(): void {
    this.#drawTiers();
    this.#drawTime();
    this.#drawReward();
  }

  /** The highest tier within reach has the golden button, as long as it can be signed up for. */
  #drawTiers(): void {
    // getIsYiJingBaoMing holds in Registration and Grouping alone, so in later stages the cards
    // get 0 even if the player has a tier.
    const signedUp = vo().getIsYiJingBaoMing() ? vo().getBaoMingPos() : 0;
    const isOpen = vo().getWenDingSanJieOpenState() === Registration;
    // Searching from 3 down makes the first hit the highest: with enough pets for tiers 1 and 2,
    // the result is 2. With none it is undefined, and no card is selected.
    const highest = [3, 2, 1].find((tier) => candidatesFor(tier).areEnough);
    [this.com_0, this.com_1, this.com_2].forEach((card, index) => {
      card.setData(index + 1, signedUp);
      card.btn_dianjibaoming.selected = isOpen && index + 1 === highest;
      card.btn_dianjibaoming.greyed = !isOpen;
    });
  }

  #drawTime(): void {
    // Stopping comes first, or a running countdown would write over the fixed text for Grouping.
    this.#left.stop();
    if (vo().getWenDingSanJieOpenState() === Grouping) this.txt_time.title = '报名已截止';
    else this.#left.startUntil(vo().getSaijiTime());
  }

  #drawReward(): void {
    const [reward] = CommonUtils.getConstItems(Constant.SignUpReward);
    const isSignedUp = vo().getBaoMingPos() > 0;
    // The reward counts as claimed or claimable only with a tier; without one, both arguments are
    // false.
    const state = claimState(isSignedUp && vo().getRewardState(), isSignedUp);
    const ctrl = WenDingSanJieCtrl.gInst();
    this.com_reward.setData(reward, state, false, Handler.create(ctrl, ctrl.CG23011));
  }
}
