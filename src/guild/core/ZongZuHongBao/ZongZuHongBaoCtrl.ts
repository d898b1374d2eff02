import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { Constant } from './constants';
import { isUsedUp } from './isUsedUp';
import type * as messages from './ZongZuHongBao.messages';
import type { RedPacket } from './ZongZuHongBao.messages';

const { zongzu_hongbao, zongzu_hongbao_rec, zongzu_hongbao_send } = UIConstEnum;

/** Keeps the red packets of the guild, and those that the player may hand out. */
@controller
export class ZongZuHongBaoCtrl extends CtrlBase<typeof messages> {
  /** By packet, the newest last. */
  readonly recData = new Map<number, RedPacket>();

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(zongzu_hongbao, [zongzu_hongbao_rec, zongzu_hongbao_send]);
    this.onGlobal(MsgType.zongzu_update, this.#updateDots);
  }

  /** Asks for the packets of the guild. */
  CS_30131(): void {
    this.sendSocket(NProtoNum.CS_30131);
  }

  /** Hands out a packet that the player has. */
  CS_30133(configId: number): void {
    this.sendSocket(NProtoNum.CS_30133, { configId });
  }

  /** Grabs a share. */
  CS_30135(id: number): void {
    if (!ZongZuBaseCtrl.gInst().myData) return;
    if (this.#grabsLeft > 0) this.sendSocket(NProtoNum.CS_30135, { id });
    else ViewMgr.gInst().showTips('今日抢红包已达上限');
  }

  /** The kinds of packets that the player may hand out, one entry for each packet. */
  getCurPackData(): readonly number[] {
    return ZongZuBaseCtrl.gInst().myData?.personData.packetIds ?? [];
  }

  getRecData(id: number): RedPacket | undefined {
    return this.recData.get(id);
  }

  /** Whether the player has got his share. */
  getPackIsRec(id: number): boolean {
    return this.shareOf(id) !== undefined;
  }

  /** What the player has got of a packet. */
  shareOf(id: number): number | undefined {
    const { heroId } = RoleCtrl.gInst().getRoleInfo() ?? {};
    return this.recData.get(id)?.rodList.find(({ menber }) => menber?.rid === heroId)?.money;
  }

  /** How many packets the player has grabbed today. */
  getRecPackCount(): number {
    return ZongZuBaseCtrl.gInst().myData?.personData.rodNum ?? 0;
  }

  get #grabsLeft(): number {
    return CommonUtils.getConstNum(Constant.GrabsADay) - this.getRecPackCount();
  }

  /** The dot of what can be grabbed. */
  setRecCount(): void {
    const isOpen = (packet: RedPacket) => !isUsedUp(packet) && !this.getPackIsRec(packet.id);
    ReddotMgr.setValue(zongzu_hongbao_rec, this.#grabsLeft > 0 && [...this.recData.values()].some(isOpen));
  }

  /** The dot of what can be handed out. */
  setSendCount(): void {
    ReddotMgr.setValue(zongzu_hongbao_send, this.getCurPackData().length > 0);
  }

  SC_30130({ packet }: Of<typeof messages.SC_30130>): void {
    this.#keep(packet);
    this.#update();
  }

  SC_30132({ packList }: Of<typeof messages.SC_30132>): void {
    this.recData.clear();
    for (const packet of packList) this.recData.set(packet.id, packet);
    this.#update();
  }

  SC_30134({ packs, packet }: Of<typeof messages.SC_30134>): void {
    const { myData } = ZongZuBaseCtrl.gInst();
    if (!myData) return;
    myData.personData.packetIds = packs;
    this.#keep(packet);
    this.#updateDots();
    this.notifyGlobal(MsgType.zongzu_hongbao_send);
  }

  SC_30136({ rodNum, packet }: Of<typeof messages.SC_30136>): void {
    const { myData } = ZongZuBaseCtrl.gInst();
    if (!myData) return;
    myData.personData.rodNum = rodNum;
    if (packet) this.recData.set(packet.id, packet);
    this.#update();
  }

  SC_30138({ type, configId }: Of<typeof messages.SC_30138>): void {
    const { myData } = ZongZuBaseCtrl.gInst();
    if (!myData) return;
    const { personData } = myData;
    const lost = type ? personData.packetIds.indexOf(configId) : -1;
    if (!type) personData.packetIds = [...personData.packetIds, configId];
    else personData.packetIds = personData.packetIds.filter((_, index) => index !== lost);
    this.setSendCount();
  }

  /** Tells the player once that his packet is out, however often the server says so. */
  #keep(packet: RedPacket | null): void {
    if (!packet) return;
    const isOwn = packet.menber?.rid === RoleCtrl.gInst().getRoleInfo()?.heroId;
    if (isOwn && !this.recData.has(packet.id)) ViewMgr.gInst().showTips('发放红包成功');
    this.recData.set(packet.id, packet);
  }

  #updateDots(): void {
    this.setRecCount();
    this.setSendCount();
  }

  #update(): void {
    this.setRecCount();
    this.notifyGlobal(MsgType.zongzu_hongbao_update);
  }
}
