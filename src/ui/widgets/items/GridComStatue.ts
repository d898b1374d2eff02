/*
 * Wraps a `GridCom` with the signs of a reward: lock, veil, taken mark and red dot. `setData`
 * stores item, state and callback and sets every sign from them. `#tap` then runs the callback
 * once, and later taps show the tooltip unless the claim is still being asked for.
 */
import { Requests } from '@/core/ctrl/Requests';
import type { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as Common from '../Common.pkg';
import type { AnyItem } from '../common/itemLists';
import { showTips } from '../common/tooltips';

/** What is taken fades; what is locked still shows what it would bring. */
const [TAKEN, LOCKED] = [0.55, 0.15];

/**
 * `claimState.ts` maps these numbers to places in a list, so their own order is not the sorting
 * order.
 */
export enum ClaimState {
  Idle,
  Ready,
  Taken,
}

/** A cell that can be claimed: while it is ready, the first tap claims it. */
export class GridComStatue extends component<typeof Common.GridComStatue>(
  'Common',
  'GridComStatue',
  UIButton,
) {
  vo: AnyItem | null = null;
  statue = ClaimState.Idle;
  callback: Handler | null = null;
  #isClaimed = false;

  override onConstruct(): void {
    this.clickBtn.on(UIEvent.CLICK, this.#tap, this);
  }

  setData(
    vo: AnyItem | null | undefined,
    statue: ClaimState = ClaimState.Idle,
    locked = false,
    callback: Handler | null = null,
    firstFlag = false,
    probabilityFlag = false,
  ): void {
    const isTaken = statue === ClaimState.Taken;
    const isReady = statue === ClaimState.Ready;
    Object.assign(this, { vo: vo ?? null, statue, callback });
    // New data ends the wait for an earlier claim.
    this.#isClaimed = false;
    this.grid.setData(vo);
    this.lock.visible = locked;
    this.zhezhaoImg.visible = locked || isTaken;
    // A lock outweighs a taken reward and veils it more lightly.
    this.zhezhaoImg.alpha = locked ? LOCKED : TAKEN;
    this.drawGroup.visible = isTaken && !locked;
    this.redImg.visible = isReady && !locked;
    this.clickBtn.touchable = isReady;
    this.fristFlag.visible = firstFlag;
    this.probabilityFlag.visible = probabilityFlag;
  }

  #tap(): void {
    const { callback } = this;
    // Cleared before it runs, so a second tap cannot claim again.
    this.callback = null;
    if (callback && this.statue === ClaimState.Ready) {
      // Set before the call, because the callback may itself lead to `setData`, which resets it.
      this.#isClaimed = true;
      callback.run();
    }
    // Who taps again on a slow line means the claim.
    else if (this.vo && !(this.#isClaimed && Requests.gInst().isAsked)) showTips(this.vo);
  }
}
