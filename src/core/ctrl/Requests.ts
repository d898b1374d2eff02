import { guarded } from '@/layer/guarded';
import { Singleton } from '@/layer/run';
import { Clock, FRAME_MS } from '@/layer/time/Clock';
import { messageOf } from '@/protocol/catalogue';
import { NProtoNum } from '@/protocol/NProtoNum';
import { answeredBy, isOwnAnswer } from './answeredBy';
import { Heartbeats } from './Heartbeats';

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
  /** Endless until it has gone out. */
  sentAt: number;
}

interface Request {
  readonly id: number;
  readonly fields: string;
  /** What has led to it, if that wasn't just a tap; an errand leads to its own. */
  readonly cause: object | null;
  readonly sentAt: number;
  /** Whether its answer can be told from the one to an earlier tap. */
  readonly isDistinct: boolean;
  /** Whether its answer has begun. */
  isAnswered: boolean;
}

type Act = () => void;

/** Longer than a finger needs from one tap to the next. */
const LATE_MS = 300;
/** A server may answer heartbeats at once, and all else so much later; an order waits for a payment service, too. */
const laterBy = (id: number) => (id === NProtoNum.CS_135 ? 10_000 : 2500);

/**
 * The way out of the game for the controllers' requests. The game channel puts itself here. While an answer is on its
 * way, the same request doesn't go out again: on a slow line the second one might cost what the first one did not.
 */
export class Requests extends Singleton {
  channel: RequestChannel | null = null;
  /** From the loss of the line until the player is in the game again. */
  isLost = false;
  /** The latest of each number, in their order: what is switched on, off and on again has to go out three times. */
  #unanswered = new Map<number, Request>();
  /** What waits for answers, and for which. */
  #acts = new Map<Act, readonly Request[]>();
  /** What leads to requests now: mostly a message of the server that is being handled. */
  #cause: object | null = null;
  /** What has to arrive, though the line may be dead long before anybody notices. */
  #errands = new Set<Errand>();
  #heartbeats = new Heartbeats();

  send(id: number, fields: object = {}): SendResult {
    if (this.isWaiting(id, fields) && !this.#asksAnew(id)) return SendResult.HeldBack;
    const { now } = Clock.gInst();
    const { sentAt = now } = this.#unanswered.get(id) ?? {};
    const request = {
      id,
      fields: JSON.stringify(fields),
      cause: this.#cause,
      sentAt: now,
      // What is asked at once is answered at once.
      isDistinct: this.#cause !== null || now - sentAt < LATE_MS,
      isAnswered: false,
    };
    const result = this.channel?.send(id, fields) ?? SendResult.Dropped;
    const hasAnswer = messageOf('CS', id).answers?.length !== 0;
    if (hasAnswer && result !== SendResult.Dropped) {
      this.#unanswered.delete(id);
      this.#unanswered.set(id, request);
    }
    return result;
  }

  /** What something new leads to is no second tap, and may ask for what has changed since the first request. */
  #asksAnew(id: number): boolean {
    return this.#cause !== null && this.#unanswered.get(id)?.cause !== this.#cause;
  }

  /** Each message of the server is a new cause, and so is whatever has to arrive. */
  follow(cause: object, act: () => void): void {
    const former = this.#cause;
    this.#cause = cause;
    try {
      act();
    } finally {
      this.#cause = former;
    }
  }

  /** Has to arrive: unless it has, it goes out again when the line is back. */
  insist(id: number, fields: object = {}): void {
    const errand = { id, fields, sentAt: Number.POSITIVE_INFINITY };
    this.#errands.add(errand);
    if (this.isLost) return;
    this.follow(errand, () => {
      if (this.send(id, fields) !== SendResult.Dropped) errand.sentAt = Clock.gInst().now;
    });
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

  /** Acts once all that has been asked is answered, unless the line is lost before. */
  whenAnswered(act: () => void): void {
    this.#acts.set(act, [...this.#unanswered.values()]);
    Clock.gInst().after(FRAME_MS, () => this.#act());
  }

  /** Whether that is still to come. */
  isAwaited(act: () => void): boolean {
    return this.#acts.has(act);
  }

  #act(): void {
    const unanswered = new Set(this.#unanswered.values());
    for (const [act, requests] of this.#acts) {
      if (requests.some((request) => unanswered.has(request))) continue;
      this.#acts.delete(act);
      guarded(act);
    }
  }

  beat(): void {
    const result = this.channel?.send(NProtoNum.CS_251) ?? SendResult.Dropped;
    if (result !== SendResult.Dropped) this.#heartbeats.add();
  }

  /** The server has told something. */
  receive(message: number): void {
    const arrived = this.#heartbeats.hear(message);
    // A line that has just come back tells nothing of the former one.
    if (!this.isLost) this.#settle(message, arrived);
    const requests = [...this.#unanswered.values()];
    for (const request of answeredBy(message, requests)) request.isAnswered = true;
    this.#end(
      requests.filter(({ id, isDistinct, isAnswered, sentAt }) =>
        isDistinct ? isAnswered || sentAt < arrived - laterBy(id) : sentAt < arrived,
      ),
    );
  }

  /** What has to arrive has done so once it is answered itself, or a later heartbeat is. */
  #settle(message: number, arrived: number): void {
    const errands = [...this.#errands];
    const answered = errands.find(({ id, sentAt }) => Number.isFinite(sentAt) && isOwnAnswer(message, id));
    for (const errand of errands) {
      if (errand === answered || errand.sentAt < arrived) this.#errands.delete(errand);
    }
  }

  /** An answer may be several messages: a frame later all of them are here. */
  #end(requests: readonly Request[]): void {
    if (!requests.length) return;
    Clock.gInst().after(FRAME_MS, () => {
      for (const request of requests) {
        if (this.#unanswered.get(request.id) === request) this.#unanswered.delete(request.id);
      }
      this.#act();
    });
  }

  /** The line is lost, and with it all answers. */
  forget(): void {
    this.isLost = true;
    this.#unanswered.clear();
    this.#acts.clear();
    this.#heartbeats.forget();
  }

  /** The line is back, and the player in the game again. A server may answer no heartbeat before. */
  resume(): void {
    this.isLost = false;
    this.#heartbeats.forget();
    const errands = [...this.#errands];
    this.#errands.clear();
    for (const { id, fields } of errands) this.insist(id, fields);
  }

  /** The player leaves the game. */
  abandon(): void {
    this.#errands.clear();
  }
}
