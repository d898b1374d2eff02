import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import type { RoleReport } from '@/core/start/platformFront';

const role = () => RoleCtrl.gInst().getRoleInfo();

/** The role beside an event of the start or of the first minutes; zeros before there is one. */
export function roleOfEvent() {
  const { zoneid, zoneName } = LoginParams.gInst();
  const known = role();
  return {
    serverId: zoneid,
    serverName: zoneName,
    roleId: String(known?.heroId ?? 0),
    roleName: known?.name ?? '0',
    roleLevel: String(known?.level ?? 0),
    power: String(known?.totalStrendth ?? 0),
  };
}

/** A report as the account service takes it, in numbers. */
export function reportForService(report: RoleReport) {
  const { zoneid, zoneName } = LoginParams.gInst();
  const known = role();
  return {
    ...report,
    serverId: zoneid,
    serverName: zoneName,
    ...(known && { roleId: known.heroId, roleName: known.name }),
    roleLevel: known?.level ?? 0,
    vipLevel: known?.vipLevel ?? 0,
    power: known?.totalStrendth ?? 0,
    roleTime: GlobalCtrl.gInst().serverTime * 1000,
  };
}

/** A report as phone apps take it, in texts. */
export function reportForApp(report: RoleReport) {
  const { zoneid, zoneName } = LoginParams.gInst();
  const known = role();
  return {
    ...report,
    ...(known && { roleId: String(known.heroId), roleName: known.name }),
    roleLevel: String(known?.level ?? 1),
    balance: String(RoleCtrl.gInst().getMoneyNum(AttrNameConst.xian_yu)),
    partyname: known?.unionName ?? '',
    power: String(known?.totalStrendth ?? 0),
    vipLevel: String(known?.vipLevel ?? 0),
    serverId: String(zoneid),
    serverName: zoneName,
    roleCreateTime: String(GlobalCtrl.gInst().serverTime),
    channel: '',
    ext: '',
  };
}
