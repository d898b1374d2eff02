import { Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { TouchInput } from '@/layer/touch/TouchInput';
import { isAnswer } from './isAnswer';

/** What became of a request. */
export enum SendResult {
  Dropped = -1,
  Queued = 0,
  Sent = 1,
}

export interface RequestChannel {
  send(id: number, fields?: object): SendResult;
}

/** An answer that hasn't come by then never will. */
const LONGEST_WAIT_MS = 5000;

/**
 * The way out of the game for the controllers' requests. The game channel puts itself here. While an answer is on its
 * way, the same request doesn't go out again: on a slow line the second one might cost what the first one did not.
 */
export class Requests extends Singleton {
  channel: RequestChannel | null = null;
  /** What has no answer yet, with its number and its time. */
  #waiting = new Map<string, readonly [id: number, sentAt: number]>();

  send(id: number, fields?: object): SendResult {
    const request = `${id} ${JSON.stringify(fields)}`;
    const { now } = Clock.gInst();
    const [, sentAt = Number.NEGATIVE_INFINITY] = this.#waiting.get(request) ?? [];
    const isWaiting = now - sentAt < LONGEST_WAIT_MS;
    if (isWaiting && TouchInput.gInst().isActing) return SendResult.Sent;
    this.#waiting.set(request, [id, now]);
    const result = this.channel?.send(id, fields) ?? SendResult.Dropped;
    if (result === SendResult.Dropped) this.#waiting.delete(request);
    return result;
  }

  /** A message of the server may end a wait. */
  receive(message: number): void {
    for (const [request, [id]] of this.#waiting) if (isAnswer(message, id)) this.#waiting.delete(request);
  }

  /** The line is lost, and with it all answers. */
  forget(): void {
    this.#waiting.clear();
  }
}
