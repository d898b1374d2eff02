/*
 * Reads the two manifests that a check compares, the phone's and the content server's. The local
 * one is undefined when there is none to read, while the remote one fails with a `NoUpdate` whose
 * code tells an answer that didn't come from one that can't be used. A remote manifest is handed
 * on only if its three addresses lie on the content server.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { settings } from '@/core/start/settings';
import { parseJson } from '@/core/utils/parseJson';
import { host } from '@/layer/host/currentHost';
import type { HttpReply } from '@/layer/host/Host';
import type { AppFiles } from './AppFiles';
import { HotUpdateCode } from './HotUpdateCode';
import { NoUpdate } from './NoUpdate';
import { isOnContentServer } from './safety';

/** What a version consists of, as far as the game itself reads it. */
export interface Manifest {
  readonly version: string;
  readonly remoteManifestUrl: string;
  readonly remoteVersionUrl: string;
  readonly packageUrl: string;
}

const LIMIT_MS = 60_000;

/** Of the latest update, else of the installation. */
export function localManifest(files: AppFiles, folder: string, installed: string): Manifest | undefined {
  const text = files.read(`${folder}project.manifest`) ?? files.read(installed);
  return parseJson(text ?? '') as Manifest | undefined;
}

/** The version that the content server has. */
export async function remoteVersion(): Promise<Manifest> {
  const reply = await askVersion();
  // A request that failed gives null and ends here too, just like a 404.
  if (reply?.status !== 200)
    throw warned(HotUpdateCode.LoadVersionFailed, '读取远程version.manifest文件失败');
  const manifest = parseJson(reply.text) as Manifest | undefined;
  if (!manifest || !isFromContentServer(manifest))
    throw warned(HotUpdateCode.ParseVersionFailed, '远程version.manifest文件格式错误');
  return manifest;
}

function askVersion(): Promise<HttpReply | null> {
  const [version, code] = [LoginParams.gInst().versionNum, LoginParams.gInst().codeVersion];
  // Encoded, so that each value stays a single folder of the address: a slash in it becomes `%2F`.
  const path = `/android/kova/release/hotupdate/v${encodeURIComponent(version)}/${encodeURIComponent(code)}`;
  const address = `${settings().contentServer}${path}/version.manifest`;
  return host()
    .request({ method: 'GET', address, limitMs: LIMIT_MS })
    .catch(() => null);
}

/**
 * An address that is absent fails as well, since it can't be parsed as a URL.
 */
function isFromContentServer({ remoteManifestUrl, remoteVersionUrl, packageUrl }: Manifest): boolean {
  return [remoteManifestUrl, remoteVersionUrl, packageUrl].every(isOnContentServer);
}

function warned(code: HotUpdateCode, message: string): NoUpdate {
  console.warn('hotupdate:', message);
  return new NoUpdate(code, message);
}
