/*
 * Sends the pavilion's requests and writes the server's answers into the shared `PengLaiGeVo`. A
 * CG_ method sends one numbered message and returns without waiting, so what views show changes
 * later, when an SC_ method receives data. Such a method usually stores the data, then renews the
 * red marks that depend on it, and last sends a global event. The event has to come last, because
 * the views that listen read the store again and don't get the message.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { KeyLongValue } from '@/protocol/structs';
import type * as messages from './PengLaiGe.messages';
import { PengLaiGeVo } from './PengLaiGeVo';

/**
 * Looked up at each use instead of once at load, so importing this module doesn't ask for the
 * store yet.
 */
const vo = () => PengLaiGeVo.gInst();

/** Speaks for the Penglai pavilion, whose state `PengLaiGeVo` keeps. */
@controller
export class PengLaiGeCtrl extends CtrlBase<typeof messages> {
  /** Builds so many times, 1 or 10. */
  CG_31853(time: number): void {
    // The cost isn't checked here; the tower view runs `checkCost` before it calls this.
    console.log('发送建造请求');
    this.sendSocket(NProtoNum.CS_31853, { time });
  }

  CG_31855(giftId: number): void {
    console.log(`发送购买助力礼包请求，礼包ID：${giftId}`);
    this.sendSocket(NProtoNum.CS_31855, { giftId });
  }

  /**
   * Page 1 holds the first place, which is why the tower view asks for it at each full refresh.
   */
  CG_31857(page: number): void {
    console.log('发送查看排行请求');
    this.sendSocket(NProtoNum.CS_31857, { page });
  }

  /**
   * Handed to the rows of the personal targets as their callback; 31879 does the same for the
   * targets of the whole server. The ids come from two different lists and mustn't be mixed.
   */
  CG_31859(id: number): void {
    this.sendSocket(NProtoNum.CS_31859, { id });
  }

  CG_31861(convertId: number): void {
    console.log(`发送领取兑换奖励请求，兑换ID：${convertId}`);
    this.sendSocket(NProtoNum.CS_31861, { convertId });
  }

  /** Seeks an immortal, or with 1 lets in one who waits at the gate. */
  CG_31863(pub: number): void {
    // The refusal comes before the flag: in the other order a refused tap would leave
    // `istouchXunXianBtn` true with no request under way.
    if (refusedInBattle()) return;
    vo().istouchXunXianBtn = true;
    console.log('发送寻仙请求');
    this.sendSocket(NProtoNum.CS_31863, { pub });
  }

  /** Takes the gamble with 1, with 2 what there is. */
  CG_31865(choose: number): void {
    console.log(`发送寻仙选择请求，选择：${choose}`);
    this.sendSocket(NProtoNum.CS_31865, { choose });
  }

  /** Claims all that the pass has ready. */
  CG_31867(): void {
    console.log('发送战令领奖请求');
    this.sendSocket(NProtoNum.CS_31867);
  }

  CG_31879(id: number): void {
    this.sendSocket(NProtoNum.CS_31879, { id });
  }

  /** Asks how the search stands now. */
  CG_31889(): void {
    this.sendSocket(NProtoNum.CS_31889);
  }

  CG_31891(buyCount: number): void {
    this.sendSocket(NProtoNum.CS_31891, { buyCount });
  }

  /**
   * Shares its event with SC_31854, so a listener can't tell from the event alone whether all was
   * told anew or one build was answered.
   */
  SC_31870(message: messages.SC_31870): void {
    vo().updateBuildData(message);
    vo().upJianZaoRed();
    vo().upZhuliLibaoRed();
    vo().upGeRenMubiaoRed();
    this.notifyGlobal(MsgType.penglaigeJianzao_update);
  }

  SC_31872(message: messages.SC_31872): void {
    vo().updatePersonalTargetData(message);
    this.#tellPersonalTargets();
  }

  SC_31874(message: messages.SC_31874): void {
    vo().updateServerTargetData(message);
    this.#tellServerTargets();
  }

  /**
   * Brings the activity's id along with the counts, whereas SC_31862 has no id and is merged pair
   * by pair into the map already there.
   */
  SC_31876({ actId, convertMap }: Of<typeof messages.SC_31876>): void {
    vo().updateConvertData(actId, convertMap);
    this.#tellExchange();
  }

  SC_31878(message: messages.SC_31878): void {
    vo().updateXunXianData(message);
    this.#tellSearch();
  }

  SC_31852({ msg }: Of<typeof messages.SC_31852>): void {
    console.log('收到新的蓬莱阁消息', msg);
    // Without a message there must be no event either: the tower view takes the last entry of the
    // list for the new one and would let an old one fly again.
    if (!msg) return;
    vo().addNewMessage(msg);
    this.notifyGlobal(MsgType.penglaigeJianzaoXiaoxi_update);
  }

  SC_31882(message: Of<typeof messages.SC_31882>): void {
    console.log('建造最新推送数据更新', message);
    const { curTower: curFloor, topBuilders } = message;
    // The store says `curFloor` where the message says `curTower`. The player's own `curBuildTime`
    // and `godLeftTime` aren't part of this update and keep their values.
    Object.assign(vo().jianzhaoInfo, { curFloor, topBuilders });
    vo().upJianZaoRed();
    vo().upGeRenMubiaoRed();
    this.notifyGlobal(MsgType.penglaigeJianzaoEnd_update);
  }

  SC_31854({ curTower: curFloor, curBuildTime, godLeftTime }: Of<typeof messages.SC_31854>): void {
    // Writes into the existing `jianzhaoInfo` and doesn't replace it. The tower view compares that
    // object by identity and makes only a small redraw while it is the same one.
    Object.assign(vo().jianzhaoInfo, { curFloor, curBuildTime, godLeftTime });
    vo().upJianZaoRed();
    vo().upGeRenMubiaoRed();
    this.notifyGlobal(MsgType.penglaigeJianzao_update);
  }

  SC_31856({ giftMap }: Of<typeof messages.SC_31856>): void {
    console.log('购买助力礼包成功');
    merge(giftMap, vo().giftMap);
    vo().upZhuliLibaoRed();
    this.notifyGlobal(MsgType.penglaigeZhulilibao_update);
  }

  SC_31858(message: messages.SC_31858): void {
    console.log('更新排行榜数据');
    vo().updateRankData(message);
    this.notifyGlobal(MsgType.penglaigeRank_update);
  }

  SC_31860({ perRewardIds }: Of<typeof messages.SC_31860>): void {
    // The new list of ids takes the place of the old one; it isn't added to it.
    Object.assign(vo().geRenMubiaoInfo, { perRewardIds });
    this.#tellPersonalTargets();
  }

  SC_31880({ serverRewardIds }: Of<typeof messages.SC_31880>): void {
    // Two messages share this object: this one sets the ids, SC_31894 sets `serverFloor`, and
    // neither touches the other's field.
    Object.assign(vo().quanfuMubiaoInfo, { serverRewardIds });
    this.#tellServerTargets();
  }

  SC_31862({ convertMap }: Of<typeof messages.SC_31862>): void {
    merge(convertMap, vo().convertMap);
    this.#tellExchange();
  }

  SC_31864(message: Of<typeof messages.SC_31864>): void {
    console.log('寻仙数据更新', message);
    // Fields that the message lacks keep their last value, so a partial message doesn't wipe the
    // rest of the search state.
    Object.assign(vo().xuanXianInfo, message);
    this.#tellSearch();
  }

  /** What follows shows it. */
  SC_31866({ type }: Of<typeof messages.SC_31866>): void {
    console.log(type === 1 ? '博弈成功' : '博弈失败');
  }

  /**
   * Only the pass changes here, so its mark and its own event are enough and the search view's
   * event isn't sent.
   */
  SC_31868({ comOrder }: Of<typeof messages.SC_31868>): void {
    Object.assign(vo().xuanXianInfo, { comOrder });
    vo().upXuanXianZhanLinRed();
    this.notifyGlobal(MsgType.penglaigeXXZhanlin_update);
  }

  SC_31890(message: Of<typeof messages.SC_31890>): void {
    Object.assign(vo().xuanXianInfo, message);
    this.#tellSearch();
  }

  SC_31892(message: Of<typeof messages.SC_31892>): void {
    Object.assign(vo().xuanXianInfo, message);
    this.#tellSearch();
  }

  SC_31894({ serverFloor }: Of<typeof messages.SC_31894>): void {
    Object.assign(vo().quanfuMubiaoInfo, { serverFloor });
    this.#tellServerTargets();
  }

  #tellPersonalTargets(): void {
    vo().upGeRenMubiaoRed();
    this.notifyGlobal(MsgType.penglaigegerenmubiao_update);
  }

  #tellServerTargets(): void {
    vo().upQuanfuMubiaoRed();
    this.notifyGlobal(MsgType.penglaigeQuanfuMubiao_update);
  }

  #tellExchange(): void {
    vo().upduihuanRed();
    this.notifyGlobal(MsgType.penglaigeDuiHuan_update);
  }

  /**
   * Search data feeds two marks, that of the search and that of the pass, so both are renewed
   * before the event.
   */
  #tellSearch(): void {
    vo().upXuanXianRed();
    vo().upXuanXianZhanLinRed();
    this.notifyGlobal(MsgType.penglaigeXunXian_update);
  }
}

/** What the pairs don't name stays as it is. */
function merge(pairs: readonly KeyLongValue[], counts: Map<number, number>): void {
  // Values are new totals and not increases: if the map has 2 for key 7 and a pair says 7 and 3,
  // it ends at 3. Of two pairs with the same key the later one wins.
  for (const { key, value } of pairs) counts.set(key, value);
}
