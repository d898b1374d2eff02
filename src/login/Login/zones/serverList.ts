import { Http } from '@/core/net/http/Http';
import { LoginParams } from '@/core/start/LoginParams';
import { settings } from '@/core/start/settings';
import { md5 } from '@/layer/host/md5';
import { Clock } from '@/layer/time/Clock';

const COMMAND = 202;
const TYPE = 2;

/** Mini-games tell in which environment they run. */
export function isTestBuild(): boolean {
  const { envVersion } = LoginParams.gInst();
  return envVersion !== '' && envVersion !== 'release';
}

/** The signed request for the zones of the account. */
export function serverListAddress(): string {
  const { serverHttpUrl, appShowType, audit_state, uid, platform } = LoginParams.gInst();
  const values = {
    appShowType: appShowType || 0,
    cmd: COMMAND,
    devState: audit_state,
    randnum: Clock.gInst().now,
    pf: platform,
    openid: uid,
    testState: Number(isTestBuild()),
    type: TYPE,
  };
  return `${serverHttpUrl}?${Http.querify({ sign: signatureOf(values), ...values })}`;
}

/** Over the raw values, in the order of their names. */
function signatureOf(values: Readonly<Record<string, string | number>>): string {
  const pairs = Object.entries(values).map(([name, value]) => `${name}=${value}`);
  return md5(pairs.sort().join('') + settings().signingKey);
}
