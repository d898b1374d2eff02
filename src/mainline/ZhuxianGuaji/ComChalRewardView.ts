/*
 * Shows what clearing a stage has brought and leads on to the next. Opening fills in stage, role,
 * income and rewards, then chooses the buttons, and starts a countdown if the stage can lead on
 * and the player has the privilege. The button and the countdown share one last step, which hands
 * over to the tutorial, announces a chapter or requests the next fight, and closes the window.
 * Closing takes back the listener and the countdown.
 */
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { isAtBattle } from '@/battle/Fight/isAtBattle';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { isCovered } from '@/ui/framework/view/isCovered';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { listRewards } from '@/ui/widgets/rewards/touchableRewards';
import { MainLineGuajiCtrl } from './MainLineGuajiCtrl';
import { hasIdlePrivilege } from './privilege';
import { announceChapter, clearedStage, isRoadCleared } from './progress';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

/** From this stage on a victory can lead straight to the next stage. */
const CHAINED_FROM = 101108;
const WAIT_SECONDS = 5;
const EXPERIENCE = '#BBE627';
/** After these levels and this stage the tutorial has something to say. */
const GUIDED_LEVELS = [8, 11, 12, 13, 18];
const GUIDED_STAGE = 6010;

/** A stage of the main line is cleared: what that brings, and on to the next. */
@OrvaneViewReg(UIConstEnum.MainLineChalSpecificReward)
export class ComChalRewardView extends component<typeof ZhuxianGuaji.ComChalRewardView>(
  'ZhuxianGuaji',
  'ComChalRewardView',
) {
  readonly #wait = new Countdown(
    (seconds) => {
      // Away from the battle the seconds run on unseen, as the window will then merely close.
      this.txt_time.text = isAtBattle() ? `${seconds}秒后自动进入下一关` : '';
    },
    () => {
      // A covered button means that the player is busy with something else, so the wait begins
      // anew. Only a player who is still at the battle is led on.
      if (isCovered(this.btn_next)) this.#wait.start(WAIT_SECONDS);
      else if (isAtBattle()) this.#goOn();
      else closeResult();
    },
  );

  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
    this.btn_next.onClick(this.#goOn, this);
  }

  open(record?: ResultRecord): void {
    // Without a record nothing is filled in, and neither listener nor countdown starts.
    if (!record) return;
    const stage = clearedStage();
    this.txt_copyName.text = `主线关卡 ${stage?.chapter}-${stage?.type}`;
    this.#showRole();
    // The page without rewards needs both a cleared road and an empty list; an empty list alone
    // still gives 'some'.
    this.gain.selectedPage = isRoadCleared() && !record.data.itemStruct.length ? 'none' : 'some';
    this.#showIncome();
    listRewards(this.rewardList, CommonUtils.makeItemListArr(record.data.itemStruct));
    this.#showButtons();
    GameWorld.control.on(MsgType.update_role_attribute, this.#showRole, this);
  }

  close(): void {
    // The method and receiver must match those given to on, or the listener would stay.
    GameWorld.control.off(MsgType.update_role_attribute, this.#showRole, this);
    // Otherwise the countdown could lead on from a closed window.
    this.#wait.stop();
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_copyName, txt_level, txt_desc11, txt_desc12, txt_exp, head, bar_exp } = this;
    const { list_shouyi, rewardList, btn_sure, btn_next, txt_time } = this;
    const words = [txt_copyName, txt_level, txt_desc11, txt_desc12, txt_exp];
    return [...words, head, bar_exp, list_shouyi, rewardList, btn_sure, btn_next, txt_time];
  }

  #showRole(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!role) return;
    const needed = Config.jiaose_101[role.level]?.exp ?? 0;
    this.head.setData(role.icon, role.frame, role.level);
    this.txt_level.text = `Lv.${role.level}`;
    // The top level is the one with no row after it.
    const isTop = !Config.jiaose_101[role.level + 1];
    const progress = `${StringUtil.formatColorString(String(role.exp), EXPERIENCE)}/${needed}`;
    this.txt_exp.text = isTop ? '已满级' : progress;
    this.bar_exp.max = needed;
    this.bar_exp.value = role.exp;
  }

  #showIncome(): void {
    const stage = clearedStage();
    const before = Config.zhuxian_601[stage?.pre ?? 0]?.regular ?? [];
    const income = CommonUtils.makeItemListArr(stage?.regular ?? []);
    // Old amounts are matched by position, so both stages must list the same items in the same
    // order. Entry 2 of a row is the amount; where the earlier stage has none, 0 is taken and the
    // whole income counts as gain.
    this.list_shouyi.show(income, (row, item, index) => row.setData(item, before[index]?.[2] ?? 0));
  }

  #showButtons(): void {
    const vo = MainLineGuajiVo.gInst();
    // CHAINED_FROM is the key of a constant in the tables, not itself a stage number. Once the
    // road is cleared there is no stage to lead to.
    const isChained = vo.getCurGuankaId() >= CommonUtils.getConstNum(CHAINED_FROM) && !isRoadCleared();
    this.c1.selectedPage = isChained ? 'next' : 'last';
    this.btn_next.title = vo.isJunmzhangjie() ? '下一章' : '下一关';
    // Removes what an earlier countdown wrote; without a new one nothing else would.
    this.txt_time.text = '';
    if (isChained && hasIdlePrivilege()) this.#wait.start(WAIT_SECONDS);
  }

  #goOn(): void {
    const vo = MainLineGuajiVo.gInst();
    // The tutorial takes precedence: the window closes first, and no fight is requested.
    if (isGuideWaiting()) {
      closeResult();
      GuideCtrl.gInst().updateGuide();
      return;
    }
    if (vo.isJunmzhangjie()) announceChapter();
    else {
      const sent = MainLineGuajiCtrl.gInst().CG551(vo.getNextGuankaId());
      // A dropped request will bring no fight, so the flag is then false. It is set before
      // closeResult runs.
      FightCtrl.gInst().isNext = sent !== SendResult.Dropped;
    }
    closeResult();
  }
}

/**
 * Level 8 counts only with a levelchange above 0; at stage 6010 the level doesn't matter. Without
 * role data both figures are 0, and the stage alone decides.
 */
function isGuideWaiting(): boolean {
  const { level = 0, levelchange = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const hasRisen = levelchange > 0 && GUIDED_LEVELS.includes(level);
  return hasRisen || MainLineGuajiVo.gInst().getCurGuankaId() === GUIDED_STAGE;
}
