import { LoginParams } from '@/core/start/LoginParams';
import { settings } from '@/core/start/settings';
import { host } from '@/layer/host/currentHost';
import { PlatformMgr } from './front';

/** Who logs in to a zone, and from where. */
export function loginData() {
  const { uid, platform, account, zoneid } = LoginParams.gInst();
  return {
    openid: uid,
    pf: platform,
    platform,
    token: tokenToSend(),
    account,
    zoneid: String(zoneid),
    pfuid: '',
    os: host().kind.system,
    app_custom: '',
    mobileType: PlatformMgr.gInst().curPlatform.deviceUUid,
  };
}

/** Testers may log in under an id that they have typed, for which there is no token of the platform. */
function tokenToSend(): string {
  const { isDebugModel, isWhitePlayer, uid, uid_txt, token } = LoginParams.gInst();
  return !isDebugModel && isWhitePlayer && uid !== uid_txt ? settings().testerToken : token;
}
