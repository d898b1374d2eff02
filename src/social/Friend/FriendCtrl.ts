/*
 * Keeps the client's picture of friendships and speaks with the server about it. The views call
 * the sending methods, and the lists change only when an answer arrives in one of the `SC_`
 * methods, which fill `FriendMap`, set the red dots and announce `friendList_update`. Two ways of
 * filling exist: `handleFriendList` takes an empty list for no news, `#fill` takes it for nobody.
 * Conversations live in `ChatCtrl`; this class files those that come with friends and removes
 * those of friendships that end. Requests are judged against the number of friends, so friends
 * have to be filled in first.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ChatShowStruct } from '../Chat/Chat.messages';
import { ChatCtrl } from '../Chat/ChatCtrl';
import { ChatVo } from '../Chat/ChatVo';
import { joinLines } from '../Chat/joinLines';
import type * as messages from './Friend.messages';
import { FriendPointStruct, type FriendStruct } from './Friend.messages';
import { COLLECTIONS_A_DAY, FriendType, MOST_FRIENDS, mostFriendsAt, type PointDeed } from './FriendConst';
import { FriendVo } from './FriendVo';

/**
 * The kinds that `SC_822` carries. Friends on other servers are left out because that message
 * doesn't bring them, so dropping them would leave nothing in their place.
 */
const TOLD_AT_ONCE = [FriendType.FRIEND, FriendType.ADD_FRIEND, FriendType.APPLY_LIST, FriendType.BLACK_LIST];

type Entries = readonly FriendStruct[];

/** Keeps the player's friends, who may become one, and whom he has blocked. */
@controller
export class FriendCtrl extends CtrlBase<typeof messages> {
  /**
   * A kind without an entry counts as an empty list. One player can stand under several kinds at
   * once, as a separate `FriendVo` in each.
   */
  readonly FriendMap = new Map<FriendType, FriendVo[]>();
  /**
   * Replaced as a whole by each message with points, so a list taken from it earlier keeps its old
   * content.
   */
  pointStruct = FriendPointStruct.create();
  /** The friends chosen to end the friendship. */
  deleteList: number[] = [];
  /**
   * Set when the game is about to be entered, and cleared by the next `SC_822`, which then drops
   * the old lists before it fills in the new ones.
   */
  #isToldAnew = false;

  /** What was answered while the line broke must not stay. */
  override reqDataBeforeEnter(): void {
    this.#isToldAnew = true;
  }

  /** Asks for all lists but that of other servers. */
  CG821(): void {
    this.sendSocket(NProtoNum.CS_821);
  }

  /** Looks for players by name. */
  CG823(name: string, zone: number): void {
    this.sendSocket(NProtoNum.CS_823, { name, zone });
  }

  /** Asks for other players to become friends with. */
  CG825(zone: number): void {
    this.sendSocket(NProtoNum.CS_825, { zone });
  }

  /** Asks players to become friends. */
  CG827(playerId: readonly number[]): SendResult {
    return this.sendSocket(NProtoNum.CS_827, { playerId });
  }

  /** Accepts who asks. */
  CG829(playerId: readonly number[]): SendResult {
    return this.sendSocket(NProtoNum.CS_829, { playerId });
  }

  /**
   * Gives points to these friends or collects theirs. The result tells the caller whether the
   * request was dropped, so that he doesn't report a success that never happened.
   */
  CG831(giveList: readonly number[], type: PointDeed): SendResult {
    const sent = this.sendSocket(NProtoNum.CS_831, { giveList, type });
    // The dot goes out without waiting for the answer, and `#takePoints` then sets it by what is
    // really left. After a dropped request the points still wait, so it stays lit.
    if (sent !== SendResult.Dropped) ReddotMgr.setValue(ReddotEnum.friend_list, 0);
    return sent;
  }

  /** Ends friendships, and the conversations with them. */
  CG833(playerId: readonly number[]): void {
    // The conversations go at once. `SC_834` does the same for friendships that the other side has
    // ended.
    ChatCtrl.gInst().removePrivateVo(...playerId);
    this.sendSocket(NProtoNum.CS_833, { playerId });
  }

  /** Refuses who asks. */
  CG835(playerId: readonly number[]): SendResult {
    return this.sendSocket(NProtoNum.CS_835, { playerId });
  }

  /** Blocks players, who can't stay friends. */
  CS837(blackList: readonly number[]): void {
    // Only those in the list of friends need an ending. Blocking friend 7 and stranger 9 sends
    // `CS_833` with 7 and then `CS_837` with both.
    const lost = blackList.filter((id) => this.isIn(FriendType.FRIEND, id));
    if (lost.length) this.CG833(lost);
    this.sendSocket(NProtoNum.CS_837, { blackList });
  }

  /** Blocks players no longer. */
  CS839(blackList: readonly number[]): void {
    this.sendSocket(NProtoNum.CS_839, { blackList });
  }

  /** Looks at the conversation with a player; outside of the chat this opens it. */
  CG841(playerId: number): void {
    this.sendSocket(NProtoNum.CS_841, { playerId });
  }

  /** Ends a conversation. */
  CG843(playerId: number): void {
    this.sendSocket(NProtoNum.CS_843, { playerId });
  }

  /** Asks for the friends on other servers. */
  CG845(): void {
    this.sendSocket(NProtoNum.CS_845);
  }

  /**
   * For an unknown kind the array is new and not part of the map, so pushing to it alone stores
   * nothing.
   */
  getFriendList(kind: FriendType): FriendVo[] {
    return this.FriendMap.get(kind) ?? [];
  }

  isIn(kind: FriendType, id: number): boolean {
    return this.getFriendList(kind).some(({ playerData }) => playerData.rid === id);
  }

  /** A friend, or whoever else the lists know. */
  findPlayer(id: number): FriendVo | undefined {
    return [...this.FriendMap.values()].flat().find(({ playerData }) => playerData.rid === id);
  }

  addFriendVo(vo: FriendVo): void {
    const list = this.getFriendList(vo.typeList);
    list.push(vo);
    // Needed for the first entry of a kind, whose array `getFriendList` has only just made.
    this.FriendMap.set(vo.typeList, list);
  }

  /** Takes over a list with its conversations. An empty one changes nothing. */
  handleFriendList(entries: Entries, kind: FriendType): void {
    if (!entries.length) return;
    // The entries go into a new array, so one that was handed out earlier keeps the former
    // players. `SC_828` compares against such an array.
    this.FriendMap.delete(kind);
    for (const entry of entries) this.addFriendVo(FriendVo.create(kind, entry));
    takeConversations(entries);
  }

  /** 0 while there is no limit. */
  getFriendMaxNum(): number {
    // Without a role level 0 is used, for which there is no limit unless a step begins at 0.
    const { level = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    return mostFriendsAt(level, CommonUtils.getConstCfg(MOST_FRIENDS)?.other ?? []);
  }

  checkFriendMaxNum(): boolean {
    const most = this.getFriendMaxNum();
    // A limit of 0 means none; without the first check even an empty list would be full, since 0
    // >= 0. With a limit of 30, 29 friends leave room and 30 don't.
    return most > 0 && this.getFriendList(FriendType.FRIEND).length >= most;
  }

  updateFriendReddot(isLit: boolean): void {
    ReddotMgr.setValue(ReddotEnum.friend_list, isLit);
  }

  updateApplyReddot(isLit: boolean): void {
    ReddotMgr.setValue(ReddotEnum.friend_apply, isLit);
  }

  SC_822(message: Of<typeof messages.SC_822>): void {
    const { friendList, recommendList, applyList, blackList, pointStruct } = message;
    // After a break in the line the server's word is complete. If the last request was refused
    // meanwhile, `applyList` comes empty, `handleFriendList` skips it, and without this the old
    // request would stay for good.
    if (this.#isToldAnew) for (const kind of TOLD_AT_ONCE) this.FriendMap.delete(kind);
    this.#isToldAnew = false;
    this.handleFriendList(friendList, FriendType.FRIEND);
    this.handleFriendList(recommendList, FriendType.ADD_FRIEND);
    this.handleFriendList(applyList, FriendType.APPLY_LIST);
    this.handleFriendList(blackList, FriendType.BLACK_LIST);
    // Comes after the friends are filled in, because their number decides whether the dot may
    // light.
    this.#tellOfRequests(applyList);
    // Last, because it also announces the update, and by then all four lists are in place.
    this.#takePoints(pointStruct);
  }

  SC_826({ recommendList }: Of<typeof messages.SC_826>): void {
    // The list shown before stays when nobody was found.
    if (!recommendList.length) ViewMgr.gInst().showTips('未搜到玩家');
    else this.#replace(FriendType.ADD_FRIEND, recommendList);
  }

  SC_828({ recommendList }: Of<typeof messages.SC_828>): void {
    // Has to be read before `#replace`, to tell whose `apply` has changed. Players who are new to
    // the list don't count, so a mere change of recommendations shows no tip.
    const known = this.getFriendList(FriendType.ADD_FRIEND);
    this.#replace(FriendType.ADD_FRIEND, recommendList);
    const hasAsked = this.getFriendList(FriendType.ADD_FRIEND).some(({ playerData, apply }) =>
      known.some((former) => former.playerData.rid === playerData.rid && former.apply !== apply),
    );
    if (hasAsked) ViewMgr.gInst().showTips('好友请求发送成功');
  }

  SC_830({ applyList, friendList }: Of<typeof messages.SC_830>): void {
    // Friends first: with room for 30 and 29 friends, accepting one more fills the list, and the
    // dot stays dark although others still ask.
    this.#fill(FriendType.FRIEND, friendList);
    this.#tellOfRequests(applyList);
    this.#replace(FriendType.APPLY_LIST, applyList);
  }

  SC_832({ pointStruct }: Of<typeof messages.SC_832>): void {
    this.#takePoints(pointStruct);
  }

  SC_834({ friendList }: Of<typeof messages.SC_834>): void {
    // Both sets of ids are needed to find who was lost. With 5 and 8 before and only 5 now, the
    // talk with 8 goes, while that with stranger 9 is in neither set and stays.
    const former = this.#friendIds;
    this.#takeAllFriends(friendList);
    this.#changed(FriendType.FRIEND);
    const friends = this.#friendIds;
    // The player also talks with people who have never been his friends.
    ChatCtrl.gInst().removePrivateVo(...former.filter((id) => !friends.includes(id)));
  }

  SC_836({ applyList }: Of<typeof messages.SC_836>): void {
    // Before the feature is unlocked the requests are stored, but the dot is kept dark by passing
    // none.
    this.#tellOfRequests(FuncOpenCtrl.gInst().isOpen(UIConstEnum.friend) ? applyList : []);
    this.#replace(FriendType.APPLY_LIST, applyList);
  }

  SC_838({ blackList, friendList }: Of<typeof messages.SC_838>): void {
    this.#fill(FriendType.BLACK_LIST, blackList);
    this.#takeAllFriends(friendList);
    // Announced without a kind, since the blocked players and both lists of friends may have
    // changed.
    this.#changed();
  }

  SC_840({ playerId, state }: Of<typeof messages.SC_840>): void {
    for (const friend of this.getFriendList(FriendType.FRIEND)) {
      // State 1 means online and is kept as 0. Anything else stamps the current server time, from
      // which the length of the absence is counted.
      if (friend.playerData.rid === playerId)
        friend.lastLogin = state === 1 ? 0 : GlobalCtrl.gInst().serverTime;
    }
    this.#changed(FriendType.FRIEND);
  }

  /** Within the chat the conversation stands already. */
  SC_842({ playerId, chatList }: Of<typeof messages.SC_842>): void {
    if (ViewMgr.gInst().isShowById(UIConstEnum.chat)) return;
    const chat = ChatCtrl.gInst();
    // Since the login only the latest of them may have come.
    file(playerId, joinLines(chat.privateMap.get(playerId) ?? [], linesOf(playerId, chatList)));
    chat.addPartner(playerId);
    // Chosen before the view opens, so that it is already set when the view first looks.
    chat.curPrivatePerson = playerId;
    ViewMgr.open(UIConstEnum.chat_private);
  }

  SC_846({ friendList }: Of<typeof messages.SC_846>): void {
    this.#fill(FriendType.FRIEND_CROSS, friendList);
  }

  /**
   * Covers both lists, so a friend who merely moves from one to the other doesn't count as lost.
   */
  get #friendIds(): number[] {
    const kinds = [FriendType.FRIEND, FriendType.FRIEND_CROSS];
    return kinds.flatMap((kind) => this.getFriendList(kind).map(({ playerData }) => playerData.rid));
  }

  /** Unlike `handleFriendList` this can leave a list empty. */
  #fill(kind: FriendType, entries: Entries): void {
    this.FriendMap.delete(kind);
    this.handleFriendList(entries, kind);
  }

  #replace(kind: FriendType, entries: Entries): void {
    this.#fill(kind, entries);
    this.#changed(kind);
  }

  /**
   * Splits one list by server. Both kinds are refilled even if their share is empty, so the last
   * friend of either kind can disappear.
   */
  #takeAllFriends(entries: Entries): void {
    this.#fill(
      FriendType.FRIEND,
      entries.filter(({ type }) => type !== 1),
    );
    this.#fill(
      FriendType.FRIEND_CROSS,
      entries.filter(({ type }) => type === 1),
    );
  }

  /**
   * No points at all are treated like an empty struct. The dot needs both something to collect and
   * a collection left today: three waiting gifts don't light it once `collectNum` has reached the
   * day's limit.
   */
  #takePoints(points: FriendPointStruct | null): void {
    this.pointStruct = points ?? FriendPointStruct.create();
    const { collectList, collectNum } = this.pointStruct;
    this.updateFriendReddot(
      collectList.length > 0 && collectNum < CommonUtils.getConstNum(COLLECTIONS_A_DAY),
    );
    this.#changed(FriendType.FRIEND);
  }

  /**
   * A request that can't be accepted for lack of room doesn't light the dot. It relies on the list
   * of friends being up to date.
   */
  #tellOfRequests(requests: Entries): void {
    this.updateApplyReddot(requests.length > 0 && !this.checkFriendMaxNum());
  }

  #changed(kind?: FriendType): void {
    this.notifyGlobal(MsgType.friendList_update, kind);
  }
}

/** What friends and the player have written replaces what the chat knows of it. */
function takeConversations(friends: Entries): void {
  const chat = ChatCtrl.gInst();
  // Friends who come without lines are passed over, so what the chat already holds of them isn't
  // wiped.
  const partners = friends.filter(({ chatList }) => chatList.length);
  if (!partners.length) return;
  for (const { playerData, chatList, lastTime } of partners) {
    if (!playerData) continue;
    const { rid } = playerData;
    file(rid, linesOf(rid, chatList));
    // Only the partner's own lines from `lastTime` on make the conversation red. With a `lastTime`
    // of 100, his line at 100 does, his line at 90 doesn't, and neither does the player's at 120.
    if (chatList.some(({ playerId, time }) => playerId === rid && time >= lastTime)) chat.redPrivate.add(rid);
  }
  chat.updateChatPriRed();
  chat.notifyGlobal(MsgType.chat_update);
}

/**
 * The partner is passed along because a line names its writer, who may be the player himself.
 */
const linesOf = (partner: number, chatList: readonly ChatShowStruct[]) =>
  chatList.map((message) => ChatVo.createWithPrivateData(partner, message));

/** All that was written in a conversation. */
function file(partner: number, lines: readonly ChatVo[]): void {
  // The given lines take the place of the old ones, so a caller who wants to keep those must join
  // them in beforehand, as `SC_842` does.
  ChatCtrl.gInst().privateMap.delete(partner);
  for (const line of lines) ChatCtrl.gInst().addPrivateVo(line);
}
