import { Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Echo } from './Echo';

/** What became of a request. */
export enum SendResult {
  Dropped = -1,
  Queued = 0,
  Sent = 1,
  /** The same one is on its way already. */
  HeldBack = 2,
}

export interface RequestChannel {
  send(id: number, fields?: object): SendResult;
}

interface Errand {
  readonly id: number;
  readonly fields: object;
}

interface Request {
  readonly fields: string;
  /** What has led to it, if that wasn't just a tap. */
  readonly cause: object | null;
  readonly sentAt: number;
}

/** Longer than a finger needs from one tap to the next. */
const LATE_MS = 300;

/**
 * The way out of the game for the controllers' requests. The game channel puts itself here. While an answer is on its
 * way, the same request doesn't go out again: on a slow line the second one might cost what the first one did not.
 */
export class Requests extends Singleton {
  channel: RequestChannel | null = null;
  /** From the loss of the line until the player is in the game again. */
  isLost = false;
  /** The latest of each number: what is switched on, off and on again has to go out three times. */
  #unanswered = new Map<number, Request>();
  /** What leads to requests now: mostly a message of the server that is being handled. */
  #cause: object | null = null;
  /** What has to arrive, though the line may be dead long before anybody notices. */
  #errands = new Set<Errand>();
  #echo = new Echo(() => this.beat());

  send(id: number, fields: object = {}): SendResult {
    const request = { fields: JSON.stringify(fields), cause: this.#cause, sentAt: Clock.gInst().now };
    if (this.isWaiting(id, fields) && !this.#asksAnew(id)) return SendResult.HeldBack;
    const result = this.channel?.send(id, fields) ?? SendResult.Dropped;
    if (result === SendResult.Dropped) return result;
    this.#unanswered.set(id, request);
    this.whenAnswered(() => {
      if (this.#unanswered.get(id) === request) this.#unanswered.delete(id);
    });
    return result;
  }

  /** What something new leads to is no second tap, and may ask for what has changed since the first request. */
  #asksAnew(id: number): boolean {
    return this.#cause !== null && this.#unanswered.get(id)?.cause !== this.#cause;
  }

  /** Each message of the server is a new cause, and so is a thing that can be taken once, though no field names it. */
  follow(cause: object, act: () => void): void {
    this.#cause = cause;
    try {
      act();
    } finally {
      this.#cause = null;
    }
  }

  /** Has to arrive: unless it has, it goes out again when the line is back. */
  insist(id: number, fields: object = {}): void {
    const errand = { id, fields };
    this.#errands.add(errand);
    if (this.isLost) return;
    this.send(id, fields);
    this.whenAnswered(() => this.#errands.delete(errand));
  }

  /** Whether everything that has to arrive has done so. */
  get isSettled(): boolean {
    return !this.#errands.size;
  }

  /** Whether the answer to a request of this number is on its way; with fields, whether to just this one. */
  isWaiting(id: number, fields?: object): boolean {
    const latest = this.#unanswered.get(id);
    return latest !== undefined && (!fields || latest.fields === JSON.stringify(fields));
  }

  /** Whether an answer is still to come, or the line has to come back first. */
  get isBusy(): boolean {
    return this.isLost || this.#unanswered.size > 0;
  }

  /** Whether the player waits for what he has just asked for by himself. */
  get isAsked(): boolean {
    return [...this.#unanswered.values()].some(({ cause }) => !cause);
  }

  /**
   * What the player opens before a late answer may be about what that changes: acts once it is here, if one is on its
   * way. What a message opens by itself shows what that says.
   */
  afterLateAnswer(act: () => void): void {
    const { now } = Clock.gInst();
    const isLate = [...this.#unanswered.values()].some(({ sentAt }) => now - sentAt > LATE_MS);
    if (isLate && !this.#cause) this.whenAnswered(act);
  }

  /** Acts once all that is asked up to now has been answered, unless the line is lost before. */
  whenAnswered(act: () => void): void {
    this.#echo.after(act);
  }

  /** Whether that is still to come. */
  isAwaited(act: () => void): boolean {
    return this.#echo.awaits(act);
  }

  beat(): void {
    const result = this.channel?.send(NProtoNum.CS_251) ?? SendResult.Dropped;
    if (result === SendResult.Dropped) this.#echo.lose();
    else this.#echo.beat();
  }

  /** A heartbeat has been answered. */
  hear(): void {
    this.#echo.hear();
  }

  /** The line is lost, and with it all answers. */
  forget(): void {
    this.isLost = true;
    this.#unanswered.clear();
    this.#echo.lose();
  }

  /** The line is back, and the player in the game again. */
  resume(): void {
    this.isLost = false;
    const errands = [...this.#errands];
    this.#errands.clear();
    for (const { id, fields } of errands) this.insist(id, fields);
  }

  /** The player leaves the game. */
  abandon(): void {
    this.#errands.clear();
  }
}
