import { LoginParams } from '@/core/start/LoginParams';
import { platform } from '@/core/start/platformFront';
import { settings } from '@/core/start/settings';
import { host } from '@/layer/host/currentHost';

/** Who logs in to a zone, and from where. */
export function loginData() {
  const params = LoginParams.gInst();
  return {
    openid: params.uid,
    pf: params.platform,
    platform: params.platform,
    token: tokenToSend(),
    account: params.account,
    zoneid: String(params.zoneid),
    pfuid: '',
    os: host().kind.system,
    app_custom: '',
    mobileType: platform()?.curPlatform.deviceUUid ?? '',
  };
}

/** Testers may log in under an id that they have typed, for which there is no token of the platform. */
function tokenToSend(): string {
  const { isDebugModel, isWhitePlayer, uid, uid_txt, token } = LoginParams.gInst();
  return !isDebugModel && isWhitePlayer && uid !== uid_txt ? settings().testerToken : token;
}
