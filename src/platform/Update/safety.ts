import { settings } from '@/core/start/settings';
import { md5 } from '@/layer/host/md5';
import type { UpdateFile } from './AppFiles';

/** Whether a name, with its folders, can't lead out of the folder that it is appended to. */
export function staysInside(name: string): boolean {
  return name.split(/[\\/]/).every((part) => part !== '' && part !== '..' && !part.includes(':'));
}

/** Updates come from the configured server alone. */
export function isOnContentServer(address: string): boolean {
  const { contentServer } = settings();
  if (!URL.canParse(address) || !URL.canParse(contentServer)) return false;
  return new URL(address).origin === new URL(contentServer).origin;
}

/** Whether a downloaded file may be put into its place. */
export function isSound({ name, address, size, md5: digest }: UpdateFile, content: Uint8Array): boolean {
  const isComplete = content.length === size && md5(content) === digest;
  return staysInside(name) && isOnContentServer(address) && isComplete;
}
