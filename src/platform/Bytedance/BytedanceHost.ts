/*
 * Types the calls that the game makes on Douyin's tt, on top of what the mini-games share.
 * Subscription answers come as an object with a status for each template id.
 */
import type { MiniGameHost } from '../MiniGame/MiniGameHost';

export interface BytedanceSubscriptions {
  readonly templateSettings?: Readonly<Record<string, { readonly status: string }>>;
}

interface FeedRequest<Answer> {
  readonly type: 'play';
  readonly allScene: true;
  success(answer: Answer): void;
  fail(reason: { readonly errMsg: string }): void;
}

/** The platform's own interface, which it puts beside mini-games as "tt". Older apps have no feed. */
export interface BytedanceHost extends MiniGameHost<BytedanceSubscriptions> {
  getEnvInfoSync(): { readonly microapp?: { readonly appId: string; readonly mpVersion: string } };
  restartMiniProgramSync(): void;
  /**
   * Optional, like the request for the feed below: callers need `?.` to pass over a missing one.
   */
  checkFeedSubscribeStatus?(request: FeedRequest<{ readonly status: unknown }>): void;
  requestFeedSubscribe?(request: FeedRequest<{ readonly success: unknown }>): void;
  checkShortcut(request: { success(answer: { readonly exist: boolean }): void }): void;
}
