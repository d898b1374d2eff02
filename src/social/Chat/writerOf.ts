import { RoleCtrl } from '@/core/role/RoleCtrl';
import { FriendCtrl } from '../Friend/FriendCtrl';
import { PlayerData } from './Chat.messages';

/** Who has written a private message, which tells no more than his id. Of strangers nothing else is known. */
export function writerOf(rid: number): PlayerData {
  const role = RoleCtrl.gInst().getRoleInfo();
  if (rid === role?.heroId) {
    return PlayerData.create({ rid, name: role.name, headId: role.icon, headUi: role.frame });
  }
  const friend = FriendCtrl.gInst().findFriend(rid);
  if (!friend) return PlayerData.create({ rid });
  const { name, head: headId, headIcon: headUi, level, militaryRank, zoneId } = friend.playerData;
  return PlayerData.create({ rid, name, headId, headUi, level, militaryRank, zoneId });
}
