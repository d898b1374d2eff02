import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './XianYuan.messages';
import { XianYuanVo } from './XianYuanVo';

const store = () => XianYuanVo.gInst();

/** The bond of two players: asks the server, and keeps `XianYuanVo` up to date. */
@controller
export class XianYuanCtrl extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.update_xianyuan_xuyuanshu_update, this.updateRed);
  }

  /** Offers a bond to players of that VIP level at least. */
  CG31941(vipLv: number, ring: number): void {
    this.sendSocket(NProtoNum.CS_31941, { vipLv, ring });
  }

  /** Asks for the offers: 0 as the wall opens, 1 for others. */
  CG31943(flag: number): void {
    this.sendSocket(NProtoNum.CS_31943, { flag });
  }

  /** Accepts the offer of a player. */
  CG31945(hid: number, ring: number): void {
    this.sendSocket(NProtoNum.CS_31945, { hid, ring });
  }

  /** Claims what comes with a ring. */
  CG31947(ring: number): void {
    this.sendSocket(NProtoNum.CS_31947, { ring });
  }

  /** Buys a ring. */
  CG31949(ring: number): void {
    this.sendSocket(NProtoNum.CS_31949, { ring });
  }

  /** Reminds the partner of the gift. */
  CG31953(): void {
    this.sendSocket(NProtoNum.CS_31953);
  }

  /** Claims the partner's gift with 0, with 1 what the player's own one has brought him. */
  CG31955(type: number): void {
    this.sendSocket(NProtoNum.CS_31955, { type });
  }

  /** Makes one wish, or ten. */
  CG31957(type: number): void {
    this.sendSocket(NProtoNum.CS_31957, { type });
  }

  /** Breaks the bond. */
  CG31959(): void {
    this.sendSocket(NProtoNum.CS_31959);
  }

  /** Buys the gift for the partner. */
  CG31961(): void {
    this.sendSocket(NProtoNum.CS_31961);
  }

  /** Claims a task or an achievement. */
  CG31963(taskId: number): void {
    this.sendSocket(NProtoNum.CS_31963, { taskId });
  }

  /** Asks how far both have come with their tasks. */
  CG31965(): void {
    this.sendSocket(NProtoNum.CS_31965);
  }

  SC_31940(message: Of<typeof messages.SC_31940>): void {
    store().setXianYuanData(message);
    store().setLoginTaskInfo(message);
    store().upYuanjieUpLvRed();
    store().tenCountRed();
    store().upRenwuRed();
    store().upLizengRed();
    this.notifyGlobal(MsgType.xianYuan_update);
  }

  SC_31960(message: Of<typeof messages.SC_31960>): void {
    store().getXianYuanData().formTiesData = message.formTiesData;
    store().setLoginTaskInfo(message);
    store().upYuanjieUpLvRed();
    store().upRenwuRed();
    store().upLizengRed();
    this.notifyGlobal(MsgType.xianYuan_update);
  }

  SC_31968({ hid, ...news }: Of<typeof messages.SC_31968>): void {
    const members = store().getXianYuanData().formTiesData?.FormPlayers ?? [];
    Object.assign(members.find(({ person }) => person?.rid === hid) ?? {}, news);
    this.notifyGlobal(MsgType.xianYuan_update);
  }

  SC_31942(message: Of<typeof messages.SC_31942>): void {
    console.log('发布结缘返回: ', message);
    ViewMgr.gInst().showTips('发布成功！');
    ViewMgr.close(UIConstEnum.xianYuan_fabu);
  }

  SC_31944(message: Of<typeof messages.SC_31944>): void {
    store().setJieYuanListData(message);
    this.notifyGlobal(MsgType.xianYuan_jieyuanlist_update);
  }

  SC_31946(message: object): void {
    console.log('同意结缘返回: ', message);
    ViewMgr.close(UIConstEnum.xianYuan_Qiang);
    ViewMgr.close(UIConstEnum.xianYuan_jieyuan);
  }

  SC_31948(message: Of<typeof messages.SC_31948>): void {
    this.#takeRings(message);
  }

  SC_31950(message: Of<typeof messages.SC_31950>): void {
    this.#takeRings(message);
  }

  SC_31956({ rewardGift, rewardActiveGift }: Of<typeof messages.SC_31956>): void {
    Object.assign(store().getXianYuanData(), { rewardGift, rewardActiveGift });
    store().upLizengRed();
    this.notifyGlobal(MsgType.xianYuan_lizeng_update);
  }

  SC_31966(message: Of<typeof messages.SC_31966>): void {
    store().setTaskInfo(message);
    store().upRenwuRed();
    this.notifyGlobal(MsgType.xianYuan_TaskAndCj_update);
  }

  SC_31958({ baoDi }: Of<typeof messages.SC_31958>): void {
    store().getXianYuanData().baoDi = baoDi;
    store().tenCountRed();
    this.notifyGlobal(MsgType.xianYuan_xuyuanshu_update);
  }

  updateRed(): void {
    store().tenCountRed();
  }

  #takeRings({ hasRing, canRing }: Of<typeof messages.SC_31948>): void {
    Object.assign(store().getXianYuanData(), { hasRing, canRing });
    store().upYuanjieUpLvRed();
    this.notifyGlobal(MsgType.xianYuan_jeizhiUpLv_update);
  }
}
