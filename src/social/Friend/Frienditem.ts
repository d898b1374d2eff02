/*
 * Draws one player as a row and sends what its buttons ask for. setData keeps the player in #vo
 * and picks the page of buttons from his list, or the page for choosing whom to delete. The click
 * handlers are set up once and read #id only when clicked, so a row that is given another player
 * acts for the new one. They check the limits in FriendCtrl's pointStruct before sending, and show
 * a tip instead of sending when a limit is met.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { showEvolution, showHead, showTitle } from '@/player/Rank/showPlayer';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ChatCtrl } from '../Chat/ChatCtrl';
import { absenceOf } from './absenceOf';
import type * as Friend from './Friend.pkg';
import { COLLECTIONS_A_DAY, FriendType, GIFTS_A_DAY, PointDeed } from './FriendConst';
import { FriendCtrl } from './FriendCtrl';
import type { FriendVo } from './FriendVo';
import { tellSuccess } from './tellSuccess';

/**
 * Follows the pages 0 to 3 of PAGES, and takes their place while friends are being chosen for
 * deletion.
 */
const LEAVING = 4;
const ONLINE = '#099170';
/** The page of buttons of each list. */
const PAGES: Readonly<Record<FriendType, number>> = {
  [FriendType.FRIEND]: 0,
  [FriendType.FRIEND_CROSS]: 0,
  [FriendType.ADD_FRIEND]: 1,
  [FriendType.APPLY_LIST]: 2,
  [FriendType.BLACK_LIST]: 3,
};

const store = () => FriendCtrl.gInst();
const tell = (tip: string) => ViewMgr.gInst().showTips(tip);

/** A player in a list of friends, of others, of requests or of the blocked. */
export class Frienditem extends component<typeof Friend.Frienditem>('Friend', 'Frienditem') {
  /**
   * Empty until setData has run, which must therefore come before any click.
   */
  #vo!: FriendVo;

  override onConstruct(): void {
    this.getBtn.onClick(() => this.#collect());
    this.sendBtn.onClick(() => this.#give());
    this.chatBtn.onClick(() => {
      store().CG841(this.#id);
      ChatCtrl.gInst().addPartner(this.#id);
    });
    this.addBtn.onClick(() => this.#ask());
    this.argeeBtn.onClick(() => accept(this.#id));
    this.rejectBtn.onClick(() => store().CG835([this.#id]));
    this.deleteBtn.onClick(() => store().CS839([this.#id]));
    // The row changes no list itself; it only announces the id, and setData reads the tick back
    // from deleteList.
    this.gouBtn.onClick(() => GameWorld.control.notify(MsgType.friendList_delete, this.#id));
  }

  setData(vo: FriendVo): void {
    this.#vo = vo;
    const { playerData, lastLogin, typeList, isDelete, apply } = vo;
    this.c1.selectedIndex = isDelete ? LEAVING : PAGES[typeList];
    showHead(this.head, playerData);
    showEvolution(this.names.jinhuaImg, playerData.militaryRank);
    showTitle(this.names.titleComp, playerData.titleId);
    this.names.nameLb.text = playerData.name;
    this.guildLb.text = `宗族：${playerData.gang || '无'}`;
    const { powerLb, timeLb } = this.condition;
    powerLb.text = playerData.fight;
    timeLb.visible = !isDelete;
    timeLb.text = lastLogin ? absenceOf(lastLogin) : '在线';
    timeLb.color = lastLogin ? ColorUtil.TEXT : ONLINE;
    this.applied.selectedPage = apply ? 'yes' : 'no';
    // Page 0 belongs to both lists of friends, so only their rows show points; the other pages are
    // left as they are.
    if (isDelete) this.gouBtn.selected = store().deleteList.includes(playerData.rid);
    else if (!PAGES[typeList]) this.#drawPoints();
  }

  get #id(): number {
    return this.#vo.playerData.rid;
  }

  /**
   * Points that wait show the button, points already collected show it greyed, and with neither it
   * is hidden.
   */
  #drawPoints(): void {
    const { giveList, collectList, rewardList } = store().pointStruct;
    const isCollected = rewardList.includes(this.#id);
    this.getBtn.visible = isCollected || collectList.includes(this.#id);
    this.getBtn.greyed = isCollected;
    this.sendBtn.greyed = giveList.includes(this.#id);
  }

  #collect(): void {
    const { collectNum, rewardList } = store().pointStruct;
    // The daily limit is tested first, so at the limit its tip appears even for a friend already
    // collected from.
    if (collectNum >= CommonUtils.getConstNum(COLLECTIONS_A_DAY)) tell('今日收集友情点已达上限');
    else if (rewardList.includes(this.#id)) tell('今日已领取该好友友情点');
    else tellSuccess(store().CG831([this.#id], PointDeed.Collect), '领取成功');
  }

  #give(): void {
    const { giveList } = store().pointStruct;
    // Here the friend comes first: one who has had his gift gets that tip even when the length of
    // giveList has reached the limit.
    if (giveList.includes(this.#id)) tell('今日已赠送该好友友情点');
    else if (giveList.length >= CommonUtils.getConstNum(GIFTS_A_DAY)) tell('今日赠送友情点已达上限');
    else tellSuccess(store().CG831([this.#id], PointDeed.Give), '赠送成功');
  }

  #ask(): void {
    if (store().isIn(FriendType.FRIEND, this.#id)) tell('已经是好友');
    else store().CG827([this.#id]);
  }
}

function accept(id: number): void {
  if (store().checkFriendMaxNum()) tell('您的好友人数已满');
  else store().CG829([id]);
}
