import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { ServerTime } from '@/core/time/ServerTime';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as messages from './LingXiao.messages';

declare module '@/layer/classes' {
  interface Classes {
    LingXiaoCtrl: typeof LingXiaoCtrl;
  }
}

/** The platforms of the sky palace, for whose titles the best of the score arena fight. */
@controller
export class LingXiaoCtrl extends CtrlBase<typeof messages> {
  /** Which of `stageArr` the player has chosen, from 1 on; 0 for none. */
  curStage = 0;
  /** The platform that the player looks at. */
  curCfgId = 0;
  /** Until then nobody can be challenged. */
  countDown = 0;
  skyBattleList: messages.SkyBattleStruct[] = [];
  /** Of the latest fight: its platform's title, and whether a victory is still to be celebrated. */
  titleStr = '';
  isWin = false;
  /** The player's place in the score arena; 0 without one. */
  rankIndex = 0;
  /** How many times a victory can advance a platform. */
  readonly stageArr = [1, 5, 10];

  CS_30501(): void {
    this.sendSocket(NProtoNum.CS_30501);
  }

  /** Fights for a platform, to advance it as chosen. */
  CS_30503(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_30503, { cfgId, upStage: this.stageArr[this.curStage - 1] });
  }

  CS_30505(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_30505, { cfgId });
  }

  SC_30502(message: Of<typeof messages.SC_30502>): void {
    console.log('SC_30502', message);
    this.countDown = message.time;
    this.skyBattleList = message.skyBattleList;
    this.rankIndex = message.rank;
    this.notifyGlobal(MsgType.lingxiao, this.skyBattleList);
  }

  SC_30504({ time, skyBattleList: changed }: Of<typeof messages.SC_30504>): void {
    this.countDown = time;
    const known = this.skyBattleList.find(({ cfgId }) => cfgId === changed?.cfgId);
    if (known) Object.assign(known, changed);
    this.notifyGlobal(MsgType.lingxiao, this.skyBattleList);
  }

  SC_30506({ logList }: Of<typeof messages.SC_30506>): void {
    if (logList.length) ViewMgr.open(UIConstEnum.lingxiao_record, logList);
    else ViewMgr.gInst().showTips('暂无记录');
  }

  /** After each fight for a platform. */
  setTitleStr({ cfgId = 0 }: { cfgId?: number }, isWin: boolean): void {
    this.isWin = isWin;
    this.titleStr = String(Config.dzlx_223[cfgId]?.ch ?? '');
    this.countDown = isWin ? 0 : ServerTime.gInst().serverTime + CommonUtils.getConstNum(Constant.Rest);
  }
}
