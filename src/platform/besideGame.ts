import { LoginParams } from '@/core/start/LoginParams';
import { host } from '@/layer/host/currentHost';

/** What the page or the app around the game has to put beside it. Who has forgotten that reads it on the screen. */
export function besideGame<T>(name: string): T {
  const found = host().globals[name];
  if (!found) throw new Error(`渠道“${LoginParams.gInst().platformName}”需要页面提供 ${name}`);
  return found as T;
}
