import { MainManager } from '@/core/start/MainManager';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Login from '../Login.pkg';

/** What keeps the player out, and what a tap does about it: by itself it leads back to the start of the login. */
export interface Obstacle {
  readonly text: string;
  readonly retry?: () => void;
}

const MAINTENANCE = '服务器正在维护中，详情请关注公告';

/** Says why there is no way into the game. */
@OrvaneViewReg(UIConstEnum.loginMaintainServer, LayerType.tipsLayer)
export class ViewMaintainServer extends component<typeof Login.ViewMaintainServer>(
  'Login',
  'ViewMaintainServer',
) {
  declare base: ViewFguiBase;
  #retry: Obstacle['retry'];

  override onConstruct(): void {
    this.on(UIEvent.CLICK, this.#leave, this);
  }

  open(obstacle: string | Obstacle = MAINTENANCE): void {
    const { text, retry }: Obstacle = typeof obstacle === 'string' ? { text: obstacle } : obstacle;
    this.base.maskClickLimit = 1;
    this.#retry = retry;
    this.lb.text = text;
    this.okBt.title = retry ? '重试' : '确定';
  }

  #leave(): void {
    ViewMgr.close(UIConstEnum.loginMaintainServer);
    if (this.#retry) this.#retry();
    else MainManager.gInst().goToLoginMain();
  }
}
