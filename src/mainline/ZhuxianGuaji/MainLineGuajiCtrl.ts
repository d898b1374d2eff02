/*
 * Sends the requests of the main line and takes in their answers. An answer is first kept in
 * MainLineGuajiVo and then announced by a global message, so that views read fresh data when they
 * hear of it. Claims and quick idles also open the reward view. Battles arrive as RoundBattle_End
 * for all systems: BATTLE_ENDS tells how each one settles and which page it shows, and a report is
 * settled before its result appears. Only those of the main line move the stage and fetch the next
 * battle.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { detailsOf } from '@/battle/Fight/detailsOf';
import type { SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests, type SendResult } from '@/core/ctrl/Requests';
import { pro_433_key } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { type GuajiInfo, MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { parseJson } from '@/core/utils/parseJson';
import type { SC_430 } from '@/player/Setting/Setting.messages';
import { SetttingController } from '@/player/Setting/SetttingController';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { BaiChouCtrl } from '../BaiChou/BaiChouCtrl';
import { BATTLE_ENDS } from './battleEnds';
import { fetchNextBattle } from './fetchNextBattle';
import { IdleReward } from './IdleReward';
import type * as messages from './ZhuxianGuaji.messages';

/**
 * Adds the controller to the shared list of classes, for the type checker alone.
 */
declare module '@/layer/classes' {
  interface Classes {
    MainLineGuajiCtrl: typeof MainLineGuajiCtrl;
  }
}

/** Asks for stages and idle income, keeps what the server tells of them, and ends the battles of all systems. */
@controller
export class MainLineGuajiCtrl extends CtrlBase<typeof messages> {
  /** Played again, it decides nothing more. */
  #settled: SC_690 | undefined;

  override regNetLit(): void {
    super.regNetLit();
    // The end of a battle is a global message inside the client, so it is registered here beside
    // what the base class sets up.
    this.onGlobal(MsgType.RoundBattle_End, this.onBattleEnd);
  }

  /** Seats the pets for the next stage; the battle begins from there. */
  sendChallenge(): void {
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.MainStory,
      deploymentStatus: BuzhenViewState.attack,
    });
  }

  /** Fights a stage. */
  CG551(insId: number): SendResult {
    // The one request here whose result goes back to the caller.
    return this.sendSocket(NProtoNum.CS_551, { insId });
  }

  /** Claims the idle income. */
  CG555(): void {
    this.sendSocket(NProtoNum.CS_555);
  }

  /** Idles quickly, for the price of the day's next time. */
  CG557(): void {
    this.sendSocket(NProtoNum.CS_557);
  }

  /** Asks what idling has earned since the last claim. */
  CG561(): void {
    this.sendSocket(NProtoNum.CS_561);
  }

  /** Remembers that the successor of a finished chapter has been announced. */
  CG430(chapter: number): void {
    // Stored as a setting, under the same key by which SC_430 finds it again.
    SetttingController.gInst().CS_433({ key: pro_433_key.zhangjie, value: chapter });
  }

  SC_430({ other }: Of<typeof SC_430>): void {
    // Other settings share the list, and the key may come more than once: with 1 and later 2 for
    // the chapter, 2 is kept. A list without it leaves the known chapter alone, while a value of 0
    // would still count.
    const chapter = other.findLast(({ key }) => key === pro_433_key.zhangjie)?.value;
    if (chapter !== undefined) MainLineGuajiVo.gInst().isNottouchtheChapter = { [chapter]: false };
    this.notifyGlobal(MsgType.mainlineGuajiguanka_kuaisuguaji);
  }

  SC_550(message: Of<typeof messages.SC_550>): void {
    // The data is set up first, so that the message is laid over it and not the other way round.
    MainLineGuajiVo.gInst().initData();
    MainLineGuajiVo.gInst().setGuajiInfo(message);
    BaiChouCtrl.gInst().upMainlineZjjlRed();
    this.notifyGlobal(MsgType.mainlineGuajiguanka_update);
  }

  SC_554(): void {
    this.notifyGlobal(MsgType.guanqia_update);
  }

  SC_556({ rewardStartTime, rewardList, onHookRewardTime }: Of<typeof messages.SC_556>): void {
    // Kept even when the list is empty, since the start time counts from here on in either case.
    // The goods have to be in place before the reward view opens.
    this.#keep({ rewardStartTime, guajiReward: rewardList, guajiRewardTime: onHookRewardTime });
    if (rewardList.length) showIncome(IdleReward.Claim);
    else ViewMgr.gInst().showTips('当前暂无奖励可领取');
    this.notifyGlobal(MsgType.mainlineGuajia_kuaisuguajiViewReward);
  }

  SC_558({ fastOnHookTimes, rewardList }: Of<typeof messages.SC_558>): void {
    // Touches neither the start time nor the waiting pile: a quick idle is paid beside the normal
    // one.
    this.#keep({ fastOnHookTimes, kuaisuguajireward: rewardList });
    showIncome(IdleReward.Quick);
    this.notifyGlobal(MsgType.mainlineGuajiguanka_kuaisuguaji);
  }

  SC_562({ rewardList }: Of<typeof messages.SC_562>): void {
    console.log('确定挂机奖励返回', rewardList);
    this.#keep({ guajiReward: rewardList });
    this.notifyGlobal(MsgType.mainlineGuajia_kuaisuguajiViewReward);
  }

  SC_564({ maxFastOnHookTimes }: Of<typeof messages.SC_564>): void {
    this.#keep({ maxFastOnHookTimes });
    this.notifyGlobal(MsgType.mainlineGuajiguanka_kuaisuguaji);
  }

  SC_20100({ info }: Of<typeof messages.SC_20100>): void {
    const { privilegesInfo } = MainLineGuajiVo.gInst().getGuajiInfo();
    // The message is laid over what is known, so privileges that it does not name survive: 1→5 and
    // 2→7, changed by 2→9, become 1→5 and 2→9. The first message starts from nothing, as spreading
    // undefined adds no keys.
    const changed = Object.fromEntries(info.map(({ key, value }) => [key, value]));
    this.#keep({ privilegesInfo: { ...privilegesInfo, ...changed } });
    this.notifyGlobal(MsgType.mainlineGuajiguanka_kuaisuguaji);
  }

  /** Shows how a battle went, as the system that fought wants it. */
  onBattleEnd(report?: SC_690): void {
    // A system without an entry has nothing to settle or show here.
    const end = report && BATTLE_ENDS[report.sysid];
    if (!end) return;
    // Settled first, so that the result page already finds what the battle has changed. The call
    // does nothing if this report was settled before.
    this.settleBattle(report);
    // Takes out what serves settling and judging, so that only the pages go into the record.
    const { settle, isAlwaysWon, ...pages } = end;
    showResult({ ...pages, data: report, isWin: isWonBy(report) });
    if (report.sysid === UIConstEnum.MainLineChallenge) fetchNextBattle();
  }

  /** Takes in what a battle has decided, whether or not its result is shown. */
  settleBattle(report: SC_690): void {
    // Compares the object itself, not its content: the same report counts once, while a new battle
    // with equal values is settled again. Only the latest report is remembered.
    if (report === this.#settled) return;
    this.#settled = report;
    const isWin = isWonBy(report);
    if (report.sysid === UIConstEnum.MainLineChallenge) this.#settleStage(report, isWin);
    const details = parseJson(report.extJson);
    // Details that are missing or not an object skip the system's own settling. The stage of the
    // main line has been dealt with above by then.
    if (details instanceof Object) BATTLE_ENDS[report.sysid]?.settle?.(details, isWin, report);
  }

  #settleStage(report: SC_690, isWin: boolean): void {
    const { insId } = detailsOf<{ insId: number }>(report);
    // A defeat or a missing stage leaves the old one in place. Listeners are told below in any
    // case, as they also wait for a lost battle to be over.
    if (isWin && insId) {
      MainLineGuajiVo.gInst().setCurGuankaId(insId);
      MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.mainlineGkid, insId);
    }
    this.notifyGlobal(MsgType.mainlineGuajiguanka_update);
    BaiChouCtrl.gInst().upMainlineZjjlRed();
  }

  #keep(changed: GuajiInfo): void {
    // Writes into the object that is already held, so fields that are not named keep their values.
    // A field passed as undefined would be overwritten.
    Object.assign(MainLineGuajiVo.gInst().getGuajiInfo(), changed);
  }
}

function isWonBy(report: SC_690): boolean {
  // Systems marked as always won count as victories whatever the report says.
  return Boolean(BATTLE_ENDS[report.sysid]?.isAlwaysWon || CommonUtils.getWinInfo(report));
}

/** The level that it brought is shown above it, and may be told after it. */
function showIncome(kind: IdleReward): void {
  ViewMgr.open(UIConstEnum.MainLineGuajiReward, kind);
  // The reward opens at once, but the level waits until the open requests are answered, since the
  // news of it may come later than the goods.
  Requests.gInst().whenAnswered(celebrateLevel);
}

function celebrateLevel(): void {
  const level = RoleCtrl.gInst().getRoleInfo()?.levelchange;
  // No change of level, or one of 0, means that there is nothing to celebrate.
  if (level) ViewMgr.open(UIConstEnum.levelUp_show, level);
}

/** Without its page there is nothing to show, and the battle closes by itself. */
function showResult(record: ResultRecord): void {
  const { MainLineChalReward, MainLineChalFail } = UIConstEnum;
  // A victory shows the page of its own system. A defeat shows failSysid if the system names one,
  // and otherwise the common page MainLineChalFail.
  const page = record.isWin ? record.sysid : (record.failSysid ?? MainLineChalFail);
  // Both the frame and the page inside it must be registered; if either is not, nothing opens.
  const exists = [MainLineChalReward, page].every((id) => ViewMgr.gInst().getUIVoById(id));
  if (exists) ViewMgr.open(MainLineChalReward, record);
}
