import { LoginParams } from '@/core/start/LoginParams';
import { parseJson } from '@/core/utils/parseJson';
import { host } from '@/layer/host/currentHost';
import type { ZoneRecord } from '../zones/ZoneRecord';

const ACCOUNT = 'account';
const ZONE = 'selectDate';

/** In debug mode the device remembers with which account and where the developer played last. */
export function rememberLogin(zone: ZoneRecord): void {
  const { isDebugModel, uid } = LoginParams.gInst();
  if (!isDebugModel) return;
  host().store.setItem(ACCOUNT, uid);
  host().store.setItem(ZONE, JSON.stringify(zone));
}

/** Nothing when the host has named an account. */
export function rememberedLogin(): { account: string; zone: ZoneRecord } | undefined {
  const { isDebugModel, uid } = LoginParams.gInst();
  const zone = parseJson(host().store.getItem(ZONE) ?? '') as ZoneRecord | undefined;
  if (!isDebugModel || uid || !zone) return undefined;
  return { account: host().store.getItem(ACCOUNT) ?? '', zone };
}
