/*
 * Carries out the buttons that act on a whole list. Each function takes ids from FriendCtrl, drops
 * those that need nothing, and sends the rest in one request; tellSuccess then shows the tip
 * unless the request was dropped.
 */
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { FriendType, GIFTS_A_DAY, PointDeed } from './FriendConst';
import { FriendCtrl } from './FriendCtrl';
import type { FriendVo } from './FriendVo';
import { tellSuccess } from './tellSuccess';

const store = () => FriendCtrl.gInst();
const tell = (tip: string) => ViewMgr.gInst().showTips(tip);
const idsOf = (players: readonly FriendVo[]) => players.map(({ playerData }) => playerData.rid);

/** Accepts or refuses everybody who asks. */
export function answerAll(accepts: boolean): void {
  const asking = idsOf(store().getFriendList(FriendType.APPLY_LIST));
  // Only accepting needs room for friends; refusing goes on with a full list.
  if (accepts && store().checkFriendMaxNum()) tell('好友数量已达上限');
  else if (!asking.length) tell('没有要处理的信息');
  else if (accepts) tellSuccess(store().CG829(asking), '成功添加好友');
  else tellSuccess(store().CG835(asking), '已拒绝所有申请信息');
}

/** Asks all who are recommended and have not been asked. */
export function askAll(): void {
  const others = store().getFriendList(FriendType.ADD_FRIEND);
  if (store().checkFriendMaxNum()) tell('好友数量已达上限');
  else if (others.length) {
    // An empty list ends in silence, but a list in which everybody has been asked gets a tip.
    const unasked = idsOf(others.filter(({ apply }) => !apply));
    if (unasked.length) tellSuccess(store().CG827(unasked), '已发送申请好友');
    else tell('没有要处理的信息');
  }
}

/** Collects the points of all friends, and gives all of them some. */
export function sharePoints(shown: readonly FriendVo[]): void {
  // The drawn list only decides whether to go on; the ids below come from the store.
  if (!shown.length) {
    tell('暂无好友');
    return;
  }
  const { giveList, collectList } = store().pointStruct;
  const mayGive = giveList.length < CommonUtils.getConstNum(GIFTS_A_DAY);
  const friends = idsOf(store().getFriendList(FriendType.FRIEND));
  // At the gift limit nobody is left to give to, yet collecting still goes ahead. Both requests
  // can be sent by one click, each with its own tip.
  const waiting = mayGive ? friends.filter((id) => !giveList.includes(id)) : [];
  if (!collectList.length && !waiting.length) tell('暂无可收送友情点');
  if (collectList.length) tellSuccess(store().CG831(collectList, PointDeed.Collect), '一键领取成功');
  if (waiting.length) tellSuccess(store().CG831(waiting, PointDeed.Give), '一键赠送成功');
}
