/*
 * Shows one tower with its next floors, the ranking and the helper, and starts the fights in it.
 * All that is drawn depends on taType, which open sets first; messages from the server then redraw
 * the parts through events. A manual challenge goes through the formation, or straight to the
 * server if a helper fights. The automatic climb is a timer in this view that sends a challenge at
 * each tick while the store's flag is set. That flag is shared with the controller, which
 * overwrites it with the server's answers.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { isFieldFree } from '@/core/server/isFieldFree';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { playersFigure } from '../Modelwar/playersFigure';
import { Constant } from './constants';
import { lookForHelp } from './lookForHelp';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

const CLIMB_SECONDS = 3;
const PLACES = [1, 2, 3];

/** The next two floors of a tower, and the way up: floor by floor, or by itself. */
@OrvaneViewReg(UIConstEnum.SixiangTa_Challge)
export class SiXiangTaChallgeView extends component<typeof SiXiangTa.SiXiangTaChallgeView>(
  'SiXiangTa',
  'SiXiangTaChallgeView',
) {
  static readonly uiRes = ['DemonTower'];

  taType = 1;
  /**
   * Undefined exactly when no climb is running; #startClimb relies on that.
   */
  #climb: ScheduleEntry | undefined;

  override onConstruct(): void {
    this.btn_tiaozhan.onClick(this.#challenge, this);
    this.btn_auto.onClick(this.#switchClimb, this);
    this.btn_zhuli.onClick(lookForHelp);
    this.btn_jlyl.onClick(() => ViewMgr.open(UIConstEnum.SixiangTa_Task, this.taType));
    // The floors are read at the click, so the window gets the one that is next by then.
    this.btn_zhenrong.onClick(() => ViewMgr.open(UIConstEnum.SixiangTa_ZhenYing, this.#floors[0]));
    this.btn_openRank.onClick(() => ViewMgr.open(rowIn(Config.pxb_102, this.#tower.rankId).gnkqid));
  }

  open(type: number): void {
    this.taType = type;
    CommonManager.setSiXiangTa(this.baseBg, this.#tower.bg);
    this.nameLb.text = this.#tower.name;
    this.btn_zhenrong.icon = CommonManager.getCommonUrl(`camp${this.#tower.zy}`) ?? '';
    this.#draw();
    this.#showSwitch();
    // #drawRanking leaves the list alone until a board has come. Without this line the rows of the
    // tower shown before would stay.
    this.list_rank.numItems = 0;
    this.#drawRanking();
    this.#askForRanking();
  }

  /**
   * Leaves the switch and the timer alone, so a climb goes on through the new state after each
   * fight or a new connection.
   */
  refresh(): void {
    this.#askForRanking();
    this.#draw();
  }

  /** The challenge that is on its way still ends unseen: the answer to this comes after it. */
  close(): void {
    this.#stopClimb();
    SiXiangTaCtrl.gInst().CG31827(0);
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.sixiangtaInfo_update, this.refresh, this);
    control.register(on, MsgType.sixiangta_autoBox_update, this.#followSwitch, this);
    control.register(on, MsgType.sixiangta_MyZhuQuan_update, this.#drawHelper, this);
    control.register(on, MsgType.sixiangta_ZhuQuanList_update, this.#drawHelper, this);
    control.register(on, MsgType.rank, this.#drawRanking, this);
    ReddotMgr.registerEvent(on, ReddotEnum.sxiangta_zhangjieReward_Red, this.btn_jlyl.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.sxiangta_meitianZhuquan_Red, this.btn_zhuli.redImg);
  }

  get #tower(): Row<'sxtkq_261'> {
    return rowIn(Config.sxtkq_261, this.taType);
  }

  /**
   * The first two entries are drawn as floors, the third is the key that the formation needs.
   */
  get #floors() {
    return SiXiangTaVo.gInst().getChallengeId(this.taType);
  }

  #askForRanking(): void {
    RankCtrl.gInst().CS_1451(this.#tower.rankId, 1);
  }

  #draw(): void {
    const [left, right] = this.#floors;
    const most = CommonUtils.getConstNum(Constant.ChallengesADay);
    this.spineComp.setModel({ id: playersFigure() });
    this.com_ta0.setData(left);
    this.com_ta1.setData(right);
    this.txt_tongguanNum.text = `${SiXiangTaVo.gInst().getChallgeCount()}/${most}`;
    this.#drawHelper();
  }

  #drawHelper(): void {
    this.com_zhuquan.draw();
  }

  #drawRanking(): void {
    const board = RankCtrl.gInst().rankMap.get(this.#tower.rankId);
    // The three places are drawn even if fewer players are ranked; the rows left over get
    // undefined.
    if (board) this.list_rank.show(PLACES, (row, place, index) => row.setData(place, board.rankList[index]));
  }

  #challenge(): void {
    if (SiXiangTaVo.gInst().isAutoChallenge) {
      ViewMgr.gInst().showTips('自动挑战中，请稍后尝试手动挑战');
    } else if (SiXiangTaVo.gInst().getIsHelpMe()) {
      // This way skips the formation, so whether a battle is still running has to be asked here.
      if (!refusedInBattle()) SiXiangTaCtrl.gInst().CG31825(this.taType);
    } else {
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.sixiangta,
        agrs: this.taType,
        key: this.#floors[2],
        deploymentStatus: BuzhenViewState.attack,
        skipArray: false,
      });
    }
  }

  #switchClimb(): void {
    // The button has already changed by the time of the click, so this is what the player wants.
    const isOn = this.btn_auto.selected;
    SiXiangTaCtrl.gInst().CG31827(Number(isOn));
    // Also when switching on: #startClimb keeps a running timer, and the first challenge should
    // come a full three seconds after the touch.
    this.#stopClimb();
    if (!isOn) return;
    // Set at once, so that a manual challenge is refused before the server answers. When switching
    // off, the flag waits for the answer, and a fight still under way ends unseen.
    SiXiangTaVo.gInst().isAutoChallenge = true;
    this.#startClimb();
  }

  /** The answer to an earlier touch may have stopped what a later one wants. */
  #followSwitch(): void {
    this.#showSwitch();
    if (this.btn_auto.selected) this.#startClimb();
  }

  #showSwitch(): void {
    const isOn = SiXiangTaVo.gInst().getIsAutoChallenge();
    this.btn_auto.selected = isOn;
    // Brings the flag in line with the state last received, which may undo what a touch has just
    // set.
    SiXiangTaVo.gInst().isAutoChallenge = isOn;
    if (!isOn) this.#stopClimb();
  }

  #startClimb(): void {
    // The touch and the server's answer to it both lead here. Keeping the first timer prevents two
    // challenges in each period.
    this.#climb ??= SchedulerManager.gInst().schedule(() => this.#climbOn(), CLIMB_SECONDS);
  }

  /** After a defeat the server has yet to turn the switch off. */
  #climbOn(): void {
    // A tick during a battle is dropped, not made up for: the timer runs on and tries again three
    // seconds later.
    if (SiXiangTaVo.gInst().isAutoChallenge && isFieldFree()) SiXiangTaCtrl.gInst().CG31825(this.taType);
  }

  #stopClimb(): void {
    SchedulerManager.gInst().unschedule(this.#climb);
    // Without this #startClimb would take the old entry for a running climb and never start
    // another.
    this.#climb = undefined;
  }
}
