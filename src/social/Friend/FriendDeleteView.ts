/*
 * Lists the friends who have been offline for at least the chosen number of days, and ends the
 * friendship with those still chosen once the player confirms. Opening the view or choosing
 * another time builds the list anew with everybody chosen. Ticks arrive as `friendList_delete` and
 * change only `deleteList` in `FriendCtrl`, which is also what the confirmation reads. When the
 * friends change meanwhile, `refresh` rebuilds the list but keeps the player's exceptions.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DAY } from '@/core/time/duration';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Friend from './Friend.pkg';
import { FriendType } from './FriendConst';
import { FriendCtrl } from './FriendCtrl';
import type { FriendVo } from './FriendVo';

/**
 * In days.
 */
const ABSENCES = [3, 7, 14, 28];
const SHORTEST = 3;

const store = () => FriendCtrl.gInst();
const idsOf = (friends: readonly FriendVo[]) => friends.map(({ playerData }) => playerData.rid);

/** Ends friendships with players who have been away for a chosen time. */
@OrvaneViewReg(UIConstEnum.friend_delete, LayerType.tipsLayer)
export class FriendDeleteView extends component<typeof Friend.FriendDeleteView>(
  'Friend',
  'FriendDeleteView',
) {
  #days = SHORTEST;
  /**
   * Together with `deleteList` this tells whom the player has spared: those shown but not chosen.
   */
  #shown: readonly FriendVo[] = [];

  override onConstruct(): void {
    this.chooseBtn.onClick(() => {
      this.timeGro.visible = !this.timeGro.visible;
    });
    this.timeList.show(ABSENCES, (row, days) => {
      row.title = `${days}天`;
      row.onClick(() => this.#choose(days));
    });
    this.deleteBtn.onClick(askToDelete);
  }

  open(): void {
    this.#days = SHORTEST;
    this.chooseBtn.title = ' 选择时长';
    this.timeGro.visible = false;
    this.#list();
  }

  /** Whom the player has spared stays so, whatever the server tells meanwhile: nobody is won back. */
  refresh(): void {
    const { deleteList } = store();
    // Must be worked out before `#list`, which replaces both lists. With 1, 2 and 3 shown and 1
    // and 3 chosen, 2 is spared; if 2, 3 and 4 are shown afterwards, 3 and 4 end up chosen.
    const spared = idsOf(this.#shown).filter((id) => !deleteList.includes(id));
    this.#list();
    store().deleteList = store().deleteList.filter((id) => !spared.includes(id));
    this.#draw();
  }

  close(): void {
    for (const friend of store().getFriendList(FriendType.FRIEND)) friend.isDelete = false;
    // The screen below may have drawn them with their ticks.
    GameWorld.control.notify(MsgType.friendList_update, FriendType.FRIEND);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.friendList_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.friendList_delete, this.#toggle, this);
  }

  #choose(days: number): void {
    this.#days = days;
    this.chooseBtn.title = ` 离线时长${days}天`;
    this.timeGro.visible = false;
    this.#list();
  }

  /** All of them are chosen at first. */
  #list(): void {
    const latest = GlobalCtrl.gInst().serverTime - this.#days * DAY;
    // A `lastLogin` of 0 means online, which would otherwise pass for the longest absence. The
    // limit itself counts: exactly 3 days away is enough for 3 days.
    const isAway = ({ lastLogin }: FriendVo) => lastLogin > 0 && lastLogin <= latest;
    this.#shown = store().getFriendList(FriendType.FRIEND).filter(isAway);
    for (const friend of this.#shown) friend.isDelete = true;
    store().deleteList = idsOf(this.#shown);
    this.#draw();
  }

  #toggle(id: number): void {
    const { deleteList } = store();
    const isChosen = deleteList.includes(id);
    // Makes a new array instead of changing the old one, which an open confirmation may still
    // hold.
    store().deleteList = isChosen ? deleteList.filter((one) => one !== id) : [...deleteList, id];
    this.#draw();
  }

  #draw(): void {
    this.list.show(this.#shown, (row, friend) => row.setData(friend));
    this.emptyTip.visible = !this.#shown.length;
    // The chosen against the most friends possible, not against those shown: two chosen with room
    // for 30 read 2/30.
    this.countLb.text = `本服 ${store().deleteList.length}/${store().getFriendMaxNum()}`;
  }
}

function askToDelete(): void {
  // Held from here on, so the number in the question and the ids sent on agree even if the list is
  // refreshed before the player answers.
  const chosen = store().deleteList;
  if (!chosen.length) {
    ViewMgr.gInst().showTips('无符合筛选条件的好友');
    return;
  }
  CommonUtils.openComAlert({
    text: `即将删除选定的${chosen.length}名好友，是否确定？\n（此操作不可恢复）`,
    onOK: Handler.create(null, () => store().CG833(chosen)),
  });
}
