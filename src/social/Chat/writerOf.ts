/*
 * Finds a private writer's data by id, from the best source to the poorest: the player's own role,
 * friends, guild members, the bonded person, then speakers ChatCtrl remembers. If none knows him,
 * the record carries the rid alone.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { FriendCtrl } from '../Friend/FriendCtrl';
import { XianYuanVo } from '../XianYuan/XianYuanVo';
import { PlayerData } from './Chat.messages';
import { ChatCtrl } from './ChatCtrl';

/** Who writes in private: the messages tell no more than his id, but the player may know him from elsewhere. */
export function writerOf(rid: number): PlayerData {
  const role = RoleCtrl.gInst().getRoleInfo();
  if (rid === role?.heroId) {
    return PlayerData.create({ rid, name: role.name, headId: role.icon, headUi: role.frame });
  }
  const bonded = XianYuanVo.gInst().getRightInfo()?.person;
  const known =
    FriendCtrl.gInst().findPlayer(rid)?.playerData ??
    ZongZuBaseCtrl.gInst().getMemDataById(rid)?.info ??
    (bonded?.rid === rid ? bonded : undefined);
  if (!known) return ChatCtrl.gInst().findSpeaker(rid) ?? PlayerData.create({ rid });
  // The field names shift here: `head` becomes headId and `headIcon` becomes headUi, so they can't
  // be passed on by spreading.
  const { name, head: headId, headIcon: headUi, level, militaryRank, zoneId } = known;
  return PlayerData.create({ rid, name, headId, headUi, level, militaryRank, zoneId });
}
