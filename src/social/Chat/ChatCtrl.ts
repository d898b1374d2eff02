import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import type { SendResult } from '@/core/ctrl/Requests';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { BroadCastManager } from '@/ui/framework/text/BroadCastManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './Chat.messages';
import type { PlayerData } from './Chat.messages';
import { ChatVo } from './ChatVo';
import { Constant } from './constants';
import { joinLines } from './joinLines';
import { NOTICE_PLACES } from './noticePlaces';

/** More than anybody scrolls back. In a busy night all of it would fill a phone. */
const KEPT_LINES = 300;

/** Keeps what was said lately in every channel and in private, and sends what the player says. */
@controller
export class ChatCtrl extends CtrlBase<typeof messages> {
  readonly chatMap = new Map<ChatChannel, ChatVo[]>();
  /** The channels whose earlier messages have come. */
  readonly reqFlag = new Set<ChatChannel>();
  /** The private conversations by partner. */
  readonly privateMap = new Map<number, ChatVo[]>();
  /** The partners, in the order in which they came. */
  privateRoleData: number[] = [];
  /** With whom the player talks in private, 0 for nobody. */
  curPrivatePerson = 0;
  /** Partners who have written something unread. */
  readonly redPrivate = new Set<number>();
  /** How many messages can still be reported today. */
  exposeLeft = 0;

  /** Private messages whose echo hasn't come: it doesn't say to whom they went. */
  readonly #sent: { readonly partner: number; readonly text: string }[] = [];
  /** Who is being reminded, in words that only the server knows; 0 for nobody. */
  #reminded = 0;
  #guild = 0;
  /** The channels of which something may have been missed. */
  #interrupted: ReadonlySet<ChatChannel> = new Set();

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.zongzu_update, this.#followGuild);
  }

  /** What was said while the line was broken is history as well. */
  override reqDataBeforeEnter(): void {
    this.#interrupted = new Set(this.chatMap.keys());
    this.reqFlag.clear();
    this.#reminded = 0;
  }

  /** Writes in a channel. */
  CS_451(type: ChatChannel, content: string): SendResult {
    return this.sendSocket(NProtoNum.CS_451, { type, content });
  }

  /** Asks for what was said in a channel, as long as it hasn't come. */
  CS_459(type: ChatChannel): void {
    if (!this.reqFlag.has(type)) this.sendSocket(NProtoNum.CS_459, { type });
  }

  /** Writes to one player. */
  CS_463(partner: number, text: string): SendResult {
    this.#sent.push({ partner, text });
    return this.sendSocket(NProtoNum.CS_463, { rid: partner, content: text });
  }

  /** Reports what somebody has written. */
  CS_465(record: Of<typeof messages.CS_465>): void {
    if (this.isExpose()) this.sendSocket(NProtoNum.CS_465, record);
    else ViewMgr.gInst().showTips(`每日最多举报${CommonUtils.getConstNum(Constant.ReportsADay)}次`);
  }

  isExpose(): boolean {
    return this.exposeLeft > 0;
  }

  /** Undefined as long as nothing was said there. */
  getChatList(channel: ChatChannel): readonly ChatVo[] | undefined {
    return this.chatMap.get(channel);
  }

  /** Somebody who has said something in a channel. */
  findSpeaker(id: number): PlayerData | null | undefined {
    const lines = [...this.chatMap.values()].flat();
    return lines.findLast(({ playerData }) => playerData?.rid === id)?.playerData;
  }

  addChatVo(vo: ChatVo): void {
    addLine(this.chatMap, vo.type, vo);
  }

  addPrivateVo(vo: ChatVo): void {
    addLine(this.privateMap, vo.chatId, vo);
    this.addPartner(vo.chatId);
  }

  /** Begins a conversation, which needs no messages yet. */
  addPartner(id: number): void {
    if (id && !this.privateRoleData.includes(id)) this.privateRoleData.push(id);
  }

  /** The server is about to write to a partner in the player's name. */
  awaitReminder(partner: number): void {
    this.addPartner(partner);
    this.curPrivatePerson = partner;
    this.#reminded = partner;
  }

  /** Ends conversations, read or not. */
  removePrivateVo(...partners: readonly number[]): void {
    for (const partner of partners) {
      this.privateMap.delete(partner);
      this.redPrivate.delete(partner);
    }
    this.privateRoleData = this.privateRoleData.filter((id) => !partners.includes(id));
    this.updateChatPriRed();
    this.notifyGlobal(MsgType.chat_update);
  }

  /** Brings the dot in line with `redPrivate`. */
  updateChatPriRed(): void {
    ReddotMgr.setValue(ReddotEnum.chat_private, this.redPrivate.size > 0);
  }

  /** Shows a notice of the table where its row says; its values are joined by "_". */
  addNotice(id: number, params: string): void {
    const row = Config.guangbo_207[id];
    if (!row) return;
    const fill = (template: string) => BroadCastManager.fill(template, params, row.key);
    const { channel, runsAcross } = NOTICE_PLACES[row.type] ?? {};
    if (channel) this.showChat(fill(row.notice2), channel);
    if (runsAcross) ViewMgr.open(UIConstEnum.broadcastText, fill(row.notice));
  }

  /** Adds a line that nobody has written, with markup. */
  showChat(content: string, type: ChatChannel): void {
    this.addChatVo(Object.assign(new ChatVo(), { type, content }));
    this.notifyGlobal(MsgType.chat_update);
  }

  /** Perhaps it was the reminder that the server has refused. */
  SC_250(): void {
    this.#reminded = 0;
  }

  SC_452(message: Of<typeof messages.SC_452>): void {
    this.addChatVo(ChatVo.create(message));
    this.notifyGlobal(MsgType.chat_update);
  }

  SC_456({ id, params }: Of<typeof messages.SC_456>): void {
    this.addNotice(id, params);
  }

  SC_458({ result }: Of<typeof messages.SC_458>): void {
    if (result) ViewMgr.gInst().showTips(result);
  }

  SC_460({ type, contents }: Of<typeof messages.SC_460>): void {
    const heard = (this.#interrupted.has(type) && this.chatMap.get(type)) || [];
    this.chatMap.delete(type);
    for (const line of joinLines(heard, contents.map(ChatVo.create))) this.addChatVo(line);
    if (contents.length) this.reqFlag.add(type);
    this.notifyGlobal(MsgType.chat_update);
  }

  SC_464({ chatMsg }: Of<typeof messages.SC_464>): void {
    if (!chatMsg) return;
    const { playerId } = chatMsg;
    const isEcho = playerId === RoleCtrl.gInst().getRoleInfo()?.heroId;
    const partner = isEcho ? this.#takeReceiver(chatMsg.content) : playerId;
    if (!isEcho) this.redPrivate.add(partner);
    this.updateChatPriRed();
    this.addPrivateVo(ChatVo.createWithPrivateData(partner, chatMsg));
    this.notifyGlobal(MsgType.chat_update);
  }

  /** A report that was taken leaves fewer. */
  SC_466({ left }: Of<typeof messages.SC_466>): void {
    if (left < this.exposeLeft) ViewMgr.gInst().showTips('已举报该聊天信息');
    this.exposeLeft = left;
  }

  /** To whom the player has written this. */
  #takeReceiver(text: string): number {
    const index = this.#sent.findLastIndex((message) => message.text === text);
    const [message] = index < 0 ? [] : this.#sent.splice(index, 1);
    if (message) return message.partner;
    const reminded = this.#reminded;
    this.#reminded = 0;
    if (reminded) ViewMgr.gInst().showTips('已提醒对方');
    return reminded || this.curPrivatePerson;
  }

  /** What was said in the former guild is not for the next one. */
  #followGuild(): void {
    const { unionId = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    if (unionId === this.#guild) return;
    if (this.#guild) {
      this.chatMap.delete(ChatChannel.Gang);
      this.reqFlag.delete(ChatChannel.Gang);
    }
    this.#guild = unionId;
    this.notifyGlobal(MsgType.chat_update);
  }
}

/** Now and then the older half goes: a list that grew no longer would not look new to who shows it. */
function addLine<Key>(talks: Map<Key, ChatVo[]>, key: Key, line: ChatVo): void {
  const lines = talks.get(key) ?? [];
  talks.set(key, lines);
  lines.push(line);
  if (lines.length > 2 * KEPT_LINES) lines.splice(0, KEPT_LINES);
}
