import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { choosePets } from './choosePets';
import { isReady } from './leftOf';
import type * as messages from './Youli.messages';

const PLACES = 6;
export const NO_PETS = '无满足条件的异兽';

/** Keeps the board of jobs for pets and who is away, and sends pets out. */
@controller
export class YouliCtrl extends CtrlBase<typeof messages> {
  /** The board. */
  infoList: messages.TourStruct[] = [];
  tourNum = 0;
  /** Boards that cost nothing. */
  freeNum = 0;
  /** Until then the player keeps points beyond the most that he can have. */
  overflowTime = 0;
  /** The pets that are away. */
  generalIdsArr: number[] = [];
  /** How many cards still have to show that they are new. */
  isReflashNum = 0;
  /** The qualities of the jobs to which pets are sent by themselves. */
  checkArrAuto: number[] = [];

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.mainlineGuajiguanka_update, () => this.updataRefreshRed(this.freeNum > 0));
  }

  /** Asks for another board; 1 pays with the item. */
  CS_30601(useItem: number): void {
    this.isReflashNum = PLACES;
    this.sendSocket(NProtoNum.CS_30601, { useItem });
  }

  CS_30603(index: number, generalIds: readonly number[]): void {
    this.generalIdsArr.push(...generalIds);
    this.sendSocket(NProtoNum.CS_30603, { index, generalIds });
    this.notifyGlobal(MsgType.youli_paiqian, index);
  }

  /** Ends a job at once. */
  CS_30605(key: number): void {
    this.sendSocket(NProtoNum.CS_30605, { key });
  }

  /** Takes the reward of a job, or with 0 of all that are done. */
  CS_30607(key: number): void {
    this.sendSocket(NProtoNum.CS_30607, { key });
  }

  /** Asks who is away. */
  CS_30609(): void {
    this.sendSocket(NProtoNum.CS_30609);
  }

  SC_30600({ infoList, tourNum, freeNum, overflowTime }: Of<typeof messages.SC_30600>): void {
    const isNew = infoList.some((job) => !this.infoList.some((known) => isSame(job, known)));
    Object.assign(this, { infoList, tourNum, freeNum, overflowTime });
    this.CS_30609();
    this.updataRefreshRed(freeNum > 0);
    this.notifyGlobal(MsgType.youli_tourNum_update);
    this.notifyGlobal(MsgType.youli, infoList);
    // After a lost line the former board is told again.
    if (isNew) this.notifyGlobal(MsgType.youli_auto, infoList);
  }

  /** Maybe of another board. */
  SC_250(): void {
    this.isReflashNum = 0;
  }

  SC_30602({ tourNum, overflowTime }: Of<typeof messages.SC_30602>): void {
    Object.assign(this, { tourNum, overflowTime });
    this.notifyGlobal(MsgType.youli_tourNum_update);
  }

  SC_30604({ info }: Of<typeof messages.SC_30604>): void {
    if (!info) return;
    if (ViewMgr.gInst().isShowById(UIConstEnum.youli_check)) this.notifyGlobal(MsgType.youli_check, [info]);
    this.infoList = this.infoList.map((job) => (job.key === info.key ? info : job));
    this.CS_30609();
    this.notifyGlobal(MsgType.youli, this.infoList);
  }

  SC_30610({ jobsList }: Of<typeof messages.SC_30610>): void {
    this.generalIdsArr = jobsList.flatMap(({ generalList }) => generalList.map(({ guid }) => guid));
    this.updataCheckRed(jobsList.some(isReady));
    this.notifyGlobal(MsgType.youli_check, jobsList);
    const onBoard = jobsList.filter(({ index }) => index >= 0);
    if (onBoard.length) this.notifyGlobal(MsgType.youli, onBoard);
  }

  /** Chooses pets for a job and sends them out. */
  autoYouli({ id, index, zyList }: messages.TourStruct): void {
    const row = Config.yljc_221[id];
    if (!row) {
      console.log('没有找到配置', id);
      return;
    }
    const atHome = [...YiShouCtrl.gInst().yiShouData.values()].filter((pet) => !this.isAway(pet.id));
    const chosen = choosePets(atHome, zyList, row.xj).map((pet) => pet.id);
    if (chosen.length) this.CS_30603(index, chosen);
    else ViewMgr.gInst().showTips(NO_PETS);
  }

  isAway(pet: number): boolean {
    return this.generalIdsArr.includes(pet);
  }

  /** Nobody is called to a board that is still locked. */
  updataRefreshRed(value: boolean): void {
    const isOpen = FuncOpenCtrl.gInst().isOpen(UIConstEnum.youli);
    ReddotMgr.setValue(ReddotEnum.maoxian_youli_refresh, value && isOpen);
  }

  updataCheckRed(value: boolean): void {
    ReddotMgr.setValue(ReddotEnum.maoxian_youli_check, value);
  }
}

function isSame(one: messages.TourStruct, other: messages.TourStruct): boolean {
  return one.key === other.key && one.id === other.id;
}
