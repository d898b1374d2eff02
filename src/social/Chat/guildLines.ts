import { ChatChannel } from '@/core/enums/ChatChannel';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { ZongZuHongBaoCtrl } from '@/guild/core/ZongZuHongBao/ZongZuHongBaoCtrl';
import { ZongzuYuanZhuVo } from '@/guild/core/ZongZuYuanZhu/ZongzuYuanZhuVo';
import { ChatGid } from './ChatConst';
import { ChatCtrl } from './ChatCtrl';
import type { ChatVo } from './ChatVo';

/** What was said in the guild, without cards that have nothing to show any more. */
export function guildLines(): ChatVo[] {
  return (ChatCtrl.gInst().getChatList(ChatChannel.Gang) ?? []).filter((vo) => {
    if (vo.gid === ChatGid.ZongZuYuanZhu) return needsAid(vo);
    if (vo.gid !== ChatGid.ZongZuHongBao) return true;
    return ZongZuHongBaoCtrl.gInst().getRecData(Number(vo.content)) !== undefined;
  });
}

/** Who has left since then can't be helped any more. */
function needsAid({ content, playerData }: ChatVo): boolean {
  const aid = ZongzuYuanZhuVo.gInst();
  const request = aid.getInfo(Number(content));
  const isMember =
    playerData?.gangId === RoleCtrl.gInst().getRoleInfo()?.unionId &&
    ZongZuBaseCtrl.gInst().getMemDataById(Number(content));
  return Boolean(isMember) && request !== undefined && request.count < aid.needed;
}
