/*
 * Fits the shared mini-game platform to WeChat. Some calls go straight to the host object found as
 * `wx`, others to the account service in `this.service`, and reading the game club needs both in
 * turn.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { settings } from '@/core/start/settings';
import type { GameClubButton } from '../BasePlatform';
import { besideGame } from '../besideGame';
import type { Choices } from '../MiniGame/Choices';
import { MiniGamePlatform } from '../MiniGame/MiniGamePlatform';
import type { WechatHost, WechatSubscriptions } from './WechatHost';

/** The mini-game of WeChat. */
export class WechatPlatform extends MiniGamePlatform<WechatSubscriptions, WechatHost> {
  constructor() {
    // `besideGame` throws when the page has no `wx`, so the adapter can't even be constructed
    // elsewhere.
    super('wechat', besideGame<WechatHost>('wx'));
    this.service.userSource(() => {});
    // Of the reply just the status counts; the sum reported comes from `this.money`.
    this.service.onPayCallback = ({ status }) => {
      if (status === 0) this.service.gamePaySuccess(this.money);
    };
  }

  protected override choicesIn({ itemSettings = {} }: WechatSubscriptions): Choices {
    return itemSettings;
  }

  override logout(): void {
    this.miniGame.restartMiniProgram();
  }

  override openConsole(on: boolean): void {
    this.miniGame.setEnableDebug({ enableDebug: on });
  }

  override shareAppMessage(): void {
    this.service.shareAppMessage((result) => console.log(result));
  }

  override shareMessageGame(first: unknown, second: unknown): void {
    this.service.shareMessageGame(first, second);
  }

  override createGameClubButton(options: object): GameClubButton {
    return this.service.createGameClubButton(options);
  }

  /**
   * The host's reply goes to the service for decryption, and `done` runs on code 0 alone. Failures
   * end in the log, so a caller must not wait for `done`.
   */
  override readGameClub(
    dataTypeList: readonly { readonly type: number }[],
    done: (data: string) => void,
  ): void {
    const decrypt = (reply: unknown) => {
      console.log('游戏圈数据', reply);
      this.service.gameClubDecrypt(reply, ({ code, data }) => {
        console.log('gameClubDecrypt data:', code);
        if (code === 0) done(data);
      });
    };
    this.miniGame.getGameClubData({ dataTypeList, success: decrypt, fail: (error) => console.log(error) });
  }

  /** Notes which mini-game this is; reviews treat the maker's two differently. */
  override checkVersion(): void {
    const { miniProgram } = this.miniGame.getAccountInfoSync();
    if (!miniProgram) return;
    // Counts from 1: the first listed id gives 1, the second 2, and an unlisted one 0, as
    // `indexOf` returns -1.
    const appShowType = settings().wechatAppIds.indexOf(miniProgram.appId) + 1;
    Object.assign(LoginParams.gInst(), { miniProgram, appShowType });
  }
}
