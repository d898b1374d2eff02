/*
 * Shows the chat of one channel at a time and sends what the player types there. The selected tab
 * decides the channel, `#draw` picks the page and its lines from that, and `#show` puts them on
 * the list of the page. Taps and game events both end in `#draw`, so it has to bear being called
 * again with nothing new. Lines, private partners and the current partner live in `ChatCtrl`; the
 * view keeps just what it needs to tell a new state from the last one, and `close` resets that for
 * the next opening.
 */
import { SendResult } from '@/core/ctrl/Requests';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { ZongzuYuanZhuVo } from '@/guild/core/ZongZuYuanZhu/ZongzuYuanZhuVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import { Editing } from '@/layer/text/Editing';
import { Popups } from '@/layer/touch/Popups';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { typeOnHost } from '@/ui/widgets/typeOnHost';
import { FriendCtrl } from '../Friend/FriendCtrl';
import type * as Chat from './Chat.pkg';
import { ChatChannelTab } from './ChatConst';
import { ChatCtrl } from './ChatCtrl';
import { ChatEmojiView } from './ChatEmojiView';
import { ChatExposeView, type Exposure } from './ChatExposeView';
import type { ChatHead } from './ChatHead';
import type { ChatItem } from './ChatItem';
import type { ChatVo } from './ChatVo';
import { Constant } from './constants';
import type { EmojiBtn } from './EmojiBtn';
import { guildLines } from './guildLines';
import { lineFor } from './lineFor';
import { emojiCode } from './withEmoji';

const SYSTEM_LINES = 200104;
/**
 * Used when the table gives 0 for the row above.
 */
const SYSTEM_LINES_AT_LEAST = 30;

/** What is left of an emoji that was cut in two. */
const HALF_A_LETTER = /[\ud800-\udbff]$/;

/**
 * After these results `#send` puts the text back into the input.
 */
const NOT_SAID = [SendResult.Dropped, SendResult.HeldBack];

/** The list of each page. */
const LISTS = {
  system: 'sysList',
  open: 'list',
  guild: 'lowerList',
  alone: 'list',
  private: 'lowerList',
} as const;
/** What may bring other lines or cards. */
const CHANGES = [
  MsgType.chat_update,
  MsgType.zongzu_update,
  MsgType.zongzu_hongbao_update,
  MsgType.zongzu_Yuanzhu_update,
  MsgType.zongzu_Yuanzhu_OherPlayerupdate,
];

/**
 * The keys double as page names of `pageCtrl`, so a new page needs an entry in `LISTS`.
 */
type Page = keyof typeof LISTS;

const { chat, chat_world, chat_private, chat_gang, chat_cross } = UIConstEnum;

/** What is said in all channels and in private. */
@OrvaneViewReg(chat, LayerType.tipsLayer)
@OrvaneViewReg(chat_world, LayerType.tipsLayer, chat_world)
@OrvaneViewReg(chat_private, LayerType.tipsLayer, chat_private)
@OrvaneViewReg(chat_gang, LayerType.tipsLayer, chat_gang)
@OrvaneViewReg(chat_cross, LayerType.tipsLayer, chat_cross)
export class ChatView extends component<typeof Chat.ChatView>('Chat', 'ChatView') {
  /** The channel that was tapped last. */
  #tapped = ChatChannel.Mix;
  /**
   * Both lists choose their row type from these, by index.
   */
  #lines: readonly ChatVo[] = [];
  /** Where the shown lines come from, and how many they are. */
  #shown = '';
  readonly #emoji = ChatEmojiView.createInstance();
  readonly #report = ChatExposeView.createInstance();
  /**
   * Kept for the life of the view: hidden in `close`, disposed in `dispose`.
   */
  readonly #popups = [this.#emoji, this.#report];

  override onConstruct(): void {
    // The field is read when a row is asked for, not here, so the lists follow each new array.
    for (const list of [this.list, this.lowerList]) list.rowUrl = (index) => lineFor(this.#lines[index]);
    this.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
    this.headList.on(UIEvent.CLICK_ITEM, this.#talkTo, this);
    this.#emoji.list.on(UIEvent.CLICK_ITEM, this.#addEmoji, this);
    this.btnFace.on(UIEvent.CLICK, this.#offerEmoji, this);
    this.btnSend.on(UIEvent.CLICK, this.#send, this);
    this.btnJoin.on(UIEvent.CLICK, joinGuild);
    this.input.on(UIEvent.CHANGED, this.#cutInput, this);
    typeOnHost(this.input);
  }

  /** With the system of a channel, whose history isn't asked for until a tab is tapped. */
  open(sysId?: number): void {
    CommonManager.setBg(this.baseBg.bg, 'chatBg');
    fillTabs(this, ChatChannelTab, (tab, channel, index) => {
      tab.state.selectedIndex = index;
      tab.visible = FuncOpenCtrl.gInst().isOpen(channel.sysId);
    });
    // An unknown or absent `sysId` gives -1 from `findIndex`, which becomes the first tab.
    this.tabList.selectedIndex = Math.max(
      0,
      ChatChannelTab.findIndex((channel) => channel.sysId === sysId),
    );
    this.#draw();
  }

  /**
   * Draws at once what is already there, without waiting for the history it has asked for.
   */
  refresh(): void {
    if (hasHistory(this.#channel)) ChatCtrl.gInst().CS_459(this.#channel);
    this.#draw();
  }

  override dispose(): void {
    for (const popup of this.#popups) popup.dispose();
    super.dispose();
  }

  /**
   * With `#tapped` and `#shown` back at their start, the next opening goes to the newest line, and
   * tapping a channel such as World asks for its history again.
   */
  close(): void {
    this.helpComp.stop();
    for (const popup of this.#popups) Popups.gInst().hide(popup);
    this.#tapped = ChatChannel.Mix;
    this.#shown = '';
  }

  /**
   * Called with true and false alike, so whatever is registered here is also taken off here. Dots
   * belong to tabs by index, which is why the tabs must keep the order of `ChatChannelTab`.
   */
  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    for (const event of CHANGES) control.register(on, event, this.#draw, this);
    control.register(on, MsgType.chat_expose_update, this.#offerReport, this);
    ChatChannelTab.forEach(({ dot }, index) => {
      if (dot) ReddotMgr.registerEvent(on, dot, this.tabList.rowAt(index)?.redImg);
    });
  }

  get #channel(): ChatChannel {
    return ChatChannelTab[this.tabList.selectedIndex]?.type ?? ChatChannel.Mix;
  }

  /**
   * Another tap on the same tab stops here and sends no second request.
   */
  #turn(): void {
    const channel = this.#channel;
    if (channel === this.#tapped) return;
    this.#tapped = channel;
    this.refresh();
  }

  #draw(): void {
    const channel = this.#channel;
    // Hidden first, since the invitation and the private page may show it again further down.
    this.emptyTip.visible = false;
    if (channel === ChatChannel.System) this.#drawSystem();
    else if (channel === ChatChannel.Private) this.#drawPrivate();
    else if (channel !== ChatChannel.Gang) this.#show('open', ChatCtrl.gInst().getChatList(channel));
    else if (isInGuild()) this.#drawGuild();
    else this.#drawInvitation();
  }

  #drawSystem(): void {
    const lines = ChatCtrl.gInst().getChatList(ChatChannel.System) ?? [];
    // `||` also catches 0, which matters below: `slice(-0)` would return all lines. With 30 of 45
    // lines wanted, those from index 15 on remain.
    const most = CommonUtils.getConstNum(SYSTEM_LINES) || SYSTEM_LINES_AT_LEAST;
    this.#show('system', lines.slice(-most));
  }

  #drawGuild(): void {
    // True when the invitation was on screen and the player has got into a guild meanwhile. It
    // must be read before `#show` changes the page, and that change is also what keeps the request
    // from being sent at every later draw.
    const hasJoined = this.pageCtrl.selectedPage === 'alone' && this.#tapped === ChatChannel.Gang;
    if (hasJoined) ChatCtrl.gInst().CS_459(ChatChannel.Gang);
    this.helpComp.draw();
    this.#show('guild', guildLines());
  }

  #drawInvitation(): void {
    // Empties the list and leaves the page at "alone", by which `#drawGuild` recognises somebody
    // who has just joined.
    this.#show('alone', []);
    this.#showNothing('加入宗族，与族人畅谈');
  }

  #drawPrivate(): void {
    const chatting = ChatCtrl.gInst();
    const { privateRoleData: partners, curPrivatePerson: partner } = chatting;
    // The current partner may have gone from the list, or none was chosen yet: then the first one
    // takes his place, or 0 if there is none.
    if (!partners.includes(partner)) {
      // What was meant for him goes to nobody else, nor does a word that is still being composed.
      if (partner) {
        Editing.gInst().end();
        this.input.text = '';
      }
      chatting.curPrivatePerson = partners[0] ?? 0;
    }
    // The 0 adds one head behind the partners. For partners 7 and 9 the heads are 7, 9, 0, and
    // `#talkTo` finds no partner at index 2.
    this.headList.show([...partners, 0], (head, partner) => head.setData(partner));
    // Without partners this is -1, so no head is selected.
    this.headList.selectedIndex = partners.indexOf(chatting.curPrivatePerson);
    this.#show('private', chatting.privateMap.get(chatting.curPrivatePerson));
    if (!partners.length) this.#showNothing('暂无私聊对象');
  }

  /**
   * Goes on to the newest line when there are others than before, but not for the player's own help, nor under the
   * button that reports one of them.
   */
  #show(page: Page, lines: readonly ChatVo[] = []): void {
    // Has to come before `list.show`, as `rowUrl` looks the rows up in it.
    this.#lines = lines;
    this.pageCtrl.selectedPage = page;
    const list = this[LISTS[page]] as UIList<ChatItem>;
    list.show(lines, (row, vo) => row.setData(vo));
    const shown = [this.#channel, ChatCtrl.gInst().curPrivatePerson, lines.length].join();
    const isHelping = page === 'guild' && ZongzuYuanZhuVo.gInst().isYuanzhu;
    const isReporting = this.#report.parent !== null;
    if (shown !== this.#shown && !isHelping && !isReporting) list.scrollTo(lines.length - 1);
    // Noted even when the scrolling was left out, so a later draw of the same lines doesn't jump
    // to the end after all.
    this.#shown = shown;
  }

  #showNothing(title: string): void {
    this.emptyTip.title = title;
    this.emptyTip.visible = true;
  }

  /**
   * The head behind the last partner has no entry in `privateRoleData` and opens the friends
   * instead. Drawing afterwards puts the selection back on the head of the current partner in that
   * case, too.
   */
  #talkTo(head: ChatHead): void {
    const chatting = ChatCtrl.gInst();
    const partner = chatting.privateRoleData[this.headList.indexOf(head)];
    if (partner === undefined) {
      ViewMgr.gInst().openFromTipsLayer(UIConstEnum.friend);
    } else {
      chatting.curPrivatePerson = partner;
      chatting.redPrivate.delete(partner);
      chatting.updateChatPriRed();
      FriendCtrl.gInst().CG841(partner);
    }
    this.#draw();
  }

  /**
   * Length counts UTF-16 units, and many emojis take two. With a limit of 5, "abcd" and such an
   * emoji make 6; the cut leaves half of it at the end, which is dropped as well, so "abcd"
   * remains.
   */
  #cutInput(): void {
    const { text } = this.input;
    const most = CommonUtils.getConstNum(Constant.LongestText);
    if (text.length <= most) return;
    this.input.text = text.slice(0, most).replace(HALF_A_LETTER, '');
    ViewMgr.gInst().showTips('发言字数超出限制');
  }

  #offerEmoji(): void {
    // Moves it up by its own height and 8 more: a height of 200 gives -208.
    Popups.gInst().show(this.#emoji, { x: 0, y: -this.#emoji.height - 8 }, this.btnFace);
  }

  #addEmoji({ data }: EmojiBtn): void {
    // `data` is the number that `EmojiBtn.setData` has stored. The code goes to the end of the
    // text, and `refusalOf` checks the length once more on sending.
    this.input.text += emojiCode(Number(data));
  }

  #offerReport(exposure: Exposure): void {
    this.#report.showAt(exposure);
  }

  #send(): void {
    const { text } = this.input;
    const channel = this.#channel;
    // Returns before the input is emptied, so the text can still be sent after a change of
    // channel.
    if (channel === ChatChannel.System) {
      ViewMgr.gInst().showTips('系统频道不能发言，请选择其他频道');
      return;
    }
    // Emptied before anything is sent. A refused text stays away; one that came back as `NOT_SAID`
    // is restored below.
    this.input.text = '';
    const refusal = refusalOf(text, channel);
    if (refusal) ViewMgr.gInst().showTips(refusal);
    // It can be said when the line takes it.
    else if (NOT_SAID.includes(say(text, channel))) this.input.text = text;
  }
}

/**
 * Private words go to the current partner, all others to the channel. `refusalOf` must have passed
 * first, as nothing is checked here.
 */
function say(text: string, channel: ChatChannel): SendResult {
  const chatting = ChatCtrl.gInst();
  if (channel === ChatChannel.Private) return chatting.CS_463(chatting.curPrivatePerson, text);
  return chatting.CS_451(channel, text);
}

/**
 * Gives the first reason that applies, or null if the text may be sent.
 */
function refusalOf(text: string, channel: ChatChannel): string | null {
  if (!text) return '请输入聊天内容';
  if (text.length > CommonUtils.getConstNum(Constant.LongestText)) return '发言字数超出限制';
  if (channel === ChatChannel.Private && !ChatCtrl.gInst().curPrivatePerson) return '未选择私聊对象';
  return channel === ChatChannel.Gang && !isInGuild() ? '未加入宗族' : null;
}

/**
 * Tells for which channels `refresh` asks the server; the guild counts only for its members.
 */
function hasHistory(channel: ChatChannel): boolean {
  if (channel === ChatChannel.Gang) return isInGuild();
  return channel === ChatChannel.Cross || channel === ChatChannel.World;
}

function isInGuild(): boolean {
  // No role info, no `unionId` and a `unionId` of 0 all mean no guild.
  return Boolean(RoleCtrl.gInst().getRoleInfo()?.unionId);
}

function joinGuild(): void {
  ViewMgr.open(UIConstEnum.zongzu_join_list);
  ViewMgr.close(chat);
}
