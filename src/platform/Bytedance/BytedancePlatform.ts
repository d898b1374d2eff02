/*
 * Adds Douyin's own parts to the shared mini-game. On construction it asks how things stand with
 * the sidebar, the feed and the shortcut, and the answers land in LoginParams, where the sidebar
 * window and the red dots read them. Later calls open the sidebar, add the shortcut or ask for the
 * feed.
 */
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { LoginParams } from '@/core/start/LoginParams';
import { besideGame } from '../besideGame';
import type { Choices } from '../MiniGame/Choices';
import { MiniGamePlatform } from '../MiniGame/MiniGamePlatform';
import type { BytedanceHost, BytedanceSubscriptions } from './BytedanceHost';

const BALL_RESTS_MS = 5000;
const FEED = { type: 'play', allScene: true } as const;
const logReason = ({ errMsg }: { errMsg: string }) => console.log(errMsg);

/** The mini-game of Douyin, with its sidebar, its desktop shortcut and its feed. */
export class BytedancePlatform extends MiniGamePlatform<BytedanceSubscriptions, BytedanceHost> {
  constructor() {
    super('bytedance', besideGame<BytedanceHost>('tt'));
    // Can be set here because the base class has made the ball by now.
    this.floatBall.restMs = BALL_RESTS_MS;
    this.service.onPayCallback = () => {};
    this.service.onFavoriteStateChange(() => {});
    this.#askForRewards();
  }

  #askForRewards(): void {
    const params = LoginParams.gInst();
    this.service.checkSliderGetAward(({ code }) => {
      params.isBytedanceReward = code;
    });
    // Where the app has no feed, the status stays as it was.
    this.miniGame.checkFeedSubscribeStatus?.({
      ...FEED,
      success: ({ status }) => {
        params.feedSubscribeStatus = status ? 1 : 0;
      },
      fail: logReason,
    });
    this.miniGame.checkShortcut({
      success: ({ exist }) => {
        params.isAddShortcut = exist;
      },
    });
  }

  protected override choicesIn({ templateSettings = {} }: BytedanceSubscriptions): Choices {
    // Takes the status out of its object: a template 'a' with { status: 'accept' } becomes a:
    // 'accept', the form of Choices.
    const choices = Object.entries(templateSettings).map(([id, { status }]) => [id, status]);
    return Object.fromEntries(choices);
  }

  override logout(): void {
    this.miniGame.restartMiniProgramSync();
  }

  /** The build is under review while the last number of its version is above the one that players have. */
  override checkVersion(): void {
    const { microapp } = this.miniGame.getEnvInfoSync();
    if (!microapp) return;
    const params = LoginParams.gInst();
    // With 5 released, 1.0.6 is under review and 1.0.5 is not. A last part that is no number gives
    // NaN and counts as released.
    const isReviewed = Number(microapp.mpVersion.split('.').at(-1)) > params.audit_state;
    params.miniProgram = microapp;
    params.envVersion = isReviewed ? 'develop' : 'release';
    // From here on the field holds 0 or 1 instead of a version number, so a second call would
    // compare with that.
    params.audit_state = Number(isReviewed);
  }

  override navigateTosidebar(): void {
    this.service.navigateTosidebar(() => {});
  }

  override addShortcut(): void {
    this.service.addShortcut(({ code }) => {
      if (code !== 0) return;
      LoginParams.gInst().isAddShortcut = true;
      // Setting the flag tells nobody. This message makes the controller work out the dots from
      // the flag, so it has to come second.
      MsgCenter.notify(MsgType.bytedance_update);
    });
  }

  override requestFeedSubscribe(): void {
    this.miniGame.requestFeedSubscribe?.({
      ...FEED,
      success: ({ success }) => {
        console.log('requestFeedSubscribe success');
        LoginParams.gInst().feedSubscribeStatus = success ? 1 : 0;
      },
      fail: logReason,
    });
  }
}
