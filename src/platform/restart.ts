import { host } from '@/layer/host/currentHost';
import { insist } from '@/login/Login/notices/askToRetry';

/**
 * Starts the client anew, once there is one to start: a page that reloads without its server stays blank. What calls
 * this still runs to its end before.
 */
export async function restart(): Promise<void> {
  await insist(() => host().findClient(), '网络已断开，请检查网络后重试');
  host().reload();
}
