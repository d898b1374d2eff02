/*
 * Fills one row of the member list with the player, his position, his contribution this week and
 * whether he is online. The player's own name is green, and so is the state of those online.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { MINUTE } from '@/core/time/duration';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { PlayerBaseStrut } from '@/protocol/structs';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { showPlayer } from './showPlayer';
import type { MemberStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** A member of the guild. */
export class ZongZuMemberItem extends component<typeof ZongZuBase.ZongZuMemberItem, UIButton>(
  'ZongZuBase',
  'ZongZuMemberItem',
  UIButton,
) {
  setData({ info, job, givePoint, lastLoginOut }: MemberStruct): void {
    const player = info ?? PlayerBaseStrut.create();
    const isOwn = player.rid === RoleCtrl.gInst().getRoleInfo()?.heroId;
    showPlayer(this, player, { playerId: player.rid, zoneId: player.zoneId });
    this.names.nameLb.color = isOwn ? ColorUtil.GREEN : ColorUtil.TEXT;
    this.jobCtrl.selectedIndex = job;
    this.giveLb.text = `本周贡献：${givePoint}`;
    // A lastLoginOut of 0 stands for being online; any other value is the time since which the
    // member has been away.
    this.stateLb.text = lastLoginOut ? absenceOf(lastLoginOut) : '在线';
    this.stateLb.color = lastLoginOut ? ColorUtil.TEXT : ColorUtil.GREEN;
  }
}

function absenceOf(since: number): string {
  // Measured against server time: from 1000 to 1300 makes 300. Below MINUTE the text says only
  // that he is offline, without a duration.
  const seconds = GlobalCtrl.gInst().serverTime - since;
  return seconds < MINUTE ? '离线' : `离线${DateUtil.formatUsedTime3(seconds)}`;
}
