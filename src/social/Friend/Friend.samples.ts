/*
 * Describes the friend views as samples: what to prepare, which view to open by id, and which
 * paths to tap to reach a page.
 */
import type { Samples } from '@test/samples';
import { WEEK } from '@/core/time/duration';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FriendType } from './FriendConst';
import { FriendCtrl } from './FriendCtrl';

/** Some of the friends have long been away. */
function miss(): void {
  const friends = FriendCtrl.gInst().getFriendList(FriendType.FRIEND);
  // Changes the friends that FriendCtrl holds, in place, to a fixed moment less a week.
  for (const friend of friends) friend.lastLogin = 1_700_000_000 - WEEK;
}

const friend = { prepare: () => FriendCtrl.gInst().CG821(), id: UIConstEnum.friend, seconds: 1 };
/**
 * Tabs count from the blocked list: 0 blocked, 1 requests, 2 others, 3 friends.
 */
const tab = (index: number) => [`FriendView.baseBg.tabList[${index}]`];

export default {
  FriendView: friend,
  'FriendView.others': { ...friend, taps: [...tab(2), 'FriendView.leftBtn'] },
  'FriendView.requests': { ...friend, taps: tab(1) },
  'FriendView.blocked': { ...friend, taps: tab(0) },
  FriendDeleteView: { prepare: miss, id: UIConstEnum.friend_delete },
} satisfies Samples;
