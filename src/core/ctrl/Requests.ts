import { Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { messageOf } from '@/protocol/catalogue';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Errands } from './Errands';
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

/** A request whose answer is on its way. */
interface Waiting {
  readonly fields: string;
  readonly since: number;
}

/**
 * The way out of the game for the controllers' requests. The game channel puts itself here. While an answer is on its
 * way, the same request doesn't go out again: on a slow line the second one might cost what the first one did not.
 */
export class Requests extends Singleton {
  channel: RequestChannel | null = null;
  /** The latest of each number: what is switched on, off and on again has to go out three times. */
  #waiting = new Map<number, Waiting>();
  #errands = new Errands();

  send(id: number, fields: object = {}): SendResult {
    const waiting = { fields: JSON.stringify(fields), since: Clock.gInst().now };
    if (this.isWaiting(id) && this.#waiting.get(id)?.fields === waiting.fields) return SendResult.Sent;
    if (messageOf('CS', id).answer !== null) this.#waiting.set(id, waiting);
    const result = this.channel?.send(id, fields) ?? SendResult.Dropped;
    if (result === SendResult.Dropped) this.#waiting.delete(id);
    else if (id === NProtoNum.CS_251) this.#errands.beat();
    return result;
  }

  /** Has to arrive: unless it has, it goes out again when the line is back. */
  insist(id: number, fields: object = {}): void {
    this.#errands.add(id, fields);
    this.send(id, fields);
  }

  /** Whether everything that has to arrive has done so. */
  get isSettled(): boolean {
    return this.#errands.isEmpty;
  }

  /** The line is back, and the player in the game again. */
  resume(): void {
    for (const { id, fields } of this.#errands.takeAll()) this.insist(id, fields);
  }

  /** Whether the answer to a request of this number is on its way. */
  isWaiting(id: number): boolean {
    const { since = Number.NEGATIVE_INFINITY } = this.#waiting.get(id) ?? {};
    return Clock.gInst().now - since < LONGEST_WAIT_MS;
  }

  /** The same however long ago it went out: nothing but an answer or the end of the line tells what became of it. */
  isUnanswered(id: number): boolean {
    return this.#waiting.has(id);
  }

  /** What goes out meanwhile and is to be answered. */
  sentDuring(act: () => void): number[] {
    const before = new Set(this.#waiting.keys());
    act();
    return [...this.#waiting.keys()].filter((id) => !before.has(id));
  }

  /** A message of the server may end a wait. */
  receive(message: number): void {
    if (message === NProtoNum.SC_252) this.#errands.hear();
    for (const id of this.#waiting.keys()) if (isAnswer(message, id)) this.#waiting.delete(id);
  }

  /** The line is lost, and with it all answers. */
  forget(): void {
    this.#waiting.clear();
    this.#errands.lose();
  }

  /** The player leaves the game. */
  abandon(): void {
    this.#errands.takeAll();
  }
}
