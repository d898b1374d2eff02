/*
 * Shows the items and the idle time that a claim or a quick idle has paid out, under the player's
 * portrait and experience bar. The rewards come from the shared state of MainLineGuajiVo, and
 * repeated calls of open add to what is already on display. Closing empties the lists that were
 * shown in that shared state and then raises an event, on which the idle window draws its own list
 * again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MINUTE } from '@/core/time/duration';
import { TimeLib } from '@/core/time/TimeLib';
import { component } from '@/layer/layout/component';
import type { Tween } from '@/layer/tween/tween';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { IdleReward } from './IdleReward';
import { idleModel } from './privilege';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

const TITLE = 1;
/**
 * Two hours, the same span as the 120 minutes of income that the zone grants for a quick idle.
 */
const QUICK_SECONDS = 7200;

/** What a claim or a quick idle has brought. */
@OrvaneViewReg(UIConstEnum.MainLineGuajiReward, LayerType.tipsLayer)
export class MainLineGuajiRewardView extends component<typeof ZhuxianGuaji.MainLineGuajiRewardView>(
  'ZhuxianGuaji',
  'MainLineGuajiRewardView',
) {
  static readonly uiRes = ['Reward'];
  /** What has been shown since it opened: on a slow line a quick idle joins a claim. */
  readonly #shown = new Set<'kuaisuguajireward' | 'guajiReward'>();
  #rewards: readonly ItemStruct[] = [];
  #seconds = 0;
  /**
   * Handed to playRewardAni, and replaced by a fresh record once its tweens are stopped.
   */
  #tweens: Record<number, Tween> = {};

  /**
   * May run again before a close: items and seconds are added to those on display, then the whole
   * list is drawn and animated anew.
   */
  open(kind: IdleReward): void {
    const list = kind === IdleReward.Quick ? 'kuaisuguajireward' : 'guajiReward';
    this.#shown.add(list);
    this.comp.setData(TITLE);
    this.comp.spineComp.setLiHui({ id: idleModel() });
    this.#showRole();
    const { guajiRewardTime = 0, [list]: rewards = [] } = MainLineGuajiVo.gInst().getGuajiInfo();
    // A quick idle adds a fixed span, a claim the minutes that it paid for. A claim of 432 minutes
    // followed by a quick idle gives 25,920 + 7,200 = 33,120 seconds.
    this.#seconds += kind === IdleReward.Quick ? QUICK_SECONDS : MINUTE * guajiRewardTime;
    this.txt_time.text = TimeLib.formatTime(this.#seconds, true);
    // Builds a new array, so the list in the shared state is not changed by the joining.
    this.#rewards = [...this.#rewards, ...rewards];
    this.rewardList.show(CommonUtils.makeItemListArr(this.#rewards), (cell, item) => cell.setData(item));
    this.#popIn();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#showRole, this);
  }

  close(): void {
    this.#stopTweens();
    // Only the lists that were shown are emptied; a reward of the other kind keeps waiting for its
    // own open. This must precede the event below, whose listener reads guajiReward.
    for (const list of this.#shown) MainLineGuajiVo.gInst().getGuajiInfo()[list] = [];
    this.#shown.clear();
    this.#rewards = [];
    this.#seconds = 0;
    GameWorld.control.notify(MsgType.mainlineGuajia_kuaisuguajiViewReward);
  }

  /**
   * Also runs on each update_role_attribute while registered, so experience gained by the claim
   * reaches the bar. Without a role the header stays as it was.
   */
  #showRole(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!role) return;
    this.head.setData(role.icon, role.frame, role.level);
    this.txt_level.text = role.level;
    // A level without a row in the table gets a maximum of 0.
    this.bar_exp.max = Config.jiaose_101[role.level]?.exp ?? 0;
    this.bar_exp.value = role.exp;
  }

  /**
   * Old tweens are stopped first, then every piece returns to full size, because a tween cut short
   * may leave a piece scaled.
   */
  #popIn(): void {
    this.#stopTweens();
    const { head, txt_dengji, txt_level, txt_jiantou, txt_guaji, txt_time, bar_exp, rewardList } = this;
    const pieces = [head, txt_dengji, txt_level, txt_jiantou, txt_guaji, txt_time, bar_exp, rewardList];
    for (const piece of pieces) piece.setScale(1, 1);
    CommonUtils.playRewardAni(pieces, this.#tweens);
  }

  #stopTweens(): void {
    for (const tween of Object.values(this.#tweens)) tween.stop();
    this.#tweens = {};
  }
}
