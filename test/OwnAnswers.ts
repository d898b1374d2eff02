import { type RequestChannel, Requests, SendResult } from '@/core/ctrl/Requests';
import { Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { NProtoNum } from '@/protocol/NProtoNum';

const SOON = 50;

/** Keeps a sample's requests from the zone, which would tell something else than the sample shows. */
export class OwnAnswers extends Singleton implements RequestChannel {
  #answers = new Map<number, () => void>();
  #zone = Requests.gInst().channel;

  constructor() {
    super();
    Requests.gInst().channel = this;
  }

  /** Until the next sample comes. */
  give(request: number, answer: () => void = () => {}): void {
    this.#answers.set(request, answer);
  }

  end(): void {
    this.#answers.clear();
  }

  send(id: number, fields?: object): SendResult {
    const answer = this.#answers.get(id);
    if (!answer) return this.#zone?.send(id, fields) ?? SendResult.Dropped;
    Clock.gInst().after(SOON, () => {
      answer();
      Requests.gInst().receive(NProtoNum.SC_210);
    });
    return SendResult.Sent;
  }
}
