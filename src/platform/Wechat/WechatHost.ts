import type { Choices } from '../MiniGame/Choices';
import type { MiniGameHost } from '../MiniGame/MiniGameHost';

export interface WechatSubscriptions {
  readonly itemSettings?: Choices;
}

/** The platform's own interface, which it puts beside mini-games as "wx". */
export interface WechatHost extends MiniGameHost<WechatSubscriptions> {
  getAccountInfoSync(): { readonly miniProgram?: { readonly appId: string; readonly version: string } };
  restartMiniProgram(): void;
  setEnableDebug(setting: { readonly enableDebug: boolean }): void;
}
