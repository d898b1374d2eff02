/*
 * Shows the window of friends, in which four tabs share one list, one tip for an empty list and
 * two buttons; TABS holds what differs between them. A change of tab or server, or a
 * friendList_update message, leads to #draw, which takes the players from FriendCtrl, keeps them
 * in #shown and hands them to the rows. The right button later passes #shown on, so it works with
 * the list as last drawn. On opening, the requests go out first and the page is drawn at once from
 * what the store holds; later changes come in through #hear.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { answerAll, askAll, sharePoints } from './allAtOnce';
import type * as Friend from './Friend.pkg';
import { COLLECTIONS_A_DAY, FriendType } from './FriendConst';
import { FriendCtrl } from './FriendCtrl';
import type { FriendVo } from './FriendVo';

const { FRIEND, FRIEND_CROSS, ADD_FRIEND, APPLY_LIST, BLACK_LIST } = FriendType;
/** Outside first: who stands further in covers them. */
const PEOPLE = [1004, 1007, 1003, 1001, 1005];

interface Tab {
  readonly kind: FriendType;
  readonly empty: string;
  readonly dot?: ReddotEnum;
  /** What the two buttons below the list say, and do. */
  readonly left?: readonly [title: string, act: () => void];
  /**
   * Only this act is handed the drawn list; askAll takes no parameter and reads the store itself.
   */
  readonly right?: readonly [title: string, act: (shown: readonly FriendVo[]) => void];
}

/**
 * The position in this array is the index of the tab controller, since #tab looks its entry up by
 * selectedIndex. The arrow functions put off the call of store, a constant declared further down,
 * until a button is clicked.
 */
const TABS: readonly Tab[] = [
  { kind: BLACK_LIST, empty: '暂时没有黑名单' },
  {
    kind: APPLY_LIST,
    empty: '暂无好友申请',
    dot: ReddotEnum.friend_apply,
    left: ['一键拒绝', () => answerAll(false)],
    right: ['一键同意', () => answerAll(true)],
  },
  {
    kind: ADD_FRIEND,
    empty: '无符合条件好友',
    left: ['换一批', () => store().CG825(0)],
    right: ['一键申请', askAll],
  },
  {
    kind: FRIEND,
    empty: '目前还没有好友呢',
    dot: ReddotEnum.friend_list,
    left: ['一键删除', () => ViewMgr.open(UIConstEnum.friend_delete)],
    right: ['一键收取', sharePoints],
  },
];

const store = () => FriendCtrl.gInst();

/** The player's friends, others to ask, who asks him, and whom he has blocked. */
@OrvaneViewReg(UIConstEnum.friend)
export class FriendView extends component<typeof Friend.FriendView>('Friend', 'FriendView') {
  #shown: readonly FriendVo[] = [];

  override onConstruct(): void {
    this.baseBg.setData(TABS.map(({ kind }) => kind).reverse());
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
    this.serverCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
    // A tab without buttons, such as the blocked players, has no act, and the click then does
    // nothing.
    this.leftBtn.onClick(() => this.#tab.left?.[1]());
    this.rightBtn.onClick(() => this.#tab.right?.[1](this.#shown));
    this.searchBtn.onClick(this.#search, this);
  }

  open(): void {
    store().CG821();
    store().CG845();
    CommonManager.setBg(this.bg, 'friendBg');
    PEOPLE.forEach((id, place) => {
      this.#people[place]?.setSetting({ id });
    });
    this.serverCtrl.selectedIndex = 0;
    this.tabCtrl.selectedPage = 'friends';
    // Drawn outright, so that the page does not depend on either controller having changed.
    this.#draw();
  }

  close(): void {
    for (const person of this.#people) person.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.friendList_update, this.#hear, this);
    TABS.forEach(({ dot }, index) => {
      if (dot) ReddotMgr.registerEvent(on, dot, this.baseBg.tabList.rowAt(index)?.redImg);
    });
  }

  get #people() {
    return [this.person0, this.person1, this.person2, this.person3, this.person4];
  }

  get #tab(): Tab {
    return TABS[this.tabCtrl.selectedIndex] as Tab;
  }

  /** The page of friends shows their points too, and so follows everything. */
  #hear(kind?: FriendType): void {
    // A message without a kind redraws whichever tab is open.
    if (!kind || kind === this.#tab.kind || this.#tab.kind === FRIEND) this.#draw();
  }

  #draw(): void {
    const { kind, empty, left, right } = this.#tab;
    this.#shown = kind === FRIEND ? this.#friends() : store().getFriendList(kind);
    this.list.show(this.#shown, (row, vo) => row.setData(vo));
    this.emptyTip.title = empty;
    this.emptyTip.visible = !this.#shown.length;
    this.leftBtn.title = left?.[0] ?? '';
    this.rightBtn.title = right?.[0] ?? '';
    // All tabs share the right button, so its red dot is tied to the points of friends on that tab
    // alone and released on the others.
    ReddotMgr.registerEvent(kind === FRIEND, ReddotEnum.friend_list, this.rightBtn.redImg);
    if (kind === FRIEND) this.#drawCounts();
    else this.rightBtn.checkNotice = false;
  }

  #friends(): readonly FriendVo[] {
    const friends = store().getFriendList(FRIEND);
    const others = store().getFriendList(FRIEND_CROSS);
    const isCross = this.serverCtrl.selectedPage === 'cross';
    // On the cross page the separate list wins if it has anybody; otherwise the ordinary friends
    // of type 1 are shown. On the other page it is those of type 0.
    const shown = isCross && others.length ? others : friends.filter(({ type }) => type === Number(isCross));
    // The list may be the store's own array, so it is sorted into a new one.
    return shown.toSorted(byPresence);
  }

  #drawCounts(): void {
    const most = CommonUtils.getConstNum(COLLECTIONS_A_DAY);
    this.countLb.text = `好友: ${store().getFriendList(FRIEND).length}/${store().getFriendMaxNum()}`;
    this.pointLb.text = `${store().pointStruct.collectNum}/${most}`;
  }

  #search(): void {
    const name = this.nameInput.text;
    if (name) store().CG823(name, 0);
    else ViewMgr.gInst().showTips('请输入好友名称');
  }
}

/** Who is here comes first, then who has left last. */
function byPresence(a: FriendVo, b: FriendVo): number {
  // Two players who are both present would give Infinity minus Infinity below, which is NaN and no
  // order, so their ids decide here.
  if (!a.lastLogin && !b.lastLogin) return a.playerData.rid - b.playerData.rid;
  // A lastLogin of 0 counts as Infinity: 0, 300 and 500 are sorted as 0, 500, 300.
  return (b.lastLogin || Infinity) - (a.lastLogin || Infinity);
}
