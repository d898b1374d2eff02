/*
 * Decides what follows a battle, by the id of the system that fought it. An entry names the window
 * for the result, optionally another one for defeats, and the system it belongs to. Where a system
 * has something to say about the battle, its settle function passes the details to that system's
 * controller before the result appears. The functions below the table serve entries that need more
 * than a single call.
 */
import { LingXiaoCtrl } from '@/arenas/LingXiao/LingXiaoCtrl';
import { TiandiBangCtrl } from '@/arenas/TiandiBang/TiandiBangCtrl';
import type { SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { DailyTrialCtrl } from '../DailyTrial/DailyTrialCtrl';
import { DemonTowerCtrl } from '../DemonTower/DemonTowerCtrl';

/** What a battle of a system ends with. */
interface BattleEnd extends Omit<ResultRecord, 'data' | 'isWin'> {
  /** Its page for victories shows defeats as well. */
  isAlwaysWon?: true;
  /** Takes in what the system says of the battle, before the result is shown. */
  settle?(details: object, isWin: boolean, report: SC_690): void;
}

/**
 * Ids that the table uses more than once.
 */
const {
  MainLineChalSpecificReward,
  demon_tower_battle,
  sanhuang_battle,
  WenDingSanJie_JieSuan,
  xiuLuoZhanchang_jiesuan,
} = UIConstEnum;

/** A battle without a system of its own that ends as those of the main line do. */
const UNNAMED = 101;

/** By the system that fought; the battles of all others close by themselves. */
export const BATTLE_ENDS: Readonly<Record<number, BattleEnd>> = {
  [UNNAMED]: { sysid: MainLineChalSpecificReward },
  [UIConstEnum.MainLineChallenge]: { sysid: MainLineChalSpecificReward },
  [UIConstEnum.demon_tower]: {
    sysid: demon_tower_battle,
    systemID: UIConstEnum.demon_tower,
    againFunc: climbOn,
    // Defeats are not passed on, so the tower's controller hears of victories only.
    settle: (details, isWin) => {
      if (isWin) DemonTowerCtrl.gInst().challengeBack(details);
    },
  },
  [UIConstEnum.tiandibang]: {
    sysid: UIConstEnum.tiandibang_battle,
    failSysid: UIConstEnum.tiandibang_battle_fail,
    systemID: UIConstEnum.tiandibang,
    // Victories and defeats alike go to the controller, without the outcome as a separate
    // argument.
    settle: (details) => TiandiBangCtrl.gInst().challengeBack(details),
  },
  [UIConstEnum.daily_trial]: {
    sysid: demon_tower_battle,
    systemID: UIConstEnum.daily_trial,
    // Hands over the details for the title, whatever the outcome.
    settle: (details) => DailyTrialCtrl.gInst().setTitleStr(details),
  },
  [UIConstEnum.lingxiao]: {
    sysid: demon_tower_battle,
    systemID: UIConstEnum.lingxiao,
    // This title gets the outcome as well as the details.
    settle: (details, isWin) => LingXiaoCtrl.gInst().setTitleStr(details, isWin),
  },
  [UIConstEnum.zongzu_dtLieYao]: { sysid: UIConstEnum.zongzu_dtLieYaoJieSuan, isAlwaysWon: true },
  [UIConstEnum.ZongZuLinDi_Main]: { sysid: UIConstEnum.ZongZuLinDi_JieSuan },
  [UIConstEnum.Zhuluzhizhan]: { sysid: UIConstEnum.ZhuluzhizhanJiesuan, settle: passCampaignStage },
  [UIConstEnum.zhuxianjianzhen]: { sysid: demon_tower_battle, systemID: UIConstEnum.zhuxianjianzhen },
  [UIConstEnum.qiecuo]: {
    sysid: UIConstEnum.qiecuo_battle,
    failSysid: UIConstEnum.qiecuo_fail,
    systemID: UIConstEnum.qiecuo,
  },
  [UIConstEnum.zongzu_trial]: { sysid: demon_tower_battle, systemID: UIConstEnum.zongzu_trial },
  [UIConstEnum.sanhuang]: {
    sysid: sanhuang_battle,
    failSysid: sanhuang_battle,
    systemID: UIConstEnum.sanhuang,
  },
  [UIConstEnum.WenDingSanJie_BaoMing]: { sysid: WenDingSanJie_JieSuan, failSysid: WenDingSanJie_JieSuan },
  [UIConstEnum.xiuLuoZhanchang_Main]: { sysid: xiuLuoZhanchang_jiesuan, failSysid: xiuLuoZhanchang_jiesuan },
  [UIConstEnum.hundun_trial]: {
    sysid: UIConstEnum.hundun_trial_jiesuan,
    systemID: UIConstEnum.hundun_trial,
  },
  [UIConstEnum.SixiangTa_MainView]: { sysid: UIConstEnum.SixiangTa_JieSuan },
  [UIConstEnum.PengLaiGe_XunXian]: { sysid: UIConstEnum.PengLaiGe_JieSuan },
  [UIConstEnum.NorthFish_shilian]: { sysid: UIConstEnum.NorthFish_tiaozhanJieSuan },
  [UIConstEnum.yaoLingMiJing_Main]: { sysid: UIConstEnum.yaoLingMiJing_JieSuan },
};

/**
 * Requests the next tower battle and notes whether one will follow. A dropped request sets isNext
 * to false, which also clears a true left from an earlier climb.
 */
function climbOn(): void {
  FightCtrl.gInst().isNext = DemonTowerCtrl.gInst().CS_901() !== SendResult.Dropped;
}

/**
 * Raises the campaign's highest passed stage after a victory. With maxPass at 5, winning stage 5
 * again changes nothing, while stage 6 stores 6 and announces it. Details without a fid count as 0
 * and so never exceed the record.
 */
function passCampaignStage({ fid = 0 }: { fid?: number }, isWin: boolean): void {
  // Looked up by name, so this module does not import the campaign's; without an instance there is
  // no record to update.
  const campaign = findInstance('ZhuluzhizhanVo');
  if (!campaign || !isWin || fid <= (campaign.ZhuoluzhizhanInfo.maxPass ?? 0)) return;
  // Stored before the red mark and the event, so that whoever reads the record on either finds the
  // new stage.
  campaign.ZhuoluzhizhanInfo.maxPass = fid;
  campaign.upZhuluzhizhanRed();
  GameWorld.control.notify(MsgType.zhuoluzhizhanInfo_update);
}
