/*
 * Types of the calls that the WeChat adapter makes on the platform beside the game, added to what
 * MiniGameHost declares. Nothing here runs.
 */
import type { Choices } from '../MiniGame/Choices';
import type { MiniGameHost } from '../MiniGame/MiniGameHost';

export interface WechatSubscriptions {
  readonly itemSettings?: Choices;
}

interface WindowInfo {
  readonly screenWidth: number;
  readonly screenHeight: number;
}

/**
 * The call itself returns nothing; its outcome arrives through one of the two callbacks.
 */
interface ClubRequest {
  readonly dataTypeList: readonly { readonly type: number }[];
  readonly success: (reply: unknown) => void;
  readonly fail: (error: unknown) => void;
}

/** The platform's own interface, which it puts beside mini-games as "wx". */
export interface WechatHost extends MiniGameHost<WechatSubscriptions> {
  /**
   * `miniProgram` is optional, so a caller has to check it before reading the id.
   */
  getAccountInfoSync(): { readonly miniProgram?: { readonly appId: string; readonly version: string } };
  restartMiniProgram(): void;
  getWindowInfo(): WindowInfo;
  getGameClubData(request: ClubRequest): void;
  setEnableDebug(setting: { readonly enableDebug: boolean }): void;
}
