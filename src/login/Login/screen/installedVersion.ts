import { LoginParams } from '@/core/start/LoginParams';
import { parseJson } from '@/core/utils/parseJson';
import { Utils } from '@/core/utils/Utils';
import { host } from '@/layer/host/currentHost';

/** Of the latest hot update; empty before the first. */
export function updatedVersion(): string {
  return host().store.getItem('hotupdateVersion') ?? '';
}

/** Of what the player has installed. */
export function installedVersion(): string {
  const manifest = parseJson(LoginParams.gInst().manifestUrl?.text ?? '') as { version?: string } | undefined;
  return manifest?.version ?? '';
}

/** A newer installation makes an older hot update void. */
export function currentVersion(): string {
  const [updated, installed] = [updatedVersion(), installedVersion()];
  return updated && Utils.compareVersion(updated, installed) >= 0 ? updated : installed;
}
